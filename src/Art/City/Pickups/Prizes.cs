namespace Art;

/// <summary>What chests hold and streets do not. Each turns around its origin, about 9 high, and looks towards -z.</summary>
public static class Prizes
{
    /// <summary>The key alone, without the ribbon that it has on the street.</summary>
    public static void Key(Sketch sketch) => Pickups.KeyBody(sketch.Solid);

    /// <summary>For a head start.</summary>
    public static void Rocket(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var red = Rgb(0xFF4D5E);
        mesh.Push(TurnZ(-28));
        mesh.Lathe(16, Rgb(0xF4F9FF), 0.82f, 1.04f, false, (0, -2.6f), (1.2f, -2.6f), (1.75f, -0.6f), (1.7f, 1), (1.25f, 2.6f));
        mesh.Lathe(16, red, 0.9f, 1.1f, false, (1.25f, 2.6f), (0.75f, 3.8f), (0, 4.7f));
        mesh.Lathe(12, Rgb(0x47608F), 0.9f, 1.1f, false, (0, -3.1f), (1, -3.1f), (0.8f, -2.5f));
        for (var i = 0; i < 3; i++)
        {
            mesh.Push(TurnY(90 + 120 * i));
            mesh.Extrude([new(1.2f, -0.4f), new(3.1f, -2.4f), new(3.1f, -3.7f), new(1.2f, -2.5f)], 0.5f, 0.12f, red, 0.2f);
            mesh.Pop();
        }
        foreach (var face in new[] { 0, 180 })
        {
            mesh.Push(Move(0, 0.8f, 1.6f) * TurnY(face));
            mesh.Sign(Outline.Circle(1, 16), 0.12f, Rgb(0x14295A));
            mesh.Sign(Outline.Circle(0.72f, 16), 0.16f, Rgb(0x3FA9F5));
            mesh.Pop();
        }
        mesh.Glow = 1;
        mesh.Lathe(10, Rgb(0xFF8A3D), 1, 1, false, (0, -5.8f), (0.75f, -4), (0.8f, -3));
        mesh.Lathe(8, Rgb(0xFFE066), 1, 1, false, (0, -4.7f), (0.45f, -3.8f), (0.82f, -2.98f));
        mesh.Glow = 0;
        mesh.Pop();
    }

    /// <summary>For a score that grows faster: an arrow with a star on both sides.</summary>
    public static void Booster(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var green = Rgb(0x4CCB3E);
        mesh.Extrude([new(-3.6f, 0.3f), new(3.6f, 0.3f), new(0, 4.4f)], 1.6f, 0.3f, green, 0.3f);
        mesh.Box(new(0, -1.7f, 0), new(3, 4.2f, 1.6f), green, 0.3f, 0.8f, 0.96f);
        mesh.Push(1.5f, -2.1f, 0);
        mesh.Glow = 0.3f;
        mesh.Extrude(Outline.Star(2.3f, 1.1f, 5), 2.3f, 0.25f, Rgb(0xFFC62B), 0.35f);
        mesh.Glow = 0;
        mesh.Pop();
    }
}
