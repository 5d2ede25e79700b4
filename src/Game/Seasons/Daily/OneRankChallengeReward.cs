namespace Laneway;

/// <summary>A rank of the day: how good the rival is who has to be beaten, and what it pays.</summary>
/// <param name="NeedAvgScore">In thousands; the first rank asks for nothing but to take part.</param>
/// <param name="Ranklable">Its name is "Top" and this number.</param>
public sealed record OneRankChallengeReward(
    int NeedAvgScore, int Ranklable, RewardType reward1, int num1, RewardType reward2 = RewardType.notset, int num2 = 0,
    RewardType reward3 = RewardType.notset, int num3 = 0, RewardType reward4 = RewardType.notset, int num4 = 0)
{
    static readonly RecordTable<OneRankChallengeReward> table = new("Text/DayRanks");

    public (RewardType Type, int Amount)[] Rewards =>
        Array.FindAll(
            [(reward1, num1), (reward2, num2), (reward3, num3), (reward4, num4)],
            static ((RewardType Type, int Amount) one) => one.Type != RewardType.notset);

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<OneRankChallengeReward> All => table.Rows;

    public static void Save(IEnumerable<OneRankChallengeReward> ranks) => table.Save(ranks);
}
