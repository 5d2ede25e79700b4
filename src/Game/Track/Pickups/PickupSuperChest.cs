namespace Laneway;

/// <summary>A mystery box, opened after the run.</summary>
public sealed class PickupSuperChest : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        GameStats.Instance.superChestPickups++;
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
