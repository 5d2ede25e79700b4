namespace Art;

/// <summary>Windows of 5.4 by 7.4 in a front that looks towards +z, and what hangs on them.</summary>
static class Windows
{
    const float HalfWidth = 2.7f;
    const float HalfHeight = 3.7f;

    public static void Draw(MeshBuilder mesh, Palette palette, Vector2 center, bool lit)
    {
        var x = center.X;
        var y = center.Y;
        var trim = palette.Trim;
        mesh.Panel(x - HalfWidth, x + HalfWidth, y - HalfHeight, y + HalfHeight, 0.22f, trim * 0.93f, trim);
        mesh.Glow = lit ? 1 : 0;
        var foot = lit ? Rgb(0xFF9A3C) : palette.GlassFoot;
        var top = lit ? Rgb(0xFFE28A) : palette.GlassTop;
        Pane(mesh, new(x - HalfWidth + 0.55f, y - HalfHeight + 0.55f), new(x + HalfWidth - 0.55f, y + HalfHeight - 0.55f), 0.4f, foot, top);
        mesh.Glow = 0;
        if (mesh.Simplified)
            return;
        mesh.Panel(x - 0.2f, x + 0.2f, y - HalfHeight + 0.5f, y + HalfHeight - 0.5f, 0.55f, trim, trim);
        Ledge(mesh, x, y - HalfHeight, HalfWidth + 0.6f, 0.7f, 1.4f, trim);
    }

    /// <summary>Glass is dark below and light above, a little lighter to one side.</summary>
    public static void Pane(MeshBuilder mesh, Vector2 low, Vector2 high, float z, Vector3 foot, Vector3 top) =>
        mesh.Quad(
            Vector3.UnitZ, new(low, z), new(high.X, low.Y, z), new(high, z), new(low.X, high.Y, z),
            foot, Mix(foot, top, 0.35f), top, Mix(foot, top, 0.7f));

    public static void Shutters(MeshBuilder mesh, Vector2 center, Vector3 color)
    {
        foreach (var side in Sides)
        {
            var x = center.X + side * 4;
            mesh.Panel(x - 1.1f, x + 1.1f, center.Y - 3.6f, center.Y + 3.6f, 0.45f, color * 0.84f, color * 0.98f);
        }
    }

    public static void Flowers(MeshBuilder mesh, Palette palette, Vector2 center, Vector3 color)
    {
        var x = center.X;
        var y = center.Y;
        mesh.Panel(x - 3, x + 3, y - 5.3f, y - 4, 2.3f, Rgb(0x9C5238), Rgb(0xB5623F));
        mesh.Bud(new(x, y - 3.5f, 1.6f), new(3.1f, 1.2f, 1.1f), palette.LeafFoot, color);
    }

    /// <summary>A slab with a thin railing.</summary>
    public static void Balcony(MeshBuilder mesh, Palette palette, Vector2 center)
    {
        var x = center.X;
        var y = center.Y - HalfHeight;
        var half = HalfWidth + 1.2f;
        Ledge(mesh, x, y, half, 0.8f, 2.8f, palette.Trim);
        for (var i = 0; i <= 6; i++)
        {
            var bar = x + (i / 3f - 1) * (half - 0.2f);
            mesh.Panel(bar - 0.14f, bar + 0.14f, y, y + 2.9f, 2.7f, palette.Metal, palette.Metal);
        }
        Ledge(mesh, x, y + 3.2f, half, 0.4f, 2.8f, palette.Metal);
    }

    /// <summary>A board that sticks out of the wall.</summary>
    public static void Ledge(MeshBuilder mesh, float x, float top, float half, float height, float depth, Vector3 color)
    {
        var left = x - half;
        var right = x + half;
        var low = top - height;
        mesh.Quad(Vector3.UnitY, new(left, top, 0.1f), new(right, top, 0.1f), new(right, top, depth), new(left, top, depth), color);
        mesh.Panel(left, right, low, top, depth, color * 0.86f, color * 0.95f);
        foreach (var side in Sides)
            mesh.Quad(
                new(side, 0, 0), new(x + side * half, low, 0.1f), new(x + side * half, low, depth), new(x + side * half, top, depth),
                new(x + side * half, top, 0.1f), color * 0.9f);
    }
}
