namespace Art;

public sealed partial record Palette
{
    /// <summary>The sunny city.</summary>
    public static Palette Paris { get; } = new()
    {
        Walls = [Rgb(0xF7846A), Rgb(0xFFD07A), Rgb(0x86D3B4), Rgb(0x86C5F0), Rgb(0xFFEFD6), Rgb(0xC7AEEE), Rgb(0xF2A65A)],
        Roofs = [Rgb(0xD9523C), Rgb(0x3E78B8), Rgb(0x7A5CB0), Rgb(0xE8893A)],
        RoofKinds = [RoofKind.Flat, RoofKind.Mansard, RoofKind.Mansard],
        Accents = [Rgb(0xE9443F), Rgb(0x1FA7A0), Rgb(0x3F6FE0), Rgb(0xF29A1F), Rgb(0xC2458F)],
        Trim = Rgb(0xFFFBF0),
        Metal = Rgb(0x3C4A78),
        GlassFoot = Rgb(0x3C7FB0),
        GlassTop = Rgb(0xBDEBFF),
        Bed = Rgb(0xB9B2CF),
        Sleeper = Rgb(0x8F7C98),
        Rail = Rgb(0x77809C),
        RailTop = Rgb(0xF2F5FF),
        Strip = Rgb(0x84CC4E),
        StripShade = Rgb(0x74BE48),
        Kerb = Rgb(0xFFF6E6),
        Pavement = Rgb(0xF0D9BD),
        PavementShade = Rgb(0xE6CBAE),
        LeafFoot = Rgb(0x2E9A58),
        LeafTop = Rgb(0xA6E04E),
        Trunk = Rgb(0x8A5A3C),
        Shadow = Rgb(0x2A2560),
        CloudFoot = Rgb(0xD5EAF8),
        CloudTop = Rgb(0xFFFFFF),
        FarCity = Rgb(0xDCEEF6),
        NearCity = Rgb(0x5E96E6),
    };

    /// <summary>The river city at sunset.</summary>
    public static Palette Bangkok { get; } = new()
    {
        Walls = [Rgb(0xC8506A), Rgb(0xE07A5F), Rgb(0x7D5BA6), Rgb(0xF2B279), Rgb(0x3F7E93), Rgb(0xA8475F), Rgb(0xF0D0B0)],
        Roofs = [Rgb(0x4B3B7A), Rgb(0x7A3558), Rgb(0x34527A)],
        RoofKinds = [RoofKind.Tiered, RoofKind.Tiered, RoofKind.Flat],
        Accents = [Rgb(0xF2545B), Rgb(0x2A9D8F), Rgb(0xF4A93A), Rgb(0x5A4FCF)],
        Trim = Rgb(0xFFEBD8),
        Metal = Rgb(0x3A2F63),
        GlassFoot = Rgb(0x4A4A8C),
        GlassTop = Rgb(0xF79A8E),
        LitWindows = 0.55f,
        Bed = Rgb(0xA893B8),
        Sleeper = Rgb(0x77587F),
        Rail = Rgb(0x6B5A86),
        RailTop = Rgb(0xFFE3D0),
        Strip = Rgb(0xE58B62),
        StripShade = Rgb(0xD4754F),
        Paved = true,
        Kerb = Rgb(0xFFDCC0),
        Pavement = Rgb(0xE8A98A),
        PavementShade = Rgb(0xD9967A),
        LeafFoot = Rgb(0xB83A66),
        LeafTop = Rgb(0xFFA45C),
        Trunk = Rgb(0x6B3F4A),
        Shadow = Rgb(0x2A1550),
        CloudFoot = Rgb(0xF58A8E),
        CloudTop = Rgb(0xFFC9A0),
        FarCity = Rgb(0xFFB98A),
        NearCity = Rgb(0x9A4F9A),
    };
}
