namespace Gallery;

/// <summary>Places widgets by the numbers of a drawing: from the top left, in units.</summary>
static class Flat
{
    public static readonly Vector2 Left = new(0, .5f);
    public static readonly Vector2 Right = new(1, .5f);

    public static Node Box(string sprite, float x, float y, float width, float height) =>
        new(sprite, Canvas.At(x + width / 2, y + height / 2)) { new Sprite(sprite) { Size = new(width, height) } };

    public static Node Icon(string name, float x, float y, float size, float alpha = 1) =>
        new(name, Canvas.At(x, y)) { new Sprite("icon/" + name) { Size = new(size, size), Alpha = alpha } };

    /// <param name="room">The width that the text may take.</param>
    public static Node Text(
        string text, float x, float y, int size, TextStyle style, Vector2? pivot = null, float room = 0, int lines = 1) =>
        new(text, Canvas.At(x, y))
        {
            new Label(text)
            {
                FontSize = size,
                Style = style,
                Pivot = pivot ?? new(.5f, .5f),
                Size = new(room, 0),
                Lines = lines,
            },
        };

    public static Node Tinted(this Node node, uint color, float alpha = 1)
    {
        node.Get<Widget>()!.Color = Tint.Of(color, alpha);
        return node;
    }

    /// <summary>An icon and a text side by side in the middle of a face.</summary>
    public static IEnumerable<Node> Button(
        string tone,
        float x,
        float y,
        float width,
        float height,
        string text,
        int size,
        string icon = "",
        float iconSize = 0
    )
    {
        var isPressed = tone.EndsWith("/pressed");
        var isOff = tone == "steel";
        var middle = y + (height - 9) / 2 + (isPressed ? 6 : 0);
        var gap = icon == "" ? 0 : iconSize + 10;
        var style = isOff ? TextStyle.Loud with { OutlineColor = Tint.Of(0x56688A) } : TextStyle.Loud;
        var label = Text(text, 0, middle, size, style, Left);
        var room = width - Math.Min(46, width * .16f) - gap;
        var length = Math.Min(room, label.Get<Label>()!.Size.X);
        var start = x + (width - length - gap) / 2;
        label.Get<Label>()!.Size = new(room, 0);
        label.LocalPosition = Canvas.At(start + gap, middle);
        yield return Box("button/" + tone, x, y, width, height);
        if (icon != "")
            yield return Icon(icon, start + iconSize / 2, middle, iconSize).Tinted(isOff ? 0x00FFFFu : 0xFFFFFF);
        yield return label;
    }

    public static IEnumerable<Node> Square(string look, string icon, float x, float y, float size, float share = .6f)
    {
        yield return Box(look, x - size / 2, y - size / 2, size, size);
        yield return Icon(icon, x, y - (size > 70 ? 4 : 3), size * share);
    }

    public static IEnumerable<Node> Bar(
        string tone, float x, float y, float width, float height, float value, string text = "", int size = 0)
    {
        var fill = Box("fill/" + tone, x, y, width, height);
        fill.Get<Sprite>()!.Fill = value;
        yield return Box(height > 20 ? "bar" : "bar/thin", x, y, width, height);
        yield return fill;
        if (text != "")
            yield return Text(
                text, x + width / 2, y + height / 2, size, TextStyle.Loud with { Outline = .26f, Drop = 0 }, room: width - 12);
    }

    public static IEnumerable<Node> Counter(string icon, float x, float y, float width, string text, bool plus = true)
    {
        yield return Box("counter", x + 14, y - 25, width - 14, 50);
        yield return Icon(icon, x + 24, y, 64);
        var end = x + width - (plus ? 48 : 16);
        yield return Text(text, end - 6, y, 28, TextStyle.Loud, Right, end - x - 62);
        if (!plus)
            yield break;
        foreach (var part in Square("square/leaf", "plus", x + width - 20, y - 1, 44, .62f))
            yield return part;
    }

    /// <summary>A word on a capsule as wide as it needs.</summary>
    public static IEnumerable<Node> Pill(string text, float x, float y, int size, uint color = 0x14295A, float alpha = .88f)
    {
        var label = Text(text, x, y, size, new());
        var width = label.Get<Label>()!.Size.X + 28;
        var height = size * 1.55f;
        yield return Box("pill", x - width / 2, y - height / 2, width, height).Tinted(color, alpha);
        yield return label;
    }

    public static IEnumerable<Node> Badge(string text, float x, float y, float radius = 17)
    {
        var label = Text(text, x, y, (int)(radius * 1.25f), new());
        var width = Math.Max(2 * radius, text == "" ? 0 : label.Get<Label>()!.Size.X + radius * 1.1f);
        yield return Box("badge", x - width / 2, y - radius, width, 2 * radius);
        yield return label;
    }

    public static IEnumerable<Node> Ribbon(string text, float x, float y, float width, float height, int size)
    {
        yield return Box("ribbon/orange", x - width / 2, y - height / 2, width, height);
        yield return Text(text, x, y - 4, size, TextStyle.Loud, room: width - 48);
    }
}
