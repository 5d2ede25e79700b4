namespace Laneway;

/// <summary>So many coins have to be collected on one day, and this is what they bring.</summary>
public sealed record OneCoinChallengeReward(
    int NeedCoin, RewardType reward1, int num1, RewardType reward2 = RewardType.notset, int num2 = 0)
{
    static readonly RecordTable<OneCoinChallengeReward> table = new("Text/CoinSteps");

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<OneCoinChallengeReward> All => table.Rows;

    public (RewardType Type, int Amount)[] Rewards => reward2 == RewardType.notset ? [(reward1, num1)] : [(reward1, num1), (reward2, num2)];

    public static void Save(IEnumerable<OneCoinChallengeReward> steps) => table.Save(steps);
}
