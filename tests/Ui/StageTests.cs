namespace Tests;

public sealed class StageTests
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

    [Fact]
    public void TheRunnerMeetsNobodyWhoLooksLikeHim()
    {
        using var run = new TestRun();
        run.Game.StartTopMenu();
        run.World.Run(1);
        var passersBy = PointsManager.Shown.ToArray();
        Assert.Equal(2, passersBy.Length);
        foreach (var who in passersBy)
        {
            UIModelController.Instance.SelectCharacterForPlay(Enum.Parse<Characters.CharacterType>(who), 0, isInRunning: false);
            run.World.Run(1);
            Assert.DoesNotContain(who, PointsManager.Shown);
            Assert.Equal(2, PointsManager.Shown.Count);
        }
    }
}
