namespace Laneway;

/// <summary>Every reward is marked as taken in the same step that pays it.</summary>
public sealed partial class DailyChallengeDatas
{
    /// <summary>The rank that the best run has reached among the rivals: 0 for whoever takes part.</summary>
    public int Rank
    {
        get
        {
            var rivals = Stats.rankChallengeRandomScore;
            var score = Stats.dailyHistoryScore;
            return score > rivals.W ? 3 : score > rivals.Z ? 2 : score > rivals.Y ? 1 : 0;
        }
    }

    /// <summary>What a step of points pays.</summary>
    public static (RewardType Type, int Amount)[] ScoreRewards(int step) =>
        Pass.Settled(OneDailyChallengeReward.Of(StepWay.day)[step].Rewards);

    public static (RewardType Type, int Amount)[] CoinRewards(int step) => Pass.Settled(OneCoinChallengeReward.All[step].Rewards);

    public static (RewardType Type, int Amount)[] RankRewards(int rank) => Pass.Settled(OneRankChallengeReward.All[rank].Rewards);

    public bool IsClaimedCoins(int step) => (Stats.coinChallengeReward >> step & 1) == 1;

    public bool CanClaimCoins(int step) => ChallengeCoinNum >= OneCoinChallengeReward.All[step].NeedCoin && !IsClaimedCoins(step);

    /// <summary>Gives what was paid; nothing when the step is not reached, or was taken before.</summary>
    public (RewardType Type, int Amount)[] ClaimScore(int step)
    {
        if (!Ladder.IsWaiting(step))
            return [];
        Stats.dilyChallengeReward |= 1 << step;
        return Pay("dailyscore", ScoreRewards(step));
    }

    public (RewardType Type, int Amount)[] ClaimCoins(int step)
    {
        if (!CanClaimCoins(step))
            return [];
        Stats.coinChallengeReward |= 1 << step;
        return Pay("dailycoins", CoinRewards(step));
    }

    /// <summary>Pays each step of points that needs no cheer.</summary>
    public (RewardType Type, int Amount)[] ClaimAllScore() => ClaimAll(Ladder.RewardsScore.Count, ClaimScore);

    public (RewardType Type, int Amount)[] ClaimAllCoins() => ClaimAll(CoinSteps, ClaimCoins);

    static (RewardType Type, int Amount)[] ClaimAll(int steps, Func<int, (RewardType Type, int Amount)[]> claim) =>
        FreeRewardManager.Sum(Enumerable.Range(0, steps).Where(static step => step != ScoreLadder.ForVideo).SelectMany(claim));

    /// <summary>All that can be claimed without a cheer, of today or of yesterday, whose rank is known.</summary>
    public (RewardType Type, int Amount)[] Waiting =>
        FreeRewardManager.Sum([
            .. IsOver && InHighestScoreChallenge ? RankRewards(Rank) : [],
            .. Ladder.Waiting(ScoreRewards),
            .. Enumerable.Range(0, CoinSteps).Where(step => step != ScoreLadder.ForVideo && CanClaimCoins(step)).SelectMany(CoinRewards),
        ]);

    /// <summary>Pays all that is left of yesterday, and the new day begins.</summary>
    public (RewardType Type, int Amount)[] GetLastDayReward()
    {
        if (Renew() == DayState.Running)
            return [];
        var rewards = Waiting;
        SetDailyChallenge();
        return Pay("dailyscore", rewards);
    }

    static (RewardType Type, int Amount)[] Pay(string source, (RewardType Type, int Amount)[] rewards)
    {
        FreeRewardManager.GetAwards(source, rewards);
        Player.SaveIfDirty();
        return rewards;
    }
}
