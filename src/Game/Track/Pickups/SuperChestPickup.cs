namespace Laneway;

/// <summary>One that hangs there and stays: whoever bumps against it has what is in it.</summary>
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
