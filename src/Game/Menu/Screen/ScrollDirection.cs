namespace Laneway;

/// <summary>Which way a side menu folds; a stationary one keeps its background.</summary>
public enum ScrollDirection
{
    Up,
    Down,
    Left,
    Right,
    Stationary,
}
