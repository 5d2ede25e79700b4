/*
 * Taps the buttons of the main menu and of its settings in a whole game and checks which screens,
 * texts and sounds follow. Each test starts its own Interface, puts the player past the tutorial
 * where the menu is needed, pushes FrontUI and calls Settle before it taps or reads. Player,
 * Settings and AudioPlayer are reached through static members, so a test changes the same state
 * that the screens show. Results are read from game.Shown, from the labels below a button or from
 * the world's volume.
 */
namespace Tests;

/// <summary>What the buttons of the menu and of its settings do.</summary>
public sealed class MainScreenTests
{
    /// <summary>
    /// Asks for the instance at each use, so that a test gets the current one; a static field would
    /// hold on to the first.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void TheBubbleAboutTheLevelPointsAtIt(int width, int height)
    {
        using var game = new Interface();
        Device.Resize(width, height);
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.True(game.Tap("FrontUI", "Avatar"));
        game.Settle();
        // The arrow is compared with the left and right edges of the avatar's hit box and not with
        // a fixed place, because the layout differs between the three screen shapes.
        var level = game.Of("FrontUI").Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Avatar");
        var tip = ((PlayerLevelPopup)game.Of("PlayerLevelPopup")).arrow.Position;
        Assert.InRange(tip.X, level.Place.Min.X, level.Place.Max.X);

        // the same button closes it, and no other screen keeps it
        game.Tap("FrontUI", "Avatar");
        game.Settle();
        // Shown lists the open screens by name. FrontUI has its star both alone and beside the
        // bubble, whereas under SettingsPopup it appears without one.
        Assert.Equal("FrontUI*", game.Shown);
        Assert.True(game.Tap("FrontUI", "Avatar"));
        game.Settle();
        Assert.Equal("FrontUI* PlayerLevelPopup*", game.Shown);
        game.Screens.PushScreen("EventScreen");
        game.Settle();
        Assert.Equal("EventScreen*", game.Shown);
    }

