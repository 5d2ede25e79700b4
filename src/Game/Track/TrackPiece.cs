namespace Laneway;

/// <summary>A stretch of track, laid again and again.</summary>
public sealed partial class TrackPiece : Component
{
    /// <summary>Where the runner may begin anew, nearest first.</summary>
    public List<TrackCheckPoint> CheckPoints = [];

    /// <summary>What appears in place of obstacles that were cleared.</summary>
    public FadeShowFadeHide[] fadeShowFadeHides = [];

    /// <summary>The last one that lies behind, or else the first.</summary>
    public float GetLastCheckPoint(float characterZ) => (CheckPoints.FindLast(point => point.Z <= characterZ) ?? CheckPoints[0]).Z;

    /// <summary>The first one ahead, counted from the start of the track.</summary>
    public TrackCheckPoint? GetNextCheckPoint(float characterZ)
    {
        var start = Node.Position.Z;
        return CheckPoints.Find(point => start + point.Z >= characterZ) is { } next ? next with { Z = start + next.Z } : null;
    }
}
