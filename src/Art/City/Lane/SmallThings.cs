namespace Art;

/// <summary>Small things along the tracks: some fly away when they are kicked.</summary>
public static class SmallThings
{
    /// <summary>An orange cone with white rings.</summary>
    public static void Cone(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var orange = Rgb(0xFF6A2B);
        var sides = sketch.Simplified ? 5 : 10;
        mesh.Box(new(0, 0.3f, 0), new(4.4f, 0.6f, 4.4f), orange * 0.9f, 0.2f);
        float[] rings = [0.6f, 2.2f, 3.4f, 4.6f, 5.4f, 6.6f];
        for (var i = 1; i < rings.Length; i++)
        {
            var low = rings[i - 1];
            var high = rings[i];
            mesh.Lathe(sides, i % 2 == 0 ? White : orange, 0.94f, 1.04f, false, (Radius(low), low), (Radius(high), high));
        }
        mesh.Lathe(sides, orange, 1, 1, false, (Radius(6.6f), 6.6f), (0, 6.7f));
        sketch.Shadow.GroundDisc(new(0.8f, 0.16f, 0.8f), 3.4f, Rgb(0x2A2560), 0.4f, 10, 0.4f);

        static float Radius(float y) => 1.75f - y * 0.2f;
    }

    /// <summary>A drink can, upright.</summary>
    public static void Can(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var red = Rgb(0xF0383C);
        var silver = Rgb(0xE4E9F8);
        mesh.Lathe(12, silver, 0.9f, 1, false, (0, 0), (0.9f, 0), (1.15f, 0.4f), (1.15f, 0.4f));
        mesh.Lathe(12, red, 0.86f, 1.08f, false, (1.15f, 0.4f), (1.15f, 3));
        mesh.Lathe(12, White, 1, 1, false, (1.18f, 1.3f), (1.18f, 2.1f));
        mesh.Lathe(12, silver, 1, 1.05f, false, (1.15f, 3), (0.9f, 3.4f), (0.9f, 3.4f), (0, 3.3f));
        sketch.Shadow.GroundDisc(new(0.4f, 0.16f, 0.4f), 1.8f, Rgb(0x2A2560), 0.4f, 10, 0.4f);
    }

    /// <summary>A dustbin with a lid.</summary>
    public static void Bin(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var color = Rgb(0x3FA98C);
        var sides = sketch.Simplified ? 6 : 12;
        mesh.Lathe(sides, color, 0.76f, 1.04f, flat: true, (2, 0), (2.5f, 6.4f));
        mesh.Lathe(sides, color * 1.1f, 0.95f, 1.1f, false, (2.8f, 6.3f), (2.8f, 6.9f), (2.8f, 6.9f), (1.8f, 7.7f), (0, 7.9f));
        mesh.Box(new(0, 8.1f, 0), new(1.6f, 0.6f, 0.5f), Rgb(0x3C4A78), 0.1f);
        sketch.Shadow.GroundDisc(new(1, 0.16f, 1), 3.8f, Rgb(0x2A2560), 0.4f, 10, 0.4f);
    }

    /// <summary>A signal that stands on a foot of stone in the middle of a lane.</summary>
    public static void LaneSignal(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var stone = Rgb(0xE4DCF2);
        mesh.Box(new(0, 1.2f, 0), new(9, 2.4f, 4.4f), stone, 0.5f, 0.8f, 1.02f);
        mesh.Box(new(0, 2.8f, 0), new(5, 1, 3), Rgb(0x3C4A78), 0.3f);
        Signal(sketch, stop: true);
        sketch.CastShadow(-4.5f, 4.5f, -2, 2, 5, 0.36f, 1.2f);
    }

    /// <summary>A signal beside the track; one of its two lamps is lit.</summary>
    public static void Signal(Sketch sketch, bool stop)
    {
        var mesh = sketch.Solid;
        var metal = Rgb(0x3C4A78);
        mesh.Lathe(sketch.Simplified ? 4 : 8, metal, 0.85f, 1.1f, false, (1.2f, 0), (1.1f, 1.2f), (0.45f, 2), (0.45f, 17));
        mesh.Box(new(0, 19.5f, 0), new(3.4f, 7, 1.8f), Rgb(0x2F2C48), 0.5f, 1, 1.2f);
        mesh.Push(TurnY(180) * Move(0, 19.5f, -0.9f));
        foreach (var (y, color, lit) in new[] { (1.6f, Rgb(0xFF4A3D), stop), (-1.6f, Rgb(0x4BE08A), !stop) })
        {
            mesh.Push(0, y, 0);
            mesh.Glow = lit ? 1 : 0;
            mesh.Sign(Outline.Circle(1.1f, 12), 0.15f, lit ? color : color * 0.4f);
            mesh.Pop();
        }
        mesh.Glow = 0;
        mesh.Pop();
        sketch.Glow.FacingDisc(new(0, stop ? 21.1f : 17.9f, -1.4f), 4, stop ? Rgb(0xFF4A3D) : Rgb(0x4BE08A), 0.6f, 14);
    }
}
