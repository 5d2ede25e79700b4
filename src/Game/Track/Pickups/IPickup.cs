namespace Laneway;

/// <summary>Anything that the runner collects by touching it.</summary>
public abstract class IPickup : BaseO
{
    public Collider? pickupCollider;
    public Renderer? meshRenderer;
    public Glow? glow;

    /// <summary>From the moment its piece is laid until it is taken.</summary>
    public bool canPickup;

    public override void OnActivate() => Offer(true);

    public override void OnDeactivate() => Offer(false);

    public virtual void SetVisible(bool visible)
    {
        meshRenderer?.Enabled = visible;
        glow?.SetVisible(visible);
    }

    public virtual void Activate()
    {
        Node.Active = true;
        OnActivate();
    }

    public virtual void Deactivate()
    {
        OnDeactivate();
        Node.Active = false;
    }

    /// <summary>The runner has it.</summary>
    public virtual void NotifyPickup(PickupParticles pickupParticles) => Offer(false);

    void Offer(bool available)
    {
        pickupCollider?.Enabled = available;
        SetVisible(available);
        canPickup = available;
    }
}
