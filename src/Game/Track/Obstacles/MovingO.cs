namespace Laneway;

/// <summary>
/// An obstacle that comes towards the runner. The object itself marks the place where they meet; its first child is the body, whose way
/// to that place is always in proportion to the runner's.
/// </summary>
public abstract class MovingO : BaseO
{
    const float autoPilotActivationDistance = 200;
    static readonly Vector3 parked = new(0, -200, 0);
    static readonly PerWorld<List<MovingO>> activeMovings = new(static () => []);

    /// <summary>Times the runner's own.</summary>
    public float speed = 1;

    Character character = null!;

    /// <summary>The runner has died: it stays where it is.</summary>
    protected bool autoPilot { get; private set; }
    protected Node? child { get; private set; }
    protected BoxCollider? Collider { get; private set; }

    /// <summary>The runner's way to the place.</summary>
    protected float Gap => Node.Position.Z - character.Node.Position.Z;

    /// <summary>It may still meet him: it lies ahead, and was not cleared out of his way. Nothing else is to be heard.</summary>
    protected bool IsToCome => Gap > 0 && Node.Position.Y - character.Node.Position.Y > TrackPiece.ParkedY / 2;
    public virtual float Distance => Gap;
    public virtual float Speed => speed;

    /// <summary>All that are near the runner stop.</summary>
    public static void ActivateAutoPilot()
    {
        foreach (var moving in activeMovings.Value)
            if (moving.Collider is { } box && box.Bounds.Min.Z - moving.character.Node.Position.Z < autoPilotActivationDistance)
                moving.autoPilot = true;
    }

    protected override void Wake()
    {
        if (Node.Children.Count == 0)
            World.Log.Error("No train child");
        else
            child = Node.Children[0];
        Collider = Node.Get<BoxCollider>();
        Enabled = false;
        base.Wake();
    }

    public override void OnActivate()
    {
        character = Character.Instance;
        if (!activeMovings.Value.Contains(this))
            activeMovings.Value.Add(this);
        Enabled = true;
        autoPilot = false;
        Place(new(0, 0, Distance * speed));
    }

    public override void OnDeactivate()
    {
        activeMovings.Value.Remove(this);
        Enabled = false;
        Place(parked);
    }

    protected override void Step()
    {
        if (!autoPilot)
            Place(new(0, 0, Distance * Speed));
    }

    protected virtual void Place(Vector3 body) => child?.LocalPosition = body;

    protected override void Destroyed() => activeMovings.Value.Remove(this);
}
