namespace Laneway;

/// <summary>A tier for those who have all others; the last one comes again and again.</summary>
/// <param name="distance">The tokens that it takes.</param>
public sealed record BattlePassItemData_Loop(
    int idx,
    int distance,
    RewardType Freereward,
    int FreerewardNum,
    RewardType Freereward2,
    int FreerewardNum2
)
{
    static readonly RecordTable<BattlePassItemData_Loop> table = new("Text/PassLoops");

    /// <summary>The tiers in the order in which they come.</summary>
    public static BattlePassItemData_Loop[] All => table.Rows;

    public static void Save(IEnumerable<BattlePassItemData_Loop> tiers) => table.Save(tiers);
}
