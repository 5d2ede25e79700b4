namespace Laneway;

/// <summary>Lies behind all screens that do not show the stage.</summary>
public sealed class ShopBackgroundScreen : UIBaseScreen
{
    static readonly PerWorld<bool> _one = new(static () => true);
    public required Widget background1;

    /// <summary>Behind shops and rankings.</summary>
    public required Widget background2;

    /// <summary>The next time it shows its first face.</summary>
    public static bool one
    {
        get => _one.Value;
        set => _one.Value = value;
    }

    public override void Show()
    {
        base.Show();
        background1.Enabled = one;
        background2.Enabled = !one;
    }

    /// <summary>The template "Prefabs/Screens/NotebookPanel".</summary>
    public static Node Build()
    {
        var size = new Vector2(Canvas.Widest, 2 * Canvas.Height);
        var first = Kit.Box(out var background1, "backdrop", default, size);
        var second = Kit.Box(out var background2, "backdrop/light", default, size);
        return new("NotebookPanel")
        {
            new Panel(),
            new ShopBackgroundScreen { background1 = background1, background2 = background2 },
            first,
            second,
        };
    }
}
