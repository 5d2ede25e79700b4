namespace Laneway;

/// <summary>One of the two things that can be collected this weekend.</summary>
public sealed class WeeklyPickup : IPickup
{
    /// <summary>Has just been placed: chooses which of the two it is.</summary>
    public void Freshpickup() { }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        pickupParticles.PickedupPowerUp("token");
        CollectUpgradeManager.Instance.FlyStart(Node);
        GameStats.Instance.weeklycollectPickups++;
        base.NotifyPickup(pickupParticles);
    }
}
