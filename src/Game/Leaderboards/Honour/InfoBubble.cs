/*
 * Build makes the node once, hidden, and fills the fields that Show relies on. Show reuses the
 * same labels and five icon slots on each call: it sets the contents, sizes the ground to them,
 * places the bubble and starts the tween. Step waits for a touch and calls Close, which plays the
 * tween back before the node is hidden.
 */
namespace Laneway;

/// <summary>Explains what was tapped, just above it; any touch closes it.</summary>
public sealed class InfoBubble : Component
{
    const float TwoLines = 70;
    static readonly Vector2 size = new(540, 158);
    readonly ScaleTweener tween = new(.16f, .4f);
    readonly Label[] amounts = new Label[5];
    readonly Sprite[] icons = new Sprite[5];
    Label title = null!;
    Label text = null!;
    Node arrow = null!;
    Sprite ground = null!;

    /// <param name="place">What is explained, in the world.</param>
    public void Show(Vector3 place, string title, string text, params ReadOnlySpan<(RewardType Type, int Amount)> gains)
    {
        this.title.Text = title;
        this.text.Text = text;
        this.text.Lines = gains.Length > 0 ? 1 : 3;
        // Three gains get 150 each, five get 510 / 5 = 102, so the row stays within the ground.
        var width = Math.Min(150, (size.X - 30) / Math.Max(1, gains.Length));
        var y = text == "" ? -28 : -42;
        for (var i = 0; i < icons.Length; i++)
        {
            // Slots beyond the gains are switched off, or they would still show those of an
            // earlier call.
            var isThere = i < gains.Length;
            icons[i].Enabled = isThere;
            amounts[i].Enabled = isThere;
            if (!isThere)
                continue;
            // Centres the row on 0: three gains of width 150 stand at -150, 0 and 150.
            var x = (i - (gains.Length - 1) / 2f) * width;
            icons[i].Name = RewardIcons.GetIconByRewardType(gains[i].Type);
            amounts[i].Text = gains[i].Amount.Grouped();
            icons[i].Node.LocalPosition = new(x - 26, y, 0);
            amounts[i].Node.LocalPosition = new(x - 2, y, 0);
            amounts[i].Size = new(width - 50, 0);
        }
        // a third line needs more room
        var height = size.Y + (gains.Length > 0 ? 0 : Math.Max(0, this.text.Size.Y - TwoLines));
        // Without gains, a text 100 high makes the ground 158 + 30 = 188 high, and the title moves
        // up with its top edge.
        ground.Size = size with { Y = height };
        this.title.Node.LocalPosition = new(0, text == "" ? 28 : height / 2 - 35, 0);
        this.text.Node.LocalPosition = new(0, gains.Length > 0 ? 4 : -20, 0);
        Node.Active = true;
        Node.Position = place;
        // it may not reach over the edge, and points at what it explains
        var tip = Node.LocalPosition;
        // The middle stays between -60 and 60, which keeps both edges within 330. For a tip at 200
        // the bubble stops at 60, and the arrow makes up the other 140.
        var x0 = Math.Clamp(tip.X, size.X / 2 - 330, 330 - size.X / 2);
        Node.LocalPosition = new(x0, tip.Y + height / 2 + 46, 0);
        arrow.LocalPosition = new(Math.Clamp(tip.X - x0, 30 - size.X / 2, size.X / 2 - 30), 8 - height / 2, 0);
        tween.Reset();
        tween.Forward();
    }

    /// <summary>
    /// The node is switched off only when the tween has run back, so the closing can be seen.
    /// </summary>
    public void Close() => tween.Reverse(() => Node.Active = false);

    protected override void Step()
    {
        if (World.Pointer.WentDown)
            Close();
    }

    public static Node Build(out InfoBubble bubble)
    {
        bubble = new();
        bubble.arrow = Kit.Box("bubble/tip", default, new(36, 26));
        var node = new Node("Info")
        {
            new Panel { Depth = 4 },
            bubble,
            bubble.tween,
            Kit.Box(out bubble.ground, "bubble", default, size),
            bubble.arrow,
            Kit.Text(out bubble.title, new(0, 44, 0), 30, TextStyle.Dark, size.X - 50),
            Kit.Text(out bubble.text, default, 25, TextStyle.Soft, size.X - 50),
        };
        for (var i = 0; i < bubble.icons.Length; i++)
            node.With([
                Kit.Icon(out bubble.icons[i], "coin", default, 44),
                Kit.Text(out bubble.amounts[i], default, 28, TextStyle.Dark, 100, align: 0),
            ]);
        node.Active = false;
        return node;
    }
}
