namespace Laneway;

/// <summary>Hears which way the player drags across its hit box, once for each drag.</summary>
public sealed class UIDrag : Component
{
    /// <summary>How long the way must be, in units.</summary>
    public float sensitivity = 40;
    Vector2 movement;
    bool isOver;

    public event Action<SwipeDir>? onHandleDir;

    protected override void Pressed(bool down)
    {
        movement = default;
        isOver = false;
    }

    protected override void Dragged(Vector2 delta)
    {
        movement += delta;
        if (isOver || movement.Length() < sensitivity)
            return;
        isOver = true;
        onHandleDir.Raise(DirectionOf(movement));
    }

    static SwipeDir DirectionOf(Vector2 way) =>
        way.Y > 0 && way.Y >= MathF.Abs(way.X) ? SwipeDir.Up
        : way.X > 0 && way.X >= -way.Y ? SwipeDir.Right
        : way.Y < 0 && way.Y <= way.X ? SwipeDir.Down
        : SwipeDir.Left;
}
