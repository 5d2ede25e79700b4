/*
 * Checks how the menu leads the player on: which cells are open at each tutorial step, where the
 * finger of TutorialPanel points, and which buttons carry a dot or shine. Most tests set
 * Player.tutorialStep, bring up a screen, let it settle and then read Target or Dots, which work
 * out the answer from what is on the screen. The later ones change the player, the clock or the
 * server's answers in between and look again. Since the step decides what is open, it has to be
 * set before the screen is pushed.
 */
namespace Tests;

/// <summary>Where the menu calls the player: by a finger, a dot or a shine.</summary>
public sealed class MenuCallTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Gives null both when the panel was never made and when it is in the cache but not active, so
    /// a finger left over from an earlier lesson does not count.
    /// </summary>
    static Node? Finger(Interface game) =>
        game.Screens.GetScreenFromCache("TutorialPanel") is TutorialPanel { isActive: true } panel ? panel.mFinger : null;

    /// <summary>The cell at which the finger points.</summary>
    static string Target(Interface game) =>
        Finger(game) is { } finger
            ? game.Of("FrontUI").Node.AllBelow<MenuCell>()
                .Single(cell => Vector3.Distance(finger.Position, cell.Node.Position + new Vector3(0, .13f, 0)) < .01f).Node.Name
            : "";

    /// <summary>The buttons that have a red dot, with what stands on it.</summary>
    internal static List<string> Dots(Interface game) =>
        [.. game.Of("FrontUI").Node.AllBelow<Sprite>().Where(static dot => dot is { Name: "badge", Enabled: true })
            .Select(static dot => $"{dot.Node.GetAbove<HitBox>()!.Node.Name} {dot.Node.GetBelow<Label>()?.Text}".Trim()).Order()];

    /// <param name="names">What can be tapped; the finger's target has a star.</param>
    [Theory]
    [InlineData(TutorialStep.Begin, "PlayBtn")]
    [InlineData(TutorialStep.EndTutorial, "PlayBtn Runners*")]
    [InlineData(TutorialStep.AfterUnlockCharacterSkin, "PlayBtn Runners Chests*")]
    [InlineData(TutorialStep.AfterShopClick, "PlayBtn Runners Chests Missions Events Ranks")]
    [InlineData(TutorialStep.FirstTaskComplete, "PlayBtn Runners Chests Missions* Events Ranks")]
    [InlineData(TutorialStep.Taught, "PlayBtn Runners Chests Missions Events Ranks")]
    public void ANewPlayerFindsOneThingAfterAnother(int step, string names)
    {
        using var game = new Interface();
        Player.tutorialStep = step;
        game.Screens.PushScreen("FrontUI");
        game.Settle();

        string[] all = ["PlayBtn", "Runners", "Chests", "Missions", "Events", "Ranks"];
        var open = all.Select(name => game.Of("FrontUI").Node.AllBelow<HitBox>(hidden: true).First(box => box.Node.Name == name))
            .Where(static box => box.Node.ActiveInTree && box.Enabled)
            .Select(box => box.Node.Name + (box.Node.Name == Target(game) ? "*" : ""));
        Assert.Equal(names, string.Join(' ', open));
    }

    /// <summary>And no key leads anywhere else.</summary>
    [Theory]
    [InlineData(TutorialStep.EndTutorial, "CharacterScreen")]
    [InlineData(TutorialStep.AfterUnlockCharacterSkin, "CoinsUI_shop")]
    [InlineData(TutorialStep.FirstTaskComplete, "Task_popup")]
    public void EnterPressesWhatTheFingerPointsAt(int step, string opened)
    {
        using var game = new Interface();
        Player.tutorialStep = step;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        foreach (var key in (Key[])[Key.Up, Key.Left, Key.Next, Key.Enter])
            Press(game, key);
        Assert.Contains(opened, game.Shown.Split(' ').Select(static name => name.TrimEnd('*')));
    }

    /// <summary>
    /// Enter at the finger only selects outfit 1. A further Enter directly afterwards must not pay:
    /// the mark is on Choose and all 700 coins are still there. Only after other keys have been
    /// pressed does Enter buy, which leaves 700 - 500 = 200.
    /// </summary>
    [Fact]
    public void WhoHasOnlyKeysLearnsToBuyAnOutfitAndPaysWhenHeMeansTo()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.EndTutorial;
        Player.amountOfCoins = 700;
        game.Screens.PushScreen("CharacterScreen");
        // The finger comes some time after the screen, so the world runs until it is there, for 3
        // seconds at most.
        Assert.True(game.World.RunUntil(() => Finger(game) is not null, 3));
        Press(game, Key.Enter);
        Assert.Equal(1, CharacterScreenManager.Instance.currentCThemeShownIndex);
        foreach (var key in (Key[])[Key.Enter, Key.Down, Key.Previous])
        {
            Press(game, key);
            Assert.Equal(("Choose", 700), (game.World.Choice.Marked?.Node.Name, Player.amountOfCoins));
        }
        Press(game, Key.Enter);
        Assert.Equal((TutorialStep.AfterUnlockCharacterSkin, 200), (Player.tutorialStep, Player.amountOfCoins));
    }

    [Fact]
    public void TheLessonAboutOutfitsEndsWithALookAtSomebodyElse()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.EndTutorial;
        game.Screens.PushScreen("CharacterScreen");
        Assert.True(game.World.RunUntil(() => Finger(game) is not null, 3));
        // The first runner in the list whose collection is incomplete, hence not the one the
        // lesson is about.
        var stranger = CharacterScreenManager.Instance.GetCharacterList().FindIndex(static who => !Player.IsCollectionComplete(who));
        ((CharacterScreen)game.Of("CharacterScreen")).ScrollClicked(stranger);
        game.Settle();
        Assert.Null(Finger(game));
        // Going on to an outfit of this runner must not bring the finger back.
        game.Tap("CharacterScreen", "CharThemeBtn1");
        game.Settle();
        Assert.Null(Finger(game));
    }

    /// <summary>
    /// Settles after each key, so that the next one meets the screen the last one led to.
    /// </summary>
    static void Press(Interface game, Key key)
    {
        Keys.Press(key);
        game.Settle();
    }

    [Theory]
    [InlineData(TutorialStep.EndTutorial, "First get an outfit under Runners")]
    [InlineData(TutorialStep.AfterUnlockCharacterSkin, "First have a look at the shop")]
    public void AGreyCellTellsWhatOpensIt(int step, string told)
    {
        using var game = new Interface();
        Player.tutorialStep = step;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var missions = game.Of("FrontUI").Node.AllBelow<MenuCell>().First(static cell => cell.Node.Name == "Missions");
        // Taps the lock and not the cell itself, since the cell takes no taps at these steps. The
        // menu must stay on top while the banner tells the reason.
        Assert.True(game.World.Pointer.Tap(missions.lockBox.Node));
        game.Settle();
        Assert.Equal(("FrontUI", told), (game.Screens.GetTopScreenName(), UISliderInController.Instance.banner.line1.Text));
    }

    /// <summary>
    /// The whole lesson by finger: 700 coins less 500 for outfit 1 leave 200 and move the step on,
    /// which opens Chests; the first chest moves it on again and opens the rest.
    /// </summary>
    [Fact]
    public void TheFirstCoinsBuyTheFirstOutfitAndOpenTheMenu()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.EndTutorial;
        Player.amountOfCoins = 700;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.True(game.Tap("FrontUI", "Runners"));
        game.Settle();
        Assert.True(game.Tap("CharacterScreen", "CharThemeBtn1"));
        game.Settle();
        Assert.True(game.Tap("CharacterScreen", "Choose"));
        game.Settle();
        Assert.Equal((TutorialStep.AfterUnlockCharacterSkin, 200), (Player.tutorialStep, Player.amountOfCoins));
        Assert.True(Player.IsThemeUnlockedForCharacter(Characters.CharacterType.slick, 1));

        // the rest opens with the first chest, which is free
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.NotNull(Finger(game));
        Assert.True(game.Tap("FrontUI", "Chests"));
        game.Settle();
        Assert.True(game.World.Pointer.Tap(((UIShopScreen)game.Of("CoinsUI_shop")).uiChestButtons[0].card.Buy.Node));
        // Read without Settle: the step and the popup must both change with the tap itself.
        Assert.Equal((TutorialStep.AfterShopClick, "Box_Open"), (Player.tutorialStep, game.Screens.GetCurrentPopupName()));
    }

    [Fact]
    public void WhatTheFingerPointsAtStaysBelowAPopup()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.EndTutorial;
        Player.amountOfCoins = 700;
        game.Screens.PushScreen("CharacterScreen");
        game.Settle();
        // its button stands where the first outfit does
        FreeRewardManager.SetRewardType(RewardType.keys, 2, null, null);
        game.Settle();
        // While the popup is open the panel's first sprite is switched off, so the button Get can
        // be tapped although the lesson is still running.
        Assert.False(game.Of("TutorialPanel").Node.AllBelow<Sprite>().First().Enabled);
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
        // Once the popup has gone, the lesson has to come back by itself, and the outfit it points
        // at must take the tap.
        game.World.Run(3);
        Assert.Equal("CharacterScreen* TutorialPanel*", game.Shown);
        Assert.True(game.Tap("CharacterScreen", "CharThemeBtn1"));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(true, 1)]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void TheSeasonLeadsOnceToARunnerWhoIsMissing(bool isSeason, int owned)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        var presented = GlobalInit.Instance.CharBtuGotype;
        // Gives the first runners of the season the full number of symbols they cost, so they are
        // no longer missing. With all of them owned, nothing is left to lead to.
        foreach (var who in presented[..owned])
            Player.CollectSymbol(who, Characters.characterData[who].Price);
        var leads = isSeason && owned < presented.Length;
        if (isSeason)
            game.BeginSeason();
        else
            Web.Use(new Cable { Faults = { ["battlepass/getInfo"] = Cable.Fault.Lost } });

        // The first visit must show one of the missing runners, if there is any; the second shows
        // slick again and has no shine, as the call is made once.
        Assert.Contains(ShownByTap(shines: leads), leads ? presented[owned..] : [Characters.CharacterType.slick]);
        Assert.Equal(Characters.CharacterType.slick, ShownByTap(shines: false));

        // Goes back to the menu, clears away the popups that came with it, compares the shine and
        // returns the runner that the tap on Runners brings up.
        Characters.CharacterType ShownByTap(bool shines)
        {
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
            game.Screens.CloseAllPopups();
            game.Settle();
            Assert.Equal(shines, game.Of("FrontUI").Node.AllBelow<characterBtn>().Single().bg.Enabled);
            Assert.True(game.Tap("FrontUI", "Runners"));
            game.Settle();
            Assert.Equal("CharacterScreen", game.Screens.GetTopScreenName());
            return CharacterScreenManager.Instance.currenCharacterShown;
        }
    }

    /// <summary>
    /// The dot appears as soon as the experience reaches level 2, with the menu already open, and
    /// goes once CharacterScreen has been visited.
    /// </summary>
    [Fact]
    public void ALevelThatOpensARunnerPointsAtTheRunnersUntilTheyAreSeen()
    {
        using var game = new Interface();
        Web.Use(new PostOffice()); // without a season, which calls to the runners, too
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.DoesNotContain("Runners", Dots(game));
        Player.amountOfExp += Player.GetExpNeed(1);
        Assert.Contains("Runners", Dots(game));
        game.Screens.PushScreen("CharacterScreen");
        game.Settle();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.DoesNotContain("Runners", Dots(game));
    }

    /// <summary>To the missions when one is done, after another run to the rankings; who finds the medals knows enough, too.</summary>
    [Theory]
    [InlineData("Ranks")]
    [InlineData("medal")]
    public void AfterTheShopThePlayerIsCalledToTheMissionsAndThenToTheRankings(string last)
    {
        using var game = new Interface();
        // The path starts with no lesson. A finished mission brings the finger to Missions, a
        // visit there ends that, a run with a score brings it to Ranks, and a tap on Ranks or on
        // the medal ends the last lesson.
        Player.tutorialStep = TutorialStep.AfterShopClick;
        Player.menuSliderShow = true;
        Player.numberOfRuns = 2;
        Player.amountOfLevel = 2; // one mission does not lead to the next
        Assert.Equal("", Lesson());
        // The mission is finished either under a popup, with the menu still below, or in another
        // screen. The finger must come both when the popup closes and when the menu returns.
        if (last == "medal")
            game.Screens.PushPopup("SettingsPopup");
        else
            game.Screens.SwitchScreen("CoinsUI_shop");
        game.Settle();
        TasksManager.Instance.SkipTask(0);
        Assert.True(last == "medal" ? game.Tap("SettingsPopup", "Close") : game.Tap("CoinsUI_shop", "Back"));
        game.Settle();
        Assert.Equal("Missions", Target(game));
        Assert.True(game.Tap("FrontUI", "Missions"));
        game.Settle();
        Assert.Equal("", Lesson());
        GameStats.Instance.score = 5000;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(5);
        Assert.Equal("Ranks", Lesson());
        Assert.Contains("Ranks", Dots(game));

        // from the news to an event
        game.Screens.PushPopup("CrazyRunnerStartPopup");
        game.Settle();
        // The finger points at a cell of the menu, so it must be gone while a popup or another
        // screen covers that cell.
        Assert.Null(Finger(game));
        game.Screens.ClosePopup();
        EventScreen.Open();
        game.Settle();
        Assert.Null(Finger(game));
        Assert.True(game.Tap("EventScreen", "Back"));
        game.Settle();

        Assert.True(game.Tap("FrontUI", last));
        game.Settle();
        Assert.Equal("", Lesson());
        // The dot on Ranks goes only when the rankings themselves were opened; after the medal it
        // is still there, though the lesson is over.
        Assert.Equal(last != "Ranks", Dots(game).Contains("Ranks"));

        // Lets the greeting and the news pass first, as the finger stays away while a popup is
        // open; then an empty string really means that there is no lesson.
        string Lesson()
        {
            game.Greeting();
            game.CloseNews();
            return Target(game);
        }
    }

    [Fact]
    public void TheCalendarHasADotUntilTheGiftOfTheDayIsTaken()
    {
        using var game = new Interface();
        // The calendar goes by the server's date, so the date is set before the menu is built.
        // Setting it one day later at the end brings the dot back without any screen being opened.
        ServerDate.Set(game.World.Clock.UtcNow);
        Player.tutorialStep = TutorialStep.Taught;
        Player.menuSliderShow = true;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.Contains("calendar", Dots(game));
        game.Screens.PushPopup("DailyRewardsPopup");
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        Assert.DoesNotContain("calendar", Dots(game));
        // the game stays open until the next one
        ServerDate.Set(game.World.Clock.UtcNow.AddDays(1));
        Assert.Contains("calendar", Dots(game));
    }

    /// <summary>Folded up, the side menu has a dot for those that wait in it.</summary>
    [Fact]
    public void WhatWaitsHasADotAtItsOwnButton()
    {
        // Each row names the dots that must be added, whether their button is in the side menu,
        // and what makes them appear. A new game for each row keeps one event from lighting the
        // dots of the next.
        foreach (var (buttons, isInSideMenu, happens) in ((string, bool, Action<Interface>)[])
        [
            ("Missions", true, static _ => TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150)),
            ("Events 1", false, static _ => DailyChallengeDatas.Instance.Ran(25_000, coins: 0)),
            ("Chests Time Wheel", false, static game => game.World.Clock.UtcNow += TimeSpan.FromHours(4.1)),
            ("calendar", true, static game => ServerDate.Set(game.World.Clock.UtcNow)),
            ("medal", true, static _ => HonourTests.Answer(Group.Honour(13, 100, ("me", 0, 3000, false)))),
            ("mail", true, static _ => SecondManager.Instance.RequestGuestUserID()),
        ])
        {
            using var game = new Interface();
            Web.Use(new PostOffice { Letters = { ["7"] = PostOffice.Letter("") } });
            Player.tutorialStep = TutorialStep.Taught;
            Player.menuSliderShow = true;
            // Uses up or renews what would already be waiting at the start, such as the free turn
            // and the free chest, so that the event of the row is what lights the dot. More than
            // four hours on the clock make these free again.
            Player.UseLotteryFree();
            ShopManager.Instance.SetNewTime_Free();
            DailyChallengeDatas.Instance.Renew();
            HonourTests.Answer(Group.Honour(12, 100, ("me", 3000, 0, false)));
            game.Greeting();
            var before = Dots(game);
            happens(game);
            game.Greeting();
            game.CloseNews();
            // Except leaves only the entries that are new. As an entry includes the text on its
            // dot, a changed number would count as new, too.
            Assert.Equal(buttons, string.Join(' ', Dots(game).Except(before)));
            // Folded up, the menu must show its own dot just for the rows whose button is inside
            // it; Events and Chests lie outside and must not light it.
            Player.menuSliderShow = false;
            game.World.Step();
            Assert.Equal(isInSideMenu, game.Of("FrontUI").Node.GetBelow<MenuSlider>()!.menuTip.Enabled);
        }
    }
}
