namespace Art;

/// <summary>Blocks of 80 units, which stand one behind the other in any order.</summary>
public static class Street
{
    public const float Block = 80;

    /// <summary>Rails, grass and pavement.</summary>
    public static void Floor(Sketch sketch, Palette palette, int seed)
    {
        Ground.Draw(sketch.Solid, palette, Block, seed);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 49, Block);
        // the houses on the left stand between sun and pavement
        sketch.Shadow.Shadow(Outline.Rectangle(-52, -49, 0, Block), new(15, 0), 1.72f, 0.3f, 2.5f, palette.Shadow);
        sketch.Shadow.Shadow(Outline.Rectangle(49, 50, 0, Block), new(-1, 0), 1.72f, 0.22f, 3, palette.Shadow);
    }

    /// <summary>Houses, trees and lamps on both sides.</summary>
    public static void Houses(Sketch sketch, Palette palette, int seed)
    {
        var dice = new Dice(seed);
        foreach (var side in Sides)
        {
            Row(sketch.Solid, palette, side, dice);
            var first = side < 0 ? 14 : 44;
            Plants.Tree(sketch, palette, new(side * 38.5f, 1.6f, first), 1, dice.Seed());
            Lamp.Draw(sketch, palette, new(side * 35.2f, 1.6f, (first + 30) % Block), -side);
            Plants.Planter(sketch.Solid, palette, new(side * 41, 1.6f, (first + 13) % Block));
        }
    }

    static void Row(MeshBuilder mesh, Palette palette, int side, Dice dice)
    {
        float[] widths = dice.Pick<float[]>([26, 28, 26], [28, 30, 22], [38, 42], [24, 26, 30]);
        var (z, place) = (0f, dice.Below(7));
        foreach (var width in widths)
        {
            var plan = HousePlan.Next(palette, width - 1.5f, place++, dice);
            mesh.Push(side < 0 ? TurnY(90) * Move(-49, 1.5f, z + width) : TurnY(-90) * Move(49, 1.5f, z));
            House.Draw(mesh, palette, plan);
            mesh.Pop();
            z += width;
        }
    }
}
