namespace Art.Sounds;

/// <summary>Records a song: plays each different note once, then lays the copies side by side on the tape.</summary>
public static class Studio
{
    public static Tape Record(Song song)
    {
        var tape = Mix(song);
        Master.Finish(tape, Song.Loudness, window: 0);
        return tape;
    }

    public static Tape Mix(Song song)
    {
        var notes = Arrange(song).ToArray();
        var sounds = notes.Select(note => note.Tone).Distinct().AsParallel().Select(sound => (sound, Play(sound))).ToDictionary();

        var tape = new Tape((int)(song.Bars * song.BarSeconds * Synth.Rate), loops: true);
        var room = new float[tape.Length];
        Parallel.Invoke(
            () => { foreach (var note in notes) Lay(tape.Left, note, sounds[note.Tone].Left, 1); },
            () => { foreach (var note in notes) Lay(tape.Right, note, sounds[note.Tone].Right, 1); },
            () => { foreach (var note in notes) Lay(room, note, sounds[note.Tone].Middle, note.Tone.Instrument.Room); });
        SmallRoom.Add(tape, room, seconds: .9);
        return tape;

        void Lay(float[] track, Placed note, float[] sound, double share) =>
            tape.Add(track, sound, (int)(note.Seconds * Synth.Rate) % tape.Length, (float)(note.Volume * share));
    }

    /// <summary>Every note of the song, verse after verse.</summary>
    public static IEnumerable<Placed> Arrange(Song song)
    {
        var scale = new Scale(song.Key);
        var bar = 0;
        for (var i = 0; i < song.Verses.Length; i++)
        {
            var (theme, parts) = song.Verses[i];
            for (var player = 0; player < parts.Length; player++)
                foreach (var note in parts[player].Play(new(theme, scale, new Random(100 * i + player))))
                    yield return new(
                        (bar + Swung(note.Start, song.Swing)) * song.BarSeconds,
                        note.Force * parts[player].Instrument.Volume,
                        new(parts[player].Instrument, note.Pitch, Math.Round(note.Length * song.BarSeconds, 3)));
            bar += theme.Chords.Length;
        }
    }

    /// <summary>Moves the second eighth of each beat back, and what lies around it in proportion.</summary>
    static double Swung(double bars, double swing)
    {
        double beat = Math.Floor(bars * 4);
        double within = bars * 4 - beat;
        return (beat + (within < .5 ? within * (1 + 2 * swing) : 1 - (1 - within) * (1 - 2 * swing))) / 4;
    }

    static (float[] Left, float[] Right, float[] Middle) Play(Tone tone)
    {
        Voice[] voices = [.. tone.Instrument.Voices(tone.Pitch, tone.Seconds)];
        var tape = new Tape((int)(voices.Max(voice => voice.Start + voice.Length) * Synth.Rate) + 1, loops: false);
        tape.Add(voices.Select(voice => voice with { Side = voice.Side + tone.Instrument.Side }));
        return (tape.Left, tape.Right, tape.Middle(1));
    }

    public readonly record struct Tone(Instrument Instrument, int Pitch, double Seconds);
    public readonly record struct Placed(double Seconds, double Volume, Tone Tone);
}
