/*
 * Draws landmarks as flat silhouettes at or just before z 0, centred on x 0, so the caller has to
 * move the mesh first. Each takes one colour for the foot and one for the top and mixes them by
 * height, apart from the domes, which have the top colour throughout. The shapes here share one
 * signature, so a backdrop can pass any of them on as its landmark.
 */
namespace Art;

/// <summary>Flat outlines that tell the city at first sight. They stand on y 0 and look towards the camera.</summary>
static partial class Landmarks
{
    /// <summary>Four curved legs of iron that meet in a point, 300 high.</summary>
    public static void IronTower(MeshBuilder mesh, Vector3 foot, Vector3 top)
    {
        const float Height = 300;
        const int Cuts = 16;
        for (var i = 0; i < Cuts; i++)
        {
            var low = i / (float)Cuts;
            var high = (i + 1f) / Cuts;
            // The slice from share 0.375 to 0.4375 joins the legs, as Inner is 0 above 0.42;
            // higher up the two halves meet at x 0.
            foreach (var side in Sides)
                Quad(side * Outer(low), side * Inner(low), side * Outer(high), side * Inner(high), low, high);
        }
        // Platforms stick out past the legs: at 0.19 the legs reach 26.7 to each side and the
        // platform 31.
        foreach (var (at, half) in new[] { (0.19f, 31f), (0.39f, 17f), (0.9f, 5f) })
            Quad(-half, half, -half, half, at, at + 0.025f);
        // lattice of the lower legs
        foreach (var at in new[] { 0.06f, 0.125f, 0.25f, 0.31f })
            Quad(-Outer(at), Outer(at), -Outer(at), Outer(at), at, at + 0.006f);

        // The half width falls from 51.2 at the foot to 1.2 at the tip, fastest near the ground,
        // which gives the legs their curve.
        static float Outer(float share) => 1.2f + 50 * MathF.Pow(1 - share, 3.2f);
        static float Inner(float share) => share > 0.42f ? 0 : Outer(share) * (0.62f - share * 0.6f);

        void Quad(float lowLeft, float lowRight, float highLeft, float highRight, float low, float high) =>
            mesh.Quad(
                -Vector3.UnitZ, new(lowLeft, low * Height, 0), new(lowRight, low * Height, 0), new(highRight, high * Height, 0),
                new(highLeft, high * Height, 0), Mix(foot, top, low), Mix(foot, top, high));
    }

    /// <summary>A white church with a large dome between small ones, 130 high.</summary>
    public static void Domes(MeshBuilder mesh, Vector3 foot, Vector3 top)
    {
        mesh.Quad(-Vector3.UnitZ, new(-46, 0, 0), new(46, 0, 0), new(46, 52, 0), new(-46, 52, 0), foot, top);
        foreach (var (x, half, y) in new[] { (0f, 20f, 52f), (-34, 9, 50), (34, 9, 50) })
        {
            // Half a turn from right to left, raised by 0.7 of the half width as a drum. For 20
            // the crown, Rim(4), lies 41 above y, at 93, and the spike ends at 109.
            Vector3 Rim(int i) => new(x + half * MathF.Cos(i * MathF.PI / 8), y + half * (0.7f + 1.35f * MathF.Sin(i * MathF.PI / 8)), 0);
            mesh.Polygon(-Vector3.UnitZ, top, [new(x - half, y, 0), new(x + half, y, 0), .. Enumerable.Range(0, 9).Select(Rim)]);
            var tip = Rim(4);
            mesh.Polygon(
                -Vector3.UnitZ, top, tip - new Vector3(half * 0.12f, 2, 0), tip - new Vector3(half * -0.12f, 2, 0),
                tip + new Vector3(0, half * 0.8f, 0));
        }
    }

    /// <summary>A temple tower like a ribbed cone with a needle, 170 high, and smaller ones at its sides.</summary>
    public static void TempleSpires(MeshBuilder mesh, Vector3 foot, Vector3 top)
    {
        foreach (var (x, size) in new[] { (0f, 1f), (-44, 0.5f), (44, 0.5f), (-74, 0.34f), (74, 0.34f) })
        {
            (float Half, float Y)[] rings =
                [(36, 0), (30, 22), (31, 24), (22, 44), (23, 47), (15, 66), (15, 92), (11, 112), (4, 126), (2, 136), (0, 170)];
            // Starts at 1, because each quad joins a ring to the one before. Rings that widen
            // within 2 or 3 units, such as 30 to 31, make the ribs; the last has no width and
            // closes the needle.
            for (var i = 1; i < rings.Length; i++)
            {
                var low = rings[i - 1];
                var high = rings[i];
                mesh.Quad(
                    -Vector3.UnitZ, new(x - low.Half * size, low.Y * size, 0), new(x + low.Half * size, low.Y * size, 0),
                    new(x + high.Half * size, high.Y * size, 0), new(x - high.Half * size, high.Y * size, 0),
                    Mix(foot, top, low.Y / 170), Mix(foot, top, high.Y / 170));
            }
        }
    }

    /// <summary>A tower that narrows in steps up to a needle, 330 high.</summary>
    public static void SteppedTower(MeshBuilder mesh, Vector3 foot, Vector3 top)
    {
        const float Height = 330;
        foreach (var (half, low, high) in new[]
        {
            (44f, 0f, 60f), (34, 60, 120), (27, 120, 205), (21, 205, 228), (14, 228, 246), (8, 246, 262), (3, 262, 286),
            (1.2f, 286, Height),
        })
        {
            // Each step starts where the one below ends. Only those with a half width above 20 get
            // strips: the widest has ten, starting at x -40 to 32.
            Wall(-half, half, low, high, 0);
            // darker strips of windows
            for (var x = -half + 4; x < half - 5 && half > 20; x += 8)
                Wall(x, x + 3, low, high - 5, 0.3f);
        }

        // The value dark does two things: it brings the strips forward, out of the plane of the
        // wall, and shades them, to 0.94 of the colour at 0.3.
        void Wall(float left, float right, float low, float high, float dark) =>
            mesh.Quad(
                -Vector3.UnitZ, new(left, low, -dark), new(right, low, -dark), new(right, high, -dark), new(left, high, -dark),
                Mix(foot, top, low / Height) * (1 - dark * 0.2f), Mix(foot, top, high / Height) * (1 - dark * 0.2f));
    }
}
