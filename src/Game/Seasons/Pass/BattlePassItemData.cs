namespace Laneway;

/// <summary>A tier of the season pass.</summary>
/// <param name="distance">The tokens that it takes.</param>
/// <param name="lockedday">So many days after the start of the season it opens.</param>
public sealed record BattlePassItemData(int idx, int distance, RewardType Freereward, int FreerewardNum, int lockedday)
{
    static readonly RecordTable<BattlePassItemData> table = new("Text/PassTiers");

    /// <summary>In order.</summary>
    public static BattlePassItemData[] All => table.Rows;

    public static void Save(IEnumerable<BattlePassItemData> tiers) => table.Save(tiers);
}
