namespace Laneway;

/// <summary>Keeps its object on the ground below another.</summary>
public sealed class PointConstraint : Component
{
    public required Node master;

    protected override void LateStep()
    {
        Node.Position = master.Position with { Y = 0 };
        Node.LocalPosition = Node.LocalPosition with { Y = 0 };
    }
}
