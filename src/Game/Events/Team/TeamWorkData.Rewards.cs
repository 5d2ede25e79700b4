namespace Laneway;

public sealed partial class TeamWorkData
{
    /// <summary>What a step pays.</summary>
    public static (RewardType Type, int Amount)[] RewardsOf(int step) =>
        Array.ConvertAll(
            OneDailyChallengeReward.Of(StepWay.team)[step].Rewards,
            static reward => (BattlePassManager.Instance.Settled(reward.Type), reward.Amount));

    /// <summary>Hands a reached step out, once.</summary>
    public (RewardType, int)[] Claim(int step)
    {
        if (Ladder.IsClaimed(step) || Ladder.RewardsScore[step] > Ladder.Score)
            return [];
        var rewards = RewardsOf(step);
        Stats.teamChallengeReward |= 1 << step;
        FreeRewardManager.GetAwards("team", rewards);
        Player.SaveIfDirty();
        return rewards;
    }
}
