/*
 * Adds two tokens to the season's count when IsBPX2 holds and otherwise one, while collectPickups
 * rises by one either way.
 */
namespace Laneway;

/// <summary>A token of the season.</summary>
public sealed class BattlePassPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        var stats = GameStats.Instance;
        stats.BattlePassCollectNum += OffersDatas.Instance.IsBPX2 ? 2 : 1;
        CollectUpgradeManager.Instance.FlyStart(Node);
        stats.collectPickups++;
        pickupParticles.PickedupPowerUp("token");
        base.NotifyPickup(pickupParticles);
    }
}
