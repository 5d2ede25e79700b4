namespace Laneway;

/// <summary>A mystery box that stays in sight when it is taken.</summary>
public sealed class SuperChestPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        GameStats.Instance.superChestPickups++;
        pickupParticles.PickedupPowerUp();
        canPickup = false;
    }
}
