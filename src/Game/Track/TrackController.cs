namespace Laneway;

/// <summary>Lays the track ahead of the runner.</summary>
public sealed class TrackController : Component
{
    /// <summary>What is laid, in order.</summary>
    public readonly List<TrackPiece> activeTrackPieces = [];

    public bool IsRunningOnTutorialTrack { get; set; }

    /// <summary>Prepares a new run.</summary>
    public void Restart() { }

    /// <summary>Parks every piece of every city.</summary>
    public void ResetALLtrack() { }

    public void LayTrackPieces(float characterZ) { }

    public void ChangeBackgroundMusic(float characterZ) { }

    public void DeactivateTrackPieces() { }

    public City? GetCurrentCity() => null;
}
