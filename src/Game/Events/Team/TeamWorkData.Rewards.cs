namespace Laneway;

public sealed partial class TeamWorkData
{
    /// <summary>What a step pays. When the season is over its coins would be worth nothing: then there are others.</summary>
    public static (RewardType Type, int Amount)[] RewardsOf(int step) =>
        Array.ConvertAll(
            OneDailyChallengeReward.Of(StepWay.team)[step].Rewards,
            static reward => reward.Type == RewardType.daibi && BattlePassManager.Instance.isOver ? (RewardType.coins, reward.Amount) : reward);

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
