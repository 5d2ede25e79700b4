namespace Art;

/// <summary>What makes water plain from afar: the light edge where the street ends, and foam around whatever swims there.</summary>
public static class Waterside
{
    const float Depth = 12;
    const float Half = 32;
    const float Stone = 8;
    static readonly Vector3 light = Rgb(0xFFF8EC);

    /// <summary>Ends at z 0.</summary>
    public static void Edge(Sketch sketch)
    {
        for (var x = -Half; x < Half; x += Stone)
            sketch.Solid.Tile(x, x + Stone - .6f, 1, -Depth, 0, light, light);
    }

    /// <summary>A ring as wide as a lane, thicker in front, around what looks towards +z.</summary>
    public static void Foam(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Glow = .6f;
        mesh.Lathe(mesh.Simplified ? 10 : 18, light, .96f, 1, false, (6.2f, 0), (7.2f, 1.1f), (8.6f, 0));
        mesh.Glow = 0;
        for (var i = -2; i <= 2; i++)
        {
            var (across, ahead) = MathF.SinCos(i * .62f);
            mesh.Ellipsoid(new(8 * across, .3f, 1 + 8 * ahead), new(2.8f, 1.9f - .3f * Math.Abs(i), 2), light, 7);
        }
    }
}
