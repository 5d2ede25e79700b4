namespace Art;

/// <summary>Blocks of the market: stalls, parasols and strings of lanterns before tiered roofs.</summary>
public static class MarketLanes
{
    const float Front = 55;
    const float Customers = 41.5f;
    static readonly float[] stalls = [2, 22, 42, 62];

    public static Palette Colors { get; } = Palette.Bangkok with { Strip = Rgb(0xD9688A), StripShade = Rgb(0xC95A80) };

    public static void Floor(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        Ground.Draw(mesh, palette, Street.Block, 1);
        Ground.Pavement(mesh, palette, 33.6f, Front, Street.Block);
        Canal.Shore(mesh, palette, Canal.Bank);
        People.Shade(sketch, palette, Customers);
        foreach (var side in Sides)
        {
            Lanterns(sketch, palette, side);
            sketch.Shadow.Shadow(
                Outline.Rectangle(side * 45 - 5, side * 45 + 5, 0, Street.Block), new(2, 0), 1.72f, 0.3f, 3, palette.Shadow);
        }
    }

    /// <summary>Hang in bows from pole to pole.</summary>
    static void Lanterns(Sketch sketch, Palette palette, int side)
    {
        const float Step = 40;
        var mesh = sketch.Solid;
        for (var z = 0f; z < Street.Block; z += Step)
        {
            mesh.Box(new(side * 35, 14, z), new(0.9f, 25, 0.9f), palette.Metal * 1.3f);
            mesh.Box(new(side * 35, 26.8f, z), new(1.8f, 1.4f, 1.8f), Rgb(0xFFC58A));
            Vector3 last = new(side * 35, 25.6f, z);
            for (var i = 1; i <= 5; i++)
            {
                var share = i / 5f;
                Vector3 next = new(side * 35, 25.6f - 20 * share * (1 - share), z + Step * share);
                mesh.Quad(new(-side, 0, 0), last, next, next + new Vector3(0, 0.35f, 0), last + new Vector3(0, 0.35f, 0), palette.Metal);
                last = next;
                if (i == 5)
                    break;
                var color = i % 2 == 0 ? Rgb(0xFF5A5F) : Rgb(0xFFB84A);
                mesh.Glow = 0.85f;
                mesh.Bud(next - new Vector3(0, 1.7f, 0), new(1.5f, 1.7f, 1.5f), color, Mix(color, Rgb(0xFFF0C0), 0.55f));
                mesh.Glow = 0;
            }
        }
        sketch.Glow.FacingDisc(new(side * 35, 19, 20), 9, Rgb(0xFFB45E), 0.35f, 12);
        sketch.Glow.FacingDisc(new(side * 35, 19, 60), 9, Rgb(0xFFB45E), 0.35f, 12);
    }

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        Street.Row(mesh, palette, side, Front, dice);
        foreach (var z in stalls)
        {
            var color = dice.Pick(palette.Accents);
            if (dice.OneIn(3))
            {
                mesh.Push(Stretch(1.5f, 1.35f, 1.5f) * Move(side * 43, 1.6f, z + 8));
                Furniture.Cafe(mesh, palette, default, color);
                mesh.Pop();
                continue;
            }
            Street.Face(mesh, side, 42, z, 15);
            Stall.Draw(mesh, palette, color, dice.Seed());
            mesh.Pop();
        }
        People.Gather(mesh, palette, side, Customers, seed);
    }
}
