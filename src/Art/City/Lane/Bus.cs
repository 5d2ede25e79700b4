namespace Art;

/// <summary>A bus of two decks, its rear at z 0. One can run on its roof.</summary>
public static class Bus
{
    public const float Length = 46;
    public const float Roof = 28;
    static readonly Vector3 glass = Rgb(0x9ADBF2);

    public static void Draw(Sketch sketch, Vector3 color, Vector3 trim)
    {
        var mesh = sketch.Solid;
        mesh.Push(0, 0, Length / 2);
        mesh.Loft(
            mesh.Simplified ? 12 : 24, 7, color, 0.74f, 1.04f,
            (2.6f, 0, 0, 0), (2.6f, 7.6f, 22, 0), (3.4f, 8.4f, 23, 0), (13, 8.5f, 23, 0), (25, 8.3f, 22.8f, 0), (27, 7.6f, 22, 0),
            (27.6f, 6.6f, 21, 0), (27.6f, 0, 0, 0));
        mesh.Loft(24, 7, trim, 1, 1, (12.9f, 8.5f, 23, 0), (13, 8.66f, 23.16f, 0), (14.5f, 8.66f, 23.16f, 0), (14.6f, 8.5f, 23, 0));
        Train.RunningRoof(mesh, trim, color, 11.5f, Roof, -20, 20);
        foreach (var side in Sides)
            Side(mesh, side);
        Rear(mesh, color, trim);
        mesh.Pop();
        sketch.CastShadow(-8, 8, 0.5f, Length - 0.5f, 17);
    }

    static void Side(MeshBuilder mesh, int side)
    {
        for (var i = 0; i < 5; i++)
            foreach (var y in new[] { 9.6f, 20.4f })
                mesh.Box(new(side * 8.45f, y, -16.5f + i * 8.2f), new(0.5f, y > 15 ? 5.6f : 5, 6.6f), glass, 0, 0.45f, 1.06f);
        foreach (var axle in new[] { -14, 13 })
            Wheel.Draw(mesh, new(side * 7.4f, 3, axle), 3, 1.2f);
        mesh.Glow = 0.6f;
        mesh.Box(new(side * 6.6f, 6, -23), new(2, 2.6f, 0.5f), Rgb(0xFF4A3D), 0.2f);
        mesh.Glow = 0;
    }

    static void Rear(MeshBuilder mesh, Vector3 color, Vector3 trim)
    {
        mesh.Push(0, 20.4f, -23);
        mesh.Extrude(Outline.RoundedRectangle(13, 6.2f, 1.8f), 0.8f, 0.2f, White * 0.97f);
        mesh.Extrude(Outline.RoundedRectangle(11.6f, 4.8f, 1.3f), 1.1f, 0.1f, Rgb(0x7FD0F0), 0.05f, 0.36f, 1.05f);
        mesh.Pop();
        mesh.Push(0, 9, -23);
        mesh.Extrude(Outline.RoundedRectangle(8, 4.4f, 1), 0.7f, 0.2f, Mix(trim, White, 0.3f));
        mesh.Extrude(Outline.Star(1.7f, 0.8f, 5), 1, 0, color);
        mesh.Pop();
        mesh.Box(new(0, 3.6f, -23.1f), new(15, 1.7f, 1.4f), Rgb(0x4A4668), 0.4f);
    }
}
