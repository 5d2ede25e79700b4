/*
 * Asks the game to start the flight, plays the default power-up effect and then withdraws the
 * pickup through the base.
 */
namespace Laneway;

/// <summary>A flight high over the track.</summary>
public sealed class FlypackPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.PickupFlypack();
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
