using SkiaSharp;

namespace Art;

/// <summary>The colours of a raised thing: its face from top to bottom, and the lip below.</summary>
sealed record Tone(string Name, SKColor Light, SKColor Base, SKColor Lip)
{
    public static readonly Tone Sun = Make("sun", 0xFFE15A, 0xFFC01F, 0xE58200);
    public static readonly Tone Sky = Make("sky", 0x6CC0FF, 0x2F97F2, 0x12458F);
    public static readonly Tone Leaf = Make("leaf", 0x8CEB57, 0x42C63A, 0x1D8A33);
    public static readonly Tone Coral = Make("coral", 0xFF8F7A, 0xFF4D5E, 0xBF2440);
    public static readonly Tone Orange = Make("orange", 0xFFAE52, 0xFF7E2E, 0xC9500F);
    public static readonly Tone Grape = Make("grape", 0xC08CFF, 0x9250EE, 0x5F2BB3);

    /// <summary>What cannot be used at all.</summary>
    public static readonly Tone Steel = Make("steel", 0xCBD6E6, 0xA3B3CA, 0x6F819E);

    public static readonly Tone[] All = [Sun, Sky, Leaf, Coral, Orange, Grape, Steel];

    static Tone Make(string name, uint light, uint middle, uint lip) => new(name, Hex(light), Hex(middle), Hex(lip));
}
