using Art.Sounds;

namespace Sounds;

/// <summary>Holds a song against the rules that a listener would notice broken.</summary>
public static class Theory
{
    // C D E G A, the notes of the effects
    static readonly int[] shared = [0, 2, 4, 7, 9];

    public static IEnumerable<string> Faults(Song song)
    {
        var scale = new Scale(song.Key);
        if (shared.Any(tone => !scale.Has(tone)))
            yield return "the effects are out of key";
        foreach (var (theme, number) in song.Verses.Select(verse => verse.Theme).Distinct().Select((theme, i) => (theme, i + 1)))
        {
            string Where(Note note) => $"theme {number} bar {(int)note.Start + 1} beat {note.Start % 1 * 4 + 1}";
            var melody = theme.Melody;
            foreach (var note in melody)
            {
                if (!scale.Has(note.Pitch))
                    yield return $"{Where(note)}: not in {song.Key}";
                if (note.Start % .5 == 0 && !theme.At(note.Start).Has(note.Pitch))
                    yield return $"{Where(note)}: strong beat off the chord";
                if (note.Start + note.Length > theme.Chords.Length)
                    yield return $"{Where(note)}: runs over the end";
            }
            foreach (var (next, note) in melody.Skip(1).Zip(melody))
                if (Math.Abs(next.Pitch - note.Pitch) > 12)
                    yield return $"{Where(next)}: leap of {next.Pitch - note.Pitch}";
            if (melody.Max(note => note.Pitch) - melody.Min(note => note.Pitch) > 21)
                yield return $"theme {number}: too wide to hum";
        }
        // What the players make of it: nothing outside the key, nothing a semitone beside a held melody note.
        foreach (var verse in song.Verses)
        {
            var all = verse.Parts
                .SelectMany(part => part.Play(new(verse.Theme, scale, new Random(1))).Select(note => (part.Instrument.Name, note)))
                // 0 is a drum
                .Where(x => x.note.Pitch > 0).ToArray();
            foreach (var (name, note) in all.Where(x => !scale.Has(x.note.Pitch)))
                yield return $"{name} bar {(int)note.Start + 1}: not in {song.Key}";
            foreach (var tune in verse.Theme.Melody.Where(note => note.Length >= .25))
                foreach (var (name, note) in all)
                    if (note.Pitch > 48 && (tune.Pitch - note.Pitch + 120) % 12 is 1
                        && Math.Min(tune.Start + tune.Length, note.Start + note.Length) - Math.Max(tune.Start, note.Start) >= .2)
                        yield return $"{name} bar {(int)note.Start + 1}: rubs against the melody";
        }
    }

    /// <summary>Bars that no other bar equals in all its notes.</summary>
    static int DifferentBars(Song song) => Studio.Arrange(song)
        .GroupBy(note => (int)(note.Seconds / song.BarSeconds + .001))
        .Select(bar => string.Join(
            ' ', bar.Select(note => $"{note.Tone.Instrument.Name}{note.Tone.Pitch}@{note.Seconds / song.BarSeconds - bar.Key:0.00}")))
        .Distinct().Count();

    public static string Describe(Song song)
    {
        var melody = song.Verses.SelectMany(verse => verse.Theme.Melody).ToArray();
        var steps = song.Verses.SelectMany(verse => verse.Theme.Melody.Skip(1).Zip(verse.Theme.Melody))
            .Select(pair => Math.Abs(pair.First.Pitch - pair.Second.Pitch)).ToArray();
        return $"{song.Name,-18}{song.Key,-3}{song.Tempo} bpm, {song.Bars} bars, {melody.Length / (double)song.Bars:0.0} notes a bar, " +
            $"range {melody.Min(note => note.Pitch)}-{melody.Max(note => note.Pitch)}, " +
            $"steps up to a third {100 * steps.Count(step => step <= 4) / steps.Length} %, " +
            $"{Studio.Arrange(song).Count()} notes, {DifferentBars(song)} different bars";
    }
}
