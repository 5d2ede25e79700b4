namespace Art.Sounds;

/// <summary>A stereo recording. On a loop, what runs over the end goes on at the beginning.</summary>
public sealed class Tape(float[] left, float[] right, bool loops)
{
    public Tape(int length, bool loops) : this(new float[length], new float[length], loops) { }

    public float[] Left => left;
    public float[] Right => right;
    public int Length => left.Length;
    public bool Loops => loops;
    public double Seconds => (double)Length / Synth.Rate;

    /// <summary>Plays voices onto the tape.</summary>
    public void Add(IEnumerable<Voice> voices)
    {
        foreach (var voice in voices)
            foreach (var copy in Copies(voice))
            {
                var sound = Synth.Play(copy, Length);
                var at = (int)(copy.Start * Synth.Rate);
                // equally loud wherever it stands
                var angle = (Math.Clamp(copy.Side, -1, 1) + 1) * Math.PI / 4;
                Add(left, sound, at, (float)(copy.Volume * Math.Cos(angle)));
                Add(right, sound, at, (float)(copy.Volume * Math.Sin(angle)));
            }
    }

    /// <summary>Both sides together, to send into a room.</summary>
    public float[] Middle(double volume)
    {
        var middle = new float[Length];
        Mix(middle, left, (float)volume / 2);
        Mix(middle, right, (float)volume / 2);
        return middle;
    }

    /// <summary>Cuts off the end that nobody hears, below -70 dB. A loop stays whole.</summary>
    public Tape UpToSilence()
    {
        if (loops)
            return this;
        var end = Length;
        while (end > 1 && Math.Abs(left[end - 1]) + Math.Abs(right[end - 1]) < .0003f)
            end--;
        return new(left[..end], right[..end], loops);
    }

    /// <summary>Left and right in turn, 16 bits each, as sound devices take them.</summary>
    public short[] Samples()
    {
        var samples = new short[Length * 2];
        for (var i = 0; i < Length; i++)
        {
            samples[2 * i] = (short)MathF.Round(left[i] * short.MaxValue);
            samples[2 * i + 1] = (short)MathF.Round(right[i] * short.MaxValue);
        }
        return samples;
    }

    /// <summary>A wide voice is two, slightly out of tune with each other.</summary>
    static IEnumerable<Voice> Copies(Voice voice) => voice.Spread == 0 ? [voice] :
    [
        voice with { Note = voice.Note - voice.Spread / 200, Volume = voice.Volume * .7, Side = voice.Side - .6 },
        voice with { Note = voice.Note + voice.Spread / 200, Volume = voice.Volume * .7, Side = voice.Side + .6 },
    ];

    /// <summary>Adds a sound to one side, or to any other track that runs beside them.</summary>
    public void Add(float[] track, ReadOnlySpan<float> sound, int at, float volume)
    {
        while (sound.Length > 0 && at < Length)
        {
            var part = Math.Min(sound.Length, Length - at);
            Mix(track.AsSpan(at, part), sound[..part], volume);
            sound = sound[part..];
            at = loops ? 0 : Length;
        }
    }

    static void Mix(Span<float> track, ReadOnlySpan<float> sound, float volume)
    {
        var i = 0;
        for (; i <= track.Length - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(track[i..]) + new Vector<float>(sound[i..]) * volume).CopyTo(track[i..]);
        for (; i < track.Length; i++)
            track[i] += sound[i] * volume;
    }
}
