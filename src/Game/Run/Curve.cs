namespace Laneway;

/// <summary>A smooth way through places in space.</summary>
public sealed class Curve
{
    readonly KeyCurve curveX = new();
    readonly KeyCurve curveY = new();
    readonly KeyCurve curveZ = new();

    /// <summary>The times of the first and the last key.</summary>
    public float min = float.PositiveInfinity;
    public float max = float.NegativeInfinity;

    public void AddKey(float t, Vector3 value)
    {
        curveX.Add(t, value.X);
        curveY.Add(t, value.Y);
        curveZ.Add(t, value.Z);
        (min, max) = (Math.Min(min, t), Math.Max(max, t));
    }

    public Vector3 Evaluate(float t) => new(curveX.At(t), curveY.At(t), curveZ.At(t));
}
