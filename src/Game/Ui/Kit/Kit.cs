namespace Laneway;

/// <summary>
/// The parts from which screens and popups are built; what a screen must reach comes out by name. Places count from the middle
/// of the parent in units; <see cref="Canvas.At"/> turns the numbers of a drawing into them.
/// </summary>
public static partial class Kit
{
    static readonly Clip point = new(1, Wrap.Loop) { Motion.Move("", (0, default), (.5f, new(-12, 12, 0)), (1, default)) };

    public static Node Box(string sprite, Vector3 at, Vector2 size) => new(sprite, at) { new Sprite(sprite) { Size = size } };

    public static Node Box(out Sprite sprite, string name, Vector3 at, Vector2 size) =>
        new(name, at) { (sprite = new(name) { Size = size }) };

    public static Node Icon(string name, Vector3 at, float size) => Box("icon/" + name, at, new(size));

    public static Node Icon(out Sprite sprite, string name, Vector3 at, float size) => Box(out sprite, "icon/" + name, at, new(size));

    /// <summary>An icon, and how many of it.</summary>
    public static Node Gain(string icon, int amount, Vector3 at, int size = 28, TextStyle? style = null)
    {
        var gain = new Node(icon, at)
        {
            Icon(icon, default, size * 1.5f), Text(out var label, new(size, 0, 0), size, style, size * 4, align: 0),
        };
        label.Node.Add(new LocalisedNumber(amount));
        return gain;
    }

    /// <param name="room">The width that the text may take; 0 is as long as it is.</param>
    /// <param name="align">0 begins at the place, 1 ends there.</param>
    public static Node Text(
        out Label label, Vector3 at, int size = 28, TextStyle? style = null, float room = 0, int lines = 1, float align = .5f) =>
        new("Text", at)
        {
            (
                label = new()
                {
                    FontSize = size,
                    Style = style ?? TextStyle.Loud,
                    Size = new(room, 0),
                    Lines = lines,
                    Pivot = new(align, .5f),
                }
            ),
        };

    /// <summary>A text that stays, in the language of the game.</summary>
    public static Node Text(
        LanguageKey key, Vector3 at, int size = 28, TextStyle? style = null, float room = 0, int lines = 1, float align = .5f) =>
        Text(out _, at, size, style, room, lines, align).With(new LocalisedText { lanKey = key.ToString() });

    /// <summary>Darkens what lies behind and takes the pointer from it.</summary>
    public static Node Veil(out HitBox box) =>
        new("Veil")
        {
            new Sprite("veil") { Size = new(Canvas.Widest, 4 * Canvas.Height) },
            (box = new()),
        };

    public static Node Ribbon(out Label title, Vector3 at, Vector2 size, int fontSize = 50) =>
        Box("ribbon/orange", at, size).With(Text(out title, new(0, 4, 0), fontSize, room: size.X - 80));

    /// <summary>With a text that stays.</summary>
    public static Node Ribbon(LanguageKey text, Vector3 at, Vector2 size, int fontSize = 50)
    {
        var ribbon = Ribbon(out var title, at, size, fontSize);
        title.Node.Add(new LocalisedText { lanKey = text.ToString() });
        return ribbon;
    }

    /// <summary>A panel with a plate inside.</summary>
    public static Node Panel(Vector3 at, Vector2 size, float top = 60) =>
        Box("panel", at, size).With(Box("panel/plate", new(0, (28 - top) / 2, 0), size - new Vector2(36, top + 28)));

    /// <summary>Shows new players what to tap: what stands to its upper left, or below it when it is turned over.</summary>
    public static Node Finger(Vector3 at, float size = 110, float turn = 0)
    {
        var hand = Icon("finger", default, size).With(new ClipPlayer(realTime: true) { { "point", point } }).With(new Starter());
        return new Node("Finger", at) { LocalRotation = Angles.ToQuaternion(new(0, 0, turn)) }.With(hand);
    }

    /// <summary>Explains what stands above it.</summary>
    /// <param name="tip">Points at that.</param>
    public static Node Bubble(out Node tip, LanguageKey text, Vector3 at)
    {
        tip = Box("bubble/tip", new(0, 80, 0), new(36, 26));
        tip.LocalRotation = Angles.ToQuaternion(new(0, 0, 180));
        return Box("bubble", at, new(430, 140)).With(Text(text, default, 25, TextStyle.Dark, 380, 3)).With(tip);
    }

    /// <summary>The red dot of something new; without a text only the dot.</summary>
    public static Node Badge(out Label text, Vector3 at, float size = 34) =>
        Box("badge", at, new(size)).With(Text(out text, default, (int)(size * .65f), new()));

    public static Node With(this Node node, Component component)
    {
        node.Add(component);
        return node;
    }

    public static Node With(this Node node, Node child)
    {
        node.Add(child);
        return node;
    }
}
