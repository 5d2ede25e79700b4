namespace Art;

/// <summary>What lies on the rails of the mine.</summary>
public static class MineThings
{
    static readonly Vector3 wood = Rgb(0xB9784F);

    /// <summary>Boards that lift a cart off the rails, 24 long and 7 high; they begin at z 0.</summary>
    public static void Springboard(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.5f;
        const int Boards = 8;
        for (var i = 0; i < Boards; i++)
        {
            var share = (i + 0.5f) / Boards;
            mesh.Push(TurnX(-22 * share) * Move(0, 0.6f + 6 * share * share, 24 * share));
            mesh.Box(Vector3.Zero, new(16, 1, 2.7f), wood * (i % 2 == 0 ? 1.1f : 0.98f), 0.2f);
            mesh.Pop();
        }
        foreach (var side in Sides)
            mesh.Quad(
                new(side, 0, 0), new(side * 7.6f, 0, 2), new(side * 7.6f, 0, 24), new(side * 7.6f, 6, 24), new(side * 7.6f, 0.4f, 2),
                wood * 0.7f);
        mesh.Glow = 1;
        for (var i = 0; i < 2; i++)
            foreach (var side in Sides)
                mesh.Polygon(
                    new(0, 1, -0.3f), Rgb(0x35E6E0), Up(side * 4.6f, 0.3f + i * 0.34f), Up(0, 0.46f + i * 0.34f), Up(0, 0.6f + i * 0.34f),
                    Up(side * 4.6f, 0.44f + i * 0.34f));
        mesh.Glow = 0;

        static Vector3 Up(float x, float share) => new(x, 1.7f + 6 * share * share, 24 * share);
    }

    /// <summary>Boulders over all lanes, up to 12 high and 50 long; they begin at z 0.</summary>
    public static void Rocks(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var dice = new Dice(8);
        mesh.Glow = 0.45f;
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 5; i++)
            {
                var size = dice.Between(5.5f, 7.5f);
                var at = new Vector3((i - 2) * 13 + (row % 2 - 0.5f) * 6, size * 0.55f, 6 + row * 12.6f);
                var shade = dice.Between(0.85f, 1.1f);
                mesh.Puff(at, new(size * 1.1f, size * 0.85f, size), Rgb(0x5A4788) * shade, Rgb(0xA68FE0) * shade, row * 5 + i, 0.18f);
            }
        mesh.Glow = 0;
        Crystal.Draw(mesh, new(-12, 4, 4), 9, Crystal.Colors[0], 0.5f, 3);
        Crystal.Draw(mesh, new(13, 4, 28), 8, Crystal.Colors[1], -0.5f, 5);
        Crystal.Draw(mesh, new(-24, 4, 32), 7, Crystal.Colors[2], 0.3f, 7);
    }

    /// <summary>Red barrels with a fuse, piled up over one lane around the origin.</summary>
    public static void Barrels(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.4f;
        foreach (var (x, y) in new[] { (-5f, 0f), (0, 0), (5, 0), (-2.5f, 6.4f), (2.5f, 6.4f) })
        {
            mesh.Push(x, y, 0);
            mesh.Lathe(
                mesh.Simplified ? 6 : 10, Rgb(0xE9443F), 0.8f, 1.1f, false, (0, 0), (2, 0), (2.5f, 3.2f), (2, 6.4f), (0, 6.4f));
            mesh.Box(new(0, 3.2f, -2.3f), new(2.6f, 1.8f, 0.5f), Rgb(0xFFE27A));
            mesh.Pop();
        }
        mesh.Glow = 0;
        sketch.Glow.FacingDisc(new(0, 14, -1), 7, Rgb(0xFF9A3C), 0.7f, 14);
    }
}
