namespace Art;

/// <summary>
/// A wall beside a lane that one can run along, 36 high and 40 long. Its face lies 8 beside the middle of the lane; a pale path with
/// bright edges shows where the feet go.
/// </summary>
public static class WallRun
{
    public const float Length = 40;
    const float Face = 8;
    const float Height = 36;

    /// <summary>On the left of the lane, -1, or on the right, 1.</summary>
    public static void Draw(Sketch sketch, int side)
    {
        var mesh = sketch.Solid;
        var stone = Rgb(0x7D5BD0);
        var edge = Rgb(0x38D8D0);
        mesh.Box(new(side * (Face + 2), Height / 2, Length / 2), new(4, Height, Length), stone, 0, 0.78f, 1.06f);
        mesh.Box(new(side * (Face + 2), Height, Length / 2), new(5.2f, 1.8f, Length), Rgb(0xFFF6E6), 0.3f);
        mesh.Box(new(side * (Face + 1.8f), 1.2f, Length / 2), new(4.8f, 2.4f, Length), stone * 0.74f);
        // its face may look away from the sun
        mesh.Glow = 0.5f;
        Band(6, 26, 0.1f, Rgb(0xFFF3DC) * 0.97f, Rgb(0xFFF6E6));
        Band(5, 6.6f, 0.2f, edge, edge);
        Band(25.4f, 27, 0.2f, edge, edge);
        for (var z = 4f; z < Length; z += 13.4f)
            foreach (var up in Sides)
                mesh.Polygon(
                    new(-side, 0, 0), edge, At(16 + up * 6, z), At(16, z + 5), At(16, z + 8.6f), At(16 + up * 6, z + 3.6f));
        mesh.Glow = 0;
        sketch.Shadow.Shadow(
            Outline.Rectangle(side * (Face + 2) - 2, side * (Face + 2) + 2, 0, Length), new(12, 0), 0.9f, 0.3f, 2, Rgb(0x2A2560));

        Vector3 At(float y, float z) => new(side * (Face - 0.3f), y, z);

        void Band(float low, float high, float lift, Vector3 foot, Vector3 top)
        {
            var x = side * (Face - lift);
            mesh.Quad(new(-side, 0, 0), new(x, low, 0), new(x, low, Length), new(x, high, Length), new(x, high, 0), foot, top);
        }
    }
}
