namespace Laneway;

/// <summary>Shapes of movements.</summary>
public static class pMath
{
    /// <summary>From 0 up to 1 at one half and back to 0 at 1.</summary>
    public static float Bell(float x) => Ease.InOut(Math.Clamp(1 - 2 * Math.Abs(x - .5f), 0, 1));
}
