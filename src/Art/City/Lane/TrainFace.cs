namespace Art;

/// <summary>The front of a train: windscreen, destination, lamps and bumper.</summary>
static class TrainFace
{
    static readonly Vector3 dark = Rgb(0x2F2C48);
    static readonly Vector3 lampLight = Rgb(0xFFE9A0);

    public static void Draw(Sketch sketch, TrainLook look)
    {
        var mesh = sketch.Solid;
        Windscreen(mesh, look.Trim);
        Destination(mesh, look.Coming);
        Badge(mesh, look);
        foreach (var side in Sides)
            Lamp(sketch, side * 5.1f, look.Coming);
        mesh.Box(new(0, 4, -0.6f), new(14, 2.2f, 2.4f), Rgb(0x4A4668), 0.5f);
        mesh.Box(new(0, 4, -1.6f), new(3.2f, 1.8f, 1.6f), dark, 0.3f);
        if (look.Coming)
            Bumper(mesh);
    }

    static void Windscreen(MeshBuilder mesh, Vector3 trim)
    {
        mesh.Push(0, 18.2f, 0);
        mesh.Extrude(Outline.RoundedRectangle(13.4f, 9, 2.4f), 0.9f, 0.25f, Mix(trim, White, 0.86f));
        mesh.Extrude(Outline.RoundedRectangle(11.8f, 7.4f, 1.9f), 1.25f, 0.12f, Rgb(0x7FD0F0), 0.05f, 0.36f, 1.05f);
        foreach (var (x, width) in new[] { (-2.6f, 1.5f), (0.1f, 0.7f) })
            mesh.Polygon(
                -Vector3.UnitZ, Rgb(0xE8FBFF),
                new(x, -3.2f, -0.68f), new(x + width, -3.2f, -0.68f), new(x + width + 2.6f, 3.2f, -0.68f), new(x + 2.6f, 3.2f, -0.68f));
        mesh.Pop();
    }

    static void Destination(MeshBuilder mesh, bool coming)
    {
        mesh.Push(0, 24.4f, 0);
        mesh.Extrude(Outline.RoundedRectangle(7, 1.9f, 0.7f), 0.9f, 0.1f, Rgb(0x2B2D42));
        mesh.Glow = 1;
        for (var i = -3; i <= 3 && !mesh.Simplified; i++)
            mesh.Box(new(i * 0.8f, 0, -0.5f), new(0.5f, 0.9f, 0.15f), coming ? Rgb(0xFFD23F) : Rgb(0xFF9F1C));
        mesh.Glow = 0;
        mesh.Pop();
    }

    static void Badge(MeshBuilder mesh, TrainLook look)
    {
        mesh.Push(0, 10.6f, 0);
        mesh.Extrude(Outline.RoundedRectangle(14.6f, 2.6f, 1), 0.8f, 0.15f, look.Trim);
        mesh.Push(0, 0, -0.3f);
        mesh.Extrude(Outline.Circle(2.2f), 0.9f, 0.2f, White * 0.98f);
        if (!mesh.Simplified)
            mesh.Extrude(Outline.Star(1.6f, 0.75f, 5), 1.2f, 0, Rgb(0xFFC23A));
        mesh.Pop();
        mesh.Pop();
    }

    static void Lamp(Sketch sketch, float x, bool lit)
    {
        var mesh = sketch.Solid;
        mesh.Push(x, 7.2f, 0);
        mesh.Extrude(Outline.RoundedRectangle(3.9f, 2.9f, 1.4f), 1, 0.2f, Rgb(0x33324F));
        mesh.Glow = lit ? 1 : 0.25f;
        mesh.Extrude(Outline.RoundedRectangle(3, 2.1f, 1), 1.35f, 0.1f, lit ? Rgb(0xFFFBD6) : Rgb(0xFFE9B8), 0, 1, 1);
        mesh.Glow = 0;
        mesh.Pop();
        if (lit)
            Beam(sketch.Glow, x);
    }

    static void Beam(MeshBuilder glow, float x)
    {
        glow.FacingDisc(new(x, 7.2f, -1.5f), 6.2f, lampLight, 0.75f, 18);
        // brightest in the middle: its sides would be seen on a pale street
        var rays = new[] { -1, 0, 1 }
            .Select(side => (
                Near: glow.Vertex(new(x + side * 2, 6.8f, -1.4f), Vector3.UnitY, lampLight, side == 0 ? 0.42f : 0),
                Far: glow.Vertex(new(x * 1.06f + side * 6, 0.9f, -46), Vector3.UnitY, lampLight, 0)))
            .ToArray();
        foreach (var (left, right) in rays.Zip(rays.Skip(1)))
        {
            glow.Triangle(left.Near, right.Near, right.Far);
            glow.Triangle(left.Near, right.Far, left.Far);
        }
    }

    static void Bumper(MeshBuilder mesh)
    {
        var center = new Vector3(0, 4, -1.9f);
        var size = new Vector3(13.4f, 1.9f, 0.4f);
        mesh.Box(center, size, Rgb(0xFFD23F), 0.35f, 0.92f, 1.02f);
        Stripes.Slanted(mesh, center, size, Rgb(0x2B2D42), 7);
    }
}
