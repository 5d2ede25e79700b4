namespace Engine;

/// <summary>What the window draws of the interface, from back to front.</summary>
public sealed class PaintList
{
    readonly List<PaintItem> items = [];

    public IReadOnlyList<PaintItem> Items => items;

    /// <summary>Collects anew what is shown below a canvas.</summary>
    public void Gather(Canvas canvas)
    {
        items.Clear();
        foreach (var widget in canvas.Node.AllBelow<Widget>())
            items.Add(new(widget, 1, null));
    }
}
