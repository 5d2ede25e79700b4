namespace Art;

/// <summary>A street lamp whose arm hangs over the kerb, with a small flag.</summary>
public static class Lamp
{
    /// <summary>The arm points to this side, -1 or 1.</summary>
    public static void Draw(Sketch sketch, Palette palette, Vector3 place, int side)
    {
        var mesh = sketch.Solid;
        var sides = mesh.Simplified ? 4 : 6;
        sketch.Push(place.X, place.Y, place.Z);
        mesh.Lathe(sides, palette.Metal, 0.85f, 1.1f, false, (1.3f, 0), (1.2f, 1.4f), (0.5f, 2.2f), (0.42f, 25));
        mesh.Tube(
            [new(0, 24, 0), new(side * 0.8f, 26.6f, 0), new(side * 2.6f, 27.6f, 0), new(side * 5, 27.2f, 0)], 0.36f, palette.Metal,
            mesh.Simplified ? 3 : 5);
        mesh.Push(side * 5.4f, 26, 0);
        mesh.Lathe(sides + 2, palette.Metal * 1.1f, 1, 1, false, (2, 0), (1.5f, 0.8f), (0, 1.1f));
        mesh.Pop();
        mesh.Glow = 0.9f;
        mesh.Bud(new(side * 5.4f, 25.7f, 0), new(1.6f, 1.1f, 1.6f), Rgb(0xFFF2B8), Rgb(0xFFF2B8));
        mesh.Glow = 0;
        mesh.Box(new(0, 15, 0), new(0.4f, 6.5f, 4.6f), Rgb(0xFF5F57), 0.15f);
        if (palette.LitWindows > 0)
            sketch.Glow.FacingDisc(new(side * 5.4f, 25, -1), 9, Rgb(0xFFB45E), 0.42f, 14);
        sketch.Pop();
    }
}
