namespace Laneway;

/// <summary>Where a camera stands, how it is turned, and its angle of view for a picture of 9 to 16.</summary>
public record struct CameraState(Vector3 Position, Quaternion Rotation, float FieldOfView)
{
    /// <summary>Of the picture for which framings are made.</summary>
    internal const float Shape = 9f / 16;

    public CameraState(Camera? camera)
        : this(camera?.Node) => FieldOfView = camera?.FieldOfView ?? 60;

    public CameraState(Node? node)
        : this(node?.Position ?? default, node?.Rotation ?? Quaternion.Identity, 60) { }

    public readonly void ApplyToObject(Node trans)
    {
        trans.Position = Position;
        trans.Rotation = Rotation;
    }

    public readonly void ApplyToCamera(Camera camera)
    {
        ApplyToObject(camera.Node);
        camera.FieldOfView = Fit(FieldOfView, camera.Aspect);
    }

    /// <summary>A window in the picture that keeps its shape in a wide one.</summary>
    public static Area Inset(Area view) =>
        view with { Size = view.Size with { X = view.Size.X * Math.Min(Shape * Device.Screen.Y / Device.Screen.X, 1) } };

    /// <summary>
    /// On a taller picture the camera sees more above and below, and as much to the sides. On a wider one it sees less above and below,
    /// and so much more to the sides: at 16 to 9 the two angles have changed places. A still wider one only shows more at the sides.
    /// </summary>
    public static float Fit(float degrees, float aspect)
    {
        var share = aspect < Shape ? Shape / aspect : MathF.Sqrt(Math.Max(Shape / aspect, Shape * Shape));
        return share == 1 ? degrees : 2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(degrees) / 2) * share));
    }
}
