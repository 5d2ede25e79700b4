namespace Laneway;

/// <summary>Places that ask the pool for coins.</summary>
static class CoinNodes
{
    // coins on a roof hang a little above it, as those on the ground do
    const float Roof = 29;

    public static Node Build(CoinShape shape)
    {
        var at = new Vector3(Obstacles.LaneX(shape.Lane), shape.IsOnRoof ? Roof : 0, shape.Start);
        return shape.IsArc ? Arc(at) : Line(at, shape.Length);
    }

    public static Node Line(Vector3 at, float length) => new("CoinLine", at) { new TrackObject(), new CoinLine { length = length } };

    /// <summary>The way of a jump whose middle is there.</summary>
    public static Node Arc(Vector3 at) => new("CoinArc", at) { new TrackObject(), new CoinJumpCurve { curveOffset = .5f } };
}
