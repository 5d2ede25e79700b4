namespace Laneway;

/// <summary>A board that is not taken from the player's own.</summary>
public sealed class HelmetPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        var board = Helmet.Instance;
        board.overr |= board.IsActive;
        board.Pickup = true;
        board.HardReset();
        Game.Instance.Attachment.Add(board);
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
