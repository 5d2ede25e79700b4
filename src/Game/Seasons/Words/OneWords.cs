namespace Laneway;

/// <summary>A word that players may be asked for. It is the same in all languages; each asks for it in its own way.</summary>
/// <param name="riddle">In its text a "#" stands for the word.</param>
public sealed record OneWords(int id, string word, LanguageKey riddle)
{
    static readonly RecordTable<OneWords> table = new("Text/Words");

    public string question => Strings.Get(riddle);

    public static IReadOnlyList<OneWords> All => table.Rows;

    public static void Save(IEnumerable<OneWords> words) => table.Save(words);
}
