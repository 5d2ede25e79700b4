namespace Engine;

/// <summary>A smooth way through keys that turns only where they turn.</summary>
static class Spline
{
    /// <summary>The slope in a key, from the two stretches beside it: how long they last and how fast they climb.</summary>
    public static float Slope(float before, float climb, float after, float nextClimb) =>
        climb * nextClimb <= 0 ? 0 : 3 * (before + after) / ((2 * after + before) / climb + (after + 2 * before) / nextClimb);

    public static Vector4 Slope(float before, Vector4 climb, float after, Vector4 nextClimb) =>
        new(
            Slope(before, climb.X, after, nextClimb.X),
            Slope(before, climb.Y, after, nextClimb.Y),
            Slope(before, climb.Z, after, nextClimb.Z),
            Slope(before, climb.W, after, nextClimb.W)
        );

    /// <summary>The weights of both keys and of their slopes at a share of the stretch between them.</summary>
    public static (float From, float To, float FromSlope, float ToSlope) Weights(float share, float length)
    {
        var (square, cube) = (share * share, share * share * share);
        var to = 3 * square - 2 * cube;
        return (1 - to, to, length * (share - 2 * square + cube), length * (cube - square));
    }
}
