namespace Tables;

/// <summary>What the coins of a day bring, and its ranks.</summary>
static class DayTables
{
    public static void Make(Source source)
    {
        var coins = source.Read<int, OneCoinChallengeReward>("coinSteps");
        if (coins.Count != DailyChallengeDatas.CoinSteps)
            coins.Miss("NeedCoin", $"the day has {DailyChallengeDatas.CoinSteps} steps.");
        foreach (var (i, row) in coins.Index())
        {
            row.Check(row.Key > (i == 0 ? 0 : coins[i - 1].Key), "NeedCoin", "rises from step to step.");
            foreach (var (type, amount) in row.Value.Rewards)
                CheckReward(row, type, amount);
        }
        OneCoinChallengeReward.Save(coins.Select(static row => row.Value with { NeedCoin = row.Key }));

        var ranks = source.Read<int, OneRankChallengeReward>("dayRanks");
        ranks.CheckKeys(Enumerable.Range(0, DailyChallengeDatas.Ranks));
        foreach (var (i, row) in ranks.Index().Skip(1))
            // each rival is drawn from so much around his score
            row.Check(
                row.Value.NeedAvgScore
                    > (i == 1 ? DailyChallengeDatas.Spread : ranks[i - 1].Value.NeedAvgScore + 2 * DailyChallengeDatas.Spread),
                "NeedAvgScore", $"lies more than {2 * DailyChallengeDatas.Spread} above the rank before.");
        foreach (var row in ranks)
            foreach (var (type, amount) in row.Value.Rewards)
                CheckReward(row, type, amount);
        OneRankChallengeReward.Save(ranks.Select(static row => row.Value));
    }

    static void CheckReward<T>(Row<int, T> row, RewardType type, int amount) =>
        row.Check(
            amount > 0
                && type is not (RewardType.notset or RewardType.NormalChest or RewardType.SliverChest or RewardType.collect),
            "reward1", "pays something that is the player's at once.");
}
