namespace Laneway;

/// <summary>The framings of the ways to move.</summary>
public sealed record CameraFollowPlayerConfig
{
    static readonly Vector2 clamp = new(-14, 14);
    static readonly CameraConfig high = new(new(0, 24, -48), new(0, 4, 30), 43, clamp);

    public CameraConfig NormalConfig { get; set; } = new(new(0, 30, -45), new(0, 12, 25), 40, clamp);
    public CameraConfig FlyingConfig { get; init; } = high;
    public CameraConfig SpringConfig { get; init; } = high;
    public CameraConfig OverdriveConfig { get; init; } = new(new(0, 26, -38), new(0, 12, 25), 47, clamp);
    public CameraConfig WallConfig { get; init; } = new(new(0, 26, -42), new(0, 12, 25), 42, clamp);
    public CameraConfig TunnelCenterConfig { get; init; } = new(new(0, 20, -40), new(0, 12, 25), 40, clamp);
}
