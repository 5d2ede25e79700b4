/*
 * Adds the shared coin magnet to the game's attachments; the base call then clears canPickup, so
 * another touch does nothing until reactivation.
 */
namespace Laneway;

/// <summary>Pulls in coins for a while.</summary>
public sealed class CoinMagnetPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.Attachment.Add(CoinMagnet.Instance);
        GameStats.Instance.coinMagnetsPickups++;
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
