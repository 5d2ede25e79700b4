namespace Laneway;

/// <summary>What a word brings when it is the first in a row, the second, and so on; the last entry holds for all later ones.</summary>
public sealed record OnedailywordsReward(int num, ChestType reward)
{
    static readonly RecordTable<OnedailywordsReward> table = new("Text/WordChests");

    public static IReadOnlyList<OnedailywordsReward> All => table.Rows;

    public static void Save(IEnumerable<OnedailywordsReward> chests) => table.Save(chests);
}
