namespace Art;

/// <summary>The coin of the game: gold with a star on both sides.</summary>
public static class Coin
{
    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        // from afar nobody sees that its faces lie deeper than its rim
        var corners = sketch.Simplified ? 10 : 15;
        var face = sketch.Simplified ? 0.52f : 0.22f;
        var star = sketch.Simplified ? 1.1f : 0.8f;
        mesh.Glow = 0.35f;
        mesh.Push(TurnX(90));
        foreach (var side in Sides)
            mesh.Lathe(corners, Rgb(0xFF9A12), 1, 1, false, side < 0 ? [(0, -face), (1.85f, -face)] : [(1.85f, face), (0, face)]);
        (float, float)[] rim = [(1.82f, -0.52f), (2.3f, -0.42f), (2.3f, 0.42f), (1.82f, 0.52f)];
        mesh.Lathe(corners, Rgb(0xFFCB2E), 1, 1, false, sketch.Simplified ? rim : [(1.75f, -face), .. rim, (1.75f, face)]);
        mesh.Pop();
        mesh.Glow = 0.6f;
        var outline = Outline.Star(1.35f, 0.64f, 5);
        if (!sketch.Simplified)
            mesh.Extrude(outline, star, 0, Rgb(0xFFF1A6), 0, 1, 1);
        else
            foreach (var turn in new[] { 0, 180 })
            {
                mesh.Push(TurnY(turn));
                mesh.Sign(outline, star / 2, Rgb(0xFFF1A6));
                mesh.Pop();
            }
        mesh.Glow = 0;
    }
}
