/*
 * Checks what a pause holds still, what its screens show, and how play comes back after the
 * countdown. xUnit builds a new instance for each test, so each has its own TestRun. A test moves
 * that run through simulated time with World.Run, RunUntil or Step, and presses buttons by the
 * name of their screen with Tap, which tells whether the press got through. What came of it is
 * read from the run and from the static Instance objects. Dispose comes last and fails a test
 * whose world has logged an error.
 */
namespace Tests;

public sealed class PauseTests : IDisposable
{
    readonly TestRun run = new();

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    [Fact]
    public void ARunThatWasPausedGoesOnAfterThreeSeconds()
    {
        run.World.Run(.5f);
        UISliderInController.Instance.QueueMessage("Jump!");
        var word = UISliderInController.Instance.messageHelper.Node.Get<Label>()!;
        var sounds = AudioPlayer.Instance;
        sounds.PlayLoop("wind_loop", true);
        Assert.True(run.Tap("IngameUI", "Pause"));
        // The pause screen is on top by now, so a second press on the button below it must not get
        // through.
        Assert.False(run.Tap("IngameUI", "Pause"));
        run.World.Run(1);
        // Taken a second after the press, so that standing still over the next second proves the
        // halt.
        var place = run.Place;
        run.World.Run(1);
        // False for the last value needs both to be off: the message is hidden and the wind is
        // silent.
        Assert.Equal((place, "PauseUI", false), (run.Place, Screens.GetTopScreenName(), word.Enabled || sounds.IsPlaying("wind_loop")));

        Assert.True(run.Tap("PauseUI", "Resume"));
        var screen = IngameScreen.Instance;
        var counted = "";
        for (var steps = 0; steps < 90; steps++)
        {
            run.World.Step();
            // Takes each text once: a label that has not changed is what the string already ends
            // with. An empty label is skipped as well, as any string ends with the empty one. So
            // "3", "2" and "1", each shown for many steps, add up to "321".
            if (counted.EndsWith(screen.countdownLabel.Text))
                continue;
            counted += screen.countdownLabel.Text;
            Assert.True(sounds.IsPlaying("countdown_tick"));
        }
        // The place is still that of the pause, so the runner must not move while the count goes
        // on.
        Assert.Equal((place, "321"), (run.Place, counted));
        Assert.True(run.World.RunUntil(() => sounds.IsPlaying("countdown_go"), 1));
        run.World.Run(1);
        Assert.True(run.Place.Z > place.Z);
        Assert.Equal("", screen.countdownLabel.Text + screen.countdownStartingLabel.Text);
        // The message queued before the pause has to come back with the run and not be lost.
        Assert.Equal(("Jump!", true), (word.Text, word.Node.Active && word.Enabled));
    }

    [Fact]
    public void TheQuestionWhetherToLeaveCoversAllOfThePause()
    {
        run.World.Run(.5f);
        run.Tap("IngameUI", "Pause");
        run.World.Run(1);
        Assert.True(run.Tap("PauseUI", "Leave"));
        run.World.Run(.5f);
        var button = Screens.GetScreenFromCache("PauseUI")!.Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Cancel");
        // A point 45% of the button's height from its centre is just inside its edge, which is at
        // 50%. If something of the pause screen lay over that end of the button, it would be hit
        // first.
        var low = Canvas.ToPixel(button.Place.Center - new Vector2(0, button.Place.Size.Y * .45f));
        Assert.Same(button, run.World.Pointer.AllAt(low)[0]);
    }

