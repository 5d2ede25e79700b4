namespace Art;

/// <summary>What costs a stumble, not the run: 8 high, 8 long and as wide as the lane.</summary>
public static class SoftThings
{
    /// <summary>A hedge with flowers in a wooden box.</summary>
    public static void Hedge(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        mesh.Box(new(0, 1.6f, 0), new(16, 3.2f, 7), Rgb(0xE9784F), 0.4f);
        for (var i = -1; i <= 1; i++)
            mesh.Puff(new(i * 5, 4.6f, 0), new(3.6f, 3.2f, 3.4f), palette.LeafFoot, palette.LeafTop, i + 4);
        Flower(-5.6f, 6.6f, -2.2f, Rgb(0xFF6FA0));
        Flower(-1.2f, 6, -2.9f, Rgb(0xFFE25A));
        Flower(1.8f, 7, -1.8f, Rgb(0xFF6FA0));
        Flower(5.8f, 6.2f, -2.4f, White);
        sketch.CastShadow(-8, 8, -3.5f, 3.5f, 5, 0.36f);

        void Flower(float x, float y, float z, Vector3 color) => mesh.Bud(new(x, y, z), new(0.8f), color * 0.9f, color);
    }

    /// <summary>Three woven baskets of fruit.</summary>
    public static void Baskets(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var fruit = new[] { Rgb(0xFFA23A), Rgb(0xF2545B), Rgb(0x8FD14F) };
        for (var i = 0; i < 3; i++)
        {
            mesh.Push((i - 1) * 5.6f, 0, i == 1 ? -1 : 0.6f);
            mesh.Lathe(
                mesh.Simplified ? 6 : 10, Rgb(0xC98A52), 0.78f, 1.08f, flat: true,
                (2.1f, 0), (2.9f, 4.4f), (3.1f, 4.4f), (3.1f, 5.2f), (2.5f, 5.2f));
            for (var j = 0; j < 5; j++)
            {
                var angle = j * 1.26f;
                var place = j == 4 ? new Vector3(0, 6.4f, 0) : new(MathF.Cos(angle) * 1.4f, 5.4f, MathF.Sin(angle) * 1.4f);
                mesh.Bud(place, new(1.3f), fruit[i] * 0.82f, fruit[i] * 1.06f);
            }
            mesh.Pop();
        }
        sketch.CastShadow(-8, 8, -3, 3, 5, 0.36f);
    }

    /// <summary>Two cabinets with a flash on their doors and a cable between them.</summary>
    public static void PowerBoxes(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var dark = Rgb(0x2F2C48);
        foreach (var (x, height, color) in new[] { (-4.3f, 7.6f, Rgb(0x3FB59C)), (4.5f, 6.2f, Rgb(0x5F8FE0)) })
        {
            mesh.Box(new(x, 0.5f, 0), new(7.4f, 1, 7), dark * 1.5f, 0.2f);
            mesh.Box(new(x, height / 2 + 0.4f, 0), new(6.8f, height - 0.8f, 6.2f), color, 0.4f, 0.78f, 1.04f);
            mesh.Box(new(x, height, 0), new(7.4f, 0.8f, 6.8f), Mix(color, White, 0.45f), 0.3f);
            mesh.Push(TurnY(180) * Move(x, height * 0.52f, -3.15f));
            mesh.Sign([new(-2, -1.7f), new(2, -1.7f), new(0, 2.1f)], 0.15f, Rgb(0xFFE25A));
            mesh.Push(0, -0.3f, 0.2f);
            mesh.Sign([new(-0.5f, 0), new(0.4f, 1.3f), new(0.2f, 0.1f), new(0.6f, 0.1f), new(-0.3f, -1.2f), new(-0.1f, -0.1f)], 0, dark);
            mesh.Pop();
            mesh.Pop();
        }
        mesh.Tube([new(-1.4f, 2.6f, -1), new(-0.4f, 1, -1.8f), new(0.8f, 1.2f, -1.6f), new(1.6f, 2.8f, -1)], 0.4f, dark, 4);
        sketch.CastShadow(-8, 8, -3, 3, 5, 0.36f);
    }

    /// <summary>Boxes of cardboard that fell from a van.</summary>
    public static void Parcels(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var board = Rgb(0xE0A86E);
        var tape = Rgb(0xFFE9C9);
        foreach (var (x, y, z, size, turn) in new[]
        {
            (-5.4f, 0f, 0f, new Vector3(5.6f, 4.6f, 6), 8f), (0.4f, 0, -0.4f, new(5, 5.2f, 5.6f), -6), (5.6f, 0, 0.4f, new(5, 4, 6), 12),
            (-2.6f, 4.9f, 0, new(5.2f, 3, 4.4f), -14), (4.6f, 4, 0.4f, new(4, 2.8f, 4), 24),
        })
        {
            mesh.Push(TurnY(turn) * Move(x, y + size.Y / 2, z));
            mesh.Box(Vector3.Zero, size, board * (1 - 0.03f * size.Y), 0.25f, 0.8f, 1.05f);
            mesh.Box(Vector3.Zero, new(1, size.Y + 0.1f, size.Z + 0.1f), tape);
            if (!mesh.Simplified)
                mesh.Box(new(size.X * 0.28f, size.Y * 0.1f, -size.Z / 2), new(1.4f, 1.2f, 0.2f), White);
            mesh.Pop();
        }
        sketch.CastShadow(-8, 8, -3, 3, 5, 0.36f);
    }

    /// <summary>Three puddings that tremble.</summary>
    public static void Jelly(Sketch sketch)
    {
        foreach (var (x, z, height, color) in new[]
        {
            (-5.2f, 0.4f, 7f, Rgb(0xFF7FA8)), (0, -0.6f, 8, Rgb(0x5FDCB8)), (5.2f, 0.4f, 6.6f, Rgb(0xB08CF5))
        })
            Sweets.Jelly(sketch.Solid, new(x, 0, z), 3, height, color);
        sketch.CastShadow(-8, 8, -3, 3, 5, 0.32f);
    }
}
