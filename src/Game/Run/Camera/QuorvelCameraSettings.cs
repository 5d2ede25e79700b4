namespace Laneway;

/// <summary>How the camera goes down and up stairs: over a framing in the middle, whose heights come at their own pace.</summary>
public sealed record QuorvelCameraSettings
{
    static readonly Vector2 clamp = new(-14, 14);

    public CameraConfig QuorvelDownCenterCameraConfig { get; init; } = new(new(0, 36, -45), new(0, 6, 25), 40, clamp);
    public CameraConfig QuorvelUpCenterCameraConfig { get; init; } = new(new(0, 24, -45), new(0, 18, 25), 40, clamp);
    public Func<float, float> AscendLookAtYoffsetAC { get; init; } = Ease.InOut;
    public Func<float, float> AscendPositionYoffsetAC { get; init; } = Ease.InOut;
    public Func<float, float> DescendLookAtYoffsetAC { get; init; } = Ease.InOut;
    public Func<float, float> DescendPositionYoffsetAC { get; init; } = Ease.InOut;
}
