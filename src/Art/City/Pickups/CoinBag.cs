namespace Art;

/// <summary>A round bag full of coins, 10 high. It stands on its origin.</summary>
public static class CoinBag
{
    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var cloth = Rgb(0x8E4FE0);
        var sides = mesh.Simplified ? 8 : 16;
        mesh.Lathe(
            sides, cloth, 0.78f, 1.12f, false,
            (0, 0), (2.6f, 0.1f), (4.1f, 1.6f), (4.3f, 3.6f), (3.5f, 5.6f), (1.9f, 6.9f), (1.7f, 7.3f), (2.9f, 8.9f), (2.7f, 9), (0, 8.2f));
        mesh.Lathe(sides, Rgb(0x38E8E0), 0.95f, 1.05f, false, (1.8f, 6.5f), (2.25f, 6.8f), (2.25f, 7.3f), (1.8f, 7.6f));
        foreach (var face in new[] { 0, 90, 180, 270 })
        {
            mesh.Push(TurnX(8) * Move(0, 3.5f, 4.1f) * TurnY(face));
            mesh.Glow = 0.35f;
            mesh.Sign(Outline.Circle(2.1f, mesh.Simplified ? 7 : 14), 0.4f, Rgb(0xFFCB2E));
            mesh.Push(0, 0, 0.45f);
            mesh.Glow = 0.6f;
            mesh.Sign(Outline.Star(1.4f, 0.66f, 5), 0, Rgb(0xFFF1A6));
            mesh.Glow = 0;
            mesh.Pop();
            mesh.Pop();
        }
        // coins look out of it
        mesh.Glow = 0.35f;
        foreach (var (x, z, turn) in new[] { (-0.9f, -0.6f, 30f), (1, 0.2f, -24), (0, 1, 8) })
        {
            mesh.Push(TurnX(78) * TurnZ(turn) * Move(x, 9.1f, z));
            mesh.Lathe(mesh.Simplified ? 6 : 10, Rgb(0xFFB81F), 1, 1.1f, false, (0, -0.25f), (1.3f, -0.25f), (1.3f, 0.25f), (0, 0.25f));
            mesh.Pop();
        }
        mesh.Glow = 0;
        sketch.Shadow.GroundDisc(new(0, 0.16f, 0), 6, Rgb(0x2A2560), 0.45f, 14, 0.5f);
    }
}