    /// <summary>
    /// The purse label trails the real amount while coins fly. With C coins at first, it shows C +
    /// 500 after the gift, C once Collect has sent 500 on their way, and C + 500 again after the
    /// menu has been left and reopened, even though that flight was cut short.
    /// </summary>
    [Fact]
    public void CoinsThatWereInTheAirWhenTheMenuLeftAreCountedWhenItIsBack()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Player.amountOfCoins += 500;
        var purse = game.Of("FrontUI").Node.AllBelow<CoinBoxSizer>().Single();
        Assert.Equal(Player.amountOfCoins.Grouped(), purse.Node.AllBelow<Label>()[0].Text);
        purse.Collect(default, (RewardType.coins, 500));
        Assert.Equal((Player.amountOfCoins - 500).Grouped(), purse.Node.AllBelow<Label>()[0].Text);
        game.Screens.PushScreen("EventScreen");
        game.Settle();
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.Equal(Player.amountOfCoins.Grouped(), purse.Node.AllBelow<Label>()[0].Text);
    }

    /// <summary>Also what he has got elsewhere.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("EventScreen")]
    public void TheMenuShowsWhatThePlayerHas(string elsewhere)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        // With an empty name the values change while the menu is on show, so it has to follow them
        // by itself; otherwise they change behind another screen and the menu is pushed again
        // before it is read.
        if (elsewhere != "")
            game.Screens.PushScreen(elsewhere);
        game.Settle();
        // All that level 1 needs plus half of what level 2 needs: the label must say 2 and the
        // slider stand at .5.
        Player.amountOfExp += Player.GetExpNeed(1) + Player.GetExpNeed(2) / 2;
        Player.amountOfCoins = 12_345;
        Player.amountOfKeys = 678;
        Player.highestScore = 9000;
        Player.hasScoreAdd = true;
        Player.IncreaseUpgradeAmount(PropType.helmet, 40);
        Player.IncreaseUpgradeAmount(PropType.scorebooster, 50);
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 60);
        if (elsewhere != "")
            game.Screens.PushScreen("FrontUI");
        game.Settle();
        var menu = (MainScreen)game.Of("FrontUI");
        var purse = menu.purse.Node.AllBelow<Label>();
        // The Boosters button shows one sum for two kinds, 50 scoreboosters + 60 headstarts = 110.
        // The helmets are compared with what the player holds, so the test does not depend on how
        // many he starts with.
        Assert.Equal(
            ("2", "12,345", "678", $"{Player.GetUpgradeAmount(PropType.helmet)}", "110", $"×{Player.multiplier}"),
            (Text("Avatar", 1), purse[0].Text, purse[1].Text, Text("Boards", 0), Text("Boosters", 0), menu.topUI.numberSprite.Text));
        Assert.Equal(ServerManager.Instance.GetPlayerName(), Text("Avatar", 0));
        Assert.Equal(.5f, menu.avatarInfoHelper.expSlider.Value, .02f);

        // so does his card
        game.CloseNews();
        Assert.True(game.Tap("FrontUI", "Card"));
        game.Settle();
        var card = (PlayerInfoPopup)game.Of("PlayerInfo");
        Assert.Equal(
            (Text("Avatar", 0), "2", "9,000", menu.topUI.numberSprite.Text, "1"),
            (card.username.Text, card.levelAmountLabel.Text, card.scoreLbl.Text, card.scoreMultiplier.Text,
                card.helmNum.Text.Split(' ')[0]));

        // Finds a label by its position among those below the button: for Avatar, 0 is the name
        // and 1 the level. A label added in front of them would shift these numbers.
        string Text(string button, int label) => Interface.Button("FrontUI", button).AllBelow<Label>()[label].Text;
    }

    /// <summary>Seconds since 1970 pass 32 bits in 2038.</summary>
    [Fact]
    public void TheMenuComesWhateverTheClockSays()
    {
        // Noon on this day is 2,214,216,000 seconds after 1970, beyond the 2,147,483,647 that a
        // signed 32-bit number can hold.
        using var game = new Interface(now: new(2040, 3, 1, 12, 0, 0, DateTimeKind.Utc));
        Player.tutorialStep = TutorialStep.Taught;
        Player.firstInstallDate = new(2030, 1, 1);
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.Contains(game.Of("FrontUI").Node.AllBelow<Label>(), static label => label.Text == "2d 23h"); // of what is kept for good
    }

    [Fact]
    public void ALanguageChosenInTheSettingsIsTheMenusAtOnceAndAfterTheNextStart()
    {
        // Both games share this folder. The first is disposed at the end of its block, before the
        // second starts, and the second never chooses a language, so its German can only come from
        // what was kept.
        var folder = new MemoryFolder();
        using (var game = new Interface(folder: folder))
        {
            Player.tutorialStep = TutorialStep.Taught;
            Player.amountOfCoins = 1234;
            Player.highestScore = 5678;
            game.Screens.PushScreen("FrontUI");
            game.Settle();
            game.Screens.PushPopup("SettingsPopup");
            game.Settle();
            var settings = (SettingsPopup)game.Of("SettingsPopup");
            settings.OnClickChangeLanguage();
            game.Settle();
            Assert.True(game.World.Pointer.Tap(settings.changLanguagePanel.Find("Languages/German")!));
            // The texts are read while the settings are still open, so the menu must have changed
            // without being pushed again. The expected amounts and the filled sentence are also
            // made after the choice, hence in the new language.
            var texts = game.Of("FrontUI").Node.AllBelow<Label>().Select(static label => label.Text).ToList();
            Assert.Contains("Spielen", texts);
            Assert.Contains(Player.amountOfCoins.Grouped(), texts);
            Assert.Contains(texts, static text => text == Strings.Fill(LanguageKey.DAILY_TASK_RANK_END_DES, Player.highestScore.Grouped()));
        }
        using var next = new Interface(folder: folder);
        next.Screens.PushScreen("FrontUI");
        Assert.Contains(next.Of("FrontUI").Node.AllBelow<Label>(), static label => label.Text == "Spielen");
    }

    /// <summary>
    /// The button can be tapped in both cases, but with the answer to battlepass/getInfo lost no
    /// popup opens and the name stays empty.
    /// </summary>
    [Theory]
    [InlineData(true, "BattlePassPopup")]
    [InlineData(false, "")]
    public void TheSeasonOpensWhenTheServerHasToldOfIt(bool isKnown, string popup)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        if (isKnown)
            game.BeginSeason();
        else
            Web.Use(new Cable { Faults = { ["battlepass/getInfo"] = Cable.Fault.Lost } });
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // Closes whatever opened along with the menu, so that the popup named at the end can only
        // come from the tap.
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.True(game.Tap("FrontUI", "Season"));
        game.Settle();
        Assert.Equal(popup, game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void TwoQuickTapsOpenOnePopupAndTheMenuHearsAgainWhenItCloses()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();

        Assert.True(game.Tap("FrontUI", "settings"));
        // No Settle comes between the two taps, so the second arrives while the first is still
        // being carried out. Its result is left unchecked; what counts is that a single
        // SettingsPopup is open afterwards.
        game.Tap("FrontUI", "settings");
        game.Settle();
        Assert.Equal("FrontUI SettingsPopup*", game.Shown);

        game.Screens.ClosePopup();
        game.Settle();
        Assert.Equal("FrontUI*", game.Shown);
    }

    [Fact]
    public void OneTapSilencesTheGameAndAnotherLetsItBeHeard()
    {
        using var game = new Interface();
        game.Screens.PushPopup("SettingsPopup");
        game.Settle();
        // Each tap swaps the buttons: only one of Silence and Listen is to be found at a time, and
        // the next round needs the other. The round ends in silence, which the music test below
        // starts from.
        foreach (var (button, volume) in (ReadOnlySpan<(string, float)>)[("Silence", 0), ("Listen", 1), ("Silence", 0)])
        {
            Assert.True(game.Tap("SettingsPopup", button));
            game.Settle();
            Assert.Equal((volume, volume == 1), (game.World.Volume, Settings.optionSound));
            Assert.Single(game.Of("SettingsPopup").Node.AllBelow<HitBox>(), static box => box.Node.Name is "Silence" or "Listen");
        }
        // who switches the music on wants to hear it
        foreach (var volume in (float[])[0, 1])
        {
            // The first tap switches the music off and leaves the volume at 0; the second switches
            // it on and raises the volume to 1. That Silence can be tapped afterwards shows that
            // the sound button has followed.
            Assert.True(game.Tap("SettingsPopup", "Music"));
            game.Settle();
            Assert.Equal(volume, game.World.Volume);
        }
        Assert.True(game.Tap("SettingsPopup", "Silence"));
    }

    [Fact]
    public void WhatIsTappedAnswersToTheEar()
    {
        using var game = new Interface();
        var sounds = game.World.Add(new Node("AudioPlayer") { new AudioPlayer() });
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();

        Assert.Equal("ui_button ui_popup_open", Heard("FrontUI", "settings"));
        Assert.Equal("ui_off", Heard("SettingsPopup", "Music"));
        Assert.Equal("ui_back ui_popup_close", Heard("SettingsPopup", "Close"));
        Assert.Equal("ui_tab", Heard("FrontUI", "Runners"));
        game.Screens.PushPopup("Task_popup");
        Assert.Equal("ui_tab", Heard("Task_popup", nameof(LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE)));
        game.Screens.PushPopup("SettingsPopup");
        // The error comes right after the popup was pushed, and a tenth of a second later the
        // popup's opening sound must not be playing.
        AudioPlayer.Instance.PlaySound("ui_error");
        game.World.Run(.1f);
        Assert.False(AudioPlayer.Instance.IsPlaying("ui_popup_open"));

        // Settles first, so that the screen is ready for the tap, then gathers the names of the
        // playing speakers over 15 steps. It listens before each step, so a sound that starts with
        // the tap is caught, as is one that ends early. The set keeps a name once, however long
        // the sound lasts.
        string Heard(string screen, string button)
        {
            game.Settle();
            Assert.True(game.Tap(screen, button));
            HashSet<string> heard = [];
            for (var i = 0; i < 15; i++)
            {
                heard.UnionWith(
                    sounds.AllBelow<Speaker>().Where(static speaker => speaker.IsPlaying).Select(static speaker => speaker.Node.Name));
                game.World.Step();
            }
            return string.Join(' ', heard);
        }
    }

    [Theory]
    [InlineData("settings", "Ranks", "FrontUI SettingsPopup*")]
    [InlineData("Boosters", "settings", "UpgradesUI_shop*")]
    public void OfTwoButtonsTappedAtOnceTheFirstCounts(string first, string second, string shown)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        // Both taps must hit their button, yet only the first has an effect: after settings the
        // rankings stay shut, and after Boosters no settings open over the shop.
        Assert.True(game.Tap("FrontUI", first) && game.Tap("FrontUI", second));
        game.Settle();
        Assert.Equal(shown, game.Shown);
    }

    /// <summary>
    /// Folding has to outlast the greeting and the news: the settings button stays out of reach and
    /// menuSliderShow stays false until the arrow is tapped again.
    /// </summary>
    [Fact]
    public void TheSideMenuStaysFoldedUp()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.menuSliderShow = true;
        game.Screens.PushScreen("FrontUI");
        game.Settle();

        Assert.True(game.Tap("FrontUI", "Arrow"));
        game.Settle();
        game.Greeting(); // also when he has been elsewhere
        game.CloseNews();
        Assert.DoesNotContain(game.Of("FrontUI").Node.AllBelow<HitBox>(), static box => box.Node.Name == "settings");
        Assert.False(Player.menuSliderShow);

        Assert.True(game.Tap("FrontUI", "Arrow"));
        game.Settle();
        Assert.True(game.Tap("FrontUI", "settings"));
    }
}
