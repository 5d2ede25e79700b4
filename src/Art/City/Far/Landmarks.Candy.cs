/*
 * Draws the outlines of the candy city: a rainbow, a range of peaks and a castle, all made of flat
 * shapes that face -z. Small steps in z put caps, roofs and flags before what they lie on. The
 * rainbow and the peaks are told their place, while the castle is built around x 0 and relies on
 * the caller to move the mesh first.
 */
namespace Art;

static partial class Landmarks
{
    /// <summary>Arcs in soft colours that fade at the ground.</summary>
    public static void Rainbow(MeshBuilder mesh, Vector3 middle, float radius)
    {
        const int Steps = 28;
        const float Band = 17;
        Vector3[] colors = [Rgb(0xFF9FB8), Rgb(0xFFC79A), Rgb(0xFFF0A8), Rgb(0xB4F0C8), Rgb(0xA8D8F8), Rgb(0xD0B8F5)];
        for (var i = 0; i < colors.Length; i++)
        {
            // Corners count from what the mesh already holds. Each colour gets 58 of its own, two
            // for each of 29 steps, so that no colour blends into the next.
            var first = mesh.Count;
            for (var step = 0; step <= Steps; step++)
            {
                // The sine also sets the strength: nothing below 0.09, and the full 0.75 from
                // about 0.55 on, some 33 degrees up the arc.
                var (sin, cos) = MathF.SinCos(step * MathF.PI / Steps);
                foreach (var distance in new[] { radius - i * Band, radius - (i + 1) * Band })
                    mesh.Vertex(
                        middle + new Vector3(cos, sin, 0) * distance, -Vector3.UnitZ, colors[i], 0.75f * Clamp01(sin * 2.2f - 0.2f));
            }
            for (var corner = first; corner < first + Steps * 2; corner += 2)
            {
                mesh.Triangle(corner, corner + 1, corner + 2);
                mesh.Triangle(corner + 1, corner + 3, corner + 2);
            }
        }
    }

    /// <summary>Mountains like scoops of ice cream, each with a white cap.</summary>
    public static void SugarPeaks(MeshBuilder mesh, Vector3 place, Vector3 color, Vector3 cap)
    {
        Vector3[] tints = [color, Rgb(0xFFD0DF), Rgb(0xE2D2F7)];
        foreach (var (i, (x, half, height)) in new[]
        {
            (-470f, 170f, 190f), (-250, 120, 130), (-110, 90, 84), (130, 100, 96), (290, 140, 150), (520, 190, 210)
        }.Index())
        {
            // Every second peak stands 40 further back, because neighbours overlap: the first ends
            // at x -300, the second starts at -370.
            mesh.Push(place.X + x, place.Y, place.Z + i % 2 * 40);
            Dome(half, height, 0, tints[i % 3]);
            // On a peak 190 high the cap spans 125 to 196, just over the summit. Its foot above 0
            // also brings it 1 nearer.
            Dome(half * 0.5f, height * 0.37f, height * 0.66f, cap);
            mesh.Pop();

            void Dome(float wide, float tall, float foot, Vector3 tint) =>
                mesh.Polygon(-Vector3.UnitZ, tint, [.. Enumerable.Range(0, 15).Select(step =>
                {
                    var (sin, cos) = MathF.SinCos(step * MathF.PI / 14);
                    return new Vector3(wide * cos, foot + tall * sin, foot > 0 ? -1 : 0);
                })]);
        }
    }

    /// <summary>Towers with pointed hats and flags, 230 high.</summary>
    public static void Castle(MeshBuilder mesh, Vector3 foot, Vector3 top)
    {
        var roof = Mix(top, Rgb(0xFF8FB4), 0.55f);
        foreach (var (x, half, wall, hat) in new[]
        {
            (0f, 17f, 120f, 74f), (-34, 12, 84, 52), (36, 12, 96, 54), (-62, 10, 56, 44), (64, 10, 62, 46)
        })
        {
            mesh.Quad(-Vector3.UnitZ, new(x - half, 0, 0), new(x + half, 0, 0), new(x + half, wall, 0), new(x - half, wall, 0), foot, top);
            mesh.Polygon(
                -Vector3.UnitZ, roof, new(x - half * 1.3f, wall, -0.5f), new(x + half * 1.3f, wall, -0.5f), new(x, wall + hat, -0.5f));
            mesh.Polygon(
                -Vector3.UnitZ, top, new(x, wall + hat - 2, -0.6f), new(x, wall + hat + 12, -0.6f), new(x + 11, wall + hat + 7, -0.6f));
        }
        mesh.Quad(-Vector3.UnitZ, new(-70, 0, -0.2f), new(70, 0, -0.2f), new(70, 44, -0.2f), new(-70, 44, -0.2f), foot, top);
    }
}
