namespace Art;

/// <summary>A hall for engines: brick, great round windows and a roof like a saw. The front lies at z 0 and looks towards +z.</summary>
static class Shed
{
    const float Depth = 40;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        mesh.Box(new(width / 2, height / 2, -Depth / 2), new(width, height, Depth), plan.Wall, 0.5f, 0.8f, 1.04f);
        mesh.Box(new(width / 2, 1.4f, 0), new(width + 0.6f, 2.8f, 1.2f), palette.Trim * 0.8f);
        var bays = Math.Max(2, (int)(width / 15));
        for (var i = 0; i < bays; i++)
        {
            var x = (i + 0.5f) * width / bays;
            var half = width / bays * 0.32f;
            if ((i + plan.Seed) % 3 == 1)
                Gate(mesh, palette, plan, x, half);
            else
                Window(mesh, palette, x, half, height);
            mesh.Box(new(i * width / bays, height / 2, 0.2f), new(1.8f, height, 1.4f), plan.Wall * 0.86f, 0, 0.8f, 1.04f);
            Tooth(mesh, palette, plan, i * width / bays, width / bays, height);
        }
        mesh.Box(new(width / 2, height - 0.4f, 0.1f), new(width + 1, 1.8f, 2), palette.Trim, 0, 0.88f, 1.02f);
    }

    static void Gate(MeshBuilder mesh, Palette palette, HousePlan plan, float x, float half)
    {
        mesh.Panel(x - half - 0.9f, x + half + 0.9f, 0, 17.4f, 0.3f, palette.Trim * 0.86f, palette.Trim);
        foreach (var leaf in Sides)
        {
            var middle = x + leaf * half / 2;
            mesh.Panel(middle - half * 0.47f, middle + half * 0.47f, 0, 16.4f, 0.5f, plan.Accent * 0.8f, plan.Accent);
            if (!mesh.Simplified)
                mesh.Panel(middle - half * 0.3f, middle + half * 0.3f, 9.6f, 14.6f, 0.6f, palette.GlassFoot, palette.GlassTop);
        }
    }

    /// <summary>Round above.</summary>
    static void Window(MeshBuilder mesh, Palette palette, float x, float half, float height)
    {
        var low = 6f;
        var high = height - 6;
        var steps = mesh.Simplified ? 3 : 7;
        Arch(half + 0.8f, low - 0.8f, 0.3f, palette.Trim);
        Arch(half, low, 0.45f, Mix(palette.GlassFoot, palette.GlassTop, 0.45f));
        for (var i = -1; i <= 1 && !mesh.Simplified; i++)
            mesh.Panel(x + i * half / 2 - 0.2f, x + i * half / 2 + 0.2f, low, high - half * 0.3f, 0.6f, palette.Trim, palette.Trim);

        void Arch(float wide, float foot, float z, Vector3 color) =>
            mesh.Polygon(
                Vector3.UnitZ, color,
                [
                    new(x - wide, foot, z), new(x + wide, foot, z),
                    .. Enumerable.Range(0, steps + 1).Select(i =>
                        new Vector3(x + wide * MathF.Cos(i * MathF.PI / steps), high - half + wide * MathF.Sin(i * MathF.PI / steps), z)),
                ]);
    }

    /// <summary>One tooth of the roof: a slope of tiles and an upright pane.</summary>
    static void Tooth(MeshBuilder mesh, Palette palette, HousePlan plan, float x, float width, float y)
    {
        const float Tall = 9;
        Vector3 back = new(0, 0, -Depth);
        Vector3 low = new(x, y, 0.4f);
        Vector3 high = new(x + width - 0.6f, y + Tall, 0.4f);
        Vector3 foot = new(x + width - 0.6f, y, 0.4f);
        mesh.Polygon(Vector3.UnitZ, plan.Wall * 1.02f, low, foot, high);
        mesh.Quad(new(-1, 1, 0), low, high, high + back, low + back, plan.Roof * 0.9f, plan.Roof * 1.08f);
        mesh.Quad(Vector3.UnitX, foot, foot + back, high + back, high, palette.GlassFoot, palette.GlassTop);
    }
}
