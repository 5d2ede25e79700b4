namespace Art;

/// <summary>Blocks of the old passages: golden arches on both sides, marble between the lanes, clipped trees in tubs.</summary>
public static class Arcades
{
    public static Palette Colors { get; } = Palette.Paris with
    {
        Walls = [Rgb(0xF7CC88), Rgb(0xF2B878), Rgb(0xFFDDA6), Rgb(0xF0A880)],
        Roofs = [Rgb(0x3FB0A4), Rgb(0x4F9FBE), Rgb(0x5FBF9C)],
        Strip = Rgb(0xFFF0DA),
        StripShade = Rgb(0xE2926E),
        Strips = StripKind.Tiles,
        Pavement = Rgb(0xF7DEBC),
        PavementShade = Rgb(0xE9B796),
    };

    public static void Floor(Sketch sketch, Palette palette)
    {
        Ground.Draw(sketch.Solid, palette, Street.Block, 1);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 49, Street.Block);
        foreach (var side in Sides)
        {
            Tub(sketch, palette, Street.Beside(side, 37.5f, 6));
            Tub(sketch, palette, Street.Beside(side, 37.5f, 46));
            Lamp.Draw(sketch, palette, Street.Beside(side, 35.2f, 26), -side);
        }
        People.Shade(sketch, palette, 49);
        Street.Shade(sketch, palette);
    }

    /// <summary>Two green balls on one stem.</summary>
    static void Tub(Sketch sketch, Palette palette, Vector3 place)
    {
        var mesh = sketch.Solid;
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 2.4f, 0), new(5, 4.8f, 5), Rgb(0x3F8FD0), 0.4f, 0.8f, 1.05f);
        mesh.Box(new(0, 8, 0), new(0.9f, 8, 0.9f), palette.Trunk);
        mesh.Puff(new(0, 9.6f, 0), new(4.2f, 3.9f, 4.2f), palette.LeafFoot, palette.LeafTop, 3, 0.04f);
        mesh.Puff(new(0, 16.2f, 0), new(3, 2.9f, 3), palette.LeafFoot, palette.LeafTop, 4, 0.04f);
        mesh.Pop();
        sketch.Shadow.GroundDisc(place + new Vector3(3, 0.14f, 3), 6, palette.Shadow, 0.34f, 12, 0.5f);
    }

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        var place = seed;
        Street.Row(mesh, side, 49, dice.Pick<float[]>([38, 42], [26, 28, 26], [50, 30]), width =>
        {
            var height = 26 + 13 * (1 + dice.Below(3)) + 3;
            ArcadeHouse.Draw(mesh, palette, new(
                width - 1, height, palette.Walls[place++ * 3 % palette.Walls.Length], dice.Pick(palette.Roofs), dice.Pick(palette.Accents),
                RoofKind.Flat, dice.Seed()));
        });
        Furniture.PosterColumn(mesh, palette, Street.Beside(side, 41, 68), dice.Pick(palette.Accents));
        People.Gather(mesh, palette, side, 49, seed);
    }
}
