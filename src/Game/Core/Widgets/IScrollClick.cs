namespace Laneway;

/// <summary>A screen that finds out by itself which of its models in a list was clicked.</summary>
public interface IScrollClick
{
    /// <param name="place">In pixels from the bottom left.</param>
    void ScrollClicked(Vector2 place);
}
