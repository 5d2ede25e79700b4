using Art;

namespace Tests;

public sealed class RunScreenTests : IDisposable
{
    readonly TestRun run;
    readonly Node train = TestRun.Box("train", "HitTrain", new(0, 13, 400), new(17, 26, 140));

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Popup => Screens.GetCurrentPopupName();

    public RunScreenTests() => run = new([train]);

    [Fact]
    public void ARunThatWasPausedGoesOnAfterThreeSeconds()
    {
        run.World.Run(.5f);
        UISliderInController.Instance.QueueMessage("Jump!");
        var word = UISliderInController.Instance.messageHelper.Node.Get<Label>()!;
        Assert.True(Tap("IngameUI", "Pause"));
        Assert.False(Tap("IngameUI", "Pause"));
        run.World.Run(1);
        var place = run.Place;
        run.World.Run(1);
        Assert.Equal((place, "PauseUI", false), (run.Place, Screens.GetTopScreenName(), word.Enabled));

        Assert.True(Tap("PauseUI", "Resume"));
        run.World.Run(1.5f);
        Assert.Equal(place, run.Place);
        run.World.Run(1);
        Assert.True(run.Place.Z > place.Z);
        Assert.Equal(("Jump!", true), (word.Text, word.Node.Active && word.Enabled));
    }

    [Fact]
    public void TheQuestionWhetherToLeaveCoversAllOfThePause()
    {
        run.World.Run(.5f);
        Tap("IngameUI", "Pause");
        run.World.Run(1);
        Assert.True(Tap("PauseUI", "Leave"));
        run.World.Run(.5f);
        var button = Screens.GetScreenFromCache("PauseUI")!.Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Cancel");
        var low = Canvas.ToPixel(button.Place.Center - new Vector2(0, button.Place.Size.Y * .45f));
        Assert.Same(button, run.World.Pointer.AllAt(low)[0]);
    }

    /// <summary>A new level is told first, with the missions that have brought it.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void TheRunnerWaitsOnceAndAloneAtTheResult(bool crashes, bool hasNewLevel)
    {
        run.World.Run(.5f);
        if (hasNewLevel)
            Player.amountOfExp += Player.GetExpNeed(Player.amountOfLevel);
        if (crashes)
        {
            Crash();
            Tap("SaveMePopup", "End");
        }
        else
        {
            Tap("IngameUI", "Pause");
            run.World.Run(1);
            Tap("PauseUI", "Leave");
            Tap("PauseUI", "Ok");
        }
        run.World.Run(3);
        Assert.Equal((hasNewLevel ? "LevelUp_TaskPopup" : "", !hasNewLevel), (Popup, Screens.GetTopScreenName() == "GameoverUI"));
        if (hasNewLevel)
            Tap("LevelUp_TaskPopup", "Close");
        run.World.Run(3);
        Assert.Equal("GameoverUI", Screens.GetTopScreenName());
        Assert.Empty(UIModelController.Instance.GameOverAnchor!.Children);

        // who else comes by on the stage would stand between score and buttons
        var company = Game.Instance.topMenu.managers;
        Assert.All(company, static actor => Assert.Null(actor.list.CurrentPoint));
        Screens.SwitchScreen("FrontUI");
        run.World.Run(1);
        Assert.All(company, static actor => Assert.NotNull(actor.list.CurrentPoint));
    }

    [Fact]
    public void TheRivalComesNearerAfterAPauseToo()
    {
        train.Active = false;
        Player.tutorialStep = TutorialStep.Taught;
        var rival = Screens.Node.GetBelow<HighestScoreHelper>()!;
        rival.NewGame();
        run.World.Run(1);
        Tap("IngameUI", "Pause");
        run.World.Run(1);
        Tap("PauseUI", "Resume");
        run.World.Run(5);
        var before = rival.points.Text;
        run.World.Run(1);
        Assert.Equal(rival.Gap.Grouped(), rival.points.Text);
        Assert.NotEqual(before, rival.points.Text);
    }

