namespace Laneway;

partial class TrackController
{
    // no flypack so shortly before a chest
    const float BeforeChest = 300;

    bool IsNearChest => nextChestIndex < chestZ.Length && trackPieceZ >= chestZ[nextChestIndex] - BeforeChest;

    /// <summary>A flypack may lie on the track.</summary>
    public bool AllowFlypack => !IsNearChest && currentTrack!.AllowFlypack;

    /// <summary>All that is laid lets the runner fly on after a crash.</summary>
    public bool AllowFlypack1 =>
        !IsNearChest && activeTrackPieces.TrueForAll(static piece => piece.Track.GetSubSceneByName(piece.subscene).allowFlypack);

    /// <summary>Nothing that is laid belongs to the mine.</summary>
    public bool AllowFlypack2 => !activeTrackPieces.Exists(static piece => piece.Track.City.order == MineCar.Instance.MineCityOrder);

    /// <summary>A head start has pieces to fly over and is not cut off by a change of place.</summary>
    public bool CanFlyAhead =>
        trackPieces.TrackPieces.ContainsKey(TrackPieceType.Jetpack)
        && !activeTrackPieces.Exists(
            static piece => piece.trackPieceType is TrackPieceType.SubsceneTransition or TrackPieceType.CityTransition);

    /// <summary>Takes away the obstacles on so much of the way ahead.</summary>
    public void LayEmptyPieces(float characterZ, float removeDistance) => RemovePieceObstacles(characterZ + removeDistance);

    public void RemovePieceObstacles(float maxZ)
    {
        foreach (var piece in activeTrackPieces)
            piece.DeactivateObstacles(maxZ);
    }

    /// <summary>Where a learner goes back to.</summary>
    public TrackPiece.TrackCheckPoint GetLastCheckPoint(float characterZ)
    {
        if (IsRunningOnTutorialTrack
            && activeTrackPieces.Find(static piece => piece.trackPieceType == TrackPieceType.Tutorial) is { } tutorial)
            return tutorial.GetLastCheckPoint(characterZ);
        World.Log.Info("No checkpoints in track");
        return new(0, 0);
    }

    public TrackPiece.TrackCheckPoint? GetNextCheckPoint(float characterZ)
    {
        foreach (var piece in activeTrackPieces)
            if (piece.GetNextCheckPoint(characterZ) is { } point)
                return point;
        return null;
    }
}
