namespace Engine;

/// <summary>Where something stands, seen from the eye: three rows that turn a point of its own space into x, y and z.</summary>
public readonly record struct Place(Vector4 X, Vector4 Y, Vector4 Z)
{
    public static Place Of(Node node, Vector3 eye)
    {
        var (at, size) = (node.Position - eye, node.Scale);
        var turn = Matrix4x4.CreateFromQuaternion(node.Rotation);
        return new(
            new(turn.M11 * size.X, turn.M21 * size.Y, turn.M31 * size.Z, at.X),
            new(turn.M12 * size.X, turn.M22 * size.Y, turn.M32 * size.Z, at.Y),
            new(turn.M13 * size.X, turn.M23 * size.Y, turn.M33 * size.Z, at.Z)
        );
    }
}
