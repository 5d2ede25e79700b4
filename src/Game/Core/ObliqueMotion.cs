namespace Laneway;

/// <summary>A throw that rises to 1 and is back after 1.</summary>
public static class ObliqueMotion
{
    public static float CalcHeight(float t) => 4 * t * (1 - t);

    /// <summary>When it falls through a height.</summary>
    public static float CalcTA(float h) => .5f + .5f * MathF.Sqrt(1 - h);

    /// <summary>When it rises through a height.</summary>
    public static float CalcTB(float h) => .5f - .5f * MathF.Sqrt(1 - h);
}