    [Fact]
    public void TheScreenOfTheRunFollowsTheTipAboutMissionsAndTheWayBackFromAnotherProgram()
    {
        run.World.Run(.5f);
        run.World.Away = true;
        run.World.Run(1);
        run.World.Away = false;
        run.World.Run(1);
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Ok");
        run.World.Run(2);

        run.Game.canshowTaskTip = true;
        train.Active = false;
        run.Game.StartGame();
        run.World.Run(6);
        var screen = (IngameScreen)Screens.GetScreenFromCache("IngameUI")!;
        Assert.Equal("", Screens.GetCurrentPopupName());
        Assert.Equal((1, true), (screen.Node.Get<Panel>()!.Alpha, screen.onFocus));
        Assert.NotEqual("000000", screen.scoreLabel.Text);
    }

    [Fact]
    public void WhoLeavesIsAskedAndSeesHowTheRunWent()
    {
        run.World.Run(.5f);
        Tap("IngameUI", "Pause");
        run.World.Run(.5f);
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Cancel");
        Tap("PauseUI", "Leave");
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        Assert.True(Tap("PauseUI", "Ok"));
        run.World.Run(1);
        Assert.Equal(("GameoverUI", false, 1), (Screens.GetTopScreenName(), run.Game.isPaused, Player.numberOfRuns));
    }

    [Fact]
    public void KeysLetTheRunGoOnAndCostTwiceAsMuchTheNextTime()
    {
        // somebody has just cheered
        Assert.True(VantuSdk.Instance.HasRewardedAd());
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        Player.amountOfKeys = 7;
        GameStats.Instance.reviveCount = 1;
        foreach (var (button, left) in ((string, int)[])[("Free", 7), ("Keys", 5), ("Keys", 1)])
        {
            Crash();
            Assert.True(Tap("SaveMePopup", button));
            Tap("SaveMePopup", button);
            Assert.Equal(left, Player.amountOfKeys);
            train.Active = false;
            run.World.Run(3);
            Assert.False(run.Game.isDead || run.Game.isPaused || Screens.isShowingPopup);
            train.Position = new(0, 13, run.Place.Z + 300);
            train.Active = true;
        }

        // too few: the shop is offered, and the run may still be ended
        Crash();
        Tap("SaveMePopup", "Keys");
        run.World.Run(10);
        Assert.Equal((1, "NotEnoughCurencyPopup"), (Player.amountOfKeys, Screens.GetCurrentPopupName()));
        Screens.ClosePopupplus("NotEnoughCurencyPopup");
        run.World.Run(1.2f);
        Assert.True(Tap("SaveMePopup", "End"));
        run.World.Run(1);
        Assert.Equal("GameoverUI", Screens.GetTopScreenName());
    }

    [Fact]
    public void TheRunnerWhoCameWithAPackInTheMiddleOfARunIsCelebratedAfterIt()
    {
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 0;
        Crash();
        foreach (var (popup, button) in ((string, string)[])
            [("SaveMePopup", "Keys"), ("NotEnoughCurencyPopup", "Shop"), ("BuyPopup", "Buy"), ("GetFreeRewardPopup", "Get")])
        {
            Assert.True(Tap(popup, button));
            run.World.Run(3);
        }
        Assert.Equal("SaveMePopup", Popup);
        Tap("SaveMePopup", "End");
        run.World.Run(2);
        Assert.Equal(("CelebrationPopup", true), (Popup, Player.IsUnlockCharacterType(Characters.CharacterType.cricket)));

        // once is enough
        Screens.CloseAllPopups();
        train.Active = false;
        run.Game.StartGame();
        run.World.Run(3);
        Tap("IngameUI", "Pause");
        run.World.Run(1);
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Ok");
        run.World.Run(2);
        Assert.Equal(("GameoverUI", ""), (Screens.GetTopScreenName(), Popup));
    }

    [Fact]
    public void AVideoLetsTheRunGoOnWithThePowerUpThatWasShown()
    {
        Crash();
        var bonus = SaveMeManager.propType;
        Assert.NotEqual(PropType._notset, bonus);
        Assert.True(Tap("SaveMePopup", "Video"));
        Tap("SaveMePopup", "Video");
        train.Active = false;
        run.World.Run(3.6f);
        Assert.False(run.Game.isDead || Screens.isShowingPopup);
        Assert.True(run.Game.isPaused);
        // while the player gets ready he is on his feet again
        var head = run.Runner.characterModel.characterAnimation.Node.Find(Skeleton.PathTo(Bone.Head))!;
        Assert.Equal(run.Place.X, head.Position.X, 1f);
        run.World.Run(2);
        Assert.False(run.Game.isPaused);
        // a head start is a flight, whatever else it is
        Assert.True(run.Game.IsInFlypackMode || GameStats.Instance.GetActivePowerups().Exists(powerup => powerup.type == bonus));
        Assert.Equal(1, GameStats.Instance.adsavemeUseInGame);
    }

