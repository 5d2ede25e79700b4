namespace Art;

/// <summary>Blocks of the river city: water on both sides, boats, and houses on the far banks.</summary>
public static class Riverside
{
    public static void Floor(Sketch sketch, Palette palette)
    {
        Ground.Draw(sketch.Solid, palette, Street.Block, 1);
        Canal.Draw(sketch.Solid, palette, Street.Block, 1);
        Canal.Shore(sketch.Solid, palette, Canal.Quay + 1.6f);
        foreach (var side in Sides)
        {
            // the two sides are staggered
            var shift = side < 0 ? 0 : 40;
            Lamp.Draw(sketch, palette, new(side * 33, 1.6f, (30 + shift) % Street.Block), side);
            Plants.Tree(sketch, palette, new(side * 67.5f, 1.6f, (8 + shift) % Street.Block), 1.05f, side + 5);
            Plants.Palm(sketch, palette, new(side * 67, 1.6f, (50 + shift) % Street.Block), 1, side + 7);
        }
    }

    /// <summary>Houses, a house in the water and a stall on one side, here a temple, there a boat.</summary>
    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        Street.Row(mesh, palette, side, Canal.Houses, dice);
        var z = side < 0 ? 18 : 54;
        Turned(mesh, side, 60, z, 22, () =>
            StiltHouse.Draw(mesh, palette, 22, dice.Pick(palette.Walls), dice.Pick(palette.Roofs), dice.Pick(palette.Accents)));
        Turned(mesh, side, 67, (z + 34) % 66, 14, () => Stall.Draw(mesh, palette, dice.Pick(palette.Accents), dice.Seed()));
        if (seed % 2 == 0)
        {
            mesh.Push(side * 78, 1.6f, (z + 52) % Street.Block);
            Stupa.Draw(mesh, palette);
            mesh.Pop();
        }
        else
            Boat.Draw(
                mesh, new(side * dice.Between(41, 46), Canal.Water, (z + 46) % Street.Block), side * 5, dice.Pick(palette.Accents),
                dice.Pick(palette.Accents), dice.Seed());
    }

    /// <summary>Turns what looks towards +z to the street.</summary>
    static void Turned(MeshBuilder mesh, int side, float distance, float z, float width, Action draw)
    {
        Street.Face(mesh, side, distance, z, width);
        draw();
        mesh.Pop();
    }
}
