namespace Art;

/// <summary>A pale bell with a golden spire.</summary>
public static class Stupa
{
    /// <summary>It stands on y 0 around x 0 and z 0, 22 wide and 62 high.</summary>
    public static void Draw(MeshBuilder mesh, Palette palette)
    {
        var gold = Rgb(0xFFC58A);
        var sides = mesh.Simplified ? 6 : 12;
        mesh.Box(new(0, 3, 0), new(22, 6, 22), palette.Kerb, 0.6f, 0.8f, 1);
        mesh.Box(new(0, 8, 0), new(18, 5, 18), palette.Pavement, 0.5f, 0.85f, 1);
        mesh.Lathe(
            sides, palette.Trim, 0.82f, 1.04f, false,
            (8.6f, 10), (8.8f, 12), (8.8f, 12), (7.6f, 13), (7.8f, 16), (7, 21), (5, 26), (3.2f, 28.4f), (3.2f, 28.4f));
        mesh.Lathe(sides, gold, 0.9f, 1.08f, false, (8.9f, 11.4f), (9.2f, 12.4f), (8.9f, 13.4f));
        mesh.Box(new(0, 29.6f, 0), new(5.4f, 2.6f, 5.4f), gold, 0.3f);
        mesh.Lathe(sides, gold, 0.85f, 1.1f, false, (2.6f, 31), (2.9f, 32.5f), (2, 37), (2.2f, 38), (1.3f, 44), (0.5f, 54), (0, 62));
    }
}
