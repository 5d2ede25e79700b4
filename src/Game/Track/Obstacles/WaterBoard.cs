namespace Laneway;

/// <summary>A board on the water that carries the runner for a while.</summary>
public sealed class WaterBoard : BaseO, ITouchByCharacter
{
    const float LaneEdge = 10;
    static readonly PerWorld<Action<int>?> getOn = new();
    static readonly PerWorld<Action<int>?> getOff = new();

    /// <summary>So much of the region in which he gets on is cut off at its beginning.</summary>
    public float distance;

    /// <summary>The board itself, which moves below this object.</summary>
    public required Node target;

    /// <summary>How far the board moves, unless <see cref="end"/> says where.</summary>
    public float MoveZ = 300;
    public Node? end;

    Character character = null!;
    Vector3 originLPos;
    float endZ;
    float offset;
    bool beTouchedFirstUpdate;
    int x;

    /// <summary>The runner has got on; tells the lane of the board.</summary>
    public static event Action<int> GetOnWaterBoard { add => getOn.Value += value; remove => getOn.Value -= value; }
    public static event Action<int> GetOffWaterBoard { add => getOff.Value += value; remove => getOff.Value -= value; }

    protected override void Wake()
    {
        originLPos = target.LocalPosition;
        var region = Node.Get<BoxCollider>()!;
        var size = region.Size;
        var cut = Math.Max(distance, 0);
        Node.LocalPosition = new(0, 0, cut - size.Z / 2);
        region.Size = size with { Z = size.Z - cut };
        region.Center = region.Center with { Z = (size.Z - cut) / 2 };
        base.Wake();
        OnDeactivate();
    }

    public override void OnActivate()
    {
        character = Character.Instance;
        beTouchedFirstUpdate = true;
        target.LocalPosition = originLPos;
        endZ = end?.Position.Z ?? target.Position.Z + MoveZ;
    }

    public override void OnDeactivate() => Enabled = false;

    public bool BeTouched()
    {
        if (!beTouchedFirstUpdate)
            return Enabled;
        beTouchedFirstUpdate = false;
        offset = target.Position.Z - character.Node.Position.Z;
        x = target.Position.X switch { < -LaneEdge => 0, > LaneEdge => 2, _ => 1 };
        getOn.Value.Raise(x);
        Enabled = true;
        return true;
    }

    public bool Leave()
    {
        getOff.Value.Raise(x);
        return true;
    }

    protected override void LateStep()
    {
        target.Position = target.Position with { Z = character.Node.Position.Z + offset };
        if (target.Position.Z < endZ)
            return;
        Enabled = false;
        getOff.Value.Raise(x);
    }
}
