namespace Laneway;

/// <summary>A framing: where the camera stands and looks, seen from the runner.</summary>
/// <param name="cameraFOV">The angle of view; the camera gets it divided by the shape of the picture.</param>
/// <param name="CameraClamp">How far to the left and right the camera follows.</param>
public readonly record struct CameraConfig(Vector3 PositionOffset, Vector3 LookAtOffset, float cameraFOV, Vector2 CameraClamp)
{
    /// <summary>At 16 to 9.</summary>
    internal const float Back = 13;
    internal const float Up = 4;
    const float Calm = .3f;

    /// <summary>Vertical degrees, for a picture of 9 to 16.</summary>
    public float FieldOfView => cameraFOV / CameraState.Shape;

    /// <summary>In a wide picture the camera stands farther back, looks higher and swings less; its height stays.</summary>
    public CameraConfig Widened(float breadth) =>
        this with
        {
            PositionOffset = PositionOffset - new Vector3(0, 0, Back * breadth),
            LookAtOffset = LookAtOffset + new Vector3(0, Up * breadth, 0),
            CameraClamp = CameraClamp * (1 - Calm * breadth),
        };

    public static CameraConfig Lerp(CameraConfig a, CameraConfig b, float t) =>
        new(
            Vector3.Lerp(a.PositionOffset, b.PositionOffset, t),
            Vector3.Lerp(a.LookAtOffset, b.LookAtOffset, t),
            float.Lerp(a.cameraFOV, b.cameraFOV, t),
            Vector2.Lerp(a.CameraClamp, b.CameraClamp, t)
        );
}
