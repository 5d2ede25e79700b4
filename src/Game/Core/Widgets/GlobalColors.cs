/*
 * Holds fixed colours and groups them by button type into schemes, which GetButtonColorScheme
 * hands out. The table is built once, from the colour fields, and is only read afterwards. A type
 * without an entry is logged as an error and gets an empty scheme, so the caller has a result
 * either way.
 */
using static Laneway.UIButtonOverlayOff;

namespace Laneway;

/// <summary>The colours that buttons of one kind share.</summary>
public static class GlobalColors
{
    public static readonly Vector4 PRIMARY_ACTION_COLOR = Tint.Of(0x469D2B);
    public static readonly Vector4 PRIMARY_ACTION_COLOR_LIGHT = Tint.Of(0x8BC23E);
    public static readonly Vector4 PRIMARY_ACTION_COLOR_SELECTED = Tint.Of(0x3689BE);
    public static readonly Vector4 PRIMARY_ACTION_COLOR_UNAVAILABLE = Tint.Of(0x767676);
    public static readonly Vector4 TERTIARY_ACTION_COLOR = Tint.Of(0x3689BE);
    /// <summary>
    /// The f keeps this from being a division of whole numbers, which would give 0 in place of
    /// about 0.44.
    /// </summary>
    public static readonly Vector4 TERTIARY_ACTION_COLOR_LIGHT = Tint.Of(0xB7E3F5, 112 / 255f);
    public static readonly Vector4 TERTIARY_ACTION_COLOR_SELECTED = Tint.Of(0x3689BE);
    public static readonly Vector4 TERTIARY_ACTION_COLOR_UNAVAILABLE = Tint.Of(0x767676);
    public static readonly Vector4 FOOTER_ACTION_COLOR = Tint.Of(0xEFEFEF);
    public static readonly Vector4 FOOTER_ACTION_COLOR_LIGHT = Vector4.One;
    public static readonly Vector4 FOOTER_ACTION_COLOR_SELECTED = Tint.Of(0xFFAE00);
    public static readonly Vector4 FOOTER_ACTION_COLOR_UNAVAILABLE = Tint.Of(0x767676);

    /// <summary>
    /// Must stay below the colours: static fields are set in written order, and a colour further
    /// down would still be all zeros here. The scheme takes light, selected, unavailable and then
    /// the plain colour; all four have one type, so the compiler would not notice a swap.
    /// </summary>
    static readonly Dictionary<ButtonType, ButtonColorScheme> buttonColorData = new()
    {
        [ButtonType.Custom] = default,
        [ButtonType.Primary] =
            new(PRIMARY_ACTION_COLOR_LIGHT, PRIMARY_ACTION_COLOR_SELECTED, PRIMARY_ACTION_COLOR_UNAVAILABLE, PRIMARY_ACTION_COLOR),
        [ButtonType.Tertiary] =
            new(TERTIARY_ACTION_COLOR_LIGHT, TERTIARY_ACTION_COLOR_SELECTED, TERTIARY_ACTION_COLOR_UNAVAILABLE, TERTIARY_ACTION_COLOR),
        [ButtonType.Footer_shop] =
            new(FOOTER_ACTION_COLOR_LIGHT, FOOTER_ACTION_COLOR_SELECTED, FOOTER_ACTION_COLOR_UNAVAILABLE, FOOTER_ACTION_COLOR),
    };

    /// <param name="button">Named in the log when there are no colours for its kind.</param>
    public static ButtonColorScheme GetButtonColorScheme(ButtonType type, Node button)
    {
        // On a miss scheme is default, with four nulls, just like the entry for Custom.
        if (!buttonColorData.TryGetValue(type, out var scheme))
            World.Current.Log.Error($"No color scheme for button type: {type}. GameObject: {button.Name}");
        return scheme;
    }
}
