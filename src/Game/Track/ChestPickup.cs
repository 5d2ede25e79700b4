namespace Laneway;

/// <summary>A chest that stands on the track.</summary>
public sealed class ChestPickup : BaseO
{
    public void NotifyPickup(PickupParticles pickupParticles) { }
}
