namespace Art;

/// <summary>A stone tower that narrows in steps, with tall strips of windows between its piers and a pointed crown.</summary>
static class StepTower
{
    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        const float Depth = HousePlan.Depth;
        var width = plan.Width;
        var height = plan.Height;
        Shop.Draw(mesh, palette, plan, new(plan.Seed + 1));
        var low = 0f;
        var inset = 0f;
        foreach (var share in new[] { 0.5f, 0.78f, 0.94f })
        {
            mesh.Push(inset, low, -inset * 0.8f);
            Step(
                mesh, palette, plan.Wall, width - 2 * inset, height * share - low, Depth - inset * 1.2f,
                low == 0 ? HousePlan.ShopHeight + 5 : 2);
            mesh.Pop();
            low = height * share;
            inset += width * 0.13f;
        }
        mesh.Push(width / 2, low, -Depth / 2);
        mesh.Lathe(
            4, palette.Accents[1], 0.8f, 1.2f, flat: true, (width * 0.15f, 0), (width * 0.13f, height * 0.06f), (0.4f, height * 0.14f));
        mesh.Pop();
    }

    static void Step(MeshBuilder mesh, Palette palette, Vector3 wall, float width, float height, float depth, float sill)
    {
        mesh.Box(new(width / 2, height / 2, -depth / 2), new(width, height, depth), wall, 0.6f, 0.86f, 1.06f, 0.14f);
        var spandrel = Mix(wall, palette.GlassFoot, 0.55f);
        Faces.Draw(mesh, width, depth, across =>
        {
            var strips = Math.Max(2, (int)(across / 6));
            for (var i = 0; i < strips; i++)
            {
                var x = (i + 0.5f) * across / strips;
                Windows.Pane(
                    mesh, new(x - 1.5f, sill), new(x + 1.5f, height - 4), 0.2f, palette.GlassFoot,
                    Mix(palette.GlassFoot, palette.GlassTop, 0.8f));
                for (var y = sill + 7; y < height - 6 && !mesh.Simplified; y += HousePlan.Floor)
                    mesh.Panel(x - 1.5f, x + 1.5f, y, y + 3, 0.3f, spandrel, spandrel);
            }
        });
        mesh.Box(new(width / 2, height - 0.8f, -depth / 2), new(width + 1, 1.8f, depth + 1), palette.Trim, 0, 0.9f, 1.03f);
    }
}
