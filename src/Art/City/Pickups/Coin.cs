namespace Art;

/// <summary>The coin of the game: gold with a star on both sides.</summary>
public static class Coin
{
    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.35f;
        mesh.Push(TurnX(90));
        foreach (var side in Sides)
            mesh.Lathe(15, Rgb(0xFF9A12), 1, 1, false, side < 0 ? [(0, -0.22f), (1.85f, -0.22f)] : [(1.85f, 0.22f), (0, 0.22f)]);
        mesh.Lathe(
            15, Rgb(0xFFCB2E), 1, 1, false,
            (1.75f, -0.22f), (1.82f, -0.52f), (2.3f, -0.42f), (2.3f, 0.42f), (1.82f, 0.52f), (1.75f, 0.22f));
        mesh.Pop();
        mesh.Glow = 0.6f;
        mesh.Extrude(Outline.Star(1.35f, 0.64f, 5), 0.8f, 0, Rgb(0xFFF1A6), 0, 1, 1);
        mesh.Glow = 0;
    }
}
