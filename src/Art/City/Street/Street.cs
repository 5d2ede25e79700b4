namespace Art;

/// <summary>Blocks of 80 units, which stand one behind the other in any order.</summary>
public static class Street
{
    public const float Block = 80;

    /// <summary>Rails, grass and pavement with its trees and lamps.</summary>
    public static void Floor(Sketch sketch, Palette palette, int seed)
    {
        foreach (var side in Sides)
            Avenue(sketch, palette, side, seed);
        Ground.Draw(sketch.Solid, palette, Block, seed);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 49, Block);
        // the houses on the left stand between sun and pavement
        sketch.Shadow.Shadow(Outline.Rectangle(-52, -49, 0, Block), new(15, 0), 1.72f, 0.3f, 2.5f, palette.Shadow);
        sketch.Shadow.Shadow(Outline.Rectangle(49, 50, 0, Block), new(-1, 0), 1.72f, 0.22f, 3, palette.Shadow);
    }

    static void Avenue(Sketch sketch, Palette palette, int side, int seed)
    {
        // the two sides are staggered
        var shift = side < 0 ? 0 : 40;
        var color = palette.Accents[(seed * 2 + side) % palette.Accents.Length];
        Plants.Tree(sketch, palette, At(38.5f, 8), 1, seed * 5 + side);
        Lamp.Draw(sketch, palette, At(35.2f, 36), -side);
        if ((seed + side / 2) % 2 == 0)
        {
            Plants.Planter(sketch.Solid, palette, At(41, 24));
            Furniture.Cafe(sketch, palette, At(41, 56), color);
        }
        else
        {
            Furniture.Bench(sketch, palette, At(40.5f, 24), side);
            Furniture.PosterColumn(sketch, palette, At(38.5f, 60), color);
        }

        Vector3 At(float x, float z) => new(side * x, 1.6f, (z + shift) % Block);
    }

    /// <summary>Houses on both sides.</summary>
    public static void Houses(Sketch sketch, Palette palette, int seed)
    {
        var dice = new Dice(seed);
        foreach (var side in Sides)
            Row(sketch.Solid, palette, side, 49, dice);
    }

    /// <summary>Houses side by side, so far from the middle.</summary>
    internal static void Row(MeshBuilder mesh, Palette palette, int side, float distance, Dice dice)
    {
        float[] widths = dice.Pick<float[]>([26, 28, 26], [28, 30, 22], [38, 42], [24, 26, 30]);
        var (z, place) = (0f, dice.Below(7));
        foreach (var width in widths)
        {
            var plan = HousePlan.Next(palette, width - 1.5f, place++, dice);
            Face(mesh, side, distance, z, width);
            House.Draw(mesh, palette, plan);
            mesh.Pop();
            z += width;
        }
    }

    /// <summary>Goes to a place beside the street where +z looks at the tracks and x along them; pop it afterwards.</summary>
    internal static void Face(MeshBuilder mesh, int side, float distance, float z, float width) =>
        mesh.Push(TurnY(side * -90) * Move(side * distance, 1.5f, side < 0 ? z + width : z));
}
