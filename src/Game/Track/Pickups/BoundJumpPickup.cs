namespace Laneway;

/// <summary>Throws the runner in a wide arc to a place ahead.</summary>
public sealed class BoundJumpPickup : IPickup
{
    public float jumpHeight = 70;
    public float jumpDistance = 400;
    public float totalDistance = 400;

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup || Game.Instance.IsInFlypackMode)
            return;
        Game.Instance.PickupBound(jumpHeight, jumpDistance, totalDistance, Node.Position.Y);
        pickupParticles.PickedupPowerUp();
        base.NotifyPickup(pickupParticles);
    }
}
