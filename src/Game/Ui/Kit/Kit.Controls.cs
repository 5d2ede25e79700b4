namespace Laneway;

partial class Kit
{
    /// <summary>Draws the eye of a player who hesitates.</summary>
    public static readonly Clip Beckon = new(4.6f, Wrap.Loop) { Motion.Scale("", (0, 1), (3, 1), (3.8f, 1.04f), (4.6f, 1)) };

    /// <param name="tone">sun is the next step, sky leads elsewhere, leaf buys and claims, coral closes.</param>
    public static Node Button(
        out HitBox box,
        out Label label,
        string name,
        string tone,
        Vector3 at,
        Vector2 size,
        int fontSize = 36,
        string icon = "",
        float iconSize = 0
    )
    {
        iconSize = iconSize > 0 ? iconSize : size.Y * .62f;
        var content = new Node("Content", at: new(0, 4.5f, 0));
        content.Add(Text(out label, default, fontSize, room: size.X - Math.Min(46, size.X * .16f) - (icon == "" ? 0 : iconSize + 10)));
        label.MayBreak = size.Y > 2.3f * fontSize;
        if (icon != "")
        {
            content.Add(Icon(out var sprite, icon, default, iconSize));
            content.Add(new Row(sprite, label));
        }
        return Pressable(out box, name, "button", tone, at, size, content);
    }

    /// <summary>With a text that stays.</summary>
    public static Node Button(
        out HitBox box,
        LanguageKey text,
        string name,
        string tone,
        Vector3 at,
        Vector2 size,
        int fontSize = 36,
        string icon = "",
        float iconSize = 0
    )
    {
        var button = Button(out box, out var label, name, tone, at, size, fontSize, icon, iconSize);
        label.Node.Add(new LocalisedText { lanKey = text.ToString() });
        return button;
    }

    /// <summary>A price, and above it what it buys.</summary>
    public static Node Offer(out HitBox box, out Label price, LanguageKey word, string name, Vector3 at, Vector2 size)
    {
        var coin = Icon(out var sprite, "coin", new(0, -.18f * size.Y, 0), .36f * size.Y);
        var amount = Text(out price, new(0, -.18f * size.Y, 0), (int)(.28f * size.Y), room: size.X - .36f * size.Y - 18);
        return Pressable(out box, name, "button", "leaf", at, size, new("Content", new(0, 4, 0))
        {
            Text(word, new(0, .17f * size.Y, 0), (int)(.29f * size.Y), room: size.X - 16), coin, amount, new Row(sprite, price, 4),
        });
    }

    public static Node Beckons(this Node button) =>
        button.With(new ClipPlayer(realTime: true) { { "beckon", Beckon } }).With(new Starter());

    /// <summary>Light passes over it now and then: for the main button, and for what is precious.</summary>
    public static Node Shines(this Node sprite) => sprite.With(new EffectFlowLightForTex());

    /// <summary>Enter presses it, although another one is a sun.</summary>
    public static Node ForEnter(this Node button)
    {
        button.Get<HitBox>()!.Lead = 2;
        return button;
    }

    /// <summary>A place without a face of its own that answers a tap; arrows lead there, too.</summary>
    public static Node Answers(this Node place, Vector2 size, Action<Node> click) =>
        place.With(new HitBox { Size = size, Click = click, Lead = -1 }).With(new Lift(place));

    /// <summary>Enter does not press it unless the player has gone there.</summary>
    public static Node NotForEnter(this Node button)
    {
        button.Get<HitBox>()!.Lead = -1;
        return button;
    }

    public static Node Square(out HitBox box, string name, string tone, string icon, Vector3 at, float size = 80) =>
        Pressable(out box, name, "square", tone, at, new(size), Icon(icon, new(0, size > 70 ? 4 : 3, 0), size * .6f));

