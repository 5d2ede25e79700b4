namespace Art;

/// <summary>Blocks of the river city: water on both sides, boats, and houses on the far banks.</summary>
public static class Riverside
{
    public static void Floor(Sketch sketch, Palette palette, int seed)
    {
        Ground.Draw(sketch.Solid, palette, Street.Block, seed);
        Canal.Draw(sketch.Solid, palette, Street.Block, seed);
        var dice = new Dice(seed);
        foreach (var side in Sides)
        {
            // the two sides are staggered
            var shift = side < 0 ? 0 : 40;
            Lamp.Draw(sketch, palette, new(side * 33, 1.6f, (30 + shift) % Street.Block), -side);
            Plants.Tree(sketch, palette, new(side * 67.5f, 1.6f, (8 + shift) % Street.Block), 1.05f, dice.Seed() % 999);
            Plants.Palm(sketch, palette, new(side * 67, 1.6f, (50 + shift) % Street.Block), 1, dice.Seed() % 999);
            if ((seed + side / 2) % 2 == 0)
                Boat.Draw(
                    sketch.Solid, new(side * dice.Between(42, 47), Canal.Water, (62 + shift) % Street.Block), side * 5, dice.Pick(palette.Accents),
                    dice.Pick(palette.Accents), dice.Seed());
        }
    }

    public static void Houses(Sketch sketch, Palette palette, int seed)
    {
        var dice = new Dice(seed);
        foreach (var side in Sides)
        {
            Street.Row(sketch.Solid, palette, side, Canal.Houses, dice);
            var z = side < 0 ? 18 : 54;
            if (seed % 3 == 0 == side > 0)
            {
                sketch.Solid.Push(side * 78, 1.6f, (z + 52) % Street.Block);
                Stupa.Draw(sketch.Solid, palette);
                sketch.Solid.Pop();
            }
            Turned(sketch.Solid, side, 60, z, 22, () =>
                StiltHouse.Draw(sketch.Solid, palette, 22, dice.Pick(palette.Walls), dice.Pick(palette.Roofs), dice.Pick(palette.Accents)));
            Turned(sketch.Solid, side, 67, (z + 34) % 66, 14, () => Stall.Draw(sketch.Solid, palette, dice.Pick(palette.Accents), dice.Seed()));
        }
    }

    /// <summary>Turns what looks towards +z to the street.</summary>
    static void Turned(MeshBuilder mesh, int side, float distance, float z, float width, Action draw)
    {
        Street.Face(mesh, side, distance, z, width);
        draw();
        mesh.Pop();
    }
}
