namespace Laneway;

public sealed partial class TeamWorkData
{
    /// <summary>What a step pays.</summary>
    public static (RewardType Type, int Amount)[] RewardsOf(int step) =>
        BattlePassManager.Instance.Settled(OneDailyChallengeReward.Of(StepWay.team)[step].Rewards);

    /// <summary>Hands a reached step out, once.</summary>
    public (RewardType, int)[] Claim(int step)
    {
        var rewards = Take(step);
        FreeRewardManager.GetAwards("team", rewards);
        Player.SaveIfDirty();
        return rewards;
    }

    /// <summary>Before the period ends.</summary>
    public void PayReached() => Unclaimed.Pay(LanguageKey.TEMAWORK_TITLE, Enumerable.Range(0, Ladder.RewardsScore.Count).SelectMany(Take));

    /// <summary>Marks a reached step as taken; gives what it pays.</summary>
    (RewardType Type, int Amount)[] Take(int step)
    {
        if (!Ladder.IsWaiting(step))
            return [];
        Stats.teamChallengeReward |= 1 << step;
        return RewardsOf(step);
    }
}
