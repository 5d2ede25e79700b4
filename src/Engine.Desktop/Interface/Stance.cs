namespace Engine.Desktop;

/// <summary>How a widget stands on the picture.</summary>
/// <param name="Pose">From its local units to pixels.</param>
/// <param name="Scale">Pixels for a unit in its painted sprites or letters.</param>
/// <param name="Sharp">These pixels are laid exactly on those of the picture.</param>
readonly record struct Stance(Matrix3x2 Pose, float Scale, bool Sharp)
{
    /// <summary>The half of the picture that lies beyond a local point in a local direction.</summary>
    public Vector3 Beyond(Vector2 point, Vector2 way)
    {
        var side =
            new Vector2(way.X * Pose.M22 - way.Y * Pose.M12, way.Y * Pose.M11 - way.X * Pose.M21) * MathF.Sign(Pose.GetDeterminant());
        return new(side, -Vector2.Dot(side, Vector2.Transform(point, Pose)));
    }

    /// <summary>Moves a local length from the left or the foot to the next pixel border.</summary>
    public Vector2 Align(Vector2 local)
    {
        if (!Sharp)
            return local;
        var pixel = Vector2.Transform(local, Pose);
        return local + (new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) - pixel) / Scale;
    }
}
