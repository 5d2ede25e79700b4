namespace Laneway;

/// <summary>Anything that the runner collects by touching it.</summary>
public abstract class IPickup : BaseO
{
    /// <summary>The runner has it.</summary>
    public virtual void NotifyPickup(PickupParticles pickupParticles) { }
}
