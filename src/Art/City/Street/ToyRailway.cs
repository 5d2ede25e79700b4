/*
 * Draws one block of street as a playroom. Floor lays the ground, then mats, toys and their
 * shadows on both sides; Houses sets a row of block castles on one side and borrows the hill of
 * SugarHills for the background. Colors is the palette made for it, but both methods work with the
 * one they are handed.
 */
namespace Art;

/// <summary>Blocks of the toy land: wooden strips between the lanes, a soft mat, and castles of building blocks.</summary>
public static class ToyRailway
{
    /// <summary>
    /// Built once; whatever is not set here keeps its value from Palette.Candy. Floor reads Walls
    /// and Accents up to index 4, so both need at least five entries.
    /// </summary>
    public static Palette Colors { get; } = Palette.Candy with
    {
        Walls = [Rgb(0xFF9FBC), Rgb(0x8FE0C6), Rgb(0xFFDE9A), Rgb(0xA9D4F8), Rgb(0xCDB2F2), Rgb(0xFFBE94)],
        Strip = Rgb(0xFFE2B8),
        StripShade = Rgb(0xFAD2A2),
        Strips = StripKind.Planks,
        Bed = Rgb(0xD9C6EA),
        Sleeper = Rgb(0xE8849C),
        Rail = Rgb(0x8A78C8),
        Pavement = Rgb(0xB6ECD8),
        PavementShade = Rgb(0xFFD0DF),
    };

    public static void Floor(Sketch sketch, Palette palette)
    {
        var mesh = sketch.Solid;
        Ground.Draw(mesh, palette, Street.Block, 1);
        foreach (var side in Sides)
        {
            Mat(mesh, palette, side);
            Toys.Rings(sketch, palette, Street.Beside(side, 39, 10), 1);
            Toys.Pinwheel(
                sketch, palette, Street.Beside(side, 36.6f, 34), palette.Accents[side < 0 ? 0 : 2], palette.Accents[side < 0 ? 4 : 1]);
            // The two cubes and their shadow stay together on the right side too, because all
            // three wrap around: 56, 65 and 62 become 16, 25 and 22.
            Toys.Cube(mesh, palette, Street.Beside(side, 41, 56), 7, palette.Walls[side < 0 ? 3 : 0], 24);
            Toys.Cube(mesh, palette, Street.Beside(side, 40, 65), 6, palette.Walls[side < 0 ? 2 : 4], -16);
            sketch.Shadow.GroundDisc(Street.Beside(side, 43, 62) + new Vector3(1, 0.12f, 1), 9, palette.Shadow, 0.32f, 12, 0.5f);
        }
        Street.Shade(sketch, palette);
    }

    /// <summary>Soft squares in two colours.</summary>
    static void Mat(MeshBuilder mesh, Palette palette, int side)
    {
        const float Square = 10;
        for (var i = 0; i < 2; i++)
            for (var z = 0f; z < Street.Block; z += Square)
            {
                // Eight squares fit into a block, an even number, so the pattern runs on unbroken
                // into the next one.
                var color = ((int)(z / Square) + i) % 2 == 0 ? palette.Pavement : palette.PavementShade;
                var near = 33.6f + i * 9;
                var far = 42.6f + i * 9;
                mesh.Tile(side * near, side * far, 1.6f, z, z + Square, color, color * 0.92f);
            }
    }

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        Street.Row(mesh, side, 51, dice.Pick<float[]>([40, 40], [28, 24, 28], [34, 46]), width =>
        {
            // One unit stays free at each end of the plot, so neighbouring castles stand 2 apart.
            mesh.Push(1, 0, 0);
            BlockHouse.Draw(mesh, palette, width - 2, 1 + dice.Below(3), dice.Seed());
            mesh.Pop();
        });
        // Comes after the castles, so the hill depends on how many draws they took from the dice.
        SugarHills.Hill(mesh, palette, side, dice);
    }
}
