namespace Laneway;

/// <summary>A landing stage where a raft waits; the runner takes the raft, the stage stays in sight.</summary>
public sealed class RaftPickup : IPickup
{
    public required Node raft;

    public override void OnActivate()
    {
        base.OnActivate();
        raft.Active = true;
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.Attachment.Add(Raft.Instance);
        pickupCollider?.Enabled = false;
        canPickup = false;
        raft.Active = false;
    }
}
