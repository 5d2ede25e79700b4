namespace Art;

public static partial class Walls
{
    /// <summary>A narrow tower of market stalls with lanterns and a tiered roof.</summary>
    public static void MarketTower(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Bangkok;
        mesh.Box(new(0, 14, Length / 2 + 1), new(14, 28, Length - 4), Rgb(0x7D5BA6), 0.4f, 0.78f, 1.04f);
        foreach (var side in Sides)
            Flank(mesh, side);
        mesh.Push(TurnY(180) * Move(Half - 1, 0, 3));
        foreach (var (y, color) in new[] { (0f, Rgb(0xF2545B)), (14, Rgb(0x2A9D8F)) })
        {
            mesh.Push(0.5f, y, 0);
            Stall.Draw(mesh, palette, color, (int)y + 3);
            mesh.Pop();
        }
        mesh.Push(Stretch(0.76f, 1, 1) * Move(1.8f, 27, 0));
        TieredRoof.Draw(mesh, 15, Length - 6, Rgb(0x4B3B7A), Rgb(0xF4A93A), Rgb(0xC8506A));
        mesh.Pop();
        mesh.Pop();
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>Lit windows above a striped awning, for those who run along it.</summary>
    static void Flank(MeshBuilder mesh, int side)
    {
        const int Stripes = 6;
        const float Stripe = (Length - 4) / Stripes;
        var wall = side * 7.1f;
        var edge = side * Half;
        mesh.Box(new(wall, 3, Length / 2 + 1), new(0.8f, 6, Length - 4), Rgb(0xB8685A), 0, 0.8f, 1);
        for (var i = 0; i < Stripes; i++)
        {
            var start = 3 + i * Stripe;
            var end = 3 + (i + 1) * Stripe;
            var color = i % 2 == 0 ? Rgb(0x2A9D8F) : Rgb(0xFFEBD8);
            mesh.Quad(new(side, 1, 0), new(edge, 11, start), new(edge, 11, end), new(wall, 15, end), new(wall, 15, start), color);
            if (i % 3 == 1)
                mesh.Quad(
                    new(side, 0, 0), new(wall, 18, start), new(wall, 18, end), new(wall, 25, end), new(wall, 25, start),
                    Rgb(0xFF9A3C), Rgb(0xFFE28A));
        }
    }

    /// <summary>Crates and sacks as the boats bring them.</summary>
    public static void Crates(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var dice = new Dice(5);
        Vector3[] woods = [Rgb(0xD98F5A), Rgb(0xC97A5C), Rgb(0xE0A56A)];
        float[] rows = [0, 12, 23, 34];
        for (var row = 0; row < rows.Length; row++)
        {
            var tall = (row == rows.Length - 1 ? 45 : rows[row + 1]) - rows[row];
            if (row == 2)
            {
                // one row is covered by a bright cloth
                mesh.Box(new(0, rows[row] + tall / 2, Length / 2), new(16.4f, tall, Length - 1), Rgb(0x2A9D8F), 0.7f, 0.78f, 1.06f);
                Stripes.Slanted(mesh, new(0, rows[row] + tall / 2, Length / 2), new(16.2f, 4, Length - 0.9f), Rgb(0xFFEBD8), 4);
                continue;
            }
            foreach (var side in Sides)
                Crate(side * 4.25f, rows[row], dice.Between(0, 1.2f), 8.3f, tall, dice.Pick(woods));
        }
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);

        void Crate(float x, float y, float shift, float wide, float tall, Vector3 wood)
        {
            mesh.Box(new(x, y + tall / 2, Length / 2 + shift / 2), new(wide, tall - 0.2f, Length - 1 - shift), wood, 0.3f, 0.78f, 1.04f);
            Front(mesh, 0.45f + shift, () =>
            {
                var rim = 1.1f;
                var light = Mix(wood, White, 0.28f);
                mesh.Panel(-x - wide / 2 + 0.2f, -x + wide / 2 - 0.2f, y + 0.2f, y + rim, 0.2f, light, light);
                mesh.Panel(-x - wide / 2 + 0.2f, -x + wide / 2 - 0.2f, y + tall - rim, y + tall - 0.3f, 0.2f, light, light);
                mesh.Quad(
                    Vector3.UnitZ, new(-x - wide / 2 + 0.4f, y + rim, 0.15f), new(-x - wide / 2 + 1.8f, y + rim, 0.15f),
                    new(-x + wide / 2 - 0.4f, y + tall - rim, 0.15f), new(-x + wide / 2 - 1.8f, y + tall - rim, 0.15f), light * 0.96f);
            });
        }
    }
}
