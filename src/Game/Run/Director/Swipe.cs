namespace Laneway;

/// <summary>One touch from where it began to where it is, in pixels.</summary>
public readonly record struct Swipe(Vector2 start, Vector2 end)
{
    /// <summary>Its main direction; of two that are equally long the first counts: up, down, left, right.</summary>
    public SwipeDir Direction
    {
        get
        {
            var way = end - start;
            return MathF.Abs(way.Y) >= MathF.Abs(way.X)
                ? way.Y switch { > 0 => SwipeDir.Up, < 0 => SwipeDir.Down, _ => SwipeDir.None }
                : way.X < 0 ? SwipeDir.Left : SwipeDir.Right;
        }
    }
}
