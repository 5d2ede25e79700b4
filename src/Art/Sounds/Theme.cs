namespace Art.Sounds;

/// <summary>Chords and melody, one bar after another.</summary>
/// <param name="chordNames">One chord a bar; "F,G" changes in the middle.</param>
/// <param name="melody">Bars are parted by |. The signs of a bar share its time evenly: a note, - holds it, . rests.</param>
public sealed class Theme(string chordNames, string melody)
{
    public Chord[][] Chords { get; } =
        [.. chordNames.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(bar => bar.Split(',').Select(Chord.Parse).ToArray())];

    /// <summary>Start and length count in bars from the beginning of the theme.</summary>
    public Note[] Melody { get; } = [.. Read(melody)];

    /// <summary>The chord at a time in bars.</summary>
    public Chord At(double time)
    {
        var bar = Chords[(int)time % Chords.Length];
        return bar[(int)(time % 1 * bar.Length)];
    }

    static IEnumerable<Note> Read(string melody)
    {
        var bars = melody.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        Note? note = null;
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var signs = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < signs.Length; i++)
            {
                if (signs[i] == "-" && note != null)
                {
                    note = note with { Length = note.Length + 1.0 / signs.Length };
                    continue;
                }
                if (note != null)
                    yield return note;
                note = signs[i] is "." or "-" ? null : new(bar + (double)i / signs.Length, 1.0 / signs.Length, Scale.Note(signs[i]));
            }
        }
        if (note != null)
            yield return note;
    }
}
