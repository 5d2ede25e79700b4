/*
 * Hands the city number of the track piece above it to the game and the track controller when the
 * runner enters.
 */
namespace Laneway;

/// <summary>A portal to another city.</summary>
public sealed class TransltionPickup : IPickup
{
    /// <summary>The number of that city; the piece of track knows it.</summary>
    public int nextTrackOrder;

    protected override void FirstStep()
    {
        // With no piece above, nextTrackOrder keeps its earlier value, 0 unless it was set.
        if (Node.GetAbove<TrackPiece>() is { } piece)
            nextTrackOrder = piece.nextCityOrder;
        else
            World.Log.Error("Transltion is not under TrackPiece!");
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        var game = Game.Instance;
        game.SetCurrentCityType(nextTrackOrder);
        TrackController.Instance.nextTrackOrder = nextTrackOrder;
        game.PickupTransition();
        base.NotifyPickup(pickupParticles);
        // Entering city 0 is not counted.
        if (nextTrackOrder != 0)
            GameStats.Instance.sceneryEnterInGame++;
    }
}
