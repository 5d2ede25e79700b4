namespace Laneway;

/// <summary>A holiday pack: what is in it, and whether it takes a cheer.</summary>
/// <param name="Reward2">Not set when there is only one.</param>
public sealed record ChristmasPackReward(
    ChristmasPackSystem.UnlockType UnlockType, RewardType Reward1, int Reward1Num, RewardType Reward2, int Reward2Num)
{
    static readonly RecordTable<ChristmasPackReward> table = new("Text/HolidayPacks");

    /// <summary>In their order.</summary>
    public static ChristmasPackReward[] All => table.Rows;

    public (RewardType Type, int Amount)[] Rewards =>
        Reward2 == RewardType.notset ? [(Reward1, Reward1Num)] : [(Reward1, Reward1Num), (Reward2, Reward2Num)];

    public static void Save(IEnumerable<ChristmasPackReward> packs) => table.Save(packs);
}
