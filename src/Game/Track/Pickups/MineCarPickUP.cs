namespace Laneway;

/// <summary>A cart that waits in the mine: the runner gets in.</summary>
public sealed class MineCarPickUP : IPickup
{
    public bool IsEnter;

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!IsEnter)
            return;
        var ride = MineCar.Instance;
        ride.isActive = true;
        Game.Instance.ChangeState(ride);
        base.NotifyPickup(pickupParticles);
    }
}
