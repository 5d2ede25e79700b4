/*
 * Plays whole runs against the real screens and checks what the player sees before, during and
 * after them. The constructor starts a run with one train ahead; a test either crashes into it or
 * switches it off for a free street, then advances the simulated world by seconds and taps buttons
 * by screen and name. Game, player and screens are reached through shared instances, so every step
 * builds on the state the former left. The waits matter: they let popups, slides and countdowns
 * get as far as the next check needs.
 */
namespace Tests;

public sealed class RunScreenTests : IDisposable
{
    readonly TestRun run;
    /// <summary>
    /// Stands in the runner's way at 400, so a test that runs for more than a moment has to switch
    /// it off first or expect a crash.
    /// </summary>
    readonly Node train = TestRun.Box("train", "HitTrain", new(0, 13, 400), new(17, 26, 140));

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Popup => Screens.GetCurrentPopupName();

    /// <summary>
    /// The test framework builds a new object for each case, so each gets its own run and train.
    /// </summary>
    public RunScreenTests() => run = new([train]);

    /// <summary>A new level is told first, with the missions that have brought it.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(false, true)]
    public void TheRunnerWaitsOnceAndAloneAtTheResult(bool crashes, bool hasNewLevel)
    {
        run.World.Run(.5f);
        // Adds just what the present level still demands in full, enough for one level more.
        if (hasNewLevel)
            Player.amountOfExp += Player.GetExpNeed(Player.amountOfLevel);
        if (crashes)
        {
            run.Crash();
            // whoever pulls the plug while he is asked whether he goes on keeps his run
            Assert.NotNull(OpenRun.Parse(Prefs.Get("OwedRun", "")));
            run.Tap("SaveMePopup", "End");
        }
        else
            run.Leave();
        run.World.Run(3);
        // With a new level its popup must be open and the result not yet on top; without one it is
        // the other way round. Both halves are compared at once, so a result screen hidden behind
        // the popup fails too.
        Assert.Equal((hasNewLevel ? "LevelUp_TaskPopup" : "", !hasNewLevel), (Popup, Screens.GetTopScreenName() == "GameoverUI"));
        if (hasNewLevel)
            run.Tap("LevelUp_TaskPopup", "Close");
        run.World.Run(3);
        Assert.Equal("GameoverUI", Screens.GetTopScreenName());
        Assert.Empty(UIModelController.Instance.GameOverAnchor!.Children);

        // who else comes by on the stage would stand between score and buttons
        var company = Game.Instance.topMenu.managers;
        // The same actors are looked at twice: without a point on the path while the result shows,
        // and with one a second after the front screen returns. The second look proves that the
        // first did not pass merely because they never walk.
        Assert.All(company, static actor => Assert.Null(actor.list.CurrentPoint));
        Screens.SwitchScreen("FrontUI");
        run.World.Run(1);
        Assert.All(company, static actor => Assert.NotNull(actor.list.CurrentPoint));
    }

    [Fact]
    public void TheScreenOfTheRunFollowsTheTipAboutMissionsAndTheWayBackFromAnotherProgram()
    {
        run.World.Run(.5f);
        // Going away and coming back must lead to the pause screen by itself; the run is then left
        // from there, so the next one starts after an unusual ending.
        run.World.Away = true;
        run.World.Run(1);
        run.World.Away = false;
        run.World.Run(1);
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        run.Tap("PauseUI", "Leave");
        run.Tap("PauseUI", "Ok");
        run.World.Run(2);

        // Has to be set before the run starts. The six seconds then give the tip time to come and
        // go without a tap.
        run.Game.canshowTaskTip = true;
        train.Active = false;
        run.Game.StartGame();
        run.World.Run(6);
        var screen = (IngameScreen)Screens.GetScreenFromCache("IngameUI")!;
        Assert.Equal("", Screens.GetCurrentPopupName());
        // The screen must be fully opaque and have the focus again, and a score other than zeros
        // shows that the run is really counting.
        Assert.Equal((1, true), (screen.Node.Get<Panel>()!.Alpha, screen.onFocus));
        Assert.NotEqual("000000", screen.scoreLabel.Text);
    }

