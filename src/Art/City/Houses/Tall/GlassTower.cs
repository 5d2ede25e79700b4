namespace Art;

/// <summary>A tower of glass between thin pale lines; it mirrors the sky.</summary>
static class GlassTower
{
    const float Floor = HousePlan.Floor;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        var foot = HousePlan.ShopHeight + 4;
        const float Depth = HousePlan.Depth;
        mesh.Box(new(width / 2, foot / 2, -Depth / 2), new(width, foot, Depth), Mix(plan.Wall, palette.Trim, 0.6f), 0.5f, 0.82f, 1.03f);
        Shop.Draw(mesh, palette, plan, new(plan.Seed + 1));
        mesh.Push(1, foot, -1);
        Body(mesh, palette, plan, width - 2, height * 0.72f - foot, Depth - 2);
        mesh.Pop();
        mesh.Push(width * 0.16f, height * 0.72f, -4);
        Body(mesh, palette, plan, width * 0.68f, height * 0.28f, Depth - 8);
        mesh.Pop();
        mesh.Box(new(width / 2, height + 8, -Depth / 2), new(1, 16, 1), palette.Trim);
    }

    static void Body(MeshBuilder mesh, Palette palette, HousePlan plan, float width, float height, float depth)
    {
        var dark = Mix(palette.GlassFoot, plan.Wall, 0.45f);
        var bright = Mix(palette.GlassTop, plan.Wall, 0.3f);
        mesh.Box(new(width / 2, height + 0.6f, -depth / 2), new(width + 0.8f, 1.6f, depth + 0.8f), palette.Trim);
        Faces.Draw(mesh, width, depth, across =>
        {
            for (var y = 0f; y < height - 1; y += 4 * Floor)
            {
                // each four floors mirror the sky anew
                var top = MathF.Min(height, y + 4 * Floor);
                Windows.Pane(mesh, new(0, y), new(across, top), 0, dark, bright);
            }
            for (var y = Floor; y < height - 2; y += mesh.Simplified ? 2 * Floor : Floor)
                mesh.Panel(0, across, y - 0.45f, y + 0.45f, 0.16f, palette.Trim * 0.94f, palette.Trim);
            var fins = (int)MathF.Round(across / 7);
            for (var i = 0; i <= fins; i++)
                if (!mesh.Simplified || i == 0 || i == fins)
                    mesh.Panel(
                        i * across / fins - 0.4f, i * across / fins + 0.4f, 0, height, 0.3f, palette.Trim * 0.9f, palette.Trim * 1.02f);
        });
    }
}
