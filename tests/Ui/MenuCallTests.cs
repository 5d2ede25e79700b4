namespace Tests;

/// <summary>Where the menu calls the player: by a finger, a dot or a shine.</summary>
public sealed class MenuCallTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    static Node? Finger(Interface game) =>
        game.Screens.GetScreenFromCache("TutorialPanel") is TutorialPanel { isActive: true } panel ? panel.mFinger : null;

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

        var menu = (MainScreen)game.Of("FrontUI");
        string[] all = ["PlayBtn", "Runners", "Chests", "Missions", "Events", "Ranks"];
        var open = all.Select(name => menu.Node.AllBelow<HitBox>(hidden: true).First(box => box.Node.Name == name))
            .Where(static box => box.Node.ActiveInTree && box.Enabled)
            .Select(box => box.Node.Name + (IsPointedAt(box.Node) ? "*" : ""));
        Assert.Equal(names, string.Join(' ', open));

        bool IsPointedAt(Node node) =>
            Finger(game) is { } finger && Vector3.Distance(finger.Position, node.Position + new Vector3(0, .13f, 0)) < .01f;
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

    [Theory]
    [InlineData("CoinsUI_shop", "Back")]
    [InlineData("SettingsPopup", "Close")]
    public void AFinishedMissionLeadsOnceToTheMissions(string from, string back)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.AfterShopClick;
        Player.amountOfLevel = 2; // one mission does not lead to the next
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        Assert.Null(Finger(game));
        if (back == "Back")
            game.Screens.SwitchScreen(from);
        else
            game.Screens.PushPopup(from);
        game.Settle();
        TasksManager.Instance.SkipTask(0);
        Assert.True(game.Tap(from, back));
        game.Settle();
        Assert.NotNull(Finger(game));
        Press(game, Key.Enter);
        Assert.Contains("Task_popup", game.Shown);
        game.CloseNews();
        Assert.Null(Finger(game));
    }

    [Fact]
    public void WhoHasOnlyKeysLearnsToBuyAnOutfitAndPaysWhenHeMeansTo()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.EndTutorial;
        Player.amountOfCoins = 700;
        game.Screens.PushScreen("CharacterScreen");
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
        var stranger = CharacterScreenManager.Instance.GetCharacterList().FindIndex(static who => !Player.IsCollectionComplete(who));
        ((CharacterScreen)game.Of("CharacterScreen")).ScrollClicked(stranger);
        game.Settle();
        Assert.Null(Finger(game));
        game.Tap("CharacterScreen", "CharThemeBtn1");
        game.Settle();
        Assert.Null(Finger(game));
    }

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
        Assert.True(game.World.Pointer.Tap(missions.lockBox.Node));
        game.Settle();
        Assert.Equal(("FrontUI", told), (game.Screens.GetTopScreenName(), UISliderInController.Instance.banner.line1.Text));
    }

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
        Assert.False(game.Of("TutorialPanel").Node.AllBelow<Sprite>().First().Enabled);
        Assert.True(game.Tap("GetFreeRewardPopup", "Get"));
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
        foreach (var who in presented[..owned])
            Player.CollectSymbol(who, Characters.characterData[who].Price);
        var leads = isSeason && owned < presented.Length;
        if (isSeason)
            game.BeginSeason();
        else
            Web.Use(new Cable { Faults = { ["battlepass/getInfo"] = Cable.Fault.Lost } });

        Assert.Contains(ShownByTap(shines: leads), leads ? presented[owned..] : [Characters.CharacterType.slick]);
        Assert.Equal(Characters.CharacterType.slick, ShownByTap(shines: false));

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

    [Fact]
    public void ALevelThatOpensARunnerPointsAtTheRunnersUntilTheyAreSeen()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.False(IsLit());
        Player.amountOfExp += Player.GetExpNeed(1);
        Assert.True(IsLit());
        game.Screens.PushScreen("CharacterScreen");
        game.Settle();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.False(IsLit());

        bool IsLit() => game.Of("FrontUI").Node.GetBelow<Notification>(hidden: true)!.dots[0].Enabled;
    }

    [Fact]
    public void ThePlayerIsCalledToTheRankingsUntilHeHasBeenThere()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.AfterLookOverTheTaskScreen;
        Prefs.Set(MainScreen.RankHint, 1);
        Prefs.Set("IsHighScore", 1);
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var menu = (MainScreen)game.Of("FrontUI");
        var dot = menu.Node.Get<Notification>()!.dots[2];
        Assert.True(Finger(game) is not null && dot.Enabled);

        // from the news to an event
        game.Screens.PushPopup("CrazyRunnerStartPopup");
        game.Settle();
        game.Screens.ClosePopup();
        EventScreen.Open();
        game.Settle();
        Assert.Null(Finger(game));
        Assert.True(game.Tap("EventScreen", "Back"));
        game.Settle();

        Assert.True(game.Tap("FrontUI", "Ranks"));
        game.Settle();
        Assert.True(game.Tap("RankScreen", "Back"));
        game.Settle();
        Assert.False(Finger(game) is not null || dot.Enabled);
    }

    [Fact]
    public void TheCalendarHasADotUntilTheGiftOfTheDayIsTaken()
    {
        using var game = new Interface();
        ServerDate.Set(game.World.Clock.UtcNow);
        Player.menuSliderShow = true;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var dot = game.Of("FrontUI").Node.Get<Notification>()!.dots[3];
        Assert.True(dot.Enabled);
        game.Screens.PushPopup("DailyRewardsPopup");
        game.Settle();
        Assert.True(game.Tap("DailyRewardsPopup", "Get"));
        Assert.False(dot.Enabled);
        // the game stays open until the next one
        ServerDate.Set(game.World.Clock.UtcNow.AddDays(1));
        Assert.True(dot.Enabled);
    }

    [Theory]
    [InlineData(NotificationType.AchiementFinished)]
    [InlineData(NotificationType.DialyLandingReward)]
    [InlineData(NotificationType.HonourReward)]
    public void TheFoldedSideMenuTellsOfWhatWaitsInIt(NotificationType what)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        Player.menuSliderShow = false;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        var dot = game.Of("FrontUI").Node.GetBelow<MenuSlider>()!.menuTip;
        Assert.False(dot.Enabled);
        // an answer may come while the menu is open
        NotificationsObserver.Instance.NotifyNotificationDataChange(what, true);
        game.World.Step();
        Assert.True(dot.Enabled);
    }
}
