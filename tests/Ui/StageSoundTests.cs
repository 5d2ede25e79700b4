namespace Tests;

public sealed class StageSoundTests
{
    [Fact]
    public void WhoComesByIsHeardWhileNothingCoversTheStage()
    {
        using var run = new TestRun();
        var screens = UIScreenController.Instance;
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        run.Game.StartTopMenu();
        screens.SwitchScreen("RankScreen");
        run.World.Run(3);
        Assert.False(run.World.RunUntil(IsHeard, 20));
        screens.SwitchScreen("FrontUI");
        Assert.True(run.World.RunUntil(IsHeard, 20));

        bool IsHeard() => run.World.Root.AllBelow<PointsManager>().Exists(static actor => actor.audioSource?.IsPlaying == true);
    }
}
