/*
 * Draws one block of a railway yard. Floor lays the ground and, on each side, a siding with its
 * mast, wire, shadow and bushes. Houses then fills one side from the street outwards: wagons on
 * the siding, a row of halls or a signal box, and plain roofs far behind. Siding and Halls keep
 * the two methods in line, as both place things by them. One dice runs through all of Houses, so
 * the order of its steps shapes the result.
 */
namespace Art;

/// <summary>Blocks of the yard where trains rest: sidings, masts and brick halls under a wide sky.</summary>
public static class TrainYard
{
    /// <summary>
    /// Distance from the middle of the street to the middle of the siding. The mast's arm and wire
    /// are measured to fit it, so they must move along with it.
    /// </summary>
    const float Siding = 46;
    /// <summary>
    /// Where the pavement ends, the fronts of the halls stand and the ground of Beyond begins.
    /// </summary>
    const float Halls = 74;

    /// <summary>
    /// Built once; whatever is not set here keeps its value from Palette.Paris.
    /// </summary>
    public static Palette Colors { get; } = Palette.Paris with
    {
        Walls = [Rgb(0xE0765A), Rgb(0xF2B56E), Rgb(0x5FB0B8), Rgb(0xD9925F)],
        Roofs = [Rgb(0x4F86B8), Rgb(0x7A6AB0), Rgb(0x3F9C92)],
        Strip = Rgb(0xEFCB8C),
        StripShade = Rgb(0xE3BA78),
        Strips = StripKind.Gravel,
        Pavement = Rgb(0xE9C98F),
        PavementShade = Rgb(0xE4C186),
    };

    public static void Floor(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        Ground.Draw(mesh, palette, Street.Block, 1);
        Ground.Pavement(mesh, palette, 33.6f, Halls, Street.Block);
        foreach (var side in Sides)
        {
            // Lifted onto the pavement at 1.6. The highest sleeper tiles then lie at 1.76, just
            // below the wagons' shadow at 1.78.
            Track.Draw(mesh, palette, side * Siding, 0, Street.Block, side + 3, 1.62f);
            Mast(sketch, palette, new(side * 36, 1.6f, side < 0 ? 20 : 60), side);
            // below the wagons, and a little beside them
            sketch.Shadow.Shadow(
                Outline.Rectangle(side * Siding - 5, side * Siding + 6, 0, Street.Block), new(6, 0), 1.78f, 0.3f, 2.5f, palette.Shadow);
            Bushes(mesh, palette, side);
        }
    }

    static void Bushes(MeshBuilder mesh, Palette palette, int side)
    {
        // Two staggered lines at 61 and 66 from the middle, with larger bushes in the nearer one.
        for (var i = 0; i < 4; i++)
            mesh.Bud(
                Street.Beside(side, 61 + i % 2 * 5, 6 + i * 19), new(3.2f - i % 2, 2.6f, 3), palette.LeafFoot, palette.LeafTop);
    }