    [Theory]
    [InlineData("Reward Closed", true)]
    [InlineData("Closed Reward Reward", true)]
    [InlineData("Closed", false)]
    [InlineData("", false)]
    public void AVideoIsPaidAlsoWhenItsRewardComesLateAndAMissingAnswerEndsTheRun(string answers, bool goesOn)
    {
        Crash();
        Assert.True(Tap("SaveMePopup", "Video"));
        Cheer.Instance.Node.Destroy();
        train.Active = false;
        foreach (var answer in answers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            run.World.Run(1);
            var message = answer == "Reward" ? "onAdRewardUser" : "onAdClosed";
            var first = answer == "Reward" ? 1 : 2;
            VantuSdkListener.Instance.Hear(message, $"{first}|default|999");
        }
        run.World.Run(goesOn ? 2 : 42);
        Assert.Equal((goesOn, goesOn ? 1 : 0), (!run.Game.isDead, GameStats.Instance.adsavemeUseInGame));
        Assert.Equal(goesOn ? "IngameUI" : "GameoverUI", Screens.GetTopScreenName());
    }

    [Fact]
    public void AnOfferIsUsedOnceHoweverOftenItIsTapped()
    {
        Player.IncreaseUpgradeAmount(PropType.scorebooster, 3);
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 3);
        run.Game.isReadyForSlideinPowerups = true;
        run.World.Run(.6f);
        var multiplier = Player.scoreMultiplier;
        foreach (var offer in (string[])["scorebooster", "headstart2000"])
            for (var tap = 0; tap < 3; tap++)
                Tap("IngameUI", offer);
        Assert.Equal((2, 2), (Player.GetUpgradeAmount(PropType.scorebooster), Player.GetUpgradeAmount(PropType.headstart2000)));
        Assert.True(Player.scoreMultiplier > multiplier && run.Game.IsInFlypackMode);
    }

    /// <summary>One thing at a time, and each has its turn.</summary>
    [Fact]
    public void TheFingerPointsAtTheHeadStartWhenTheBoardIsExplained()
    {
        train.Active = false;
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 3);
        UISliderInController.Instance.ShowTeachingHoverboard();
        run.Game.isReadyForSlideinPowerups = true;
        var finger = Screens.GetScreenFromCache("IngameUI")!.Node.GetBelow<SlideinPowerupHelper>()!.finger;
        run.World.Run(2);
        Assert.False(finger.Active);
        run.World.Run(1.5f);
        Assert.True(finger.Active);
        run.World.Run(4);
        Assert.False(finger.Active);
    }

    /// <summary>Seconds of the run count: it may be paused meanwhile.</summary>
    [Fact]
    public void OffersLeaveThePictureAfterFiveSecondsOfTheRun()
    {
        train.Active = false;
        Device.Resize(2560, 1080);
        Player.IncreaseUpgradeAmount(PropType.scorebooster, 3);
        run.Game.isReadyForSlideinPowerups = true;
        run.World.Run(2);
        Assert.True(Tap("IngameUI", "Pause"));
        run.World.Run(9);
        Tap("PauseUI", "Resume");
        run.World.Run(3);
        var offer = Screens.GetScreenFromCache("IngameUI")!.Node.AllBelow<SlideinPowerupButton>().Single();
        run.World.Run(1);
        Assert.True(offer.Node.ActiveInTree);
        run.World.Run(4);
        Assert.False(offer.Node.ActiveInTree);
        Assert.True(Canvas.ToPixel(new(offer.Node.Position.X, 0)).X < -50);
    }

    [Fact]
    public void ABoardIsStartedOrBoughtByItsButton()
    {
        run.World.Run(.6f);
        Player.IncreaseUpgradeAmount(PropType.helmet, -Player.GetUpgradeAmount(PropType.helmet));
        Player.amountOfCoins = 1000;
        Assert.True(Tap("IngameUI", "Board"));
        run.World.Run(.4f);
        Assert.True(run.Game.isPaused);
        Assert.True(Tap("HelmetPopup", "Buy"));
        Assert.Equal((1, 700), (Player.GetUpgradeAmount(PropType.helmet), Player.amountOfCoins));
        Assert.True(Tap("HelmetPopup", "Close"));
        run.World.Run(.4f);
        Assert.False(run.Game.isPaused);

        Assert.True(Tap("IngameUI", "Board"));
        run.World.Run(.2f);
        Assert.True(Helmet.Instance.IsActive);
        Assert.Equal(0, Player.GetUpgradeAmount(PropType.helmet));
    }

    [Fact]
    public void TheCountToTheRunWaitsBelowAPopup()
    {
        run.World.Run(.6f);
        Player.IncreaseUpgradeAmount(PropType.helmet, -Player.GetUpgradeAmount(PropType.helmet));
        Tap("IngameUI", "Pause");
        run.World.Run(.5f);
        run.Game.Pause(true);
        run.Game.Pause(false);
        Assert.Equal(0, run.World.Clock.Scale); // the player's own pause holds on
        Tap("PauseUI", "Resume");
        run.World.Run(.8f);
        Assert.True(Tap("IngameUI", "Board"));
        run.World.Run(4);
        Assert.True(run.Game.isPaused);
        Assert.True(Tap("HelmetPopup", "Close"));
        run.World.Run(3);
        Assert.False(run.Game.isPaused);
    }

    [Fact]
    public void EscapeClosesWhatLiesOnTopAndOnlyThenAsksWhetherToLeave()
    {
        run.World.Run(.5f);
        Escape();
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Ok");
        run.World.Run(1);
        Player.tutorialStep = TutorialStep.Taught;
        ServerDate.Set(run.World.Clock.UtcNow);
        Assert.True(run.World.RunUntil(static () => ServerManager.Instance.CanUploadPlayerName(), 10));
        ServerDate.Set(null);
        Screens.PushScreen("FrontUI");
        run.World.Run(1);
        Assert.Equal("ActivityDailyPopup", Popup);
        Escape();

        Assert.True(Tap("FrontUI", "settings"));
        run.World.Run(.5f);
        Tap("SettingsPopup", "Name");
        Escape();
        Assert.Equal(
            (false, "SettingsPopup"),
            (((SettingsPopup)Screens.GetScreenFromCache("SettingsPopup")!).changeNamePanel.Active, Popup));
        Escape();
        Assert.Equal("", Popup);
        var coins = Player.amountOfCoins;
        FreeRewardManager.SetRewardType(RewardType.coins, 60, null, null);
        run.World.Run(1);
        Escape();
        Escape();
        run.World.Run(1);
        Assert.Equal(("", coins + 60), (Popup, Player.amountOfCoins));
        Escape();
        Assert.Equal("ExitPopup", Popup);
        Escape();
        Assert.Equal("", Popup);
        Assert.True(Tap("FrontUI", "Ranks"));
        run.World.Run(7); // without a date nobody answers, and the list stops waiting
        Escape(); // on his first visit he is asked for his name
        Escape();
        Assert.Equal("FrontUI", Screens.GetTopScreenName());
        Screens.PushScreen("CoinsUI_shop");
        Escape(); // too early: the menu is still leaving
        Assert.Equal(("CoinsUI_shop", ""), (Screens.GetTopScreenName(), Popup));

        void Escape()
        {
            Keys.Press(Key.Escape);
            run.World.Run(1);
        }
    }

    [Fact]
    public void ANewLevelIsCheeredBeforeTheMultiplierGrows()
    {
        run.World.Run(.5f);
        var screen = (IngameScreen)Screens.GetScreenFromCache("IngameUI")!;
        var before = screen.multiplierLabel.Text;
        Player.amountOfLevel++;
        run.World.Step();
        Assert.Equal((before, true), (screen.multiplierLabel.Text, run.Runner.characterModel.levelup.IsPlaying));
        run.World.Run(1);
        Assert.Equal("×" + Player.scoreMultiplier, screen.multiplierLabel.Text);
    }

    void Crash()
    {
        Assert.True(run.World.RunUntil(static () => Screens.GetCurrentPopupName() == "SaveMePopup", 10));
        run.World.Run(1.2f);
    }

    bool Tap(string screen, string button) =>
        run.World.Pointer.Tap(
            Screens.GetScreenFromCache(screen)!.Node.AllBelow<HitBox>(hidden: true).First(box => box.Node.Name == button).Node);

    public void Dispose()
    {
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
