namespace Laneway;

/// <summary>A trampoline that throws the runner up to a trail of coins.</summary>
public sealed class SpringJumpPickup : IPickup
{
    /// <summary>A mystery box waits where the trail ends.</summary>
    public bool willShowPickup;

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup || Game.Instance.IsInFlypackMode)
            return;
        Game.Instance.PickupPogostick(willShowPickup);
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
