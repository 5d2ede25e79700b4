namespace Art;

/// <summary>A street lamp whose arm hangs over the kerb, with a small flag.</summary>
public static class Lamp
{
    const float Arm = 4.4f;

    /// <summary>The arm points to this side, -1 or 1.</summary>
    public static void Draw(Sketch sketch, Palette palette, Vector3 place, int side)
    {
        var mesh = sketch.Solid;
        var sides = mesh.Simplified ? 4 : 6;
        sketch.Push(place.X, place.Y, place.Z);
        mesh.Lathe(sides, palette.Metal, 0.85f, 1.1f, false, (1.3f, 0), (1.2f, 1.4f), (0.5f, 2.2f), (0.42f, 25));
        mesh.Tube(
            [new(0, 24, 0), new(side * 0.7f, 26.6f, 0), new(side * 2.2f, 27.6f, 0), new(side * Arm, 27.2f, 0)], 0.36f, palette.Metal,
            mesh.Simplified ? 3 : 5);
        mesh.Push(side * Arm, 26, 0);
        mesh.Lathe(sides + 2, palette.Metal * 1.1f, 1, 1, false, (2, 0), (1.5f, 0.8f), (0, 1.1f));
        mesh.Pop();
        mesh.Glow = 0.9f;
        mesh.Bud(new(side * Arm, 25.7f, 0), new(1.6f, 1.1f, 1.6f), Rgb(0xFFF2B8), Rgb(0xFFF2B8));
        mesh.Glow = 0;
        Flag(mesh, -side);
        if (palette.LitWindows > 0)
            sketch.Glow.FacingDisc(new(side * Arm, 25, -1), 9, Rgb(0xFFB45E), 0.42f, 14);
        sketch.Pop();
    }

    /// <summary>A banner with two tails that hangs on the far side of the pole.</summary>
    static void Flag(MeshBuilder mesh, int side)
    {
        var near = side * 0.6f;
        var far = side * 4.4f;
        var middle = side * 2.5f;
        mesh.Polygon(
            -Vector3.UnitZ, Rgb(0xFF5F57), new(near, 20.4f, 0), new(far, 20.4f, 0), new(far, 13.4f, 0), new(middle, 14.8f, 0),
            new(near, 13.4f, 0));
        if (!mesh.Simplified)
            mesh.Polygon(
                -Vector3.UnitZ, Rgb(0xFFF3DC), new(near, 18.6f, -0.1f), new(far, 18.6f, -0.1f), new(far, 17.6f, -0.1f),
                new(near, 17.6f, -0.1f));
    }
}
