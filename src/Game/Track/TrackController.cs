namespace Laneway;

/// <summary>Lays the track ahead of the runner.</summary>
public sealed class TrackController : Component
{
    const float Spacing = 20;

    /// <summary>What is laid, in order.</summary>
    public readonly List<TrackPiece> activeTrackPieces = [];

    public bool IsRunningOnTutorialTrack { get; set; }
    public int NumberOfTracks => 3;

    /// <summary>Prepares a new run.</summary>
    public void Restart() { }

    /// <summary>Parks every piece of every city.</summary>
    public void ResetALLtrack() { }

    public void LayTrackPieces(float characterZ) { }

    public void ChangeBackgroundMusic(float characterZ) { }

    public void DeactivateTrackPieces() { }

    public City? GetCurrentCity() => null;

    /// <summary>How far to the right of the leftmost lane a lane lies.</summary>
    public float GetTrackX(int lane) => Spacing * lane;

    /// <summary>The ground at a place that is counted from the leftmost lane.</summary>
    public Vector3 GetPosition(float x, float z) => new(x - Spacing, 0, z);

    /// <summary>Where a learner goes back to.</summary>
    public float GetLastCheckPoint(float characterZ) =>
        activeTrackPieces.Find(static piece => piece.CheckPoints.Count > 0)?.GetLastCheckPoint(characterZ) ?? 0;

    public TrackPiece.TrackCheckPoint? GetNextCheckPoint(float characterZ) =>
        activeTrackPieces.Select(piece => piece.GetNextCheckPoint(characterZ)).FirstOrDefault(static point => point is not null);
}
