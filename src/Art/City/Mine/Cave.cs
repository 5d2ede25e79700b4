namespace Art;

/// <summary>Blocks of the mine, 156 long, with the light of its torches and crystals in the colours.</summary>
public static class Cave
{
    public const float Block = 156;
    const float LampStep = Block / 3;
    const int Rings = 13;
    const int Corners = 15;
    static readonly Palette palette = Palette.Paris with
    {
        Bed = Rgb(0x7C6AA8),
        Sleeper = Rgb(0x8A5E54),
        Rail = Rgb(0x6F74A8),
        RailTop = Rgb(0xC9D2FF),
    };

    /// <param name="neighbour">The seed of the blocks before and behind it.</param>
    /// <param name="rise">How much higher its end is than its beginning. What stands in it stands upright.</param>
    public static void Draw(Sketch sketch, int seed, int neighbour, float rise = 0)
    {
        var mesh = sketch.Solid;
        var lights = new List<MineLight>();
        var slope = Matrix4x4.Identity with { M32 = rise / Block };
        mesh.Push(slope);
        sketch.Glow.Push(slope);
        var beside = new List<MineLight>();
        var unseen = new Sketch(simplified: true);
        for (var i = 0; i < 3; i++)
        {
            Lamps(sketch, lights, i, seed);
            Lamps(unseen, beside, i, neighbour);
        }
        // neighbours shine over the borders of the block
        var all = new[] { -Block, Block }
            .SelectMany(z => beside.Select(light => light with { Place = light.Place + new Vector3(0, 0, z) }))
            .Concat(lights)
            .ToList();

        mesh.Bake = (point, normal, color) =>
            MineLight.Shine(all, point with { Y = point.Y - point.Z * rise / Block }, normal, color);
        mesh.Glow = 1;
        foreach (var lane in new[] { -20, 0, 20 })
            Track.Draw(mesh, palette, lane, 0, Block, seed + lane);
        Floor(mesh, new(seed));
        Rock(mesh, seed);
        foreach (var z in new[] { Block / 4, Block * 3 / 4 })
            Timber(mesh, z);
        Boulders(mesh, new(seed + 1));
        mesh.Glow = 0;
        mesh.Bake = null;
        mesh.Pop();
        sketch.Glow.Pop();
    }

    static void Lamps(Sketch sketch, List<MineLight> lights, int place, int seed)
    {
        var dice = new Dice(seed * 31 + place);
        var side = (place + seed) % 2 == 0 ? 1 : -1;
        var z = 20 + place * LampStep;
        var torch = new Vector3(side * 29.4f, 19, z);
        Torch.Draw(sketch, torch, side);
        lights.Add(new(torch + new Vector3(-side * 3, 4, -3), new(1.6f, 0.86f, 0.36f), 19));
        Cluster(-side * dice.Between(32.5f, 34.5f), z + 6, dice.Between(15, 22), 1.15f, 15);
        if (dice.OneIn(2))
            Cluster(side * 33, z + 26, 10, 0.9f, 12);
        CaveWalls.Crystals(sketch, lights, side, z + 8, dice);
        if (place == 1)
            CaveWalls.Gallery(sketch, lights, -side, z + 23);

        void Cluster(float x, float along, float size, float strength, float reach)
        {
            var color = dice.Pick(Crystal.Colors);
            var inwards = -MathF.Sign(x);
            Crystal.Draw(sketch.Solid, new(x, 0, along), size, color, inwards * 1.6f, dice.Seed());
            sketch.Glow.FacingDisc(new(x + inwards * size * 0.12f, size * 0.45f, along - size * 0.5f), size * 0.95f, color, 0.42f, 18);
            lights.Add(new(new(x + inwards * 5, size * 0.5f, along - 5), color * strength, reach));
        }
    }

    static void Floor(MeshBuilder mesh, Dice dice)
    {
        foreach (var (x, half) in new[] { (-32f, 5f), (-10, 3), (10, 3), (32, 5) })
            for (var z = 0f; z < Block; z += 12)
                foreach (var side in Sides)
                    mesh.Tile(x, x + side * half, 0.3f, z, z + 12, Rgb(0x6B5596) * dice.Between(0.92f, 1.04f));
    }

    /// <summary>A rough vault: an arch whose corners are moved a little. All blocks begin and end with the same ring.</summary>
    static void Rock(MeshBuilder mesh, int seed)
    {
        var shifts = new Vector3[Corners, Rings + 1];
        for (var j = 0; j <= Rings; j++)
        {
            var dice = new Dice(j is 0 or Rings ? 0 : seed * 99 + j);
            for (var i = 0; i < Corners; i++)
                shifts[i, j] = new(dice.Between(-0.5f, 0.5f), dice.Between(-0.5f, 0.5f), dice.Between(-0.5f, 0.5f));
        }
        mesh.Surface(
            Corners, Rings + 1, closed: false,
            (i, j) =>
            {
                var way = i / (Corners - 1f) * MathF.PI;
                var shift = shifts[i, j];
                var foot = i is 0 or Corners - 1;
                var x = MathF.Cos(way);
                var y = MathF.Sin(way);
                return new(
                    MathF.Sign(x) * MathF.Pow(MathF.Abs(x), 0.62f) * 37 + shift.X * (foot ? 2 : 7),
                    foot ? -1 : MathF.Pow(y, 0.75f) * 60 + shift.Y * 8,
                    j * Block / Rings + shift.Z * (j is 0 or Rings ? 0 : 5));
            },
            (i, j) => Rgb(0x7A62AE) * (1 + 0.3f * shifts[i, j].X),
            flat: true);
    }

    static void Timber(MeshBuilder mesh, float z)
    {
        var wood = Rgb(0xB9784F);
        foreach (var side in Sides)
        {
            mesh.Push(TurnZ(side * 4) * Move(side * 31, 21, z));
            mesh.Box(Vector3.Zero, new(4, 44, 4), wood, 0.6f);
            mesh.Pop();
            mesh.Push(TurnZ(side * 45) * Move(side * 24.5f, 37, z - 0.2f));
            mesh.Box(Vector3.Zero, new(2.8f, 15, 2.8f), wood * 0.9f, 0.4f);
            mesh.Pop();
            mesh.Box(new(side * 29, 43.5f, z - 2.5f), new(3, 3, 0.6f), Rgb(0x8F8AB8), 0.2f);
        }
        mesh.Box(new(0, 43.5f, z), new(70, 4.6f, 4.6f), wood * 1.05f, 0.7f);
    }

    static void Boulders(MeshBuilder mesh, Dice dice)
    {
        for (var i = 0; i < 6; i++)
            mesh.Puff(
                new((i % 2 == 0 ? 1 : -1) * dice.Between(33, 35), 1, 12 + i * 24),
                new(dice.Between(3, 5), dice.Between(2.5f, 4.5f), dice.Between(3, 5)), Rgb(0x5A4788), Rgb(0x9A82CE), i, 0.18f);
    }
}
