namespace Laneway;

partial class TrackController
{
    const int Draws = 501;
    static readonly int[] chestZ = [3500, 11_000, 25_000, 48_000, 110_000];

    public void LayTrackPieces(float characterZ) => LayTracksUpTo(characterZ, currentTrack!.aheadDistance, isJetpack: false);

    /// <summary>Lays the way below a flight and the piece to land on. Gives the distance from the runner to that piece.</summary>
    public float LayJetpackPieces(float characterZ, float flyLength)
    {
        LayTracksUpTo(characterZ, flyLength, isJetpack: true);
        var length = trackPieceZ - characterZ;
        LayOne(TrackPieceType.Jetpacklanding);
        return length;
    }

    /// <summary>Lays the pieces that lead from one kind of way to another, in their order.</summary>
    public void LayTransitionPieces(float characterZ) =>
        LayTracksUpTo(characterZ, currentTrack!.aheadDistance, isJetpack: false, isTransition: true);

    public void LayTransitionEndPeice() => LayOne(TrackPieceType.TransitionEnd);

    void LayOne(TrackPieceType type)
    {
        if (trackPieces.GetPieceBySpecialTrackPieceType(type) is not null && Draw() is { } piece)
            LayTrackPiece(piece);
    }

    public void LayTracksUpTo(float characterZ, float aheadDistance, bool isJetpack, bool isTransition = false)
    {
        var end = characterZ + aheadDistance;
        if (trackPieceZ >= end)
            return;
        CleanUp(characterZ - currentTrack!.cleanUpDistance);
        for (var index = 0; trackPieceZ < end; index++)
        {
            var next =
                isJetpack ? trackPieces.GetJetPakPiece(index)
                : isTransition ? trackPieces.GetTransitionPiece(index)
                : TutorialPiece() ?? NextPiece();
            if (next is not { } piece)
                return;
            // a second flight goes on from the first, which still lies below him
            if (!isJetpack || !activeTrackPieces.Contains(piece))
                LayTrackPiece(piece);
        }
    }

    public void LayTrackPiece(TrackPiece piece) => StartRoutine(Lay(piece));

    void CleanUp(float z)
    {
        // what lies behind stays where it is until it is laid again
        for (var i = activeTrackPieces.Count - 1; i >= 0; i--)
            if (activeTrackPieces[i] is var piece && piece.Node.Position.Z + piece.zSize < z)
            {
                if (piece.trackPieceType != TrackPieceType.Tutorial)
                    piece.Deactivate();
                activeTrackPieces.RemoveAt(i);
            }
    }

    TrackPiece? TutorialPiece()
    {
        if (!firstTrackPiece || PlayerInfo.Instance.tutorialStep != TutorialStep.Begin)
            return null;
        firstTrackPiece = false;
        var piece = trackPieces.GetPieceBySpecialTrackPieceType(TrackPieceType.Tutorial);
        IsRunningOnTutorialTrack |= piece is { CheckPoints.Count: > 0 };
        return piece;
    }

    TrackPiece? NextPiece()
    {
        var subScene = currentTrack!.CurrentSubScene;
        var city = currentTrack.City;
        // after two long flights two are due, and there is but one, which must stay where it lies
        var putChest =
            nextChestIndex < chestZ.Length && trackPieceZ >= chestZ[nextChestIndex] && city.order != MineCar.Instance.MineCityOrder
            && !activeTrackPieces.Exists(static piece => piece.trackPieceType == TrackPieceType.Chest);

        // the stretch goes on for a while after a flypack
        var length = trackPieceZ - LastFlypackSpawnZ >= 1.1f * currentTrack.aheadDistance ? trackPieceZ - lastSubsceneZ : 0;
        var mayLeave = subScene.allowCityEnd && trackPieceZ - lastCityZ > city.minLength;
        var way = trackPieceZ - lastPortalZ;
        var mayCome = mayLeave && way > Math.Min(city.minIntervalLength, city.maxIntervalLength);
        // a city that has just opened is met in this run
        var mustLeave = mayLeave && way > city.maxIntervalLength || mayCome && trackPieces.LeadsTo(forceNextCityOrder);
        MoveForward(
            putChest,
            !mustLeave && length > Math.Min(subScene.minLength, subScene.maxLength),
            !mustLeave && length > subScene.maxLength,
            mayCome,
            mustLeave
        );
        return Draw();
    }

    void MoveForward(bool putChest, bool changeEnv, bool mustChangeEnv, bool changeCity, bool mustChangeCity)
    {
        if (putChest)
        {
            changeEnv = false;
            mustChangeEnv = false;
            changeCity = false;
            mustChangeCity = false;
        }
        trackPieces.MoveForward(trackPieceZ, putChest, changeEnv, mustChangeEnv, changeCity, mustChangeCity);
        // what must come cannot, perhaps because all other cities are locked: the track goes on and the next piece tries again
        if (!trackPieces.CanDeliver)
            trackPieces.MoveForward(trackPieceZ, false, false, false, false, false);
    }

    /// <summary>A piece that is not laid yet, and neither is another one like it; or else the one farthest behind.</summary>
    TrackPiece? Draw()
    {
        TrackPiece? alike = null;
        for (var i = 0; i < Draws && trackPieces.GetRandomActive() is { } piece; i++)
            if (activeTrackPieces.Contains(piece))
                continue;
            else if (IsLikeAnother(piece))
                alike = piece;
            else
                return piece;
        return alike ?? activeTrackPieces.Find(trackPieces.MayCome);
    }

    /// <summary>One of the same name is laid already, which may be a little longer. Free street does not count.</summary>
    bool IsLikeAnother(TrackPiece piece)
    {
        foreach (var laid in activeTrackPieces)
            if (piece.zMinimum > 0 && laid.Node.Name == piece.Node.Name)
                return true;
        return false;
    }

    Steps Lay(TrackPiece piece)
    {
        if (activeTrackPieces.Remove(piece))
            piece.Deactivate();
        if (piece.changeCityOnce)
            Game.Instance.cityOnceShowCount++;
        piece.Node.Position = new(0, 0, trackPieceZ);
        trackPieceZ += piece.zSize;
        activeTrackPieces.Add(piece);
        switch (piece.trackPieceType)
        {
            case TrackPieceType.SubsceneTransition:
                ChangeSubscene(currentTrack!.ChangeToNextSubScene(piece.subscene));
                break;
            case TrackPieceType.CityTransition:
                lastPortalZ = trackPieceZ;
                GameStats.Instance.sceneryViewInGame++;
                break;
            case TrackPieceType.Jetpacklanding:
                Flypack.Instance.PlacePickups(piece.Node.Position.Z);
                break;
            case TrackPieceType.Chest:
                nextChestIndex++;
                break;
        }
        piece.RestoreHiddenObstacles();
        yield return Wait.For(PerformRecursiveRandomizer(piece.Node, deferSpawnSlots: true));
        foreach (var thing in piece.objects)
            if (thing.Node.ActiveInTree)
            {
                thing.Activate();
                yield return Wait.Frame;
            }
    }
}
