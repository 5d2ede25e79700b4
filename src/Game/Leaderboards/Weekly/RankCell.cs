namespace Laneway;

/// <summary>A line of a ranking.</summary>
public abstract class RankCell : Component
{
    /// <summary>From one row to the next, whatever it shows.</summary>
    public const float Height = 106;

    /// <param name="item">What the line shows; each kind of line knows its own.</param>
    public abstract void RefreshUI(object item);
}
