namespace Engine;

/// <summary>A recording in stereo, made when it is first needed.</summary>
/// <param name="record">Gives left and right in turn, <see cref="Rate"/> pairs a second; may run on any thread.</param>
/// <param name="seconds">Known beforehand for songs, so that nobody has to record one to know when it ends.</param>
public sealed class Sound(Func<short[]> record, float? seconds = null)
{
    public const int Rate = 44_100;
    Lazy<short[]> samples = new(record);
    Task? recording;

    /// <summary>Made to run on from its end into its beginning.</summary>
    public bool Loops { get; init; }

    /// <summary>The seconds at which its verses begin.</summary>
    public double[] Verses { get; init; } = [0];
    public float Length => seconds ?? Samples.Length / 2f / Rate;

    /// <summary>Recorded, so that <see cref="Samples"/> comes at once.</summary>
    public bool Ready => samples.IsValueCreated;

    public short[] Samples => samples.Value;

    /// <summary>Records on another thread.</summary>
    public Task Prepare()
    {
        // it may be forgotten before its turn comes
        var own = samples;
        return recording ??= Task.Run(() => _ = own.Value);
    }

    /// <summary>Gives the memory back, also that of a recording on its way. Who still plays it keeps it until the end.</summary>
    public void Forget()
    {
        samples = new(record);
        recording = null;
    }
}
