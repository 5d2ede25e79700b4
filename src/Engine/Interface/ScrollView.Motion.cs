namespace Engine;

/// <summary>How the content follows the finger, runs on and comes back.</summary>
public partial class ScrollView
{
    const float Notch = 160;

    (Vector3 Place, float Strength, Action? Done)? target;
    Routine? spring;
    bool moving;
    bool dragged;
    long lastDrag;

    /// <summary>Units per second.</summary>
    public Vector2 Momentum { get; set; }

    /// <summary>Let go, the content runs on for momentum x amount x 0.1.</summary>
    public float MomentumAmount { get; set; } = 3;

    /// <summary>Units from row to row, for a list that comes to rest on whole ones.</summary>
    public float RestEvery { get; set; }

    public event Action? DragFinished;

    /// <summary>Draws the panel to a local position; a hidden one is there at once.</summary>
    public void SpringTo(Vector3 place, float strength = 8, Action? done = null)
    {
        Halt();
        target = (OnRow(place), strength, done);
        if (Node.ActiveInTree)
            spring = StartRoutine(Run());
        else
            Arrive();
    }

    Steps Run()
    {
        while (true)
        {
            yield return Wait.Frame;
            var here = Node.LocalPosition;
            var way = target!.Value;
            var next = Spring.Nearer(here, way.Place, way.Strength, Clock.RealDelta);
            if (next == way.Place)
                break;
            MoveRelative(next - here);
        }
        Arrive();
    }

    void Arrive()
    {
        var (place, _, done) = target!.Value;
        target = null;
        MoveRelative(place - Node.LocalPosition);
        done.Raise();
    }

    protected override void Copied()
    {
        target = null;
        spring = null;
        moving = false;
    }

    // A hidden object has lost its routine.
    protected internal override void TurnedOn()
    {
        if (target is not null && spring is { Done: true })
            spring = StartRoutine(Run());
    }

    protected internal override void Step()
    {
        if (!moving)
            return;
        var excess = Excess();
        if (excess != default)
        {
            Momentum = default;
            MoveRelative(excess - Spring.Nearer(excess, default, 13, Clock.RealDelta));
        }
        else if (Momentum.Length() > (RestEvery > 0 ? 100 : 10))
        {
            MoveRelative(new(Momentum * Clock.RealDelta, 0));
            Momentum *= MathF.Exp(-10 / MomentumAmount * Clock.RealDelta);
        }
        else
        {
            moving = false;
            if (RestEvery > 0)
                SpringTo(Node.LocalPosition);
        }
    }

    /// <summary>Begins with a whole row at once.</summary>
    public void Rest() => MoveRelative(OnRow(Node.LocalPosition) - Node.LocalPosition);

    /// <summary>The nearest place where the window begins with a whole row.</summary>
    public Vector3 OnRow(Vector3 place)
    {
        if (RestEvery <= 0)
            return place;
        var above = Bounds.Max.Y - Panel.Window.Max.Y + place.Y - Node.LocalPosition.Y;
        return place + new Vector3(0, MathF.Round(above / RestEvery) * RestEvery - above, 0);
    }

    /// <summary>Whatever moves the content ends here.</summary>
    public void Halt()
    {
        spring?.Stop();
        target = null;
        Momentum = default;
        moving = false;
    }

    internal void Hold()
    {
        Momentum = default;
        moving = false;
        dragged = false;
        lastDrag = Clock.Frame;
    }

    internal void Drag(Vector2 delta)
    {
        if (!dragged)
            Halt();
        var way = new Vector2(CanMoveX ? delta.X : 0, CanMoveY ? delta.Y : 0);
        var time = Math.Max(1, Clock.Frame - lastDrag) * Clock.RealDelta; // a slow window moves the finger in few, wide steps
        Momentum = (Momentum + way / time) / 2;
        dragged = true;
        lastDrag = Clock.Frame;
        MoveRelative(new(Excess() == default ? way : way / 2, 0));
    }

    internal void LetGo()
    {
        if (Clock.Frame - lastDrag > 3)
            Momentum = default;
        moving = target is null;
        if (dragged)
            DragFinished.Raise();
    }

    /// <summary>One notch of the wheel runs on for the same way as a short flick.</summary>
    internal void Push(float notches) => Push(CanMoveY ? new Vector2(0, notches) : new(-notches, 0));

    /// <summary>An arrow key: shows more of what lies that way.</summary>
    internal void Push(Vector2 way)
    {
        if (target is not null)
            Halt();
        Momentum -= way * Notch * 10 / MomentumAmount;
        moving = true;
        DragFinished.Raise();
    }
}
