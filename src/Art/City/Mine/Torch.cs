namespace Art;

/// <summary>A burning torch that leans out of the wall.</summary>
static class Torch
{
    public static void Draw(Sketch sketch, Vector3 place, int side)
    {
        var mesh = sketch.Solid;
        var sides = mesh.Simplified ? 4 : 7;
        sketch.Push(TurnZ(side * 14) * Move(place.X, place.Y, place.Z));
        mesh.Lathe(sides, Rgb(0x7A4A36), 1, 1, flat: true, (0.5f, -4), (0.8f, 1.6f), (0, 1.6f));
        mesh.Lathe(sides, Rgb(0x4A4668), 1, 1, false, (0.7f, 0.6f), (1.3f, 1.8f), (1.3f, 2.4f), (0, 2.4f));
        mesh.Glow = 1;
        mesh.Lathe(sides, Rgb(0xFF7A1A), 1, 1, flat: true, (0, 1.8f), (1.5f, 3.2f), (1.1f, 5), (0, 8));
        mesh.Push(0, 0, -0.7f);
        mesh.Lathe(sides, Rgb(0xFFE27A), 1, 1, flat: true, (0, 2), (0.9f, 3.1f), (0.6f, 4.2f), (0, 6));
        mesh.Pop();
        mesh.Glow = 0;
        sketch.Glow.FacingDisc(new(0, 4, -2), 13, Rgb(0xFF9A3C), 0.65f, 20);
        sketch.Pop();
    }
}
