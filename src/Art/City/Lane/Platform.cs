namespace Art;

/// <summary>A platform that fills a lane, 10 high, in blocks of 40, with a way up at its beginning.</summary>
public static class Platform
{
    public const float Length = 40;
    public const float Height = 10;
    public const float Way = 30;
    const float Half = 8.5f;
    static readonly Vector3 wall = Rgb(0x8E7FC8);
    static readonly Vector3 slab = Rgb(0xF3E6F0);
    static readonly Vector3 teal = Rgb(0x23A9A4);
    static readonly Vector3 yellow = Rgb(0xFFC83A);

    public static void Block(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Box(new(0, Height / 2 - 0.6f, Length / 2), new(Half * 2 - 1.6f, Height - 1.2f, Length), wall, 0, 0.7f, 0.96f);
        mesh.Box(new(0, Height - 0.7f, Length / 2), new(Half * 2, 1.4f, Length), slab, 0, 0.84f, 1);
        for (var z = 0f; z < Length; z += 10)
            mesh.Tile(-5, 5, Height + 0.05f, z + 0.4f, z + 9.6f, slab * 1.02f, slab * 0.96f);
        foreach (var side in Sides)
        {
            mesh.Tile(side * 5.4f, side * 7, Height + 0.08f, 0, Length, yellow);
            mesh.Tile(side * 7, side * Half, Height + 0.08f, 0, Length, teal);
            for (var z = 5f; z < Length && !mesh.Simplified; z += 10)
                mesh.Box(new(side * (Half - 0.8f), Height / 2 - 1, z), new(0.5f, Height - 3, 1.4f), wall * 0.84f);
        }
        sketch.CastShadow(-Half, Half, 0, Length, 6, 0.36f, 1.6f);
    }

    /// <summary>Boards with arrows that lead up.</summary>
    public static void Ramp(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Quad(new(0, 1, -0.3f), On(-Half, 0, 0), On(Half, 0, 0), On(Half, 1, 0), On(-Half, 1, 0), slab * 0.94f, slab * 1.02f);
        foreach (var side in Sides)
        {
            mesh.Polygon(new(side, 0, 0), wall * 0.84f, new(side * Half, 0, 0), On(side * Half, 1, 0), new(side * Half, 0, Way));
            mesh.Quad(
                new(0, 1, -0.3f), On(side * 6.9f, 0, 0.08f), On(side * Half, 0, 0.08f),
                On(side * Half, 1, 0.08f), On(side * 6.9f, 1, 0.08f),
                teal);
            for (var i = 0; i < 3; i++)
                mesh.Polygon(
                    new(0, 1, -0.3f), yellow, On(side * 3.8f, 0.12f + i * 0.28f, 0.1f), On(0, 0.24f + i * 0.28f, 0.1f),
                    On(0, 0.34f + i * 0.28f, 0.1f), On(side * 3.8f, 0.22f + i * 0.28f, 0.1f));
        }

        static Vector3 On(float x, float share, float lift) => new(x, Lerp(0.3f, Height, share) + lift, share * Way);
    }
}
