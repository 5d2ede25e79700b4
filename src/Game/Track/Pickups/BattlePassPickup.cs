namespace Laneway;

/// <summary>A token of the season.</summary>
public sealed class BattlePassPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        GameStats.Instance.collectPickups++;
        CollectUpgradeManager.Instance.FlyStart(Node);
        pickupParticles.PickedupPowerUp("token");
        base.NotifyPickup(pickupParticles);
    }
}
