namespace Art;

/// <summary>What swims: whoever rides on it stands at height 0.</summary>
public static class Raft
{
    public const float Length = 30;
    public static readonly Vector3 Mast = new(4.6f, 5.4f, -8);
    public static readonly Vector3 Bow = new(0, -1, 5);
    static readonly Vector3 bamboo = Rgb(0xE6B266);

    /// <summary>Poles of bamboo, bound together, for one runner; it lies around its origin, the bow towards +z.</summary>
    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        for (var i = 0; i < 7; i++)
        {
            var x = (i - 3) * 1.7f;
            var half = 9.6f - MathF.Abs(i - 3) * 0.8f;
            mesh.Push(TurnX(90) * Move(x, -0.85f, 0));
            mesh.Lathe(
                mesh.Simplified ? 4 : 7, bamboo * (i % 2 == 0 ? 1 : 0.9f), 0.95f, 1.05f, false, (0, -half), (0.85f, -half), (0.85f, half),
                (0, half));
            mesh.Pop();
        }
        foreach (var z in new[] { -6, 5.4f })
            mesh.Box(new(0, -0.4f, z), new(12.4f, 1, 1.4f), Rgb(0xF2545B), 0.3f);
        mesh.Box(new(4.6f, 3.4f, -8), new(0.4f, 7, 0.4f), bamboo * 0.8f);
    }

    /// <summary>Streams from <see cref="Mast"/>.</summary>
    public static void Pennant(Sketch sketch) =>
        sketch.Solid.Polygon(-Vector3.UnitZ, Rgb(0x2A9D8F), new(0, 1.5f, 0), new(0, -1.5f, 0), new(-4, 0, 0));

    /// <summary>Foam to both sides, from <see cref="Bow"/>.</summary>
    public static void Wake(Sketch sketch)
    {
        foreach (var side in Sides)
            sketch.Pale.Streak(new(side * 6, 0, 0), new(side * 10, 0, -21), 1.2f, White, 0.7f);
    }

    /// <summary>Planks on barrels that fill a lane from z 0 on, 30 long, over water that lies 5 lower.</summary>
    public static void Float(Sketch sketch)
    {
        var mesh = sketch.Solid;
        const int Planks = 8;
        for (var i = 0; i < Planks; i++)
            mesh.Box(
                new(0, -0.6f, (i + 0.5f) * Length / Planks), new(16, 1.2f, Length / Planks - 0.35f),
                Rgb(0xE0A56A) * (i % 2 == 0 ? 1 : 0.93f), 0.2f, 0.86f, 1.04f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 7.6f, 0, Length / 2), new(0.9f, 0.5f, Length), Rgb(0x2A9D8F));
            mesh.Push(TurnX(90) * Move(side * 5, -3.2f, 0.4f));
            mesh.Lathe(
                mesh.Simplified ? 6 : 10, Rgb(0xF2994A), 0.9f, 1.05f, false, (0, 0), (1.9f, 0), (2.3f, 5), (2.3f, Length - 6),
                (1.9f, Length - 1), (0, Length - 1));
            mesh.Pop();
        }
    }

    /// <summary>It swims where nothing else does, and says so. The water lies 5 lower.</summary>
    public static void Buoy(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var red = Rgb(0xF0383C);
        var sides = mesh.Simplified ? 6 : 12;
        mesh.Lathe(sides, red, 0.9f, 1.05f, false, (5.4f, -7), (6.4f, -5), (6.4f, -3), (4.8f, 0));
        mesh.Lathe(sides, White * 0.98f, 0.95f, 1.05f, false, (4.8f, 0), (3.4f, 3.4f));
        mesh.Lathe(sides, red, 0.95f, 1.08f, false, (3.4f, 3.4f), (1.4f, 8.4f), (0, 8.4f));
        Sewer.NoWay(mesh, new(0, 12.6f, 0));
    }
}
