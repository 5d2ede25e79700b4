namespace Art.Sounds;

/// <summary>
/// What a player can do with a theme. Patterns are one bar long, their signs share its time evenly:
/// . rests, - holds, a capital X is strong, a small o soft.
/// </summary>
public static class Parts
{
    /// <summary>The melody. With some freedom, long notes get a neighbour note, differently in every verse.</summary>
    public static Part Lead(Instrument instrument, int octave = 0, double freedom = 0) => new(instrument, hearing =>
        hearing.Theme.Melody
            .SelectMany(note => note.Length >= .25 && hearing.Luck.NextDouble() < freedom ? Adorn(note, hearing) : [note])
            .Select(note => note with { Pitch = note.Pitch + 12 * octave, Force = Accent(note) }));

    static IEnumerable<Note> Adorn(Note note, Hearing hearing)
    {
        var third = Math.Min(note.Length / 2, .125);
        var neighbour = hearing.Scale.Step(note.Pitch, hearing.Luck.Next(3) == 0 ? -1 : 1);
        return
        [
            note with { Length = third },
            new(note.Start + third, third / 2, neighbour, .8),
            note with { Start = note.Start + third * 1.5, Length = note.Length - third * 1.5 },
        ];
    }

    static double Accent(Note note) => note.Force * (note.Start % .5 == 0 ? 1 : .86);

    /// <summary>A second voice below the melody: a third, or the next chord note where the ear listens closely.</summary>
    public static Part Second(Instrument instrument, int octave = 0) => new(instrument, hearing =>
        hearing.Theme.Melody.Select(note =>
        {
            var pitch = hearing.Scale.Step(note.Pitch, -2);
            if (note.Length >= .25 || note.Start % .5 == 0)
                while (!hearing.Theme.At(note.Start).Has(pitch))
                    pitch--;
            return note with { Pitch = pitch + 12 * octave, Force = .8 * Accent(note) };
        }));

    /// <summary>
    /// Whole chords, the lowest note at or just above <paramref name="lowest"/>. The hand goes down on the beat and up between.
    /// </summary>
    public static Part Chords(Instrument instrument, string pattern, int lowest = 55) => new(instrument, hearing =>
        Strokes(hearing, pattern).SelectMany(stroke =>
        {
            var chord = hearing.Theme.At(stroke.Start);
            var notes = chord.From(lowest, chord.Tones.Length);
            // the bass has the root: right above a major seventh it would only rub
            var strings = Array.FindAll(notes, pitch => (pitch - chord.Root) % 12 != 0 || !notes.Contains(pitch - 1));
            if (stroke.Start % .25 != 0)
                Array.Reverse(strings);
            return strings.Select((pitch, i) => new Note(stroke.Start + i * .004, stroke.Length, pitch, stroke.Force));
        }));

    /// <summary>Single chord notes: 1 is the lowest, 2 the next.</summary>
    public static Part Broken(Instrument instrument, string pattern, int lowest = 60) => new(instrument, hearing =>
        Strokes(hearing, pattern).Select(stroke =>
            new Note(stroke.Start, stroke.Length, hearing.Theme.At(stroke.Start).From(lowest, 9)[stroke.Sign - '1'], stroke.Force)));

    /// <summary>
    /// The bass: 1 is the chord's bass note, 5 its fifth, 8 the octave, &gt; leads to the next chord. Where a bar has several chords
    /// each gets its bass note.
    /// </summary>
    public static Part Bass(Instrument instrument, string pattern) => new(instrument, hearing =>
        Strokes(hearing, pattern)
            .Where(stroke => hearing.Theme.Chords[(int)stroke.Start].Length == 1)
            .Concat(Changes(hearing.Theme))
            .Select(stroke =>
            {
                var chord = hearing.Theme.At(stroke.Start);
                var low = Low(chord.Bass);
                return new Note(stroke.Start, stroke.Length, stroke.Sign switch
                {
                    '5' => chord.Has(low + 7) ? low + 7 : chord.From(low + 1, 2)[1],
                    '8' => low + 12,
                    '>' => hearing.Scale.Step(Low(hearing.Theme.At(Math.Floor(stroke.Start) + 1).Bass), low % 2 == 0 ? -1 : 1),
                    _ => low,
                }, stroke.Force);
            }));

    static IEnumerable<Stroke> Changes(Theme theme) =>
        from bar in Enumerable.Range(0, theme.Chords.Length)
        let count = theme.Chords[bar].Length
        where count > 1
        from i in Enumerable.Range(0, count)
        select new Stroke(bar + (double)i / count, 1.0 / count, '1', 1);

    /// <summary>From A1 up to G#2.</summary>
    static int Low(int tone) => 33 + (tone - 33 + 36) % 12;

    /// <summary>Drums, shakers, sleigh bells: no pitch. In the last bar of a verse the fill takes over.</summary>
    public static Part Beat(Instrument instrument, string pattern, string? fill = null) => new(instrument, hearing =>
    {
        var last = hearing.Theme.Chords.Length - 1;
        return Strokes(hearing, pattern).Where(stroke => fill == null || stroke.Start < last)
            .Concat(fill == null ? [] : Strokes(hearing, fill).Where(stroke => stroke.Start >= last))
            .Select(stroke => new Note(stroke.Start, stroke.Length, 0, stroke.Force * (.9 + .2 * hearing.Luck.NextDouble())));
    });

    /// <summary>One stroke at the beginning of the verse.</summary>
    public static Part Once(Instrument instrument) => new(instrument, _ => [new(0, 1, 0)]);

    record Stroke(double Start, double Length, char Sign, double Force);

    /// <param name="pattern">Several bars may be parted by |; they take turns.</param>
    static IEnumerable<Stroke> Strokes(Hearing hearing, string pattern)
    {
        var bars = pattern.Split('|');
        for (var bar = 0; bar < hearing.Theme.Chords.Length; bar++)
        {
            var signs = bars[bar % bars.Length];
            for (var i = 0; i < signs.Length; i++)
            {
                if (signs[i] is '.' or '-')
                    continue;
                var held = signs.AsSpan(i + 1).IndexOfAnyExcept('-');
                var length = held < 0 ? signs.Length - i : held + 1;
                var force = signs[i] switch { 'X' => 1.15, 'o' => .45, _ => i % (signs.Length / 2) == 0 ? 1 : .82 };
                yield return new(bar + (double)i / signs.Length, (double)length / signs.Length, signs[i], force);
            }
        }
    }
}
