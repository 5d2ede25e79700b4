/*
 * Adds the shared score doubler to the game's attachments and counts it, then lets the base hide
 * the pickup and block another take.
 */
namespace Laneway;

/// <summary>Doubles the score for a while.</summary>
public sealed class DoubleScoreMultiplierPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.Attachment.Add(DoubleScoreMultiplier.Instance);
        GameStats.Instance.doubleMultiplierPickups++;
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
