namespace Art;

/// <summary>A chest in the middle of a lane, 12 wide and 10 high, that looks towards -z. It stands around its origin.</summary>
public static class Chest
{
    const float Half = 6;
    const float Deep = 4;
    const float Seam = 5;

    /// <summary>Wood and iron, or for feasts violet with rose bands.</summary>
    public static void Draw(Sketch sketch, bool festive)
    {
        var mesh = sketch.Solid;
        var (wood, band) = festive ? (Rgb(0x9A5BF5), Rgb(0xFF7FB4)) : (Rgb(0xC9824A), Rgb(0x4C7FE0));
        mesh.Box(new(0, Seam / 2, 0), new(Half * 2, Seam, Deep * 2), wood, 0.4f, 0.76f, 1.02f);
        Lid(mesh, wood, -Half, Half, 0);
        foreach (var x in new[] { -4.4f, 4.4f })
        {
            mesh.Box(new(x, Seam / 2, 0), new(1.9f, Seam + 0.1f, Deep * 2 + 0.7f), band, 0.2f, 0.8f, 1.04f);
            Lid(mesh, band, x - 0.95f, x + 0.95f, 0.36f);
        }
        mesh.Box(new(0, Seam, 0), new(Half * 2 + 0.5f, 1, Deep * 2 + 0.6f), Mix(band, White, 0.3f), 0.2f);
        mesh.Push(TurnY(180) * Move(0, Seam - 0.4f, -Deep - 0.3f));
        mesh.Extrude(Outline.RoundedRectangle(3.4f, 4, 1.1f), 1, 0.2f, Rgb(0xFFC83A), 0.2f);
        mesh.Push(0, -0.1f, 0.55f);
        mesh.Sign(festive ? Outline.Star(1.2f, 0.6f, 5) : Outline.Circle(0.75f, 8), 0.05f, festive ? White : Rgb(0x5A3A28));
        mesh.Pop();
        mesh.Pop();
        sketch.CastShadow(-Half, Half, -Deep, Deep, 8, 0.42f, 1.6f);
    }

    /// <summary>Half a barrel.</summary>
    static void Lid(MeshBuilder mesh, Vector3 color, float left, float right, float out_)
    {
        var steps = mesh.Simplified ? 4 : 7;
        Vector3 At(int step, float x)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / steps);
            return new(x, Seam + (4.4f + out_) * sin, -(Deep + out_) * cos);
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
            // the half before the chest hides little of it
            var alpha = (sin < 0 ? 0.16f : 0.62f) * (i % 2 == 0 ? 1 : 0.6f);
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
