namespace Art;

/// <summary>Where people cross the tracks, and one stretch of street becomes another: white stripes on asphalt between the rails.</summary>
public static class Crossing
{
    const float Half = 6;

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var asphalt = Rgb(0x7F78A6);
        foreach (var side in Sides)
            mesh.Tile(0, side * 32, 0.42f, -Half, Half, asphalt, asphalt * 0.94f);
        for (var x = -28f; x <= 28; x += 8)
            mesh.Tile(x - 2, x + 2, 0.5f, 1 - Half, Half - 1, Rgb(0xFFF8EC));
    }
}
