/*
 * Draws rows of flat houses in three layers from far to near, each 60 closer, a little lower and
 * stronger in colour. The middle and the sides roll their own dice, and the sides have houses
 * twice as wide. Each house rolls height, width, roof and distance in this order, so one more roll
 * changes all that follow on the same dice.
 */
namespace Art;

/// <summary>Flat layers of far houses, the farthest ones palest.</summary>
public static class Skyline
{
    const int Layers = 3;

    public static void Draw(MeshBuilder mesh, Palette palette, float z, float scale, float foot, int seed)
    {
        var middle = new Dice(seed);
        var sides = new Dice(seed + 1);
        for (var layer = 0; layer < Layers; layer++)
        {
            var depth = layer / (float)Layers;
            var tint = Mix(palette.FarCity, palette.NearCity, 0.28f + 0.3f * depth);
            foreach (var (from, to, dice, step) in new[] { (-620f, 620f, middle, 1f), (-1300, -620, sides, 2f), (620, 1300, sides, 2f) })
                for (var x = from; x < to; x += dice.Between(26, 48) * step)
                {
                    // Houses rise towards x 0, where the factor is 1.45 and the height at most 160
                    // before scaling; at 620 it is about 0.45, for at most 71.
                    var height = (30 + dice.Between(0, 90) * (0.45f + MathF.Exp(-x * x / 60000))) * scale * (1 - 0.25f * depth);
                    mesh.Push(x, foot, z - layer * 60);
                    Tower(mesh, dice.Between(22, 52) * step, height, Mix(palette.FarCity, tint, 0.25f), tint, dice);
                    mesh.Pop();
                }
        }
    }

    static void Tower(MeshBuilder mesh, float width, float height, Vector3 foot, Vector3 top, Dice dice)
    {
        // The wall goes on 70 below its foot, down into the solid part of the haze. Rolls 3 and 4
        // leave the roof flat.
        Face(0, width, -70, height, foot);
        switch (dice.Below(5))
        {
            case 0:
                mesh.Polygon(-Vector3.UnitZ, top, new(0, height, 0), new(width, height, 0), new(width / 2, height + width * 0.7f, 0));
                break;
            case 1:
                Face(width * 0.3f, width * 0.7f, height, height + 14, top);
                break;
            case 2:
                Face(width * 0.47f, width * 0.53f, height, height + 34, top);
                break;
        }

        void Face(float left, float right, float low, float high, Vector3 below) =>
            mesh.Quad(-Vector3.UnitZ, new(left, low, 0), new(right, low, 0), new(right, high, 0), new(left, high, 0), below, top);
    }
}
