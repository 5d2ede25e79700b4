namespace Art;

/// <summary>A red horseshoe with white ends, which point up.</summary>
public static class Magnet
{
    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var red = Rgb(0xF0383C);
        mesh.Push(TurnX(90));
        mesh.Ring(1.35f, 0.52f, red, 12, 8, 0, 180);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Limb(new(side * 1.35f, 0, 0), new(side * 1.35f, 1.1f, 0), 0.52f, 0.52f, red, 8);
            mesh.Push(side * 1.35f, 1.2f, 0);
            mesh.Lathe(10, White * 0.97f, 1, 1, false, (0, 0), (0.58f, 0), (0.58f, 1), (0, 1));
            mesh.Pop();
        }
    }

    /// <summary>Pale arcs in the air over its ends.</summary>
    public static void Waves(Sketch sketch)
    {
        const int Steps = 12;
        var mesh = sketch.Pale;
        mesh.Glow = 1;
        foreach (var radius in new[] { 3.6f, 5.2f, 6.8f })
        {
            var first = mesh.Count;
            for (var i = 0; i <= Steps; i++)
            {
                var angle = (45 + i * 90f / Steps) * Degree;
                var outwards = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0);
                var alpha = 0.85f * MathF.Sin(MathF.PI * i / Steps) * (1 - radius / 11);
                mesh.Vertex(outwards * radius, -Vector3.UnitZ, White, alpha);
                mesh.Vertex(outwards * (radius + 0.5f), -Vector3.UnitZ, White, alpha);
            }
            for (var i = first; i < first + Steps * 2; i += 2)
            {
                mesh.Triangle(i, i + 2, i + 1);
                mesh.Triangle(i + 1, i + 2, i + 3);
            }
        }
        mesh.Glow = 0;
    }
}
