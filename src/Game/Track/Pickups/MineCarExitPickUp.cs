namespace Laneway;

/// <summary>The end of the rails: the runner goes on on foot.</summary>
public sealed class MineCarExitPickUp : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Node.Tag != "Player")
            return;
        MineCar.Instance.EndMineCar(true);
        Game.Instance.ChangeState(Running.Instance);
    }
}
