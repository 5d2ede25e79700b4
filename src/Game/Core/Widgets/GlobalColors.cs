namespace Laneway;

/// <summary>The colours that buttons of one kind share.</summary>
public static class GlobalColors
{
    static readonly Vector4 blue = Tint.Of(0x3689BE);
    static readonly Vector4 gray = Tint.Of(0x767676);

    public static ButtonColorScheme GetButtonColorScheme(UIButtonOverlayOff.ButtonType type) =>
        type switch
        {
            UIButtonOverlayOff.ButtonType.Primary => new(Tint.Of(0x8BC23E), blue, gray, Tint.Of(0x469D2B)),
            UIButtonOverlayOff.ButtonType.Tertiary => new(Tint.Of(0xB7E3F5, 112 / 255f), blue, gray, blue),
            UIButtonOverlayOff.ButtonType.Footer_shop => new(Vector4.One, Tint.Of(0xFFAE00), gray, Tint.Of(0xEFEFEF)),
            _ => default,
        };
}
