namespace Engine;

/// <summary>Where something stands, seen from the eye: three rows that turn a point of its own space into x, y and z.</summary>
public readonly record struct Place(Vector4 X, Vector4 Y, Vector4 Z)
{
    /// <summary>By its middle and where its three axes point.</summary>
    public Place(Vector3 at, Vector3 x, Vector3 y, Vector3 z)
        : this(new(x.X, y.X, z.X, at.X), new(x.Y, y.Y, z.Y, at.Y), new(x.Z, y.Z, z.Z, at.Z)) { }

    public static Place Of(Node node, Vector3 eye)
    {
        var turn = Matrix4x4.CreateFromQuaternion(node.Rotation);
        var size = node.Scale;
        return new(
            node.Position - eye,
            new Vector3(turn.M11, turn.M12, turn.M13) * size.X,
            new Vector3(turn.M21, turn.M22, turn.M23) * size.Y,
            new Vector3(turn.M31, turn.M32, turn.M33) * size.Z
        );
    }

    /// <summary>Where a point of its own space is.</summary>
    internal Vector3 Of(Vector3 point)
    {
        var own = new Vector4(point, 1);
        return new(Vector4.Dot(X, own), Vector4.Dot(Y, own), Vector4.Dot(Z, own));
    }

    /// <summary>Moved by some lengths along its own x.</summary>
    internal Place Along(float length, float times) =>
        new(
            X with { W = X.W + X.X * length * times },
            Y with { W = Y.W + Y.X * length * times },
            Z with { W = Z.W + Z.X * length * times }
        );

    /// <summary>The box around another box that stands here.</summary>
    internal (Vector3 Middle, Vector3 Half) Around(Vector3 low, Vector3 high)
    {
        var middle = new Vector4((low + high) / 2, 1);
        var half = new Vector4((high - low) / 2, 0);
        return (
            new(Vector4.Dot(X, middle), Vector4.Dot(Y, middle), Vector4.Dot(Z, middle)),
            new(Vector4.Dot(Vector4.Abs(X), half), Vector4.Dot(Vector4.Abs(Y), half), Vector4.Dot(Vector4.Abs(Z), half))
        );
    }
}
