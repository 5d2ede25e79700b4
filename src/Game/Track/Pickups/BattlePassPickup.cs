namespace Laneway;

/// <summary>A token of the season.</summary>
public sealed class BattlePassPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        CollectUpgradeManager.Instance.FlyStart(Node);
        GameStats.Instance.collectPickups++;
        pickupParticles.PickedupPowerUp("token");
        base.NotifyPickup(pickupParticles);
    }
}
