using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What the window draws of the interface, from back to front.</summary>
public sealed class PaintList
{
    // Shadows and outlines reach beyond the box of a widget.
    const float Rim = 64;

    readonly List<Entry> entries = [];
    readonly List<PaintItem> items = [];
    bool sorted;

    public IReadOnlyList<PaintItem> Items => items;

    /// <summary>The first one hides all that lies behind the interface.</summary>
    public bool CoversAll { get; private set; }

    /// <summary>Collects anew what is shown below a canvas and not hidden by a page over it.</summary>
    public void Gather(Canvas canvas)
    {
        entries.Clear();
        items.Clear();
        sorted = true;
        if (canvas.Node.ActiveInTree)
            Walk(canvas.Node, new(0, 0, 1, null));
        if (!sorted)
            CollectionsMarshal.AsSpan(entries).Sort(static (a, b) => a.CompareTo(b));
        var page = entries.FindLastIndex(static entry => Covers(entry.Item));
        CoversAll = page >= 0;
        for (var i = Math.Max(0, page); i < entries.Count; i++)
            items.Add(entries[i].Item);
    }

    static bool Covers(in PaintItem item)
    {
        if (item is not { Thing: Sprite { Fill: 1, Size: { X: >= Canvas.Width, Y: >= Canvas.Height } } sprite, Alpha: 1, Clip: null }
            || sprite.ColorAt(0).W < 1 || sprite.ColorAt(1).W < 1 || !sprite.Node.Rotation.IsIdentity
            || sprite.World.Catalog.Drawing(sprite.Name) is not { IsSolid: true })
            return false;
        var min = Canvas.ToPixel(sprite.Place.Min);
        var max = Canvas.ToPixel(sprite.Place.Max);
        return min is { X: <= 0, Y: <= 0 } && max.X >= Device.Screen.X && max.Y >= Device.Screen.Y;
    }

    void Walk(Node node, Frame frame)
    {
        if (node.Get<Panel>() is { } panel && !frame.Enter(panel))
            return;
        foreach (var part in node.Parts)
            if (part.IsOn)
                Add(part, frame);
        foreach (var child in node.ChildList)
            if (child.Active)
                Walk(child, frame);
    }

    void Add(Component part, in Frame frame)
    {
        switch (part)
        {
            case Widget widget when widget.Alpha > 0 && (frame.Clip is not { } clip || clip.Meets(widget.Area.Grown(Rim).On(widget.Node))):
                Add(part, widget.Depth, frame);
                break;
            case Renderer renderer:
                Add(part, renderer.Order, frame);
                break;
            case Particles { Flying.IsEmpty: false } particles:
                Add(part, particles.Order, frame);
                break;
        }
    }

    void Add(Component thing, int depth, in Frame frame)
    {
        var entry = new Entry(frame.Layer, frame.Depth, depth, entries.Count, new(thing, frame.Alpha, frame.Clip));
        sorted = sorted && (entries.Count == 0 || entries[^1].CompareTo(entry) < 0);
        entries.Add(entry);
    }

    /// <summary>What the panels above make of the things below them.</summary>
    record struct Frame(int Layer, int Depth, float Alpha, Area? Clip)
    {
        /// <summary>False when nothing below the panel can be seen.</summary>
        public bool Enter(Panel panel)
        {
            Layer = panel.Layer == 0 ? Layer : panel.Layer;
            Depth = panel.Depth;
            Alpha *= panel.Alpha;
            if (panel.Clip is not null)
                Clip = Clip is { } outer ? outer.Shared(panel.Place) : panel.Place;
            return Alpha > 0 && Clip is not { Size: { X: <= 0 } or { Y: <= 0 } };
        }
    }

    readonly record struct Entry(int Layer, int Panel, int Depth, int Turn, PaintItem Item)
    {
        public int CompareTo(in Entry other) =>
            Layer != other.Layer ? Layer.CompareTo(other.Layer)
            : Panel != other.Panel ? Panel.CompareTo(other.Panel)
            : Depth != other.Depth ? Depth.CompareTo(other.Depth)
            : Turn.CompareTo(other.Turn);
    }
}
