namespace Laneway;

/// <summary>
/// A list that fills a screen between its header and its foot, whatever the window's shape. Its sections follow each other; in a
/// wide window they share three columns.
/// </summary>
public sealed class Shelf(ScrollView list, Panel window, params ShelfSection[] sections) : Component
{
    const float Header = 109;
    const float Foot = 122;
    const float Gap = 12;

    /// <summary>So far the chosen tab rises over a page without columns.</summary>
    const float Rise = 20;

    /// <summary>The last one is empty, so that the tab covers nothing.</summary>
    readonly ShelfSection[] sections =
        [.. sections, new(new("End") { Kit.Box("", new(0, -Rise, 0), new(1)) }, Rise, 0, static isWide => !isWide)];
    Canvas canvas = null!;

    /// <summary>Where the list stands when it shows its top.</summary>
    float top;

    /// <summary>Below it there is nothing more.</summary>
    float length;

    /// <summary>What there is to see begins at the list's top, or the first press would move it up to the first section.</summary>
    protected override void Wake() => Node.Add([Kit.Box("", new(0, -.5f, 0), new(1)), sections[^1].Node]);

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>()!;
        canvas.Resized += Arrange;
        Arrange();
    }

    protected override void TurnedOff() => canvas.Resized -= Arrange;

    /// <summary>To be called when a section has come or gone; the list shows its top again.</summary>
    public void Arrange()
    {
        var isWide = canvas.IsWide;
        var height = canvas.ActiveHeight - Header - Foot;
        top = canvas.ActiveHeight / 2 - Header;
        list.Halt();
        window.ClipOffset = default;
        list.Node.LocalPosition = new(0, top, 0);
        window.Clip = new(new(0, -height / 2), new(canvas.ActiveWidth, height));
        length = 0;
        Span<float> ends = [0, 0, 0];
        var isBelowHeads = !isWide;
        foreach (var section in isWide ? sections.OrderByDescending(static section => section.IsHead) : sections.AsEnumerable())
        {
            var (node, size, column, isShown) = section;
            node.Active = isShown?.Invoke(isWide) != false;
            if (!node.Active)
                continue;
            if (!isBelowHeads && !section.IsHead)
            {
                isBelowHeads = true;
                ends.Fill(Math.Max(ends[0], Math.Max(ends[1], ends[2])));
            }
            ref var end = ref ends[isWide ? column + 1 : 1];
            node.LocalPosition = new(isWide ? column * Kit.Column : 0, -Gap - end, 0);
            end += size;
            length = Math.Max(length, end + 2 * Gap);
        }
        list.ContentChanged();
    }

    /// <summary>Shows a section, or the end of the list where that comes first.</summary>
    public void GoTo(Node section, bool smoothly)
    {
        var most = Math.Max(0, length - window.Clip!.Value.Size.Y);
        var start = -section.LocalPosition.Y;
        // in columns it may be in sight already, and to go there would cut what stands beside it
        if (canvas.IsWide && start + Array.Find(sections, one => one.Node == section)?.Height <= window.Clip.Value.Size.Y)
            start = 0;
        var place = new Vector3(0, top + (start > Gap ? Math.Min(start, most) : 0), 0);
        if (smoothly)
            list.SpringTo(place);
        else
            list.MoveRelative(place - list.Node.LocalPosition);
    }
}
