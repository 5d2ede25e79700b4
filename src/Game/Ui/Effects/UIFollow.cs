namespace Laneway;

/// <summary>Keeps its object beside another, as long as there is one.</summary>
public sealed class UIFollow : Component
{
    public Node? target;
    public Vector3 offset;

    protected override void TurnedOn() => LateStep();

    protected override void LateStep()
    {
        if (target.Exists())
            Node.Position = target.Position + offset;
    }
}
