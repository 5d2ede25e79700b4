namespace Engine;

/// <summary>How the window drew a widget last. What stays in its place is drawn sharply, what moves is stretched from that.</summary>
struct Drawn
{
    /// <summary>From local units to pixels.</summary>
    public Matrix3x2 Pose;
    public Vector2 Size;

    /// <summary>Pixels for a unit when it last stood still.</summary>
    public float RestScale;

    /// <summary>Its size when it last stood still.</summary>
    public Vector2 RestSize;
}
