namespace Laneway;

/// <summary>Lays the track ahead of the runner.</summary>
public sealed class TrackController : Component
{
    public bool IsRunningOnTutorialTrack { get; set; }
}
