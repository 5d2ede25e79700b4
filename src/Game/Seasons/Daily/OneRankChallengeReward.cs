namespace Laneway;

/// <summary>A rank of the day: how good the rival is who has to be beaten, and what it pays.</summary>
/// <param name="NeedAvgScore">In thousands; the first rank asks for nothing but to take part.</param>
/// <param name="Ranklable">Its name is "Top" and this number.</param>
public sealed record OneRankChallengeReward(int NeedAvgScore, int Ranklable, RewardType reward1, int num1)
{
    static readonly RecordTable<OneRankChallengeReward> table = new("Text/DayRanks");

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<OneRankChallengeReward> All => table.Rows;

    public static void Save(IEnumerable<OneRankChallengeReward> ranks) => table.Save(ranks);
}