    [Fact]
    public void ScoreAndCoinsOfTheRunStandOnItsScreenAndInTheResult()
    {
        train.Active = false;
        _ = new Asked(); // no new level comes between
        run.LayCoins();
        run.World.Run(2);
        var screen = IngameScreen.Instance;
        Assert.Equal("5", screen.coinLabel.Text);
        // The doubler is still active when the run is left, so the checks on the next run also
        // show that it does not carry over into the multiplier label.
        run.Game.Attachment.Add(DoubleScoreMultiplier.Instance);
        run.World.Run(.1f);
        run.Leave();
        run.World.Run(3);
        var result = (GameOverScreen)Screens.GetScreenFromCache("GameoverUI")!;
        Assert.NotEqual("0", result.scoreLabel.Text);
        var score = run.Score;
        Assert.Equal((score.Grouped(), "5"), (result.scoreLabel.Text, result.collectedCoinLabel.Text));
        // The result has been up for a while, so its counting must be over: no speaker on it may
        // play during the next fifth of a second.
        Assert.False(run.World.RunUntil(() => result.Node.AllBelow<Speaker>().Exists(static tick => tick.IsPlaying), .2f));

        run.Begin();
        run.World.Run(.1f);
        // The new score is compared with the old one and not with zero, because a tenth of a
        // second has already been run.
        Assert.Equal(
            (true, "0", "×" + Player.multiplier),
            (run.Score < score, screen.coinLabel.Text, screen.multiplierLabel.Text));
    }

    [Fact]
    public void EachPowerUpHasABarThatRunsDown()
    {
        train.Active = false;
        run.Game.Attachment.Add(Helmet.Instance);
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.Game.Attachment.Add(DoubleScoreMultiplier.Instance);
        run.World.Run(2);
        Assert.Equal(3, Bars().Count);
        foreach (var type in (PropType[])[PropType.helmet, PropType.coinmagnet, PropType.doubleMultiplier])
        {
            var bar = Bars().Single(bar => bar.icon.Name == Upgrades.upgrades[type].iconName);
            // Two seconds have passed since the power-ups were added, so a duration of 10 would
            // leave the bar at 1 - 2/10 = 0.8. The tolerance covers the length of single steps.
            Assert.Equal(1 - 2 / Player.GetPowerupDuration(type), bar.slider.Value, .02f);
        }

        // Cuts the remaining time short instead of waiting out each full duration.
        foreach (var powerup in GameStats.Instance.GetActivePowerups())
            powerup.timeLeft = .5f;
        run.World.Run(6); // a board rests before it goes
        Assert.Empty(Bars());

        // Counts a bar only if its container and all above it are active, so helpers that exist
        // but are hidden do not matter.
        static List<UIPowerupHelper> Bars() =>
            IngameScreen.Instance.Node.AllBelow<UIPowerupHelper>().FindAll(static bar => bar.container.ActiveInTree);
    }

    [Fact]
    public void AnOfferIsUsedOnceHoweverOftenItIsTapped()
    {
        // The order of the tasks is the order of asked.Progress: index 0 is the booster, 1 the
        // head start, 2 the score made with the booster.
        var asked = new Asked(TaskType.ScoreBooster, TaskType.Headstart, TaskType.ScoreWithScorebooster);
        Player.IncreaseUpgradeAmount(PropType.scorebooster, 3);
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 3);
        // Raised before the offer appears, since its label must show the value of the higher tier,
        // read below from index 1 of the durations.
        Player.IncreasePowerupTier(PropType.scorebooster);
        Offer();
        // Taken before the first tap, so the gain can be measured as a difference.
        var multiplier = Player.scoreMultiplier;
        var screen = IngameScreen.Instance;
        var booster = screen.Node.AllBelow<SlideinPowerupButton>().Single(static offer => offer.propType == PropType.scorebooster);
        var more = (int)Upgrades.upgrades[PropType.scorebooster].durations![1];
        Assert.Equal(("+" + more, "3"), (booster._score.Text, booster._amount.Text));
        Assert.Equal([0, 0, 0], asked.Progress);
        // Three taps on each offer may use up one piece only: both stocks go from 3 to 2.
        foreach (var offer in (string[])["scorebooster", "headstart2000"])
            for (var tap = 0; tap < 3; tap++)
                run.Tap("IngameUI", offer);
        // as when he goes on after a crash
        Offer();
        // The second offer in the same run must not sell the booster again, so the stock checked
        // next is still 2.
        run.Tap("IngameUI", "scorebooster");
        Assert.Equal((2, 2), (Player.GetUpgradeAmount(PropType.scorebooster), Player.GetUpgradeAmount(PropType.headstart2000)));
        run.World.Run(2);
        Assert.Equal(
            (multiplier + more, "×" + (multiplier + more), true),
            (Player.scoreMultiplier, screen.multiplierLabel.Text, run.Game.IsInFlypackMode));
        // Each use counts once in spite of the repeated taps. The score made with the booster
        // depends on the distance, so it is only required to be above zero.
        Assert.Equal((1, 1, true), (asked.Progress[0], asked.Progress[1], asked.Progress[2] > 0));

        // no finger points at what he knows
        NextRun();
        Offer();
        // Together with the wait in Offer this is four seconds after the offer, a time at which
        // the finger is visible to a player who has not used one yet.
        run.World.Run(3.4f);
        Assert.False(IngameScreen.Instance.Node.GetBelow<SlideinPowerupHelper>()!.finger.Active);

