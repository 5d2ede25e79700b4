/*
 * Draws one block of street in sweets. Floor lays ground, pavement, sweets and shadows for both
 * sides at once, while Houses fills a single side with a hill and a row of cakes and houses. Side
 * and seed fix the dice, which the hill uses first and the row after it, so one more draw in
 * either changes what follows.
 */
namespace Art;

/// <summary>Blocks of the candy land: biscuit houses before hills of icing.</summary>
public static class SugarHills
{
    public static void Floor(Sketch sketch, Palette palette)
    {
        Ground.Draw(sketch.Solid, palette, Street.Block, 1);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 51, Street.Block);
        // Beside moves the right side on by 40 and wraps at 80: the lollipop at 10 goes to 50, the
        // cotton at 50 to 10. The palette needs at least four accents.
        foreach (var side in Sides)
        {
            var color = side < 0 ? palette.Accents[0] : palette.Accents[2];
            var second = side < 0 ? palette.Trim : palette.Trim;
            Sweets.Lollipop(sketch, palette, Street.Beside(side, 38.5f, 10), 1, color, second);
            Sweets.Cotton(sketch, palette, Street.Beside(side, 41, 50), 0.95f, palette.LeafFoot, palette.LeafTop, side + 5);
            Sweets.Jelly(sketch.Solid, Street.Beside(side, 39, 30), 3.4f, 5, side < 0 ? palette.Accents[1] : palette.Accents[3]);
            sketch.Shadow.GroundDisc(Street.Beside(side, 40, 31) + new Vector3(1, 0.12f, 1), 5, palette.Shadow, 0.34f, 10, 0.5f);
        }
        Street.Shade(sketch, palette);
    }

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        Hill(mesh, palette, side, dice);
        var place = seed;
        // Each set of widths adds up to 80, the length of a block, so rows of neighbouring blocks
        // meet without gap or overlap.
        Street.Row(mesh, side, 51, dice.Pick<float[]>([28, 26, 26], [26, 28, 26]), width =>
        {
            var wall = palette.Walls[(place * 3 + dice.Below(2)) % palette.Walls.Length];
            var roof = dice.Pick(palette.Roofs);
            var accent = palette.Accents[place * 2 % palette.Accents.Length];
            // Row puts the origin at a front corner of the plot. The round cakes are built around
            // their middle, so it moves half a width in and back; the default case undoes this for
            // houses built from the corner.
            mesh.Push(width / 2, 0, -width / 2);
            // Counts up only after wall and accent have used the number. Seed 5 gives a muffin, a
            // house and a layer cake.
            switch (place++ % 4)
            {
                case 1:
                    CakeHouse.Muffin(mesh, palette, width * 0.45f, dice.Between(24, 32), accent, Mix(roof, palette.Trim, 0.5f));
                    break;
                case 3:
                    CakeHouse.Layers(mesh, palette, width * 0.47f, 3, wall, palette.Trim, dice.Seed());
                    break;
                default:
                    mesh.Push(-width / 2, 0, width / 2);
                    var height = HousePlan.ShopHeight + HousePlan.Floor * (1 + dice.Below(3)) + 5;
                    SweetHouse.Draw(mesh, palette, new(width - 2, height, wall, roof, accent, RoofKind.Mansard, dice.Seed()));
                    mesh.Pop();
                    break;
            }
            mesh.Pop();
        });
    }

    /// <summary>A round hill behind the houses with icing on top.</summary>
    internal static void Hill(MeshBuilder mesh, Palette palette, int side, Dice dice)
    {
        // With its middle at 118, the hill's near edge lies between 60 and 74, behind the fronts
        // at 51.
        var radius = dice.Between(44, 58);
        var height = dice.Between(70, 120);
        var color = dice.Pick(palette.Strip, Rgb(0xFFB7CC), Rgb(0xD9C2F5));
        mesh.Push(side * 118, 0, dice.Between(20, 60));
        mesh.Lathe(
            mesh.Simplified ? 8 : 14, color, 0.8f, 1.05f, false,
            (radius, 0), (radius * 0.9f, height * 0.4f), (radius * 0.66f, height * 0.74f), (radius * 0.66f, height * 0.74f));
        // The icing starts lower and a little wider than the hill's open upper edge and so covers
        // it: at height 100 it begins at 70, where the hill ends at 74.
        mesh.Lathe(
            mesh.Simplified ? 8 : 14, palette.Trim, 0.96f, 1.02f, false,
            (radius * 0.7f, height * 0.7f), (radius * 0.62f, height * 0.82f), (radius * 0.36f, height * 0.96f), (0, height));
        mesh.Pop();
    }
}
