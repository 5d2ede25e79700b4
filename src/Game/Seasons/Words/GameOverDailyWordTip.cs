/*
 * Fills a small tray with the tiles of the daily word, its riddle and a countdown, all read from
 * DailyWordsData. Build only makes the nodes and hands out the component; Show fills them in and
 * has to be called again when the data changes.
 */
namespace Laneway;

/// <summary>At the end of a run: how far the word of the day is.</summary>
public sealed class GameOverDailyWordTip : Component
{
    public required Countdown chan_timeset;
    public required WordTiles letter;

    /// <summary>The riddle.</summary>
    public required Label word;

    static DailyWordsData Word => DailyWordsData.Instance;

    public void Show()
    {
        chan_timeset.End = Word.freshTime.NextFreeDTime;
        letter.Show(Word._dailyWord, Word.HasLetter);
        // Each "#" in the riddle gives way to the word itself, so the answer stands here in full.
        word.Text = Word._dailyQuestion.Replace("#", Word._dailyWord);
    }

    public static Node Build(out GameOverDailyWordTip tip, Vector3 at)
    {
        const float width = 600;
        var tray = Kit.Box(out var ground, "tray", at, new(width, 142));
        ground.Color = Tint.Of(0x14295A, .88f);
        tray.With([
            WordTiles.Build(out var letters, new(-94, 38, 0), 46, 360),
            Countdown.Build(out var time, new(width / 2 - 106, 38, 0)),
            Kit.Text(out var riddle, new(0, -30, 0), 23, TextStyle.Loud with { Outline = 0, Drop = 0, Light = true }, width - 40, 2),
        ]);
        tip = new() { chan_timeset = time, letter = letters, word = riddle };
        return new("Word") { tip, tray };
    }
}
