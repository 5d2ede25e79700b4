namespace Art;

/// <summary>A chest in the middle of a lane, 12 wide and 10 high, that looks towards -z. It stands around its origin.</summary>
public static class Chest
{
    const float Half = 6;
    const float Deep = 4;
    const float Seam = 5;
    static readonly float[] bands = [-4.4f, 4.4f];

    /// <summary>Wood and iron.</summary>
    public static readonly ChestLook Wood = new(Rgb(0xC9824A), Rgb(0x4C7FE0));

    /// <summary>For feasts, violet with rose bands and a star.</summary>
    public static readonly ChestLook Star = new(Rgb(0x9A5BF5), Rgb(0xFF7FB4)) { HasStar = true };
    public static readonly ChestLook Silver = new(Rgb(0x4C9CF0), Rgb(0xDCE8F6));
    public static readonly ChestLook Gold = new(Rgb(0xFFC02E), Rgb(0xA05CF0)) { HasStar = true };
    public static readonly ChestLook Leaf = new(Rgb(0x4FCB55), Rgb(0xFFD84A));

    /// <summary>Where the lid of an open chest turns.</summary>
    public static readonly Vector3 Hinge = new(0, Seam, Deep);

    public static void Draw(Sketch sketch, ChestLook look)
    {
        Box(sketch, look);
        Lid(sketch.Solid, look);
    }

    /// <summary>Without the lid; gold gleams inside.</summary>
    public static void Open(Sketch sketch, ChestLook look)
    {
        Box(sketch, look);
        var mesh = sketch.Solid;
        mesh.Box(new(0, Seam + .55f, 0), new(Half * 2 - 1.4f, .3f, Deep * 2 - 1.4f), Rgb(0xFFE26A), 0.2f, 1.15f, 1.2f);
    }

    /// <summary>The lid alone, which turns around its origin.</summary>
    public static void Cover(Sketch sketch, ChestLook look)
    {
        sketch.Solid.Push(-Hinge.X, -Hinge.Y, -Hinge.Z);
        Lid(sketch.Solid, look);
        sketch.Solid.Box(new(0, Seam + .3f, 0), new(Half * 2 - .1f, .5f, Deep * 2 - .1f), look.Body * .62f, 0.1f);
        sketch.Solid.Pop();
    }

    static void Box(Sketch sketch, ChestLook look)
    {
        var mesh = sketch.Solid;
        var band = look.Band;
        mesh.Box(new(0, Seam / 2, 0), new(Half * 2, Seam, Deep * 2), look.Body, 0.4f, 0.76f, 1.02f);
        foreach (var x in bands)
            mesh.Box(new(x, Seam / 2, 0), new(1.9f, Seam + 0.1f, Deep * 2 + 0.7f), band, 0.2f, 0.8f, 1.04f);
        mesh.Box(new(0, Seam, 0), new(Half * 2 + 0.5f, 1, Deep * 2 + 0.6f), Mix(band, White, 0.3f), 0.2f);
        sketch.CastShadow(-Half, Half, -Deep, Deep, 8, 0.42f, 1.6f);
    }

    static void Lid(MeshBuilder mesh, ChestLook look)
    {
        Lid(mesh, look.Body, -Half, Half, 0);
        foreach (var x in bands)
            Lid(mesh, look.Band, x - 0.95f, x + 0.95f, 0.36f);
        mesh.Push(TurnY(180) * Move(0, Seam - 0.4f, -Deep - 0.3f));
        mesh.Extrude(Outline.RoundedRectangle(3.4f, 4, 1.1f), 1, 0.2f, Rgb(0xFFC83A), 0.2f);
        mesh.Push(0, -0.1f, 0.55f);
        mesh.Sign(look.HasStar ? Outline.Star(1.2f, 0.6f, 5) : Outline.Circle(0.75f, 8), 0.05f, look.HasStar ? White : Rgb(0x5A3A28));
        mesh.Pop();
        mesh.Pop();
    }

    /// <summary>Half a barrel.</summary>
    static void Lid(MeshBuilder mesh, Vector3 color, float left, float right, float lift)
    {
        var steps = mesh.Simplified ? 4 : 7;
        Vector3 At(int step, float x)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / steps);
            return new(x, Seam + (4.4f + lift) * sin, -(Deep + lift) * cos);
        }
        for (var i = 0; i < steps; i++)
        {
            var shade = 0.86f + 0.24f * MathF.Sin((i + 0.5f) * MathF.PI / steps);
            mesh.Quad(
                At(i, 0) + At(i + 1, 0) - new Vector3(0, 2 * Seam, 0), At(i, left), At(i, right), At(i + 1, right), At(i + 1, left),
                color * shade);
        }
        foreach (var (side, x) in new[] { (-1, left), (1, right) })
            mesh.Polygon(new(side, 0, 0), color * 0.9f, [.. Enumerable.Range(0, steps + 1).Select(i => At(i, x))]);
    }

    /// <summary>Pale light that rises around it and is seen from far away.</summary>
    public static void Light(Sketch sketch)
    {
        const int Corners = 12;
        var pale = sketch.Pale;
        pale.Glow = 1;
        for (var i = 0; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            // the half before the chest hides little of it, and no edge shows at the sides
            var alpha = (sin < 0 ? 0.16f : 0.62f) * MathF.Abs(sin) * (i % 2 == 0 ? 0.6f : 1);
            pale.Vertex(new(cos * 8.4f, 0.4f, sin * 7), -Vector3.UnitZ, Rgb(0xFFF0B0), alpha);
            pale.Vertex(new(cos * 9.4f, 44, sin * 8), -Vector3.UnitZ, White, 0);
        }
        for (var i = 0; i < Corners * 2; i += 2)
            foreach (var (a, b) in new[] { (1, 2), (2, 1) })
            {
                pale.Triangle(i, i + a, i + b);
                pale.Triangle(i + 3, i + b, i + a);
            }
        pale.Glow = 0;
    }
}
