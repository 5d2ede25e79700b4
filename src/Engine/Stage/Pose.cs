namespace Engine;

/// <summary>Place, turn and size in the world.</summary>
readonly record struct Pose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    /// <summary>On the way from one to another; what both have in common stays exactly as it is.</summary>
    public static Pose Between(in Pose from, in Pose to, float share) =>
        new(
            from.Position + (to.Position - from.Position) * share,
            from.Rotation == to.Rotation ? to.Rotation : Quaternion.Lerp(from.Rotation, to.Rotation, share),
            from.Scale + (to.Scale - from.Scale) * share
        );
}
