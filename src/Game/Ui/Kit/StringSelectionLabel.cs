namespace Laneway;

/// <summary>A line of text that the player can mark with the mouse, and copy.</summary>
public sealed class StringSelectionLabel : Component
{
    public required Sprite highlight;
    Label uiLabel = null!;
    int start;
    int end;

    /// <summary>What is marked, without its colours.</summary>
    public string selectStr => Text[Math.Min(start, end)..Math.Max(start, end)];

    string Text => uiLabel.Layout.Text;

    protected override void Wake() => uiLabel = Node.Get<Label>()!;

    protected override void TurnedOff() => Mark(0, 0);

    protected override void Pressed(bool down)
    {
        if (down)
            Mark(Pointed(), Pointed());
    }

    protected override void Dragged(Vector2 delta) => Mark(start, Pointed());

    protected override void Step()
    {
        if (World.Pointer.WentDown && World.Pointer.Over?.Node != Node)
            Mark(0, 0);
        else if (start != end && Keys.Pressed(Key.Copy))
            Device.Clipboard = selectStr;
    }

    void Mark(int from, int to)
    {
        // the text may have changed since
        start = Math.Min(from, Text.Length);
        end = Math.Min(to, Text.Length);
        highlight.Enabled = start != end;
        var one = uiLabel.PlaceOf(start);
        var other = uiLabel.PlaceOf(end);
        highlight.Node.LocalPosition = new((one + other) / 2, 0);
        highlight.Size = new(Math.Abs(one.X - other.X), uiLabel.FontSize * 1.4f);
    }

    /// <summary>The gap between two letters that is nearest to the pointer.</summary>
    int Pointed()
    {
        var x = Node.ToLocal(new(Canvas.FromPixel(World.Pointer.Position), Node.Position.Z)).X;
        return Enumerable.Range(0, Text.Length + 1).MinBy(gap => Math.Abs(uiLabel.PlaceOf(gap).X - x));
    }

    /// <summary>Makes a text one that can be copied.</summary>
    public static Node Over(Node text, Vector2 room)
    {
        var mark = Kit.Box(out var highlight, "patch", default, default);
        highlight.Color = Tint.Of(0x2F97F2, .35f);
        highlight.Depth = -1;
        highlight.Enabled = false;
        return text.With(new StringSelectionLabel { highlight = highlight }).With(new HitBox { Size = room }).With(mark);
    }
}
