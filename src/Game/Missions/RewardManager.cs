namespace Laneway;

/// <summary>Rewards that wait to be celebrated.</summary>
public static class RewardManager
{
    public static void AddRewardToUnlock(CelebrationReward reward, int extra) { }
}
