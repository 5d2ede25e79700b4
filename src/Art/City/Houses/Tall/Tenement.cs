namespace Art;

/// <summary>A house of brick with stone bands, iron stairs before its windows and a water tower.</summary>
static class Tenement
{
    const float Floor = HousePlan.Floor;
    const float Depth = HousePlan.Depth;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        mesh.Box(new(width / 2, height / 2, -Depth / 2), new(width, height, Depth), plan.Wall, 0.5f, 0.8f, 1.05f, 0.08f);
        Faces.Draw(
            mesh, width, Depth, across => Windows(mesh, palette, plan, across, MathF.Max(2, MathF.Round(across / 9)), across == width));
        Band(mesh, palette, width, HousePlan.ShopHeight + Floor + 3.4f, 0.9f, 0.9f);
        Band(mesh, palette, width, height - 1.6f, 3.2f, 2.2f);
        Band(mesh, palette, width, height - 4.6f, 0.8f, 1);
        Shop.Draw(mesh, palette, plan, new(plan.Seed + 1));
        FireStairs(mesh, palette, width * (plan.Seed % 2 == 0 ? 0.34f : 0.66f), height);
        mesh.Push(0, height, 0);
        Rooftops.Draw(mesh, palette, plan, new(plan.Seed + 2));
        mesh.Pop();
    }

    static void Windows(MeshBuilder mesh, Palette palette, HousePlan plan, float across, float columns, bool front)
    {
        var brick = plan.Wall * 0.78f;
        // from the street only the highest floors of the sides are seen
        for (var y = front ? HousePlan.ShopHeight + 8.6f : plan.Height - 2.2f * Floor; y < plan.Height - 8; y += Floor)
            for (var i = 0; i < columns; i++)
            {
                var x = (i + 0.5f) * across / columns;
                if (!mesh.Simplified)
                {
                    mesh.Panel(x - 2.7f, x + 2.7f, y + 3.5f, y + 4.7f, 0.4f, palette.Trim * 0.92f, palette.Trim);
                    mesh.Panel(x - 2.9f, x + 2.9f, y - 4.3f, y - 3.4f, 0.6f, palette.Trim * 0.86f, palette.Trim * 0.96f);
                    mesh.Panel(x - 2.3f, x + 2.3f, y - 0.2f, y + 0.2f, 0.5f, palette.Trim, palette.Trim);
                }
                mesh.Panel(x - 2.7f, x + 2.7f, y - 3.7f, y + 3.7f, 0.18f, brick, brick);
                Art.Windows.Pane(mesh, new(x - 2.2f, y - 3.4f), new(x + 2.2f, y + 3.5f), 0.34f, palette.GlassFoot, palette.GlassTop);
            }
    }

    /// <summary>A ledge along the front.</summary>
    static void Band(MeshBuilder mesh, Palette palette, float width, float y, float height, float depth) =>
        mesh.Box(new(width / 2, y, 0), new(width + 0.6f, height, depth * 2), palette.Trim, 0, 0.84f, 1.03f);

    /// <summary>Landings with railings, and ladders that lean from one to the next.</summary>
    static void FireStairs(MeshBuilder mesh, Palette palette, float x, float height)
    {
        const float Half = 5.2f;
        const float Out = 3.4f;
        var iron = Mix(palette.Metal, palette.Accents[1], 0.25f);
        var turned = false;
        for (var y = HousePlan.ShopHeight + 4.4f; y < height - Floor; y += Floor, turned = !turned)
        {
            mesh.Box(new(x, y, Out / 2), new(Half * 2, 0.6f, Out), iron);
            var low = turned ? x - Half + 1 : x + Half - 1;
            var high = turned ? x + Half - 1 : x - Half + 1;
            if (y + 2 * Floor < height)
                mesh.Quad(
                    Vector3.UnitZ, new(low - 0.7f, y, Out - 0.6f), new(low + 0.7f, y, Out - 0.6f), new(high + 0.7f, y + Floor, Out - 0.6f),
                    new(high - 0.7f, y + Floor, Out - 0.6f), iron * 1.25f);
            if (mesh.Simplified)
                continue;
            mesh.Panel(x - Half, x + Half, y + 3.1f, y + 3.5f, Out, iron, iron);
            for (var i = -3; i <= 3; i++)
                mesh.Panel(x + i * Half / 3 - 0.14f, x + i * Half / 3 + 0.14f, y, y + 3.3f, Out, iron, iron);
            foreach (var side in Sides)
                mesh.Quad(
                    new(side, 0, 0), new(x + side * Half, y + 3.1f, 0), new(x + side * Half, y + 3.1f, Out),
                    new(x + side * Half, y + 3.5f, Out), new(x + side * Half, y + 3.5f, 0), iron);
        }
    }
}
