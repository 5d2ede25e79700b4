namespace Laneway;

/// <summary>The root of a city's scene: its lanes, and its pieces by sub-scene.</summary>
public sealed class Track : Component
{
    readonly Dictionary<int, SubScene> subScenes = [];
    int currentSubSceneId;
    float trackSpacing;

    /// <summary>The name of the city, and of its data.</summary>
    public required string cityName;
    public required Node trackLeft;
    public required Node trackRight;
    public int numberOfTracks = 3;

    /// <summary>How far behind the runner pieces stay.</summary>
    public float cleanUpDistance = 2000;

    /// <summary>How far ahead of the runner pieces are laid.</summary>
    public float aheadDistance = 700;

    /// <summary>The light that fades when the runner has left through a portal that moves nobody.</summary>
    public Renderer? changeCity;

    public City City { get; private set; } = null!;
    public SubScene DefaultSubscene => GetSubSceneByName(0);
    public SubScene CurrentSubScene => subScenes[currentSubSceneId];
    public bool AllowFlypack => CurrentSubScene.allowFlypack;

    protected override void Wake()
    {
        trackSpacing = Vector3.Distance(trackRight.Position, trackLeft.Position) / (numberOfTracks - 1);
        if (Catalog.Bytes("City/" + cityName) is not { } file)
        {
            World.Log.Error(cityName + " is not exit in Resources/City fold.");
            return;
        }
        City = City.Parse(file);
        TrackController.Instance.AddTrack(cityName, this);
        foreach (var subScene in City.subScenes)
            subScenes[subScene.order] = subScene;
        Restart(isChangeCity: false);
    }

    protected override void Destroyed() => TrackController.Found?.RemoveTrack(cityName);

    /// <summary>Every piece files itself as it wakes.</summary>
    public void AddToChunks(TrackPiece piece)
    {
        if (subScenes.TryGetValue(piece.subscene, out var subScene))
            subScene.AddToDict(piece);
        else
            World.Log.Error($"{piece.subscene} is not exit in {cityName}'s subScenes.");
    }

    public void Restart(bool isChangeCity)
    {
        foreach (var subScene in subScenes.Values)
            subScene.Restart(isChangeCity);
        currentSubSceneId = 0;
    }

    public SubScene GetSubSceneByName(int order)
    {
        if (subScenes.TryGetValue(order, out var subScene))
            return subScene;
        World.Log.Error($"{cityName} does not contain {order}");
        return CurrentSubScene;
    }

    /// <summary>After the last one comes the first.</summary>
    public int ChangeToNextSubScene(int order)
    {
        if (subScenes.ContainsKey(order))
            currentSubSceneId = (order + 1) % subScenes.Count;
        return currentSubSceneId;
    }

    public int GetSubsceneId(bool force) =>
        force && (currentSubSceneId + 1) % subScenes.Count is var next && subScenes.ContainsKey(next) ? next : currentSubSceneId;

    public void ChangeBackgroundMusic() => AudioPlayer.Instance.PlayMusic(CurrentSubScene.mainMusic, down: .5f, pause: .5f, up: .5f);

    /// <summary>The ground at a place that is counted from the leftmost lane.</summary>
    public Vector3 GetPosition(float x, float z) => trackLeft.Position + new Vector3(x, 0, z);

    /// <summary>How far to the right of the leftmost lane a lane lies.</summary>
    public float GetTrackX(int lane) => trackSpacing * lane + (trackLeft.Position.X + trackRight.Position.X) / 2;
}
