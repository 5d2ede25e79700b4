namespace Art;

/// <summary>A small car, its rear at z 0. Its pale roof is 10 high: jump over it or onto it.</summary>
public static class Car
{
    public const float Length = 22;
    public const float Roof = 10;

    public static void Draw(Sketch sketch, Vector3 color)
    {
        var mesh = sketch.Solid;
        mesh.Push(0, 0, Length / 2);
        mesh.Loft(
            20, 5, color, 0.80f, 1.05f,
            (1.8f, 0, 0, 0), (1.8f, 5.8f, 10.4f, 0), (2.4f, 6.5f, 11, 0), (4.7f, 6.6f, 11, 0), (5.8f, 6.3f, 10.6f, 0),
            (6.2f, 5.6f, 9.9f, 0), (6.2f, 0, 0, 0));
        mesh.Loft(20, 4.4f, Rgb(0x8FDDF5), 0.45f, 1.05f, (6, 5.5f, 7.6f, -0.8f), (8.8f, 4.9f, 6, -0.8f));
        mesh.Loft(
            20, 4.4f, Mix(color, White, 0.72f), 0.92f, 1.03f,
            (8.6f, 5.2f, 6.3f, -0.8f), (9.3f, 5.2f, 6.3f, -0.8f), (Roof, 4.5f, 5.5f, -0.8f), (Roof, 0, 0, -0.8f));
        foreach (var side in Sides)
            Side(mesh, side, color);
        mesh.Box(new(0, 2.7f, -11.1f), new(12, 1.5f, 1.2f), White * 0.9f, 0.4f);
        mesh.Box(new(0, 4.5f, -11.05f), new(3.6f, 1.4f, 0.3f), White, 0.1f);
        mesh.Pop();
        sketch.CastShadow(-6, 6, 0.5f, Length - 0.5f, 7, feather: 1.6f);
    }

    static void Side(MeshBuilder mesh, int side, Vector3 color)
    {
        mesh.Push(TurnZ(side * -13) * Move(side * 5.1f, 7.4f, -0.8f));
        mesh.Box(Vector3.Zero, new(0.5f, 3, 1.1f), color);
        mesh.Pop();
        // a saturated line along each edge of the roof: one can stand here
        mesh.Box(new(side * 3.3f, Roof - 0.1f, -0.8f), new(0.8f, 0.3f, 8), color);
        foreach (var end in Sides)
            Wheel.Draw(mesh, new(side * 5.7f, 2.4f, end * 6.6f), 2.4f, 1);
        mesh.Glow = 0.6f;
        mesh.Box(new(side * 4.7f, 4.8f, -11), new(2, 1.4f, 0.5f), Rgb(0xFF4A3D), 0.2f);
        mesh.Glow = 0;
    }
}
