namespace Art;

/// <summary>The lowest floor of most houses: shop window, door, sign and a striped awning.</summary>
static class Shop
{
    const float DoorWidth = 5.4f;
    static readonly Vector3[] goods = [Rgb(0xFF6B6B), Rgb(0xFFD23F), Rgb(0x4ECDC4), Rgb(0xFF9F1C)];

    public static void Draw(MeshBuilder mesh, Palette palette, HousePlan plan, Dice dice)
    {
        var width = plan.Width;
        var floor = HousePlan.ShopHeight;
        var trim = palette.Trim;
        mesh.Box(new(width / 2, floor / 2 + 0.6f, 0.1f), new(width - 2.5f, floor - 2.4f, 0.8f), Mix(trim, plan.Accent, 0.12f), 0, 0.86f, 1);
        Display(mesh, palette, 2.4f, width - DoorWidth - 4.2f, dice);
        Door(mesh, palette, width - DoorWidth / 2 - 2.2f, plan.Accent);
        Awning(mesh, 1.2f, width - 1.2f, floor, 5.6f, plan.Accent, trim);
        Sign(mesh, new(width / 2, floor + 1.9f), width * 0.62f, plan.Accent, trim, dice);
    }

    static void Display(MeshBuilder mesh, Palette palette, float left, float right, Dice dice)
    {
        var lit = palette.LitWindows > 0;
        mesh.Glow = lit ? 0.8f : 0.25f;
        var foot = lit ? Rgb(0xFFB24A) : Rgb(0x3E87A8);
        var top = lit ? Rgb(0xFFE9A8) : Rgb(0xC9F2F2);
        Windows.Pane(mesh, new(left, 3), new(right, 11.6f), 0.62f, foot, top);
        mesh.Glow = 0;
        for (var i = 0; i < 4 && !mesh.Simplified; i++)
        {
            var x = Lerp(left, right, (i + 0.5f) / 4);
            var color = dice.Pick(goods);
            var tall = i % 2 * 0.5f;
            mesh.Bud(new(x, 4.2f + tall, 1.1f), new(1.1f, 1.3f + tall, 0.7f), color * 0.9f, color);
        }
        mesh.Box(new((left + right) / 2, 2.6f, 1), new(right - left + 1, 1, 1.8f), palette.Trim * 0.95f);
    }

    static void Door(MeshBuilder mesh, Palette palette, float x, Vector3 color)
    {
        mesh.Box(new(x, 6.4f, 0.6f), new(DoorWidth, 10.8f, 0.5f), color * 0.82f, 0.2f);
        mesh.Panel(x - DoorWidth / 2 + 1, x + DoorWidth / 2 - 1, 5.5f, 10.5f, 0.95f, palette.GlassFoot, palette.GlassTop);
        if (!mesh.Simplified)
            mesh.Panel(x - 2.2f, x - 1.6f, 5.2f, 5.9f, 1, Rgb(0xFFD65A), Rgb(0xFFD65A));
    }

    /// <summary>A striped roof of cloth with a scalloped edge.</summary>
    public static void Awning(MeshBuilder mesh, float left, float right, float y, float depth, Vector3 color, Vector3 second)
    {
        if (mesh.Simplified)
        {
            var mixed = Mix(color, second, 0.4f);
            mesh.Quad(new(0, 1, 0.6f), new(left, y, 0.2f), new(right, y, 0.2f), new(right, y - 4, depth), new(left, y - 4, depth), mixed);
            return;
        }
        var stripes = Math.Max(4, (int)((right - left) / 2.6f));
        var width = (right - left) / stripes;
        for (var i = 0; i < stripes; i++)
        {
            var stripe = i % 2 == 0 ? color : second;
            var from = left + i * width;
            var to = left + (i + 1) * width;
            mesh.Quad(
                new(0, 1, 0.6f), new(from, y, 0.2f), new(to, y, 0.2f), new(to, y - 3, depth), new(from, y - 3, depth),
                stripe, stripe * 0.96f);
            mesh.Polygon(
                Vector3.UnitZ, stripe * 0.93f,
                new(from, y - 3, depth), new(to, y - 3, depth), new(to, y - 4.2f, depth), new((from + to) / 2, y - 4.9f, depth),
                new(from, y - 4.2f, depth));
        }
    }

    static void Sign(MeshBuilder mesh, Vector2 center, float width, Vector3 color, Vector3 trim, Dice dice)
    {
        mesh.Box(new(center, 0.7f), new(width, 3.2f, 1.1f), color * 0.9f, 0.3f);
        var mark = dice.Pick(Outline.Star(1.1f, 0.5f, 5), Outline.Circle(1, 12), Outline.Circle(1.2f, 4));
        for (var i = -1; i <= 1 && !mesh.Simplified; i++)
        {
            mesh.Push(center.X + i * 3.4f, center.Y, 1.3f);
            mesh.Sign(mark, 0, trim);
            mesh.Pop();
        }
    }
}
