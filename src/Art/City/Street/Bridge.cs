namespace Art;

/// <summary>A stone arch over tracks and water, high enough for a jump from a roof.</summary>
public static class Bridge
{
    const int Stones = 16;
    const float HalfSpan = 72;
    const float Height = 82;
    const float Top = Height + 9;
    const float Thick = 14;
    static readonly Vector3 stone = Rgb(0xE0987A);
    static readonly Vector3 darkStone = Rgb(0xB8647A);

    public static void Draw(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        for (var i = 0; i < Stones; i++)
            Arch(mesh, MathF.PI * i / Stones, MathF.PI * (i + 1) / Stones, i % 2 == 0 ? stone * 1.12f : stone * 0.98f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * (HalfSpan + 22), Top / 2 - 2, Thick / 2), new(37.2f, Top + 4, Thick), darkStone, 0, 0.75f, 1.06f);
            Medallion(mesh, side * HalfSpan * 0.8f);
        }
        mesh.Box(new(0, Height + 5.6f, -0.3f), new(HalfSpan * 1.9f, 1.3f, 1), stone * 1.08f, 0.2f);
        mesh.Box(new(0, Height + 9.6f, Thick / 2), new(HalfSpan * 2 + 84, 1.8f, Thick + 3), stone, 0.4f, 0.9f, 1.05f);
        Railing(mesh);
        for (var i = -2; i <= 2; i++)
            Spire(mesh, palette, i * 36);
    }

    static void Arch(MeshBuilder mesh, float from, float to, Vector3 color)
    {
        var inner = On(from, 0);
        var innerNext = On(to, 0);
        var outer = On(from, 4);
        var outerNext = On(to, 4);
        Vector3 ahead = new(0, 0, -0.4f);
        Vector3 deep = new(0, 0, Thick);
        mesh.Quad(-Vector3.UnitZ, inner + ahead, innerNext + ahead, outerNext + ahead, outer + ahead, color);
        mesh.Quad(
            -Vector3.UnitZ, outer, outerNext, outerNext with { Y = Top }, outer with { Y = Top }, darkStone * 0.9f, darkStone * 1.06f);
        mesh.Quad(new(-inner.X, -inner.Y - 10, 0), inner, innerNext, innerNext + deep, inner + deep, darkStone * 0.62f, darkStone * 0.5f);

        static Vector3 On(float angle, float outwards) =>
            new(MathF.Cos(angle) * (HalfSpan + outwards), MathF.Sin(angle) * (Height + outwards) - 4, 0);
    }

    static void Medallion(MeshBuilder mesh, float x)
    {
        mesh.Push(TurnY(180) * Move(x, Height - 7, 0));
        mesh.Sign(Outline.Circle(5.6f, 18), 0.6f, stone * 1.1f);
        mesh.Sign(Outline.Star(4, 1.9f, 5), 1, Rgb(0xFFD98A));
        mesh.Pop();
    }

    static void Railing(MeshBuilder mesh)
    {
        for (var x = -HalfSpan - 36; x <= HalfSpan + 36; x += mesh.Simplified ? 12 : 6)
            mesh.Box(new(x, Height + 12.4f, -0.6f), new(1.6f, 4, 1.6f), White * 0.92f);
        mesh.Box(new(0, Height + 14.8f, -0.6f), new(HalfSpan * 2 + 80, 1.2f, 2.4f), stone * 1.05f, 0.3f);
    }

    /// <summary>A small golden tower with a light.</summary>
    static void Spire(MeshBuilder mesh, Palette palette, float x)
    {
        mesh.Push(x, Height + 15, -0.6f);
        mesh.Lathe(8, palette.Kerb, 0.85f, 1, false, (2, 0), (1.6f, 3), (2, 3.6f), (1, 5), (1, 5));
        mesh.Glow = 0.8f;
        mesh.Lathe(8, Rgb(0xFFD98A), 1, 1, false, (1, 5), (1.4f, 6.4f), (0.7f, 8.6f), (0, 14));
        mesh.Glow = 0;
        mesh.Pop();
    }
}
