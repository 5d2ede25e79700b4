namespace Tests;

public sealed class HighestScoreSystemTests
{
    [Fact]
    public void ARunClimbsTheLadderAndSkipsWhoIsAsGoodAsPassed()
    {
        using var world = new World();
        var ladder = HighestScoreSystem.Instance;
        Assert.Equal(1000, ladder.InitNewTopRun().highestScore);

        GameStats.Instance.score = 1001;
        Assert.Equal(2200, ladder.NextnewTopRun()?.highestScore);
        GameStats.Instance.score = 6480; // 20 below the one after the next
        Assert.Equal(10_000, ladder.NextnewTopRun()?.highestScore);
        Assert.Equal(4000, ladder.lastBeatenTopRun?.highestScore);

        ladder.End(60_000);
        Assert.Equal((58_000, 13), (ladder.lastBeatenTopRun!.highestScore, ladder.lastBeatenTopRun.rank));
        GameStats.Instance.score = 3_000_000;
        Assert.Null(ladder.NextnewTopRun());
    }
}
