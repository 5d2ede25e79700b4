namespace Laneway;

/// <summary>Where the water ends: the runner hops off his raft.</summary>
public sealed class RaftLanding : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Node.Tag == "Player")
            Raft.Instance.Stop = StopFlag.STOP;
    }
}
