namespace Laneway;

/// <summary>What a marathon lets players win: a board on the way, and the runner at its end.</summary>
/// <param name="key">By it the server names the marathon.</param>
public sealed record MarathonPrizes(string key, Characters.CharacterType runner, Helmets.HelmType board)
{
    static readonly RecordTable<MarathonPrizes> table = new("Text/Marathons");

    public static MarathonPrizes[] All => table.Rows;

    /// <summary>None for a marathon that this game does not know yet.</summary>
    public static MarathonPrizes? Of(string key) => Array.Find(All, prizes => prizes.key == key);

    public static void Save(IEnumerable<MarathonPrizes> all) => table.Save(all);
}
