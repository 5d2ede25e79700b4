/*
 * Adds clouds and balloons to a mesh that belongs to the caller. A cloud takes its chances from a
 * seed, while a balloon depends only on its arguments. The sky models call both and wrap the
 * result.
 */
namespace Art;

/// <summary>Clouds and balloons. Far things keep their raw colours: no light, no fog, no bend.</summary>
public static class Clouds
{
    /// <summary>Six smooth, squashed balls in a row.</summary>
    public static void Draw(MeshBuilder mesh, Palette palette, Vector3 place, float size, int seed)
    {
        var dice = new Dice(seed);
        for (var i = 0; i < 6; i++)
        {
            var aside = (i - 2.5f) / 2.5f;
            // The row swells in the middle: aside runs from -1 to 1, so the end balls get 0.45 of
            // the radius and the middle two 0.978, before chance adds or takes up to a fifth.
            var radius = (1 - 0.55f * aside * aside) * dice.Between(0.8f, 1.2f);
            mesh.Puff(
                place + new Vector3(aside * size * 1.5f, radius * size * 0.34f, i * 4),
                new(radius * size * 0.78f, radius * size * 0.55f, 20), palette.CloudFoot, palette.CloudTop, i, 0, smooth: true);
        }
    }

    public static void Balloon(MeshBuilder mesh, Vector3 place, float size, params Vector3[] colors)
    {
        mesh.Push(Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        mesh.Surface(
            16, 12, closed: true,
            (i, j) =>
            {
                var angle = (i + 0.5f) * MathF.PI / 8;
                var height = j / 11f;
                // Widest at height 0.58 and closed at 1. Below a quarter a straight cone takes
                // over, and Max keeps a rounding error at the tip from asking for the root of a
                // negative number.
                var dome = (height - 0.58f) / 0.42f;
                var radius = height < 0.25f ? Lerp(0.24f, 0.78f, height * 4) : MathF.Sqrt(MathF.Max(0, 1 - dome * dome));
                return new Vector3(radius * MathF.Cos(angle), height * 2.3f, radius * MathF.Sin(angle));
            },
            (i, j) =>
                colors[i / 2 % colors.Length] * (0.8f + 0.24f * j / 11) * (1 - 0.16f * MathF.Max(0, MathF.Cos((i + 0.5f) * MathF.PI / 8))));
        mesh.Box(new(0, -0.42f, 0), new(0.42f, 0.34f, 0.42f), Rgb(0xB9744A), 0, 0.8f, 1.1f);
        foreach (var side in Sides)
            mesh.Quad(
                -Vector3.UnitZ, new(side * 0.2f, -0.3f, 0), new(side * 0.2f + 0.03f, -0.3f, 0), new(side * 0.22f + 0.03f, 0.02f, 0),
                new(side * 0.22f, 0.02f, 0), Rgb(0x8A5A3C));
        mesh.Pop();
    }
}
