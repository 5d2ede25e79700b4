/*
 * Tests the ladder of rivals whom a run passes one by one. NextnewTopRun reads the score of the
 * run from GameStats and names the next rival to beat, and End fixes who was beaten last by a
 * final score. The rivals grow with the days since the installation, and runners of the honour
 * group join them once the group is large enough.
 */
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
        // The rival at 6500 is skipped as the next aim but not counted as beaten, so the last one
        // stays at 4000.
        Assert.Equal(4000, ladder.lastBeatenTopRun?.highestScore);

        ladder.End(60_000);
        Assert.Equal((58_000, 13), (ladder.lastBeatenTopRun!.highestScore, ladder.lastBeatenTopRun.rank));
        GameStats.Instance.score = 3_000_000;
        Assert.Null(ladder.NextnewTopRun());

        // a score that nobody can have earned does not count
        ladder.End(0);
        Assert.Null(ladder.lastBeatenTopRun);
    }

    [Fact]
    public void WhoMeetsThePlayerRunsNowAndThen()
    {
        // Each call opens a world of its own, installed so many days ago; the lists can be
        // compared because the same user ids come back.
        TopRun[] Friends(int days)
        {
            using var world = new World();
            PlayerInfo.Instance.firstInstallDate = world.Clock.UtcNow.AddDays(-days);
            return HighestScoreSystem.Instance.topRuns_AI;
        }
        var first = Friends(0);
        var week = Friends(7);
        var season = Friends(28);
        Assert.Equal(
            season.Select(static rival => rival.highestScore).OrderDescending(),
            season.Select(static rival => rival.highestScore));
        Assert.InRange(Better(first, week), 5, 21);
        Assert.InRange(Better(week, season), 12, 22);
        Assert.NotEqual(first.Select(static rival => rival.userId), season.Select(static rival => rival.userId));

        // Counts who has a higher score than before. Single fails if a rival is missing or stands
        // there twice.
        static int Better(TopRun[] before, TopRun[] after) =>
            before.Count(old => after.Single(rival => rival.userId == old.userId).highestScore > old.highestScore);
    }

    [Fact]
    public void TheRunnersOfTheGroupStandOnTheLadder()
    {
        using var world = new World();
        var ladder = HighestScoreSystem.Instance;
        var group = HornorScore.Instance.toprun;
        group.AddRange([new() { IsME = true, playerName = "me", score = 50 }, new() { playerName = "Mara", score = 700 }]);
        Assert.Equal("Nina", ladder.InitNewTopRun().playerName); // two are no group

        group.Add(new() { playerName = "Milo", score = 2210, headiconID = "9" });
        Assert.Equal("Mara", ladder.InitNewTopRun().playerName);
        // Set by hand as if Mara, at 700, had been passed; with 710 points the next is then Nina
        // at 1000.
        ladder.lastBeatenTopRun = ladder.InitNewTopRun();
        GameStats.Instance.score = 710;
        Assert.Equal("Nina", ladder.NextnewTopRun()?.playerName);
        // Milo at 2210 is 40 away and the rival at 2200 is 30 away, so both are skipped.
        GameStats.Instance.score = 2170; // too near to both who come next
        Assert.Equal("Lupe", ladder.NextnewTopRun()?.playerName);
        ladder.End(2300);
        Assert.Equal(("Milo", 21), (ladder.lastBeatenTopRun?.playerName, ladder.lastBeatenTopRun?.rank));
    }
}
