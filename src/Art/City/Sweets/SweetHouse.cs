namespace Art;

/// <summary>A house of biscuit with icing on its walls and on its steep roof.</summary>
static class SweetHouse
{
    const float Depth = 30;
    const float Roof = 19;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        var trim = palette.Trim;
        mesh.Box(new(width / 2, height / 2, -Depth / 2), new(width, height, Depth), plan.Wall, 2.2f, 0.82f, 1.05f, 0.12f);
        Faces.Draw(mesh, width, Depth, across =>
        {
            for (var y = HousePlan.ShopHeight + 8.6f; y < height - 5; y += HousePlan.Floor)
                for (var i = 0; i < (int)(across / 11); i++)
                    Window(mesh, palette, new((i + 0.5f) * across / (int)(across / 11), y), plan.Accent);
            Icing.Drips(mesh, 1, across - 1, height, 0.5f, trim, plan.Seed + (int)across);
        });
        Shop.Draw(mesh, palette, plan, new(plan.Seed + 1));
        mesh.Push(0, height, 0);
        Top(mesh, palette, plan);
        mesh.Pop();
    }

    static void Window(MeshBuilder mesh, Palette palette, Vector2 center, Vector3 color)
    {
        if (mesh.Simplified)
        {
            var x = center.X;
            var y = center.Y;
            mesh.Panel(x - 3.2f, x + 3.2f, y - 3.2f, y + 3.2f, 0.3f, palette.Trim, palette.Trim);
            mesh.Panel(x - 2.3f, x + 2.3f, y - 2.3f, y + 2.3f, 0.5f, palette.GlassFoot, Mix(palette.GlassFoot, palette.GlassTop, 0.5f));
            return;
        }
        mesh.Push(center.X, center.Y, 0.3f);
        mesh.Sign(Outline.Circle(3.6f, 12), 0, palette.Trim);
        mesh.Push(0, 0, 0.2f);
        mesh.Sign(Outline.Circle(2.8f, 10), 0, Mix(palette.GlassFoot, palette.GlassTop, center.X % 2 * 0.3f + 0.2f));
        mesh.Pop();
        mesh.Panel(-0.3f, 0.3f, -2.8f, 2.8f, 0.4f, palette.Trim, palette.Trim);
        mesh.Panel(-2.8f, 2.8f, -0.3f, 0.3f, 0.4f, palette.Trim, palette.Trim);
        mesh.Bud(new(0, -3.9f, 0.3f), new(1.2f, 0.9f, 0.9f), color * 0.9f, color);
        mesh.Pop();
    }

    /// <summary>Wafer below, icing above, and gumdrops along the eaves.</summary>
    static void Top(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var back = -11f;
        var wafer = plan.Roof;
        Vector3 At(float x, float share, float lift) =>
            new(
                Lerp(x < width / 2 ? -1.4f : width + 1.4f, x < width / 2 ? 2 : width - 2, share), share * Roof + lift,
                Lerp(1.8f, back, share) + lift * 0.5f);
        void Slope(float from, float to, float lift, Vector3 foot, Vector3 top) =>
            mesh.Quad(new(0, 1, 1), At(0, from, lift), At(width, from, lift), At(width, to, lift), At(0, to, lift), foot, top);

        Slope(0, 1, 0, wafer * 0.84f, wafer);
        for (var i = 1; i < 4 && !mesh.Simplified; i++)
            Slope(i * 0.15f - 0.015f, i * 0.15f + 0.02f, 0.15f, wafer * 0.72f, wafer * 0.76f);
        Slope(0.58f, 1, 0.7f, palette.Trim * 0.96f, palette.Trim);
        foreach (var (side, x) in new[] { (-1, 0f), (1, width) })
        {
            Vector3 low = At(x, 0, 0);
            Vector3 high = At(x, 1, 0);
            mesh.Quad(new(side, 0.2f, 0), low, low with { Z = -Depth }, high with { Z = -Depth }, high, wafer * 0.74f, wafer * 0.9f);
            mesh.Quad(
                new(side, 0.2f, 0), At(x, 0.58f, 0.3f) with { Z = -Depth }, At(x, 0.58f, 0.3f), high + new Vector3(side * 0.2f, 0.7f, 0.3f),
                high + new Vector3(side * 0.2f, 0.7f, -Depth), palette.Trim * 0.92f);
        }
        mesh.Quad(
            Vector3.UnitY, At(0, 1, 0.7f), At(width, 1, 0.7f), At(width, 1, 0.7f) with { Z = -Depth }, At(0, 1, 0.7f) with { Z = -Depth },
            palette.Trim);
        Scallops(mesh, At, palette.Trim, width);
        var drops = (int)(width / 5);
        for (var i = 0; i <= drops; i++)
        {
            var color = palette.Accents[(i + plan.Seed) % palette.Accents.Length];
            if (mesh.Simplified)
                mesh.Panel(i * width / drops - 1.4f, i * width / drops + 1.4f, -1, 2.2f, 2, color * 0.9f, color);
            else
                mesh.Bud(new(i * width / drops, 0.6f, 1.9f), new(1.6f, 1.7f, 1.6f), color * 0.86f, Mix(color, White, 0.2f));
        }
    }

    /// <summary>The icing ends in round drops.</summary>
    static void Scallops(MeshBuilder mesh, Func<float, float, float, Vector3> at, Vector3 color, float width)
    {
        var left = at(0, 0.58f, 0.7f);
        var right = at(width, 0.58f, 0.7f);
        var down = Vector3.Normalize(at(0, 0, 0) with { X = 0 } - at(0, 1, 0) with { X = 0 });
        var count = mesh.Simplified ? 3 : (int)(width / 4.5f);
        for (var i = 0; i < count; i++)
        {
            var from = Vector3.Lerp(left, right, i / (float)count);
            var to = Vector3.Lerp(left, right, (i + 1f) / count);
            var drop = down * (i % 3 == 1 ? 4.6f : 2.8f);
            mesh.Polygon(
                new(0, 1, 1), color * 0.97f, from, to, Vector3.Lerp(from, to, 0.86f) + drop * 0.7f, Vector3.Lerp(from, to, 0.5f) + drop,
                Vector3.Lerp(from, to, 0.14f) + drop * 0.7f);
        }
    }
}
