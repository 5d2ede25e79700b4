namespace Laneway;

/// <summary>Keeps what hangs below it ahead of the runner; switched off it goes back to where it stood.</summary>
public sealed class FollowZ : Component
{
    public float zOffset;
    public float YOffset = 20;
    Vector3 initPos;

    protected override void Wake() => initPos = Node.Position;

    protected override void LateStep()
    {
        var runner = Character.Instance.Node.Position;
        Node.Position = new(Node.Position.X, runner.Y + YOffset, runner.Z + zOffset);
    }

    protected override void TurnedOff() => Node.Position = initPos;
}
