namespace Laneway;

/// <summary>Rewards that wait in the profile to be celebrated; each is paid as it leaves the queue.</summary>
public static class RewardManager
{
    static readonly PerWorld<bool> showsAll = new();

    /// <summary>The celebration shows all that waits, not only the last.</summary>
    public static bool canShowMultipleQueuedCelebrations
    {
        get => showsAll.Value;
        set => showsAll.Value = value;
    }

    public static int rewardsToUnlockCount => Player.pendingRewards.Count;

    static PlayerInfo Player => PlayerInfo.Instance;

    public static void AddRewardToUnlock(CelebrationReward reward)
    {
        if (reward.CelebrationRewardOrigin == CelebrationRewardOrigin.Notset || reward.rewardType == CelebrationRewardType._notset)
        {
            World.Current.Log.Warn("RewardManager You can't add a not set reward to unlock");
            return;
        }
        if (Player.pendingRewards.Exists(reward.Find))
            return;
        reward.Uid = World.Current.Clock.LocalNow.Ticks + World.Current.Random.Next(int.MaxValue);
        Player.AddPendingReward(reward);
        Player.SaveIfImmediatelyDirty();
    }

    /// <summary>It waits no longer.</summary>
    public static void RewardPayedOut(CelebrationReward reward) => Player.RemovePendingReward(reward);

    /// <summary>What the next celebration shows.</summary>
    public static CelebrationReward[] GetRewardsToUnlockForCelebration() =>
        Player.lastAddedReward is { } last && !canShowMultipleQueuedCelebrations ? [last] : [.. Player.pendingRewards];
}
