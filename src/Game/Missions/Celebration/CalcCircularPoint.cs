/*
 * Computes a point on a circle around the origin by dividing a full turn by the number of copies.
 */
namespace Laneway;

/// <summary>Places at equal distances on a circle.</summary>
public sealed record CalcCircularPoint(int _copyCount, CalcCircularPoint.Axis _axis = CalcCircularPoint.Axis.Z, float _radius = 1)
{
    /// <summary>Around which the circle lies.</summary>
    public enum Axis
    {
        X,
        Y,
        Z,
    }

    public Vector3 CalcCenterOffset(int index)
    {
        // In radians: with 4 copies, index 1 is a quarter turn, which gives (0, 1, 0) around Z at
        // radius 1.
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / _copyCount);
        return _radius * _axis switch
        {
            Axis.X => new Vector3(0, cos, sin),
            Axis.Y => new(cos, 0, sin),
            Axis.Z => new(cos, sin, 0),
            _ => default,
        };
    }
}
