namespace Engine;

/// <summary>How letters look. What belongs to the edge is measured in parts of the font size.</summary>
public sealed record TextStyle
{
    const uint Ink = 0x14295A;
    const float Large = 80;

    /// <summary>On colour and on the picture of the run: buttons, titles, numbers.</summary>
    public static readonly TextStyle Loud = new() { Outline = .18f, Drop = .07f };

    /// <summary>Gains and records.</summary>
    public static readonly TextStyle Gold = new()
    {
        Outline = .2f,
        Drop = .08f,
        Top = Tint.Of(0xFFF3A8),
        Bottom = Tint.Of(0xFFC01F),
    };

    /// <summary>On light plates and cells.</summary>
    public static readonly TextStyle Dark = new() { Color = Tint.Of(Ink) };

    /// <summary>A second line on light plates.</summary>
    public static readonly TextStyle Soft = new() { Color = Tint.Of(0x47608F), Light = true };

    /// <summary>The colour that a label takes over with the style.</summary>
    public Vector4 Color { get; init; } = Vector4.One;

    /// <summary>Tints the upper part of the letters, and with <see cref="Bottom"/> makes a gradient.</summary>
    public Vector4 Top { get; init; } = Vector4.One;
    public Vector4 Bottom { get; init; } = Vector4.One;

    /// <summary>Width of the stroke behind the letters, half of which shows; 0 is no outline.</summary>
    public float Outline { get; init; }
    public Vector4 OutlineColor { get; init; } = Tint.Of(Ink);

    /// <summary>How far a second outline lies below the first.</summary>
    public float Drop { get; init; }

    /// <summary>Room between letters in units.</summary>
    public float Spacing { get; init; }

    /// <summary>Bold in place of ExtraBold.</summary>
    public bool Light { get; init; }

    // The edge of very large letters would look clumsy.
    internal float OutlineAt(float fontSize) => fontSize > Large ? Math.Min(Outline, .14f) : Outline;

    internal float DropAt(float fontSize) => fontSize > Large ? Math.Min(Drop, .05f) : Drop;
}
