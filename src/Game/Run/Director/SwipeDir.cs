namespace Laneway;

/// <summary>Where a swipe goes.</summary>
public enum SwipeDir
{
    Up,
    Down,
    Left,
    Right,
    None,
}
