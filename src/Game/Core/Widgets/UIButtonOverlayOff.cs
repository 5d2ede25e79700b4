namespace Laneway;

/// <summary>Gives the widget beside it the colour in which its kind of button rests.</summary>
public sealed class UIButtonOverlayOff : Component
{
    public ButtonType type;

    protected override void TurnedOn() => Node.Get<Widget>()?.Color = GlobalColors.GetButtonColorScheme(type, Node).original ?? Vector4.One;

    public enum ButtonType
    {
        Custom,
        Primary,
        Tertiary,
        Footer_shop,
    }
}
