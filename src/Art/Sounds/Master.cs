namespace Art.Sounds;

/// <summary>The last step of every sound: no hum below hearing, the wished loudness, no clipping, no clicks.</summary>
public static class Master
{
    /// <summary>-1 dB.</summary>
    const float Ceiling = .89f;

    /// <param name="loudness">Wished loudness in dB, as <see cref="Ear"/> measures it.</param>
    /// <param name="window">Seconds over which the ear adds up; 0 for the whole tape.</param>
    public static void Finish(Tape tape, double loudness, double window)
    {
        Parallel.Invoke(() => Steady(tape.Left, tape.Loops), () => Steady(tape.Right, tape.Loops));
        var gain = (float)Math.Pow(10, (loudness - Ear.Loudness(tape, window)) / 20);
        Parallel.Invoke(() => Limit(tape.Left, gain), () => Limit(tape.Right, gain));
        if (tape.Loops)
            return;
        SoftEdges(tape.Left);
        SoftEdges(tape.Right);
    }

    /// <summary>Takes out everything below 20 Hz.</summary>
    static void Steady(float[] track, bool loops)
    {
        const float Slow = (float)(Math.Tau * 20 / Synth.Rate);
        var mean = 0f;
        if (loops)
            foreach (var sample in track.AsSpan(Math.Max(0, track.Length - Synth.Rate)))
                mean += Slow * (sample - mean);
        foreach (ref var sample in track.AsSpan())
        {
            mean += Slow * (sample - mean);
            sample -= mean;
        }
    }

    /// <summary>Leaves quiet samples alone and bends loud ones below the ceiling.</summary>
    static void Limit(float[] track, float gain)
    {
        const float Knee = .6f;
        const float Room = Ceiling - Knee;
        foreach (ref var sample in track.AsSpan())
        {
            sample *= gain;
            var over = Math.Abs(sample) - Knee;
            if (over > 0)
                sample = Math.Sign(sample) * (Knee + Room * over / (over + Room));
        }
    }

    static void SoftEdges(float[] track)
    {
        int start = Synth.Rate / 2000;
        int end = Math.Min(track.Length, Synth.Rate / 100);
        for (var i = 0; i < start; i++)
            track[i] *= (float)i / start;
        for (var i = 0; i < end; i++)
            track[^(i + 1)] *= (float)i / end;
    }
}
