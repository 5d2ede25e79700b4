namespace Art;

/// <summary>Blocks of 80 units, which stand one behind the other in any order.</summary>
public static class Street
{
    public const float Block = 80;

    /// <summary>Rails, grass, and pavement with its trees and lamps.</summary>
    public static void Floor(Sketch sketch, Palette palette)
    {
        Ground.Draw(sketch.Solid, palette, Block, 1);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 49, Block);
        foreach (var side in Sides)
        {
            Plants.Tree(sketch, palette, Beside(side, 40, 8), 1, side + 5);
            Lamp.Draw(sketch, palette, Beside(side, 35.2f, 36), -side);
            foreach (var z in new[] { 24, 58 })
                sketch.Shadow.GroundDisc(Beside(side, 40, z) + new Vector3(2, 0.12f, 2), 5.4f, palette.Shadow, 0.36f, 10, 0.5f);
        }
        People.Shade(sketch, palette, 49);
        Shade(sketch, palette);
    }

    /// <summary>The houses on the left stand between sun and pavement.</summary>
    internal static void Shade(Sketch sketch, Palette palette)
    {
        sketch.Shadow.Shadow(Outline.Rectangle(-52, -49, 0, Block), new(15, 0), 1.72f, 0.3f, 2.5f, palette.Shadow);
        sketch.Shadow.Shadow(Outline.Rectangle(49, 50, 0, Block), new(-1, 0), 1.72f, 0.22f, 3, palette.Shadow);
    }

    /// <summary>Houses on one side, and what stands before them.</summary>
    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = DiceOf(side, seed);
        Row(mesh, palette, side, 49, dice);
        var color = dice.Pick(palette.Accents);
        if (seed % 2 == 0)
            Furniture.Cafe(mesh, palette, Beside(side, 41, 58), color);
        else
            Furniture.PosterColumn(mesh, palette, Beside(side, 39, 58), color);
        if (dice.OneIn(2))
            Furniture.Bench(mesh, palette, Beside(side, 40.5f, 24), side);
        else
            Plants.Planter(mesh, palette, Beside(side, 41, 24));
        People.Gather(mesh, palette, side, 49, seed);
    }

    /// <summary>What is drawn by lot on one side of a block.</summary>
    internal static Dice DiceOf(int side, int seed) => new(seed * 2 + (side + 1) / 2);

    /// <summary>A place on the pavement; the two sides are staggered.</summary>
    internal static Vector3 Beside(int side, float x, float z) => new(side * x, 1.6f, side < 0 ? z : (z + 40) % Block);

    /// <summary>Houses side by side, so far from the middle.</summary>
    internal static void Row(MeshBuilder mesh, Palette palette, int side, float distance, Dice dice)
    {
        var widths = dice.Pick<float[]>([26, 28, 26], [28, 30, 22], [38, 42], [24, 26, 30]);
        var place = dice.Below(7);
        Row(mesh, side, distance, widths, width => House.Draw(mesh, palette, HousePlan.Next(palette, width - 1.5f, place++, dice)));
    }

    /// <summary>Draws one after the other along the street, each looking towards +z from x 0 to its width.</summary>
    internal static void Row(MeshBuilder mesh, int side, float distance, float[] widths, Action<float> draw)
    {
        var z = 0f;
        foreach (var width in widths)
        {
            Face(mesh, side, distance, z, width);
            draw(width);
            mesh.Pop();
            z += width;
        }
    }

    /// <summary>Goes to a place beside the street where +z looks at the tracks and x along them; pop it afterwards.</summary>
    internal static void Face(MeshBuilder mesh, int side, float distance, float z, float width) =>
        mesh.Push(TurnY(side * -90) * Move(side * distance, 1.5f, side < 0 ? z + width : z));
}