    /// <summary>Carries the wires: an arm over the siding with two white knobs.</summary>
    static void Mast(Sketch sketch, Palette palette, Vector3 place, int side)
    {
        var mesh = sketch.Solid;
        var iron = Mix(palette.Metal, Rgb(0x2BA6A0), 0.45f);
        sketch.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 20, 0), new(1.5f, 40, 1.5f), iron, 0.2f, 0.8f, 1.1f);
        // Reaches from 1 behind the mast to 17 beyond it, which is 35 to 53 from the middle of the
        // street and so spans the siding.
        mesh.Box(new(side * 8, 37, 0), new(18, 1, 1), iron * 1.1f);
        mesh.Quad(-Vector3.UnitZ, new(0, 28, 0), new(0, 29.6f, 0), new(side * 13, 36.6f, 0), new(side * 11.4f, 36.6f, 0), iron);
        foreach (var x in new[] { 6f, 14 })
            mesh.Box(new(side * x, 35, 0), new(1.2f, 3, 1.2f), palette.Trim, 0.3f);
        mesh.Box(new(0, 1, 0), new(3.4f, 2, 3.4f), palette.Kerb, 0.3f);
        // The wire hangs just below the knobs and above the siding, as 36 + 10 is 46. Taking off
        // the mast's z makes it run from 0 to 80 in the block, so wires of neighbouring blocks
        // meet; for a mast at 60 that is -60 to 20.
        Track.Strip(mesh, side * 10 - 0.16f, side * 10 + 0.16f, 33.4f, -place.Z, Street.Block - place.Z, iron, iron);
        sketch.Pop();
        // This outline already contains the mast's place, so it is drawn after the pop.
        sketch.Shadow.Shadow(
            Outline.Rectangle(place.X - 0.7f, place.X + 0.7f, place.Z - 0.7f, place.Z + 0.7f), new(14, 13), 1.74f, 0.3f, 0.8f,
            palette.Shadow);
    }

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        var z = dice.Between(2, 14);
        for (var i = 0; i < 2; i++, z += Wagon.Length + 2)
        {
            // The first wagon is always there. A skipped second one draws no colour or load from
            // the dice, which changes all that comes later.
            if (i == 1 && dice.OneIn(3))
                continue;
            mesh.Push(side * Siding, 1.6f, z);
            Wagon.Draw(
                mesh, dice.Pick(Rgb(0x3F6FE0), Rgb(0x1FA7A0), Rgb(0xF29A1F), Rgb(0x8A6AD0), Rgb(0x5FAE5A)), dice.Below(3), dice.Below(9));
            mesh.Pop();
        }
        var place = seed;
        // Each set of widths adds up to the 80 of a block. Only the plot of 32 is narrow enough
        // for a signal box.
        Street.Row(mesh, side, Halls, dice.Pick<float[]>([48, 32], [34, 46], [80]), width =>
        {
            // Steps of three through the walls give neighbours different colours: with four walls
            // and seed 0 the first two halls take 0 and 3.
            var plan = new HousePlan(
                width - 3, dice.Between(26, 36), palette.Walls[place++ * 3 % palette.Walls.Length], dice.Pick(palette.Roofs),
                dice.Pick(palette.Accents),
                RoofKind.Flat, dice.Seed());
            if (width < 33)
                SignalBox(mesh, palette, plan);
            else
                Shed.Draw(mesh, palette, plan);
        });
        Beyond(mesh, palette, side, dice);
    }

    /// <summary>Low roofs behind the halls, for those who fly over them.</summary>
    static void Beyond(MeshBuilder mesh, Palette palette, int side, Dice dice)
    {
        const float Depth = 52;
        mesh.Tile(side * Halls, side * 300, 0.8f, 0, Street.Block, palette.PavementShade);
        for (var row = 0; row < 3; row++)
            for (var z = 3f; z < Street.Block; z += 40)
            {
                // Rows are 52 deep with gaps of 10, so they cover 122 to 174, 184 to 236 and 246
                // to 298, and end just inside the ground tile at 300.
                var x = side * (148 + row * (Depth + 10));
                var height = dice.Between(12, 26);
                mesh.Box(new(x, height / 2, z + 17), new(Depth, height, 34), dice.Pick(palette.Walls), 0, 0.8f);
                mesh.Tile(x - Depth / 2, x + Depth / 2, height + 0.2f, z, z + 34, dice.Pick(palette.Roofs));
            }
    }

    /// <summary>A narrow house with a glass room on top, beside a water tower.</summary>
    static void SignalBox(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        // Of the plan only the colours are used; all sizes are fixed for the narrow plot.
        mesh.Box(new(8, 11, -6), new(13, 22, 12), plan.Wall, 0.5f, 0.8f, 1.04f);
        mesh.Box(new(8, 28, -6), new(16, 12, 14), palette.Trim, 0.5f, 0.86f, 1.03f);
        mesh.Panel(1.4f, 14.6f, 24.6f, 32.6f, 1.2f, palette.GlassFoot, palette.GlassTop);
        // The turns set the same kind of glass on the two side walls. Each stands 0.2 outside its
        // wall and runs between z -12 and -1; the back gets none.
        mesh.Push(TurnY(90) * Move(16.2f, 0, 0));
        mesh.Panel(1, 12, 24.6f, 32.6f, 0, palette.GlassFoot, palette.GlassTop);
        mesh.Pop();
        mesh.Push(TurnY(-90) * Move(-0.2f, 0, -12));
        mesh.Panel(0, 11, 24.6f, 32.6f, 0, palette.GlassFoot, palette.GlassTop);
        mesh.Pop();
        mesh.Box(new(8, 35, -6), new(19, 2, 17), plan.Roof, 0.6f);
        // Stretched first and moved afterwards, so that the 23 to the side is not stretched as
        // well.
        mesh.Push(Stretch(1.4f, 1.9f, 1.4f) * Move(23, 0, -9));
        Rooftops.WaterTower(mesh, palette, default, plan.Accent);
        mesh.Pop();
    }
}
