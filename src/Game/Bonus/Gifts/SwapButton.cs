namespace Laneway;

/// <summary>Swaps finds for something; a dot says that the player has enough, a tick that it is his.</summary>
public sealed class SwapButton : Component
{
    /// <summary>Takes the price.</summary>
    public Node Buy { get; private set; } = null!;
    Node had = null!;
    Sprite tip = null!;
    Label price = null!;

    public void Show(int cost, int finds, bool isOwned)
    {
        Buy.Active = !isOwned;
        had.Active = isOwned;
        price.Text = cost.Grouped();
        tip.Enabled = finds >= cost;
    }

    /// <param name="icon">Of the finds.</param>
    public static Node Build(out SwapButton button, out Sprite icon, string name, Vector3 at, Vector2 size, int fontSize, Action swap)
    {
        button = new();
        var content = new Node("Content", new(0, 4.5f, 0))
        {
            Kit.Icon(out icon, "lollipop", default, size.Y * .64f), Kit.Text(out button.price, default, fontSize, room: size.X - 84),
        };
        content.Add(new Row(icon, button.price, 8));
        button.Buy = Kit.Pressable(out var box, name, "button", "leaf", default, size, content)
            .With(Kit.Box(out button.tip, "badge", new(size.X / 2 - 8, size.Y / 2 - 8, 0), new(26)));
        box.Click = _ => swap();
        return new("Swap", at) { button.Buy, (button.had = Kit.Icon("tick", default, 76)), button };
    }
}
