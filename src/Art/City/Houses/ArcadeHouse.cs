/*
 * Builds one arcade house into a mesh from its plan. Draw puts up a solid block and lays gallery,
 * cornice, windows and roof on it; nothing is cut out of the wall, so what looks deep is painted a
 * little before it. The arches also set the columns of the windows, which keeps both in line. A
 * simplified mesh gets fewer segments and no small parts. Moves and glow are state of the mesh and
 * have to be undone before the next part.
 */
namespace Art;

/// <summary>A golden house over an open gallery of arches. The front lies at z 0 and looks towards +z.</summary>
static class ArcadeHouse
{
    const float Depth = HousePlan.Depth;
    const float Gallery = 24;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        mesh.Box(new(width / 2, height / 2, -Depth / 2), new(width, height, Depth), plan.Wall, 0.5f, 0.84f, 1.05f);
        // About one arch for 12 units: a width of 40 gives 3 arches of 13.3. At 6 or less there
        // are none, and the loops are skipped.
        var arches = (int)MathF.Round(width / 12);
        for (var i = 0; i < arches; i++)
            Arch(mesh, palette, plan, (i + 0.5f) * width / arches, width / arches);
        mesh.Box(new(width / 2, Gallery + 0.8f, 1.2f), new(width + 0.4f, 1.8f, 4.4f), palette.Trim, 0, 0.86f, 1.02f);
        // A window reaches from 4.8 below y to 5.2 above, so the first row clears the cornice and
        // the last stays at least 0.8 under the top of the wall.
        for (var y = Gallery + 8; y < height - 6; y += 13)
            for (var i = 0; i < arches; i++)
                Round(mesh, palette, (i + 0.5f) * width / arches, y);
        mesh.Box(new(width / 2, height, 0.4f), new(width + 0.6f, 2, 3), palette.Trim, 0, 0.88f, 1.02f);
        mesh.Push(0, height + 1, 0);
        Roof(mesh, palette, plan);
        mesh.Pop();
    }

    /// <summary>The gallery lies in shade with a lamp in each arch; piers stand before it.</summary>
    static void Arch(MeshBuilder mesh, Palette palette, HousePlan plan, float x, float width)
    {
        var half = width / 2 - 1.7f;
        var steps = mesh.Simplified ? 3 : 6;
        var dark = Rgb(0x7A5A9A);
        var warm = Rgb(0xE8A070);
        var top = Gallery - 1.6f;
        // Half a circle from right to left with its crown at 22.4, so curve[0] and curve[^1] are
        // the right and left ends that the quad below has to meet.
        Vector3[] curve =
            [.. Enumerable.Range(0, steps + 1).Select(
                i => new Vector3(x + half * MathF.Cos(i * MathF.PI / steps), top - half + half * MathF.Sin(i * MathF.PI / steps), 0.3f))];
        mesh.Quad(
            Vector3.UnitZ, new(x - half, 0, 0.3f), new(x + half, 0, 0.3f), curve[0], curve[^1], Mix(dark, warm, 0.75f),
            Mix(dark, warm, 0.3f));
        mesh.Polygon(Vector3.UnitZ, Mix(dark, warm, 0.12f), curve);
        // shop windows at the back of the gallery
        mesh.Glow = 0.4f;
        mesh.Panel(x - half * 0.6f, x + half * 0.6f, 2.6f, 10.5f, 0.4f, Rgb(0xFFB86A), Rgb(0xFFE9B8));
        // Glow counts for whatever is drawn next, so it ends before the pier and before the early
        // return.
        mesh.Glow = 0;
        // Each arch draws only the pier on its left, so that neighbours share one.
        mesh.Box(new(x - width / 2, Gallery / 2, 1.4f), new(2.8f, Gallery, 2.8f), Mix(plan.Wall, palette.Trim, 0.45f), 0.3f, 0.8f, 1.04f);
        if (mesh.Simplified)
            return;
        mesh.Box(new(x - width / 2, top - half, 1.5f), new(3.6f, 1.2f, 3.6f), palette.Trim);
        mesh.Box(new(x, top - 0.4f, 1), new(2, 2.8f, 1.4f), palette.Trim, 0.2f);
        mesh.Glow = 0.9f;
        mesh.Bud(new(x, top - 4.6f, 1.4f), new(1.1f, 1.3f, 1.1f), Rgb(0xFFE6A8), Rgb(0xFFF6DC));
        mesh.Glow = 0;
    }

    static void Round(MeshBuilder mesh, Palette palette, float x, float y)
    {
        // The frame comes first, the smaller glass 0.15 before it. Each is a panel under five
        // points of a half circle, where 0.7 is close to the sine of 45 degrees.
        foreach (var (half, z, foot, top) in new[]
        {
            (3.2f, 0.2f, palette.Trim * 0.93f, palette.Trim), (2.5f, 0.35f, palette.GlassFoot, palette.GlassTop)
        })
        {
            mesh.Panel(x - half, x + half, y - half - 1.6f, y + 2, z, foot, top);
            mesh.Polygon(
                Vector3.UnitZ, top, new(x + half, y + 2, z), new(x + half * 0.7f, y + 2 + half * 0.7f, z), new(x, y + 2 + half, z),
                new(x - half * 0.7f, y + 2 + half * 0.7f, z), new(x - half, y + 2, z));
        }
        if (!mesh.Simplified)
            Windows.Ledge(mesh, x, y - 4.8f, 3.8f, 0.7f, 1.6f, palette.Trim);
    }

    /// <summary>A round roof of copper, or a dome on a drum.</summary>
    static void Roof(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        // Seeds that divide by 3 get the dome. Draw has moved the mesh, so y 0 is 1 above the wall
        // here.
        if (plan.Seed % 3 == 0)
        {
            mesh.Push(plan.Width / 2, 0, -13);
            var radius = plan.Width * 0.36f;
            mesh.Lathe(
                mesh.Simplified ? 8 : 14, palette.Trim, 0.88f, 1, false, (radius, 0), (radius, 6), (radius + 0.8f, 6),
                (radius + 0.8f, 7.4f));
            mesh.Lathe(
                mesh.Simplified ? 8 : 14, plan.Roof, 0.8f, 1.12f, false,
                (radius, 7), (radius * 0.96f, 7 + radius * 0.4f), (radius * 0.74f, 7 + radius * 0.78f), (radius * 0.34f, 7 + radius),
                (0.7f, 8 + radius), (0, 14 + radius));
            mesh.Pop();
            return;
        }
        const int Steps = 5;
        // A quarter turn: step 0 lies at y 0 and z 0.6, step 5 at y 12 and z -11.4, where the flat
        // part begins.
        Vector3 At(int step, float x) =>
            new(x, 12 * MathF.Sin(step * MathF.PI / 2 / Steps), 0.6f - 12 * (1 - MathF.Cos(step * MathF.PI / 2 / Steps)));
        // Each strip ends in the shade the next one starts with, 0.9 between the first two, so the
        // curve shows no bands.
        for (var i = 0; i < Steps; i++)
            mesh.Quad(
                new(0, 1, 1), At(i, 0), At(i, plan.Width), At(i + 1, plan.Width), At(i + 1, 0), plan.Roof * (0.84f + 0.06f * i),
                plan.Roof * (0.9f + 0.06f * i));
        mesh.Quad(
            Vector3.UnitY, At(Steps, 0), At(Steps, plan.Width), new(plan.Width, 12, -Depth), new(0, 12, -Depth), plan.Roof * 1.12f);
        // The ends go down to -1.2, which is 0.2 below the top of the wall, so no gap opens there.
        foreach (var (side, x) in new[] { (-1, 0f), (1, plan.Width) })
            mesh.Polygon(
                new(side, 0, 0), Mix(plan.Wall, palette.Trim, 0.4f),
                [
                    .. Enumerable.Range(0, Steps + 1).Select(step => At(step, x)),
                    new(x, 12, -Depth), new(x, -1.2f, -Depth), new(x, -1.2f, 0),
                ]);
    }
}
