namespace Laneway;

/// <summary>A framing: where the camera stands and looks, seen from the runner.</summary>
/// <param name="cameraFOV">The angle of view; the camera gets it divided by the shape of the picture.</param>
/// <param name="CameraClamp">How far to the left and right the camera follows.</param>
public readonly record struct CameraConfig(Vector3 PositionOffset, Vector3 LookAtOffset, float cameraFOV, Vector2 CameraClamp)
{
    /// <summary>Vertical degrees, for a picture of 9 to 16.</summary>
    public float FieldOfView => cameraFOV / CameraState.Shape;

    public static CameraConfig Lerp(CameraConfig a, CameraConfig b, float t) =>
        new(
            Vector3.Lerp(a.PositionOffset, b.PositionOffset, t),
            Vector3.Lerp(a.LookAtOffset, b.LookAtOffset, t),
            float.Lerp(a.cameraFOV, b.cameraFOV, t),
            Vector2.Lerp(a.CameraClamp, b.CameraClamp, t)
        );
}
