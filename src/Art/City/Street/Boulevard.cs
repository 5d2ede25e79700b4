namespace Art;

/// <summary>Blocks of the festive street: pale houses under blue roofs, trees in blossom, beds of tulips.</summary>
public static class Boulevard
{
    public static Palette Colors { get; } = Palette.Paris with
    {
        Walls = [Rgb(0xFFF3E0), Rgb(0xFFE6D0), Rgb(0xF7E6F2), Rgb(0xFFEBC4), Rgb(0xE9F0FA)],
        Roofs = [Rgb(0x4F7FC8), Rgb(0x5F74C4), Rgb(0x4790C4)],
        RoofKinds = [RoofKind.Mansard],
        Accents = [Rgb(0x4F7FD8), Rgb(0xE8709C), Rgb(0x8F7AE0), Rgb(0x2FA79C)],
        Strips = StripKind.Flowers,
        LeafFoot = Rgb(0xE0608F),
        LeafTop = Rgb(0xFFCBDD),
        Pavement = Rgb(0xF4E2D4),
        PavementShade = Rgb(0xEDD7CB),
    };

    public static void Floor(Sketch sketch, Palette palette)
    {
        Ground.Draw(sketch.Solid, palette, Street.Block, 1);
        Ground.Pavement(sketch.Solid, palette, 33.6f, 49, Street.Block);
        foreach (var side in Sides)
        {
            Plants.Tree(sketch, palette, Street.Beside(side, 38.5f, 8), 1.06f, side + 5);
            Plants.Tree(sketch, palette, Street.Beside(side, 39, 48), 0.96f, side + 9);
            Candelabra(sketch, palette, Street.Beside(side, 35.4f, 28));
            Hedge(sketch.Solid, Street.Beside(side, 37, 64), 18);
        }
        People.Shade(sketch, palette, 49);
        Street.Shade(sketch, palette);
    }

    /// <summary>Three white globes on an iron pole.</summary>
    static void Candelabra(Sketch sketch, Palette palette, Vector3 place)
    {
        var mesh = sketch.Solid;
        var sides = mesh.Simplified ? 4 : 6;
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(sides, palette.Metal, 0.85f, 1.1f, false, (1.5f, 0), (1.3f, 2), (0.55f, 3), (0.45f, 23));
        mesh.Box(new(0, 20.4f, 0), new(7.4f, 0.6f, 0.6f), palette.Metal);
        mesh.Glow = 0.6f;
        foreach (var (x, y, radius) in new[] { (0f, 24.6f, 2f), (-3.5f, 22.2f, 1.6f), (3.5f, 22.2f, 1.6f) })
            mesh.Ellipsoid(new(x, y, 0), new(radius), Rgb(0xFFF6DC), mesh.Simplified ? 5 : 8);
        mesh.Glow = 0;
        mesh.Pop();
        sketch.Shadow.Shadow(
            Outline.Rectangle(place.X - 0.5f, place.X + 0.5f, place.Z - 0.5f, place.Z + 0.5f), new(9, 8), 1.74f, 0.26f, 0.8f,
            palette.Shadow);
    }

    static void Hedge(MeshBuilder mesh, Vector3 place, float length) =>
        mesh.Box(place + new Vector3(0, 2.2f, 0), new(3, 4.4f, length), Rgb(0x5FC062), 0.8f, 0.72f, 1.12f, 0.2f);

    public static void Houses(Sketch sketch, Palette palette, int side, int seed)
    {
        var mesh = sketch.Solid;
        var dice = Street.DiceOf(side, seed);
        Street.Row(mesh, palette, side, 49, dice);
        if (seed % 2 == 0)
            Furniture.Cafe(mesh, palette, Street.Beside(side, 42.6f, 24), dice.Pick(palette.Accents));
        else
            Furniture.Bench(mesh, palette, Street.Beside(side, 41.5f, 28), side);
        People.Gather(mesh, palette, side, 49, seed);
    }
}
