namespace Art;

/// <summary>Bright arrows on the ground of a lane that point ahead: who runs over them gets faster. 40 long.</summary>
public static class SpeedStrip
{
    public const float Length = 40;
    const float Half = 7.2f;

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var blue = Rgb(0x3B5BEA);
        var cyan = Rgb(0x38E8E0);
        mesh.Glow = 0.45f;
        mesh.Tile(-Half, Half, 0.95f, 0, Length, blue, Mix(blue, cyan, 0.25f));
        foreach (var side in Sides)
            mesh.Tile(MathF.Min(side * Half, side * (Half - 1)), MathF.Max(side * Half, side * (Half - 1)), 1.05f, 0, Length, cyan);
        mesh.Glow = 0.8f;
        for (var z = 2f; z < Length; z += 10)
            foreach (var side in Sides)
                mesh.Polygon(
                    Vector3.UnitY, White, new(side * 5, 1.1f, z), new(0, 1.1f, z + 3.6f), new(0, 1.1f, z + 7),
                    new(side * 5, 1.1f, z + 3.4f));
        mesh.Glow = 0;
    }
}
