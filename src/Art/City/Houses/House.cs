/*
 * Builds a house from its plan: a block, then windows on the front and both sides, then shop and
 * roof, which other classes draw. Floors, shop and roof start from seeds of their own, so one more
 * roll in the floors leaves the other two as they are. Small steps in z keep each layer before the
 * one it lies on. A simplified mesh goes without balconies, flowers and part of the painting.
 */
namespace Art;

/// <summary>A house whose front lies at z 0 and looks towards +z; x runs from 0 to its width.</summary>
public static class House
{
    /// <summary>From here on there is room for a painting on its side.</summary>
    const float HighEnough = 56;

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan)
    {
        var width = plan.Width;
        var height = plan.Height;
        var dice = new Dice(plan.Seed);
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
        // These four rolls settle the style of the whole front; the loop then takes one more for
        // each window.
        var shutters = dice.OneIn(2);
        var flowers = dice.OneIn(2);
        var balconies = dice.OneIn(2);
        var balconyRow = dice.Below(2);
        var row = 0;
        for (var y = HousePlan.ShopHeight + 8.6f; y < plan.Height - 5; y += HousePlan.Floor, row++)
            for (var column = 0; column < plan.Columns; column++)
            {
                var x = (column + 0.5f) * plan.Column;
                Windows.Draw(mesh, palette, new(x, y), lit: dice.Share() < palette.LitWindows);
                if (shutters)
                    Windows.Shutters(mesh, new(x, y), plan.Accent);
                // The roll for a lit window comes before this, so the simplified house lights the
                // same windows as the full one.
                if (mesh.Simplified)
                    continue;
                // Balconies go first: with balconyRow 0 they take the even rows and leave none for
                // flowers, with 1 the flowers keep the even rows.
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
        // Turns first, then moves. Local z then points out of the wall, and local x runs back from
        // the front on the right side but forward from the back on the left, so the same numbers
        // serve both.
        mesh.Push(TurnY(side * 90) * Move(side < 0 ? 0 : plan.Width, 0, side < 0 ? -HousePlan.Depth : 0));
        for (var floor = 0; floor < 2; floor++)
            for (var i = 0; i < 2; i++)
            {
                var x = 9 + i * 13;
                // Counts down from the top of the wall, unlike the rows of the front, which count
                // up from the shop.
                var y = plan.Height - 8 - floor * HousePlan.Floor;
                mesh.Panel(x - 2.4f, x + 2.4f, y - 3.4f, y + 3.4f, 0.2f, palette.Trim * 0.93f, palette.Trim);
                Windows.Pane(mesh, new(x - 1.9f, y - 2.9f), new(x + 1.9f, y + 2.9f), 0.35f, palette.GlassFoot, palette.GlassTop);
            }
        // The middle, 15.5, lies halfway between the windows at 9 and 22. The lower edge is 47
        // under the top, so above a height of 56 it stays more than 9 over the ground.
        if (plan.Height > HighEnough)
            Painting(mesh, palette, new(15.5f, plan.Height - 37), plan.Accent);
        mesh.Pop();
    }

    /// <summary>An advertisement from old days on a bare wall: a sun over hills.</summary>
    static void Painting(MeshBuilder mesh, Palette palette, Vector2 center, Vector3 color)
    {
        var left = center.X - 10;
        var right = center.X + 10;
        var low = center.Y - 10;
        var high = center.Y + 10;
        if (!mesh.Simplified)
            mesh.Panel(left, right, low, high, 0.2f, palette.Trim * 0.92f, palette.Trim * 0.96f);
        // Frame, sky, sun and hills lie at z 0.2, 0.35, 0.5 and 0.65; a simplified mesh keeps only
        // sky and sun.
        mesh.Panel(left + 1, right - 1, low + 1, high - 1, 0.35f, Mix(color, palette.Trim, 0.55f), Mix(color, palette.Trim, 0.15f));
        mesh.Push(center.X + 2, center.Y + 2.5f, 0.5f);
        mesh.Sign(Outline.Circle(4, mesh.Simplified ? 5 : 10), 0, Rgb(0xFFE9A8));
        mesh.Pop();
        if (mesh.Simplified)
            return;
        mesh.Polygon(
            Vector3.UnitZ, color * 0.8f, new(left + 1, low + 1, 0.65f), new(right - 1, low + 1, 0.65f), new(right - 1, low + 5, 0.65f),
            new(center.X + 3, low + 3.5f, 0.65f), new(center.X - 4, low + 8, 0.65f), new(left + 1, low + 5, 0.65f));
    }
}
