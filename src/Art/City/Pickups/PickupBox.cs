namespace Art;

/// <summary>A floating box with ribbon and stars around its middle: something good is inside.</summary>
public static class PickupBox
{
    public static void Draw(Sketch sketch, Vector3 color)
    {
        var mesh = sketch.Solid;
        mesh.Glow = 0.18f;
        mesh.Box(Vector3.Zero, new(7), color, 0.8f, 0.86f, 1.1f, 0.25f);
        foreach (var ribbon in new Vector3[] { new(7.3f, 1.5f, 7.3f), new(1.5f, 7.3f, 7.3f), new(7.3f, 7.3f, 1.5f) })
            mesh.Box(Vector3.Zero, ribbon, Rgb(0x38E8E0), 0.3f, 1, 1);
        mesh.Glow = 0.6f;
        for (var i = 0; i < 4; i++)
        {
            mesh.Push(Move(0, 0, 3.65f) * TurnY(i * 90));
            mesh.Sign(Outline.Star(2.4f, 1.1f, 5), 0.5f, Rgb(0xFFF2B0));
            mesh.Pop();
        }
        mesh.Glow = 0;
    }

    /// <summary>The light around it, which does not turn with the box.</summary>
    public static void Halo(Sketch sketch) => sketch.Glow.FacingDisc(new(0, 0, 3), 12, Rgb(0x8FB8FF), 0.65f, 22);
}
