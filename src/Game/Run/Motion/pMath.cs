namespace Laneway;

/// <summary>Shapes of movements.</summary>
public static class pMath
{
    /// <summary>From 0 up to 1 at one half and back to 0 at 1.</summary>
    public static float Bell(float x) => Ease.InOut(Math.Clamp(1 - 2 * Math.Abs(x - .5f), 0, 1));

    /// <summary>While x goes from the one end to the other, so does the result; beyond them it stays.</summary>
    public static float Lerp(float xFrom, float xTo, float x, float yFrom, float yTo) =>
        float.Lerp(yFrom, yTo, Math.Clamp((x - xFrom) / (xTo - xFrom), 0, 1));
}
