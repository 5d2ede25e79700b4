namespace Laneway;

/// <summary>Where a raft waits; it stays in sight.</summary>
public sealed class RaftPickup : IPickup
{
    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        Game.Instance.Attachment.Add(Raft.Instance);
        pickupCollider?.Enabled = false;
        canPickup = false;
    }
}
