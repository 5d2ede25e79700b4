namespace Engine;

/// <summary>A number that is drawn by lot between two ends.</summary>
public readonly record struct Between(float Low, float High)
{
    public static implicit operator Between(float always) => new(always, always);

    public static implicit operator Between((float Low, float High) ends) => new(ends.Low, ends.High);

    public float At(float share) => float.Lerp(Low, High, share);
}
