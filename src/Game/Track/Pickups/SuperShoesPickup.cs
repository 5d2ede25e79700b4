/*
 * Attaches SuperShoes to the run, counts the pickup and tells the particles before the base takes
 * over, but only while canPickup holds.
 */
namespace Laneway;

/// <summary>Higher jumps for a while.</summary>
public sealed class SuperShoesPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.Attachment.Add(SuperShoes.Instance);
        GameStats.Instance.superShoesPickups++;
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