        void Offer()
        {
            // The flag asks for the offers; the wait lets the buttons slide in far enough to be
            // tapped.
            run.Game.isReadyForSlideinPowerups = true;
            run.World.Run(.6f);
        }
    }

    /// <summary>First he learns to run.</summary>
    [Fact]
    public void AFingerPointsAtTheBoardUntilTheBeginnerUsesIt()
    {
        // The tutorial is not yet done in this run, so the board must not be taught. The step is
        // changed afterwards and takes effect with the next run.
        NextRun();
        Assert.False(UISliderInController.Instance.IsTeachingHoverboard);
        Player.tutorialStep = TutorialStep.EndTutorial;
        NextRun();
        Assert.True(UISliderInController.Instance.IsTeachingHoverboard);
        Assert.True(run.Tap("IngameUI", "Board"));
        run.World.Run(.2f);
        Assert.False(UISliderInController.Instance.IsTeachingHoverboard);
        // Using the board once must be remembered beyond the run in which it happened.
        NextRun();
        Assert.False(UISliderInController.Instance.IsTeachingHoverboard);
    }

    /// <summary>
    /// Ends the present run and begins another. Popups are closed in between, because a new level
    /// or a reward could otherwise stand before the result and hold up the start.
    /// </summary>
    void NextRun()
    {
        train.Active = false;
        run.World.Run(.5f);
        run.Leave();
        Screens.CloseAllPopups();
        run.World.Run(1);
        run.Begin();
        run.World.Run(.5f);
    }

    /// <summary>One thing at a time, and each has its turn.</summary>
    [Fact]
    public void TheFingerPointsAtTheHeadStartWhenTheBoardIsExplained()
    {
        train.Active = false;
        Player.IncreaseUpgradeAmount(PropType.headstart2000, 3);
        // The board's lesson is started before the offers are asked for, so both fingers would be
        // due together. The head start's is still hidden after 2 seconds, visible after 3.5 and
        // gone after 7.5.
        UISliderInController.Instance.ShowTeachingHoverboard();
        run.Game.isReadyForSlideinPowerups = true;
        var finger = Screens.GetScreenFromCache("IngameUI")!.Node.GetBelow<SlideinPowerupHelper>()!.finger;
        run.World.Run(2);
        Assert.False(finger.Active);
        run.World.Run(1.5f);
        Assert.True(finger.Active);
        run.World.Run(4);
        Assert.False(finger.Active);

        // who has used one knows it
        run.Game.isReadyForSlideinPowerups = true;
        run.World.Run(1);
        // The tap is made only if the finger is there, so a missing finger fails here and not
        // later.
        Assert.True(finger.Active && run.Tap("IngameUI", "headstart2000"));
        // The head start is a flight; the next offer is made only when he is back on the ground.
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 12));
        run.Game.isReadyForSlideinPowerups = true;
        run.World.Run(1);
        Assert.False(finger.Active);
    }

    /// <summary>Seconds of the run count: it may be paused meanwhile.</summary>
    [Fact]
    public void OffersLeaveThePictureAfterFiveSecondsOfTheRun()
    {
        train.Active = false;
        // On a very wide picture the button has farther to go until it is really outside, which
        // the last check measures in pixels.
        Device.Resize(2560, 1080);
        Player.IncreaseUpgradeAmount(PropType.scorebooster, 3);
        run.Game.isReadyForSlideinPowerups = true;
        run.World.Run(2);
        Assert.True(run.Tap("IngameUI", "Pause"));
        run.World.Run(9);
        run.Tap("PauseUI", "Resume");
        run.World.Run(3);
        var offer = Screens.GetScreenFromCache("IngameUI")!.Node.AllBelow<SlideinPowerupButton>().Single();
        run.World.Run(1);
        // Fifteen seconds of the world have passed since the offer, nine of them in the pause, and
        // it is still there. Counted without regard to the pause it would be long gone.
        Assert.True(offer.Node.ActiveInTree);
        run.World.Run(4);
        Assert.False(offer.Node.ActiveInTree);
        // Being inactive is not enough: its place must lie more than 50 pixels beyond the left
        // edge.
        Assert.True(Canvas.ToPixel(new(offer.Node.Position.X, 0)).X < -50);
    }

    [Fact]
    public void ABoardIsStartedOrBoughtByItsButton()
    {
        run.World.Run(.6f);
        // Takes away exactly what he owns, so the button has to offer a purchase whatever the
        // starting stock is.
        Player.IncreaseUpgradeAmount(PropType.helmet, -Player.GetUpgradeAmount(PropType.helmet));
        Player.amountOfCoins = 1000;
        var number = Interface.Button("IngameUI", "Board").AllBelow<Label>()[0];
        Assert.Equal(Strings.Get(LanguageKey.UI_SCREEN_SHOP_FREE_GEMS_GET), number.Text);
        Assert.True(run.Tap("IngameUI", "Board"));
        run.World.Run(.4f);
        Assert.True(run.Game.isPaused);
        Assert.True(run.Tap("HelmetPopup", "Buy"));
        // One board costs 300 of the 1000 coins, and the button behind the popup changes from the
        // word to the number at once.
        Assert.Equal((1, 700, "1"), (Player.GetUpgradeAmount(PropType.helmet), Player.amountOfCoins, number.Text));
        Assert.True(run.Tap("HelmetPopup", "Close"));
        run.World.Run(.4f);
        Assert.False(run.Game.isPaused);

        Assert.True(run.Tap("IngameUI", "Board"));
        run.World.Run(.2f);
        Assert.True(Helmet.Instance.IsActive);
        Assert.Equal(0, Player.GetUpgradeAmount(PropType.helmet));
        run.World.Run(1);
        // While a board is in use its button shows no number, not even a zero.
        Assert.False(number.Node.ActiveInTree);
    }

    [Fact]
    public void EscapeClosesWhatLiesOnTopAndOnlyThenAsksWhetherToLeave()
    {
        run.World.Run(.5f);
        Escape();
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        run.Tap("PauseUI", "Leave");
        run.Tap("PauseUI", "Ok");
        run.World.Run(1);
        Player.tutorialStep = TutorialStep.Taught;
        // Gives the server a date just long enough for the upload of a name to become possible. It
        // is withdrawn afterwards, which the visit to the ranks below relies on.
        ServerDate.Set(run.World.Clock.UtcNow);
        Assert.True(run.World.RunUntil(static () => ServerManager.Instance.CanUploadPlayerName(), 10));
        ServerDate.Set(null);
        Screens.PushScreen("FrontUI");
        run.World.Run(1);
        Assert.Equal("ActivityDailyPopup", Popup);
        Escape();

        Assert.True(run.Tap("FrontUI", "settings"));
        run.World.Run(.5f);
        run.Tap("SettingsPopup", "Name");
        Escape();
        // The first Escape closes only the panel for the name; the settings around it must stay
        // open until the next one.
        Assert.Equal(
            (false, "SettingsPopup"),
            (((SettingsPopup)Screens.GetScreenFromCache("SettingsPopup")!).changeNamePanel.Active, Popup));
        Escape();
        Assert.Equal("", Popup);
        var coins = Player.amountOfCoins;
        FreeRewardManager.SetRewardType(RewardType.coins, 60, null, null);
        run.World.Run(1);
        // Pressed without the helper, because the following Escape has to arrive after 0.4
        // seconds, in the middle of the animation. The reward must still be paid once, and no
        // other popup may open.
        Keys.Press(Key.Escape);
        run.World.Run(.4f);
        Escape(); // the coins are still on their way
        Assert.Equal(("", coins + 60), (Popup, Player.amountOfCoins));
        // Nothing is open any more, so this one asks whether to leave; the next takes the question
        // back.
        Escape();
        Assert.Equal("ExitPopup", Popup);
        Escape();
        Assert.Equal("", Popup);
        Assert.True(run.Tap("FrontUI", "Ranks"));
        run.World.Run(7); // without a date nobody answers, and the list stops waiting
        Escape(); // on his first visit he is asked for his name
        Escape();
        Assert.Equal("FrontUI", Screens.GetTopScreenName());
        Screens.PushScreen("CoinsUI_shop");
        Escape(); // too early: the menu is still leaving
        Assert.Equal(("CoinsUI_shop", ""), (Screens.GetTopScreenName(), Popup));
        Screens.PushScreen("FrontUI");
        Screens.PushPopup("LotteryPopup");
        run.World.Run(1);
        Assert.True(run.Tap("LotteryPopup", "Free"));
        Escape(); // the wheel turns
        Assert.Equal("LotteryPopup", Popup);

        // Presses the key and waits a second, so that what it closes is gone before the next
        // press.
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
        // Raised directly, without experience, to see the screen's own reaction. After a single
        // step the effect plays beside the old number; within a second the number follows.
        Player.amountOfLevel++;
        run.World.Step();
        Assert.Equal((before, true), (screen.multiplierLabel.Text, run.Runner.characterModel.levelup.IsPlaying));
        run.World.Run(1);
        Assert.Equal("×" + Player.scoreMultiplier, screen.multiplierLabel.Text);
    }

    public void Dispose()
    {
        // Checked after every case, so an error that was merely logged fails a test whose own
        // checks all held.
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
