namespace Art;

/// <summary>
/// Two gate houses on the pavements, and the rails that lead from one to the other across the street. z 0 is their middle.
/// </summary>
public static class TramGates
{
    const float Door = 10.5f;
    const float Half = 17;
    const float Top = 32;
    const float Middle = 42;
    const float Deep = 16.6f;
    static readonly Vector3 wall = Rgb(0xFFD07A);
    static readonly Vector3 stone = Rgb(0xFFF3DC);

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        mesh.Tile(-33, 33, 0.3f, -7.6f, 7.6f, palette.Bed * 1.03f, palette.Bed * 0.94f);
        foreach (var side in Sides)
        {
            mesh.Tile(-50, 50, 1.75f, side * Track.RailPlace - 0.45f, side * Track.RailPlace + 0.45f, palette.RailTop);
            House(sketch, side);
        }
    }

    static void House(Sketch sketch, int side)
    {
        var mesh = sketch.Solid;
        var x = side * Middle;
        foreach (var end in Sides)
        {
            var pier = end * (Door + Half) / 2;
            mesh.Box(new(x, Top / 2, pier), new(Deep, Top, Half - Door), wall, 0.5f, 0.78f, 1.02f);
            mesh.Box(new(x, 2, pier), new(Deep + 0.8f, 4, Half - Door + 0.8f), stone, 0.4f, 0.8f, 1);
        }
        mesh.Box(new(x, Top + 6, 0), new(Deep, 12, 2 * Half), wall, 0.5f, 0.9f, 1.04f);
        mesh.Box(new(x, Top + 0.4f, 0), new(Deep + 1, 1.6f, 2 * Half + 1), stone, 0.4f);
        mesh.Box(new(x, Top + 12.6f, 0), new(Deep + 1.6f, 2.4f, 2 * Half + 1.6f), Rgb(0x3E78B8), 0.6f);
        // it is dark inside
        mesh.Box(new(side * 49.6f, Top / 2, 0), new(0.6f, Top, 2 * Door), Rgb(0x4A3F78), 0, 0.7f, 1);
        mesh.Push(TurnY(180) * Move(x, 17, -Half - 0.2f));
        mesh.Sign(Outline.RoundedRectangle(10, 15, 3), 0.3f, stone);
        mesh.Push(0, 0, 0.4f);
        mesh.Sign(Outline.RoundedRectangle(8, 13, 2.4f), 0, Rgb(0xFF7A5C));
        mesh.Push(0, 1, 0.1f);
        mesh.Sign(Outline.Star(2.8f, 1.3f, 5), 0, stone);
        mesh.Pop();
        mesh.Pop();
        mesh.Pop();
        Lamp(sketch, new(side * 35.4f, 27, -Half - 1));
        sketch.CastShadow(MathF.Min(x - 8, x + 8), MathF.Max(x - 8, x + 8), -Half, Half, 20, 0.3f, 2);
    }

    /// <summary>Warns that something comes.</summary>
    static void Lamp(Sketch sketch, Vector3 place)
    {
        sketch.Solid.Box(place, new(3.6f, 3.6f, 1.6f), Rgb(0x2F2C48), 0.4f);
        sketch.Solid.Glow = 1;
        sketch.Solid.Bud(place - new Vector3(0, 0, 1), new(1.3f), Rgb(0xFF4A3D), Rgb(0xFF8A6A));
        sketch.Solid.Glow = 0;
        sketch.Glow.FacingDisc(place - new Vector3(0, 0, 2.4f), 6, Rgb(0xFF4A3D), 0.7f, 14);
    }
}
