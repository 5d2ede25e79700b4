namespace Laneway;

/// <summary>Throws the runner out of the mine's cart, in a wide arc to the next one or to the ground.</summary>
public sealed class MineBoundJumpPickUp : IPickup
{
    /// <summary>He leaves the cart for good.</summary>
    public bool IsOutCtl;
    public required Node EndTrans;
    public float jumpHeight = 70;
    public float jumpDistance = 400;
    public float totalDistance = 400;
    public float curJumpSpeed = 110;

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        var game = Game.Instance;
        if (!canPickup || game.IsInFlypackMode)
            return;
        game.PickupMineBound(jumpHeight, jumpDistance, totalDistance, Node.Position.Y, IsOutCtl, curJumpSpeed, EndTrans);
        var model = game.Character.characterModel;
        model.mineCar.Active = false;
        model.meshMineCoinMagnet.Active = false;
        base.NotifyPickup(pickupParticles);
    }
}
