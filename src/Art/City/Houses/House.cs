namespace Art;

/// <summary>A house whose front lies at z 0 and looks towards +z; x runs from 0 to its width.</summary>
public static class House
{
    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var (width, height, dice) = (plan.Width, plan.Height, new Dice(plan.Seed));
        mesh.Box(
            new(width / 2, height / 2, -HousePlan.Depth / 2), new(width, height, HousePlan.Depth), plan.Wall, 0.7f, 0.82f, 1.04f, 0.08f);
        mesh.Box(new(width / 2, 1, 0), new(width + 0.3f, 2.4f, 0.8f), plan.Wall * 0.62f);
        Floors(mesh, palette, plan, dice);
        foreach (var side in Sides)
            SideWindows(mesh, palette, plan, side);
        Shop.Draw(mesh, palette, plan, new(plan.Seed + 1));
        Roofs.Draw(mesh, palette, plan, new(plan.Seed + 2));
    }

    static void Floors(MeshBuilder mesh, Palette palette, HousePlan plan, Dice dice)
    {
        var (shutters, flowers, balconies) = (dice.OneIn(2), dice.OneIn(2), dice.OneIn(2));
        var balconyRow = dice.Below(2);
        var row = 0;
        for (var y = HousePlan.ShopHeight + 8.6f; y < plan.Height - 5; y += HousePlan.Floor, row++)
            for (var column = 0; column < plan.Columns; column++)
            {
                var x = (column + 0.5f) * plan.Column;
                Windows.Draw(mesh, palette, new(x, y), lit: dice.Share() < palette.LitWindows);
                if (shutters)
                    Windows.Shutters(mesh, new(x, y), plan.Accent);
                if (mesh.Simplified)
                    continue;
                if (balconies && row % 2 == balconyRow)
                    Windows.Balcony(mesh, palette, new(x, y));
                else if (flowers && row % 2 == 0)
                    Windows.Flowers(mesh, palette, new(x, y), column % 2 == 0 ? Rgb(0xFF5D8F) : Rgb(0xFF9CC0));
            }
        if (plan.Height > 46)
            mesh.Box(
                new(plan.Width / 2, HousePlan.ShopHeight + HousePlan.Floor + 3.6f, 0.2f), new(plan.Width + 0.4f, 0.9f, 1.4f), palette.Trim,
                0, 0.9f, 1);
    }

    /// <summary>On the highest floors, which look over the neighbours.</summary>
    static void SideWindows(MeshBuilder mesh, Palette palette, HousePlan plan, int side)
    {
        mesh.Push(TurnY(side * 90) * Move(side < 0 ? 0 : plan.Width, 0, side < 0 ? -HousePlan.Depth : 0));
        for (var floor = 0; floor < 2; floor++)
            for (var i = 0; i < 2; i++)
            {
                var (x, y) = (9 + i * 13, plan.Height - 8 - floor * HousePlan.Floor);
                mesh.Panel(x - 2.4f, x + 2.4f, y - 3.4f, y + 3.4f, 0.2f, palette.Trim * 0.93f, palette.Trim);
                Windows.Pane(mesh, new(x - 1.9f, y - 2.9f), new(x + 1.9f, y + 2.9f), 0.35f, palette.GlassFoot, palette.GlassTop);
            }
        mesh.Pop();
    }
}
