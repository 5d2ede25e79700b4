namespace Laneway;

/// <summary>Explains what was tapped, just above it, or below it where its list or the window ends.</summary>
public sealed class InfoBubble : Component
{
    const float TwoLines = 70;

    /// <summary>Room for the arrow.</summary>
    const float Gap = 26;

    /// <summary>So far a list may still settle.</summary>
    const float Slip = 60;
    static readonly Vector2 size = new(540, 158);

    /// <summary>Of one that has a title only.</summary>
    static readonly Vector2 sizeOfLine = new(390, 76);
    Bubble bubble = null!;
    readonly Label[] amounts = new Label[5];
    readonly Sprite[] icons = new Sprite[5];
    Label title = null!;
    Label text = null!;
    Node arrow = null!;
    Sprite ground = null!;

    /// <summary>What it points at, and where that stood.</summary>
    Node? subject;
    Vector3 place;

    /// <param name="thing">What is explained.</param>
    /// <param name="text">More of it below the title; there may be nothing more to say.</param>
    public void Show(Node thing, string title, string text = "", params ReadOnlySpan<(RewardType Type, int Amount)> gains)
    {
        if (!bubble.Open(thing))
            return;
        this.title.Text = title;
        this.text.Text = text;
        this.text.Lines = gains.Length > 0 ? 1 : 3;
        var width = Math.Min(150, (size.X - 30) / Math.Max(1, gains.Length));
        var y = text == "" ? -28 : -42;
        for (var i = 0; i < icons.Length; i++)
        {
            var isThere = i < gains.Length;
            icons[i].Enabled = isThere;
            amounts[i].Enabled = isThere;
            if (!isThere)
                continue;
            var x = (i - (gains.Length - 1) / 2f) * width;
            icons[i].Name = RewardIcons.GetIconByRewardType(gains[i].Type);
            amounts[i].Text = gains[i].Amount.Grouped();
            icons[i].Node.LocalPosition = new(x - 26, y, 0);
            amounts[i].Node.LocalPosition = new(x - 2, y, 0);
            amounts[i].Size = new(width - 50, 0);
        }
        // a third line needs more room
        var more = gains.Length > 0 ? 0 : Math.Max(0, this.text.Size.Y - TwoLines);
        ground.Size = text == "" && gains.Length == 0 ? sizeOfLine : size + new Vector2(0, more);
        var half = ground.Size.X / 2;
        var height = ground.Size.Y;
        this.title.Size = new(ground.Size.X - 50, 0);
        this.title.Node.LocalPosition = new(0, ground.Size == sizeOfLine ? 2 : text == "" ? 28 : height / 2 - 35, 0);
        this.text.Node.LocalPosition = new(0, gains.Length > 0 ? 4 : -20, 0);
        // it may not reach over the edge, and points at what it explains
        var area = thing.Get<Widget>()?.Area ?? thing.Get<HitBox>()!.Area;
        Node.Position = thing.ToWorld(new(0, area.Max.Y, 0));
        var end = Node.GetAbove<ScrollView>() is { } list ? list.Node.ToWorld(new(0, list.Panel.Window.Max.Y, 0)).Y : 1;
        var isBelow = Node.Parent!.ToWorld(Node.LocalPosition + new Vector3(0, Gap + height, 0)).Y > end;
        if (isBelow)
            Node.Position = thing.ToWorld(new(0, area.Min.Y, 0));
        var way = isBelow ? -1 : 1;
        var tip = Node.LocalPosition;
        var x0 = Math.Clamp(tip.X, half - 330, 330 - half);
        Node.LocalPosition = new(x0, tip.Y + way * (height / 2 + Gap), 0);
        arrow.LocalPosition = new(Math.Clamp(tip.X - x0, 30 - half, half - 30), -way * (height / 2 + 10), 0);
        arrow.LocalRotation = Angles.ToQuaternion(new(0, 0, isBelow ? 180 : 0));
        subject = thing;
        place = Node.Parent.ToLocal(thing.Position);
    }

    public void Close()
    {
        subject = null;
        bubble.Close();
    }

    /// <summary>The wheel rolls a list on without a press: then it would point at somebody else.</summary>
    protected override void Step()
    {
        if (subject.Exists() && Vector3.Distance(Node.Parent!.ToLocal(subject.Position), place) > Slip)
            Close();
    }

    public static Node Build(out InfoBubble info)
    {
        info = new();
        info.arrow = Kit.Box("bubble/tip", default, new(36, 26));
        var node = Bubble.Build(
            out info.bubble, out info.ground, "Info", default, size, info.arrow,
            Kit.Text(out info.title, new(0, 44, 0), 30, TextStyle.Dark, size.X - 50),
            Kit.Text(out info.text, default, 25, TextStyle.Soft, size.X - 50));
        for (var i = 0; i < info.icons.Length; i++)
            node.With([
                Kit.Icon(out info.icons[i], "coin", default, 44),
                Kit.Text(out info.amounts[i], default, 28, TextStyle.Dark, 100, align: 0),
            ]);
        return node.With(info);
    }
}
