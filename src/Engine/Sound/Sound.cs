namespace Engine;

/// <summary>A recording in stereo, 44,100 pairs a second.</summary>
public sealed record Sound(short[] Samples, bool Loops = false)
{
    public const int Rate = 44_100;
    public float Length => Samples.Length / 2f / Rate;
}
