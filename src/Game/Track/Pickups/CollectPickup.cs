/*
 * Raises the campaign's count stored under title, starts the collecting flight from this node and
 * counts the find for the run, before the base withdraws it.
 */
namespace Laneway;

/// <summary>A find of a campaign.</summary>
public sealed class CollectPickup : IPickup
{
    /// <summary>Names it in its campaign.</summary>
    public required string title;

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        CollectUpgradeManager.Instance[title]++;
        CollectUpgradeManager.Instance.FlyStart(Node);
        GameStats.Instance.findPickups++;
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
