namespace Laneway;

/// <summary>The camera behind the runner.</summary>
public sealed class CharacterCamera : Component
{
    public Camera Camera { get; private set; } = null!;

    /// <summary>The clips that move the camera past the menu's stage.</summary>
    public ClipPlayer Animation { get; private set; } = null!;

    /// <summary>The angle of view of a plain run; the camera gets it for the picture's shape.</summary>
    public float NormalFieldOfView => 40;

    public void SetCameraToTopMenu() { }

    public void StartRun(Vector3 position, Quaternion rotation) { }

    public void Revive() { }

    protected override void Wake() =>
        (Camera, Animation) = (Node.Get<Camera>()!, Node.GetAbove<ClipPlayer>()!);
}
