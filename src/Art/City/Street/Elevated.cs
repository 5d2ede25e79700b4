namespace Art;

/// <summary>The tracks run over the roofs of the tall city, on a deck of steel.</summary>
public static class Elevated
{
    static readonly Vector3 steel = Rgb(0x3FA594);

    public static void Floor(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        Ground.Draw(mesh, palette with { Strips = StripKind.Planks, Strip = Rgb(0xE2B68A), StripShade = Rgb(0xD2A274) }, Street.Block, 1);
        foreach (var side in Sides)
        {
            Railing(mesh, side);
            Mast(sketch, palette, new(side * 36, 1.6f, side < 0 ? 30 : 70), side);
        }
    }

    /// <summary>Posts, two beams, and crosses between them.</summary>
    static void Railing(MeshBuilder mesh, int side)
    {
        const float Step = 20;
        var x = side * 34.4f;
        Track.Wall(mesh, -side, x - side * 0.8f, 6.8f, 8, 0, Street.Block, steel, steel * 1.08f);
        Track.Strip(mesh, x - 0.8f, x + 0.8f, 8, 0, Street.Block, steel * 1.16f, steel * 1.16f);
        Track.Wall(mesh, -side, x - side * 0.4f, 1.6f, 2.6f, 0, Street.Block, steel * 0.8f, steel * 0.86f);
        for (var z = 0f; z < Street.Block; z += Step)
        {
            mesh.Box(new(x, 4.8f, z + 0.8f), new(1.8f, 8.4f, 1.6f), steel, 0, 0.8f, 1.06f);
            if (mesh.Simplified)
                continue;
            foreach (var (from, to) in new[] { (2.4f, 6.9f), (6.9f, 2.4f) })
                mesh.Quad(
                    new(-side, 0, 0), new(x, from - 0.35f, z), new(x, to - 0.35f, z + Step), new(x, to + 0.35f, z + Step),
                    new(x, from + 0.35f, z),
                    steel * 0.9f);
        }
    }

    /// <summary>A slender mast of steel with two lamps and a sign.</summary>
    static void Mast(Sketch sketch, Palette palette, Vector3 place, int side)
    {
        var mesh = sketch.Solid;
        sketch.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 16, 0), new(1.2f, 32, 1.2f), steel, 0, 0.8f, 1.1f);
        mesh.Box(new(0, 30.6f, 0), new(10, 0.9f, 0.9f), steel * 1.1f);
        foreach (var end in Sides)
        {
            mesh.Box(new(end * 4.2f, 29.6f, 0), new(2.6f, 1.2f, 2), palette.Metal);
            mesh.Glow = 0.9f;
            mesh.Box(new(end * 4.2f, 28.8f, 0), new(2, 0.6f, 1.5f), Rgb(0xFFF2B8), 0, 1, 1);
            mesh.Glow = 0;
        }
        mesh.Push(TurnY(180) * Move(0, 20, -0.8f));
        mesh.Sign(Outline.Circle(3.2f, mesh.Simplified ? 8 : 16), 0.5f, palette.Trim);
        mesh.Push(0, 0, 0.55f);
        mesh.Sign(Outline.Circle(2.5f, mesh.Simplified ? 8 : 16), 0, side < 0 ? palette.Accents[2] : palette.Accents[4]);
        mesh.Sign(Outline.Star(1.5f, 0.7f, 5), 0.1f, palette.Trim);
        mesh.Pop();
        mesh.Pop();
        sketch.Pop();
    }

    /// <summary>Low roofs beside the deck, towers behind them.</summary>
    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        var place = seed + side;
        Street.Row(
            mesh, side, 43, dice.Pick<float[]>([40, 40], [26, 28, 26], [32, 48]), width => Roof(mesh, palette, width - 2, place++, dice));
        Street.Row(mesh, side, 80, dice.Pick<float[]>([42, 38], [26, 28, 26]), width =>
        {
            var color = palette.Walls[(place++ * 3 + dice.Below(2)) % palette.Walls.Length];
            HousePlan Plan(float height) => new(width - 1, height, color, color, color, RoofKind.Flat, dice.Seed());
            if (place % 2 == 0)
                GlassTower.Draw(mesh, palette, Plan(dice.Between(90, 190)));
            else
                StepTower.Draw(mesh, palette, Plan(dice.Between(80, 170)));
        });
    }

    static void Roof(MeshBuilder mesh, Palette palette, float width, int place, Dice dice)
    {
        const float Depth = 33;
        var height = dice.Between(-4, 5);
        var wall = palette.Walls[(place * 2 + 21) % palette.Walls.Length];
        mesh.Box(new(width / 2, height - 15, -Depth / 2), new(width, 30, Depth), wall, 0, 0.8f, 1.02f);
        mesh.Box(new(width / 2, height + 0.4f, -Depth / 2), new(width - 2, 0.4f, Depth - 2), Mix(wall, palette.Pavement, 0.6f));
        foreach (var (x, z, wide, deep) in new[]
        {
            (width / 2, -0.6f, width, 1.4f), (0.6f, -Depth / 2, 1.4f, Depth), (width - 0.6f, -Depth / 2, 1.4f, Depth)
        })
            mesh.Box(new(x, height + 0.9f, z), new(wide, 2.6f, deep), Mix(wall, palette.Trim, 0.55f));
        mesh.Push(0, height, 0);
        Rooftops.Draw(mesh, palette, new(width, height, wall, wall, wall, RoofKind.Flat, place), dice);
        mesh.Pop();
    }
}