    /// <summary>Leads to what comes before, -1, or next, 1.</summary>
    public static Node Turn(int way, Vector3 at, float size, Action<int> turn)
    {
        var arrow = Icon("back", default, size * .6f);
        arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, way > 0 ? 180 : 0));
        var content = new Node("Content", new(0, size > 70 ? 4 : 3, 0)) { arrow };
        var button = Pressable(out var box, way > 0 ? "Next" : "Before", "square", "sky", at, new(size), content);
        box.Click = _ => turn(way);
        return button;
    }

    /// <summary>The round one that closes a popup.</summary>
    public static Node Close(out HitBox box, Vector3 at, string name = "Close") =>
        Pressable(out box, name, "round", "coral", at, new(62), Icon("cross", new(0, 3, 0), 36));

    /// <summary>The width includes the frame; text stands on the bar.</summary>
    public static Node Bar(out Bar bar, string tone, Vector3 at, Vector2 size) => Bar(out bar, out _, tone, at, size);

    public static Node Bar(out Bar bar, out Sprite fill, string tone, Vector3 at, Vector2 size)
    {
        var track = Box(size.Y > 20 ? "bar" : "bar/thin", at, size);
        track.Add(Box(out fill, "fill/" + tone, default, size));
        track.Add(bar = new(fill));
        return track;
    }

    public static Node Switch(out Toggle toggle, string name, Vector3 at)
    {
        var back = Box(out var track, "toggle", default, new(104, 50));
        var knob = Box("knob", default, new(60));
        toggle = new();
        return new(name, at) { back, knob, new HitBox { Size = new(120, 76) }, toggle, new SwitchFace(toggle, track, knob) };
    }

    /// <summary>A row that names what its control sets.</summary>
    /// <param name="room">The width of the control, which comes to stand at the right end.</param>
    public static Node Option(LanguageKey text, Vector3 at, float width, Node control, float room, int fontSize = 30)
    {
        control.LocalPosition = new((width - room) / 2 - 18, 3, 0);
        return Box("cell", at, new(width, 88))
            .With([Text(text, new(24 - width / 2, 3, 0), fontSize, TextStyle.Dark, width - room - 56, align: 0), control]);
    }

    /// <summary>A line to write in.</summary>
    public static Node Field(out TextField field, string name, Vector3 at, float width, int limit)
    {
        var caret = Box(out var mark, "pill", default, new(4, 38));
        mark.Color = Tint.Of(0xFF7E2E);
        var text = Text(out var label, new(24 - width / 2, 0, 0), 28, TextStyle.Dark, width - 48, align: 0);
        var shade = Box(out var marked, "patch", new(18 - width / 2, 0, 0), default);
        marked.Color = Tint.Of(0x9AD0FF);
        marked.Pivot = new(0, .5f);
        field = new(label) { Limit = limit, Mark = mark, Shade = marked };
        return new(name, at) { Box("field", default, new(width, 72)), shade, text, caret, new HitBox { Size = new(width, 80) }, field };
    }

    /// <summary>Small words on a dark capsule.</summary>
    public static Node Pill(out Label label, Vector3 at, float width, int fontSize = TextLayout.Smallest, float alpha = .88f)
    {
        var pill = Box(out var back, "pill", at, new(width, fontSize * 1.55f));
        back.Color = Tint.Of(0x14295A, alpha);
        return pill.With(Text(out label, default, fontSize, new(), width - 12));
    }

    /// <summary>What a square button is for, on its lower edge.</summary>
    public static Node Caption(LanguageKey text)
    {
        var pill = Pill(out var label, new(0, -54, 0), 172);
        label.Node.Add(new LocalisedText { lanKey = text.ToString() });
        return pill;
    }

    /// <summary>A button of any shape, whatever is on it.</summary>
    public static Node Pressable(out HitBox box, string name, string shape, string tone, Vector3 at, Vector2 size, Node content)
    {
        var face = new Sprite($"{shape}/{tone}") { Size = size };
        return new(name, at)
        {
            face,
            (box = new() { Size = Vector2.Max(size, new(80, 72)) }),
            new ButtonFace(face, shape, tone, content),
            new Lift(content, shape == "round" ? "ui_back" : "ui_button"),
            content,
        };
    }
}
