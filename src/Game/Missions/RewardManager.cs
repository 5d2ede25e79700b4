namespace Laneway;

/// <summary>Rewards that wait to be celebrated.</summary>
public static class RewardManager
{
    static readonly PerWorld<bool> showsAll = new();

    /// <summary>The celebration shows all that waits, not only the last.</summary>
    public static bool canShowMultipleQueuedCelebrations
    {
        get => showsAll.Value;
        set => showsAll.Value = value;
    }

    public static void AddRewardToUnlock(CelebrationReward reward, int extra) { }

    /// <summary>It waits no longer.</summary>
    public static void RewardPayedOut(CelebrationReward reward) => PlayerInfo.Instance.RemovePendingReward(reward);
}
