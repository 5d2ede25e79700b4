/*
 * Checks what PlayerInfo keeps of rewards waiting to be celebrated, of progress in a set of
 * missions and of paid tiers of achievements. Each test has a World of its own, and Dispose fails
 * the test if an error was logged.
 */
namespace Tests;

/// <summary>What the profile keeps for missions, achievements and celebrations.</summary>
public sealed class MissionStateTests : IDisposable
{
    readonly World world = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Fact]
    public void ANewHighScoreIsCelebratedLast()
    {
        player.AddPendingReward(Reward(1, CelebrationRewardOrigin.Chest));
        player.AddPendingReward(Reward(2, CelebrationRewardOrigin.NewHighScore));
        player.AddPendingReward(Reward(3, CelebrationRewardOrigin.HelmetUnlock));
        Assert.Equal("132", Waiting());
        player.AddPendingReward(Reward(4, CelebrationRewardOrigin.NewHighScore));
        player.AddPendingReward(Reward(1, CelebrationRewardOrigin.Chest));
        // High score 4 has taken the place of 2 at the end. Chest 1 is not listed twice, though it
        // counts as added last.
        Assert.Equal(("134", 1), (Waiting(), player.lastAddedReward!.Uid));

        player.RemovePendingReward(Reward(9, CelebrationRewardOrigin.HelmetUnlock)); // unknown
        player.RemovePendingReward(Reward(9, CelebrationRewardOrigin.Chest)); // any chest will do
        // Chest 1 has gone in place of the unknown 9 and, as it was added last, lastAddedReward is
        // empty again.
        Assert.Equal(("34", null), (Waiting(), player.lastAddedReward));

        string Waiting() => string.Concat(player.pendingRewards.Select(static reward => reward.Uid));
    }

    static CelebrationReward Reward(long uid, CelebrationRewardOrigin origin) => new() { Uid = uid, CelebrationRewardOrigin = origin };

    [Fact]
    public void ANewSetOfMissionsBeginsAtNothing()
    {
        var raised = 0;
        player.onScoreMultiplierChanged += () => raised++;
        player.InitCurrentTaskSet(3, 3, resetProgress: true);
        player.SetCurrentTaskProgress(2, 7);
        player.SetCurrentTaskProgress(8, 5);
        player.InitCurrentTaskSet(3, 3, resetProgress: true);
        // Beginning the same set again keeps the 7 and raises no event.
        Assert.Equal((7, 5, 4, 1), (player.GetCurrentTaskProgress(2), player.GetCurrentTaskProgress(8), player.rawMultiplier, raised));
        player.InitCurrentTaskSet(4, 3, resetProgress: true);
        // Set 4 clears task 2, but not 8, which lies beyond its three tasks.
        Assert.Equal((0, 5, 5, 2), (player.GetCurrentTaskProgress(2), player.GetCurrentTaskProgress(8), player.rawMultiplier, raised));
    }

    [Fact]
    public void TheHighestPaidTierOfAnAchievementCounts()
    {
        player.SetCurrentAchivementReward(6);
        player.SetCurrentAchivementReward(7);
        player.SetCurrentAchivementReward(60); // there is no such tier
        // 6 and 7 belong to achievement 2, with three numbers to each, and the higher one puts it
        // at 2. Both -1 and 20 give 0 instead of failing.
        Assert.Equal([0, 0, 2, 0], new[] { -1, 1, 2, 20 }.Select(player.GetCurrentAchievementIndex));
    }
}
