namespace Laneway;

/// <summary>The word of the day: what is found, its riddle, how long it stays, and the chests for words in a row.</summary>
public sealed class LettersHelper : Component
{
    const int Days = 5;

    public required Countdown chan_timeset;
    public required WordTiles letter;

    /// <summary>The riddle.</summary>
    public required Label word;
    public required dailyChestCell[] dailyChestCells;

    static DailyWordsData Word => DailyWordsData.Instance;

    public void Show()
    {
        // a word that has outlived its day has no clock
        chan_timeset.End = Word.freshTime.NextFreeDTime;
        letter.Show(Word._dailyWord, Word.HasLetter);
        word.Text = Word._dailyQuestion.Replace("#", $"[FFD94A]{Word._dailyWord}[-]");
        foreach (var cell in dailyChestCells)
            cell.refersh();
    }

    public static Node Build(out LettersHelper helper, Vector3 at)
    {
        var cells = new dailyChestCell[Days];
        var chests = new Node("Chests", new(0, -318, 0));
        for (var i = 0; i < Days; i++)
            chests.Add(dailyChestCell.Build(out cells[i], i, new((i - (Days - 1) / 2f) * 122, 0, 0), new(114, 148)));
        var view = Kit.Box("view/dawn", default, new(608, 300)).With([
            Countdown.Build(out var time, new(0, 116, 0)),
            WordTiles.Build(out var letters, new(0, 22, 0), 78, 570),
            Kit.Text(out var riddle, new(0, -92, 0), 27, room: 560, lines: 2),
        ]);
        helper = new() { chan_timeset = time, letter = letters, word = riddle, dailyChestCells = cells };
        return new("Letters", at)
        {
            helper, view, Kit.Text(LanguageKey.LETTERS_TITLE_DES, new(0, -198, 0), 27, TextStyle.Dark, 580), chests,
        };
    }
}
