namespace Laneway;

partial class Kit
{
    /// <summary>The clip of rows that take turns.</summary>
    public const string Rise = "rise";

    static readonly Clip rise = new(.18f)
    {
        Motion.Move("Row", (0, new(0, -24, 0)), (.18f, default)).With(Ease.Out),
        Motion.Alpha("Row", (0, 0), (.18f, 1)),
    };

    /// <summary>A full screen: fades in and out.</summary>
    public static Node Screen(string name, UIBaseScreen screen, params ReadOnlySpan<Node> parts)
    {
        var tween = new AlphaTweener(.25f) { SecondsBack = .12f, Curve = Ease.Out };
        screen.tween = tween;
        return new Node(name) { new Panel(), screen, tween }.With(parts);
    }

    /// <summary>A popup: darkens what lies behind and grows out of the middle.</summary>
    public static Node Popup(string name, UIBaseScreen popup, params ReadOnlySpan<Node> parts)
    {
        var window = new Node("Window").With(parts);
        var tween = new PopupTweener(window);
        popup.tween = tween;
        return new(name) { new Panel(), popup, tween, Veil(out _), window };
    }

    /// <summary>The rows of this screen or popup come one after another; see <see cref="Rises"/>.</summary>
    /// <param name="list">Where they are; lists that change are handed over with <see cref="UIAnimatorController.Follow"/>.</param>
    public static Node InTurn(this Node root, UIBaseScreen screen, Node? list = null)
    {
        root.Add(screen.animatorCtrl = new() { self = screen.tween!, interval = 1 / 6f });
        if (list is not null)
            screen.animatorCtrl.Follow(list);
        return root;
    }

    /// <summary>A row or card that rises into its place when its turn comes.</summary>
    /// <param name="depth">Of the panel around it.</param>
    public static Node Rises(this Node row, int depth = 0)
    {
        var place = row.LocalPosition;
        row.LocalPosition = default;
        return new(row.Name, place)
        {
            new ClipPlayer(realTime: true) { { Rise, rise } },
            new Node("Row") { new Panel { Depth = depth }, row },
        };
    }

    /// <summary>Turns a drawing's rectangle, counted from the top left, into the place of its middle.</summary>
    public static Vector3 In(float x, float y, float width, float height) => Canvas.At(x + width / 2, y + height / 2);

    /// <summary>Parts that keep to an edge or corner; they are placed with <see cref="Canvas.At"/> of that side.</summary>
    public static Node Edge(Side side, params ReadOnlySpan<Node> parts)
    {
        var anchor = new Anchor(side);
        var edge = new Node(side.ToString()) { anchor }.With(parts);
        return side.HasFlag(Side.Top) ? edge.With(new FreshUIAnchor(anchor)) : edge;
    }

    /// <summary>Parts at the edge of a run, whose player looks at the middle: in a wide picture they come nearer to it.</summary>
    public static Node Near(Side side, params ReadOnlySpan<Node> parts)
    {
        const float Nearer = 114;
        return Edge(side, parts).Aside(side.HasFlag(Side.Left) ? Nearer : -Nearer);
    }

    /// <param name="units">So far to the right parts of an edge move in a wide picture.</param>
    public static Node Aside(this Node edge, float units)
    {
        edge.Get<Anchor>()!.Aside = units;
        return edge;
    }

    /// <summary>A tap on the button leads to another screen or popup, or closes the one that shows.</summary>
    public static Node Leads(this Node button, UIButtonChangeScreen.ScreenChangeType way, string name = "") =>
        button.With(new UIButtonChangeScreen { screenChangeType = way, ScreenNameToOpen = name });

    public static Node With(this Node node, ReadOnlySpan<Node> children)
    {
        foreach (var child in children)
            node.Add(child);
        return node;
    }

    /// <summary>What stood there leaves, and these come in its place, if any.</summary>
    public static void Put(this Node stand, params ReadOnlySpan<Node> things)
    {
        foreach (var former in stand.Children.ToArray())
            former.Destroy();
        stand.With(things);
    }
}
