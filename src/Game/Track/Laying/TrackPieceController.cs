namespace Laneway;

/// <summary>Keeps the pieces that may come next and draws one of them.</summary>
public sealed class TrackPieceController(TrackController trackController)
{
    const string Runs = "NewPlayCanEnterMineAmount";

    // so many runs a new player stays above the ground
    const int RunsWithoutMine = 3;

    readonly List<TrackPiece> activeTrackPieces = [];

    /// <summary>Numbers of the candidates, each as often as its probability says.</summary>
    readonly List<int> randomSpace = [];
    int lastAddedIndex = -1;

    /// <summary>The pieces of the sub-scene, by kind.</summary>
    public IReadOnlyDictionary<TrackPieceType, List<TrackPiece>> TrackPieces { get; private set; } =
        new Dictionary<TrackPieceType, List<TrackPiece>>();

    public bool CanDeliver => randomSpace.Count > 0;

    public void SetTrackPieces(SubScene? subScene) => TrackPieces = subScene?.TrackPieces ?? TrackPieces;

    /// <summary>Begins anew with the normal pieces that may lie at this distance.</summary>
    public void Initialize(float z)
    {
        activeTrackPieces.Clear();
        lastAddedIndex = -1;
        foreach (var (i, piece) in TrackPieces[TrackPieceType.Normal].Index())
            if (piece.zMinimum <= z && z < piece.zMaximum)
            {
                activeTrackPieces.Add(piece);
                lastAddedIndex = i;
            }
        Recalculate(onlySpecial: false);
    }

    /// <summary>The track ends at this distance now: other pieces may come. What is forced comes alone.</summary>
    public void MoveForward(
        float z,
        bool forcePutChest,
        bool changeEnvEnable,
        bool forceChangeEnv,
        bool changeCityEnable,
        bool forceChangeCity
    )
    {
        activeTrackPieces.RemoveAll(static piece => piece.trackPieceType != TrackPieceType.Normal);
        foreach (var (type, pieces) in TrackPieces)
            if (!MayCome(type))
                continue;
            else if (type == TrackPieceType.Normal)
                AddNormal(pieces, z);
            else
                activeTrackPieces.AddRange(pieces);
        activeTrackPieces.RemoveAll(piece =>
            piece.trackPieceType switch
            {
                TrackPieceType.Normal => piece.zMaximum < z,
                TrackPieceType.CityTransition => !MayLeadTo(piece.nextCityOrder),
                _ => false,
            }
        );
        Recalculate(forcePutChest || forceChangeEnv || forceChangeCity);

        bool MayCome(TrackPieceType type) =>
            type switch
            {
                TrackPieceType.Tutorial or TrackPieceType.Jetpack or TrackPieceType.Jetpacklanding => false,
                TrackPieceType.Chest => forcePutChest,
                _ when forcePutChest => false,
                TrackPieceType.SubsceneTransition => changeEnvEnable && !forceChangeCity,
                _ when forceChangeEnv => false,
                TrackPieceType.CityTransition => changeCityEnable,
                _ => !forceChangeCity,
            };
    }

    /// <summary>None when there are no candidates.</summary>
    public TrackPiece? GetRandomActive() =>
        CanDeliver ? activeTrackPieces[randomSpace[World.Current.Random.Next(randomSpace.Count)]] : null;

    /// <summary>It is among those from which the next one is drawn.</summary>
    public bool MayCome(TrackPiece piece) => activeTrackPieces.IndexOf(piece) is >= 0 and var index && randomSpace.Contains(index);

    /// <summary>From this stretch a portal leads to that city, which is open.</summary>
    public bool LeadsTo(int cityOrder)
    {
        if (cityOrder > 0 && TrackPieces.TryGetValue(TrackPieceType.CityTransition, out var portals))
            foreach (var portal in portals)
                if (portal.nextCityOrder == cityOrder && MayLeadTo(cityOrder))
                    return true;
        return false;
    }

    /// <summary>A piece of this kind, whatever the distance.</summary>
    public TrackPiece? GetPieceBySpecialTrackPieceType(TrackPieceType type)
    {
        activeTrackPieces.RemoveAll(static piece => piece.trackPieceType != TrackPieceType.Normal);
        if (TrackPieces.TryGetValue(type, out var pieces))
            activeTrackPieces.AddRange(pieces);
        Recalculate(onlySpecial: true);
        return GetRandomActive();
    }

    public TrackPiece? GetJetPakPiece(int index) => PieceAt(TrackPieceType.Jetpack, index, "jetpack");

    public TrackPiece? GetTransitionPiece(int index) => PieceAt(TrackPieceType.Transition, index, "Transition");

    TrackPiece? PieceAt(TrackPieceType type, int index, string mode)
    {
        if (TrackPieces.TryGetValue(type, out var pieces) && index >= 0 && index < pieces.Count)
            return pieces[index];
        World.Current.Log.Warn($"Illegal TrackChunk used in {mode} mode. Index={index}");
        return null;
    }

    // they are sorted by the distance from which on they may come
    void AddNormal(List<TrackPiece> pieces, float z)
    {
        while (lastAddedIndex + 1 < pieces.Count && pieces[lastAddedIndex + 1].zMinimum <= z)
            activeTrackPieces.Add(pieces[++lastAddedIndex]);
    }

    bool MayLeadTo(int cityOrder) =>
        (trackController.forceNextCityOrder < 1 || cityOrder == trackController.forceNextCityOrder)
        && trackController.GetCity(cityOrder) is { } city
        && city.lockedTaskSet <= trackController.taskSet
        && (city.order != MineCar.Instance.MineCityOrder || Prefs.Get(Runs, 0) > RunsWithoutMine);

    void Recalculate(bool onlySpecial)
    {
        randomSpace.Clear();
        for (var i = 0; i < activeTrackPieces.Count; i++)
        {
            var piece = activeTrackPieces[i];
            if (onlySpecial && piece.trackPieceType == TrackPieceType.Normal)
                continue;
            if (piece.changeCityOnce && Game.Instance.cityOnceShowCount != 0)
                continue;
            for (var count = 0; count < piece.probability; count++)
                randomSpace.Add(i);
        }
    }
}
