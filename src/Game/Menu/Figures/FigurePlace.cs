namespace Laneway;

/// <summary>How somebody stands on his anchor: feet from it in units, units for one of his, and angles.</summary>
public readonly record struct FigurePlace(Vector3 LocalPos, float Size, Vector3 LocalRot)
{
    public Vector3 LocalScl => new(Size);
}
