namespace Laneway;

/// <summary>Lays the track ahead of the runner out of pieces that come again and again, and changes cities.</summary>
public sealed partial class TrackController : Component
{
    const string StartMissing = "The Cities's orders do not have 0!!!";

    // before the first run there is no city yet, but the runner stands in a lane
    const int Lanes = 3;

    /// <summary>From the middle of one lane to that of the next.</summary>
    public const float LaneWidth = 20;

    TrackPieceController trackPieces = null!;
    bool firstTrackPiece = true;
    int nextChestIndex;

    /// <summary>What is laid, in order.</summary>
    public readonly List<TrackPiece> activeTrackPieces = [];

    /// <summary>Where the next piece goes.</summary>
    public float trackPieceZ { get; private set; }

    // Where the city, its stretch and the way since the last portal began.
    float lastCityZ;
    float lastSubsceneZ;
    float lastPortalZ;

    /// <summary>The city that the next portal leads to.</summary>
    public int nextTrackOrder;

    /// <summary>Only portals to this city come; 0 for any.</summary>
    public int forceNextCityOrder { get; private set; }

    /// <summary>The player's level when the run began: it opens cities.</summary>
    public int taskSet { get; private set; }

    public Track? currentTrack { get; private set; }

    /// <summary>How many chests were laid in this run.</summary>
    public int NextChestIndex => nextChestIndex;

    /// <summary>Where the last flypack was placed.</summary>
    public float LastFlypackSpawnZ { get; set; }

    /// <summary>The run began on the track for learners.</summary>
    public bool IsRunningOnTutorialTrack { get; set; }

    public int NumberOfTracks => currentTrack?.numberOfTracks ?? Lanes;

    protected override void Wake() => trackPieces = new(this);

    /// <summary>Prepares a new run.</summary>
    public void Restart()
    {
        RandomizerHold.Initialize();
        currentTrack?.Restart(isChangeCity: false);
        nextChestIndex = 0;
        lastCityZ = 0;
        lastSubsceneZ = 0;
        lastPortalZ = 0;
        trackPieceZ = 0;
        LastFlypackSpawnZ = 0;
        DeactivateTrackPieces();
        SetStartCity();
        forceNextCityOrder = Math.Abs(PlayerInfo.Instance.forceNextCityOrder);
        taskSet = PlayerInfo.Instance.amountOfLevel;
        firstTrackPiece = true;
    }

    /// <summary>Parks every piece of every city.</summary>
    public void ResetALLtrack()
    {
        foreach (var track in trackDict.Values)
            track.Restart(isChangeCity: false);
    }

    /// <summary>Puts all that is laid to sleep, also what was still on its way. The light of an exit fades no further.</summary>
    public void DeactivateTrackPieces()
    {
        StopRoutines();
        IsLerpDistort = false;
        foreach (var piece in activeTrackPieces)
            piece.OrNone()?.Deactivate();
        activeTrackPieces.Clear();
    }

    public SubScene? GetCurrentSubScene() => currentTrack?.CurrentSubScene;

    public City? GetCurrentCity() => currentTrack?.City;

    /// <summary>The ground at a place that is counted from the leftmost lane.</summary>
    public Vector3 GetPosition(float x, float z) => currentTrack?.GetPosition(x, z) ?? new(x - LaneWidth, 0, z);

    /// <summary>How far to the right of the leftmost lane a lane lies.</summary>
    public float GetTrackX(int lane) => currentTrack?.GetTrackX(lane) ?? LaneWidth * lane;
}