    [Fact]
    public void TheNextRivalComesNearerAfterAPauseTooAndTheLastOnePassedIsNamedWithANewBest()
    {
        Player.tutorialStep = TutorialStep.Taught;
        var sign = Screens.Node.GetBelow<HighestScoreHelper>()!;
        sign.NewGame();
        run.World.Run(1);
        run.Tap("IngameUI", "Pause");
        run.World.Run(1);
        run.Tap("PauseUI", "Resume");
        run.World.Run(5);
        // The sign goes through the list from its end, so the last three are the first to be
        // beaten, in this order.
        var rivals = HighestScoreSystem.Instance.topRuns_AI.Reverse().Take(3).ToList();
        foreach (var rival in rivals)
        {
            var missing = rival.highestScore - run.Score;
            Assert.Equal((rival.playerName, missing.Grouped(), 1), (sign.scoreType.Text, sign.points.Text, sign.panel.Alpha));
            Assert.Equal(NameTools.GetHeadSprite(rival.headId), sign.headsprite.Name);
            // One point more than the rival has passed him, and the sign must turn to the next in
            // the list.
            GameStats.Instance.score = rival.highestScore + 1;
            run.World.Run(3);
        }
        Player.numberOfRuns = 5;
        run.Leave();
        run.World.Run(1);
        var banner = ((CelebrationPopup)Screens.GetScreenFromCache("CelebrationPopup")!)._currentNewHighScoreHandler;
        // The third of them was the last to be passed, so the banner names him.
        Assert.Equal(rivals[^1].playerName, banner.rival.Text);
        run.World.Run(3);
        Assert.True(run.Tap("CelebrationPopup", "Next"));
        run.World.Run(1);
        Assert.Equal(Vector3.One, run.Runner.characterModel.Node.LocalScale); // he had made room for it

        run.Begin();
        run.World.Run(1);
        // A new run starts with the first rival again, not where the last run stopped.
        Assert.Equal(rivals[0].playerName, sign.scoreType.Text);
    }

    [Fact]
    public void WhoLeavesIsAskedAndSeesHowTheRunWent()
    {
        run.World.Run(.5f);
        run.Tap("IngameUI", "Pause");
        run.World.Run(.5f);
        run.Tap("PauseUI", "Leave");
        // Cancel takes back only the question: PauseUI stays on top, and Leave can be pressed
        // again.
        run.Tap("PauseUI", "Cancel");
        run.Tap("PauseUI", "Leave");
        Assert.Equal("PauseUI", Screens.GetTopScreenName());
        Assert.True(run.Tap("PauseUI", "Ok"));
        run.World.Run(1);
        // A run that is left this way counts as one that was played.
        Assert.Equal(("GameoverUI", false, 1), (Screens.GetTopScreenName(), run.Game.isPaused, Player.numberOfRuns));
    }

    /// <summary>The flash would stand still with the run, and hide the pause screen.</summary>
    [Fact]
    public void NobodyPausesInAFlash()
    {
        run.World.Run(.5f);
        CameraCulling.Instance.SetToAndThenBack();
        run.World.Run(.5f);
        Screens.PopPauseInGame();
        Assert.Equal("IngameUI", Screens.GetTopScreenName());
        run.World.Run(1);
        Assert.True(run.Tap("IngameUI", "Pause"));
    }

    [Fact]
    public void TheCountToTheRunWaitsBelowAPopup()
    {
        run.World.Run(.6f);
        // Takes away as many boards as he owns. With none left, the press on Board below brings up
        // HelmetPopup.
        Player.IncreaseUpgradeAmount(PropType.helmet, -Player.GetUpgradeAmount(PropType.helmet));
        run.Tap("IngameUI", "Pause");
        run.World.Run(.5f);
        run.Game.Pause(true);
        run.Game.Pause(false);
        Assert.Equal(0, run.World.Clock.Scale); // the player's own pause holds on
        run.Tap("PauseUI", "Resume");
        run.World.Run(.8f);
        Assert.True(run.Tap("IngameUI", "Board"));
        // Four seconds are more than the whole count takes, so a game still paused shows that the
        // popup holds it up.
        run.World.Run(4);
        Assert.True(run.Game.isPaused);
        Assert.True(run.Tap("HelmetPopup", "Close"));
        run.World.Run(3);
        Assert.False(run.Game.isPaused);
    }

    public void Dispose()
    {
        Assert.Empty(run.World.Log.Errors);
        run.Dispose();
    }
}
