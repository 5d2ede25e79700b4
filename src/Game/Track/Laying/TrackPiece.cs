namespace Laneway;

/// <summary>A stretch of track with all that may lie on it, laid again and again.</summary>
public sealed partial class TrackPiece : Component
{
    /// <summary>The stretch of its city to which it belongs.</summary>
    public int subscene;
    public TrackPieceType trackPieceType;
    public float zSize = 40;

    /// <summary>How often it comes, against the others.</summary>
    public int probability = 1;

    /// <summary>Normal pieces come from this distance on, and up to the other one if that is active.</summary>
    public float zMinimum;
    public bool zMaximumActive;
    public float zMaximum;

    /// <summary>Where a learner may begin anew, nearest first.</summary>
    public List<TrackCheckPoint> CheckPoints = [];

    /// <summary>All that wakes when it is laid, nearest first.</summary>
    public TrackObject[] objects = [];

    /// <summary>Where its portal leads.</summary>
    public int nextCityOrder = -1;

    /// <summary>Comes once in each stay in the city.</summary>
    public bool changeCityOnce;

    /// <summary>What appears in place of obstacles that were cleared.</summary>
    public FadeShowFadeHide[] fadeShowFadeHides = [];

    /// <summary>The city of which it is a part.</summary>
    public Track Track { get; private set; } = null!;

    protected override void Wake()
    {
        Track = Node.GetAbove<Track>()!;
        if (!zMaximumActive)
            zMaximum = float.MaxValue;
        CheckPoints.Sort(static (one, other) => one.Z.CompareTo(other.Z));
        objects = [.. Node.AllBelow<TrackObject>(hidden: true).OrderBy(static thing => thing.Node.Position.Z)];
        fadeShowFadeHides = [.. Node.AllBelow<FadeShowFadeHide>(hidden: true)];
        Track.AddToChunks(this);
        foreach (var randomizer in Node.AllBelow<Randomizer>(hidden: true))
            randomizer.InitializeRandomizer();
    }

    /// <summary>Puts everything on it to sleep.</summary>
    public void Deactivate()
    {
        foreach (var thing in objects)
            thing.Deactivate();
        hideFade();
    }

    public void hideFade()
    {
        foreach (var group in fadeShowFadeHides)
            group.Hide();
    }

    /// <summary>The last one that lies behind, or else the first.</summary>
    public TrackCheckPoint GetLastCheckPoint(float characterZ) => CheckPoints.FindLast(point => point.Z <= characterZ) ?? CheckPoints[0];

    /// <summary>The first one ahead, counted from the start of the track.</summary>
    public TrackCheckPoint? GetNextCheckPoint(float characterZ)
    {
        var start = Node.Position.Z;
        return CheckPoints.Find(point => start + point.Z >= characterZ) is { } next ? next with { Z = start + next.Z } : null;
    }
}
