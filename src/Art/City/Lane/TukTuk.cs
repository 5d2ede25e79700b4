namespace Art;

/// <summary>A taxi on three wheels, open at the sides, its rear at z 0. Its pale roof is 10 high.</summary>
public static class TukTuk
{
    static readonly Vector3 dark = Rgb(0x3A2F63);

    public static void Draw(Sketch sketch, Vector3 color, Vector3 trim)
    {
        var mesh = sketch.Solid;
        mesh.Push(0, 0, Car.Length / 2);
        mesh.Loft(
            mesh.Simplified ? 10 : 18, 4.6f, color, 0.78f, 1.05f,
            (1.6f, 0, 0, 0), (1.6f, 5.6f, 9.8f, 0), (2.4f, 6.4f, 10.6f, 0), (4.6f, 6.4f, 10.4f, -0.2f), (5.4f, 5.8f, 9.6f, -0.4f),
            (5.4f, 0, 0, 0));
        // the bench and whoever waits on it are in the shade of the roof
        mesh.Box(new(0, 6.4f, -4.6f), new(10.4f, 3, 2.4f), Mix(color, dark, 0.5f), 0.5f);
        foreach (var side in Sides)
        {
            foreach (var z in new[] { -8.6f, 5 })
                mesh.Box(new(side * 5.4f, 7.2f, z), new(0.6f, 4.4f, 0.6f), trim);
            mesh.Box(new(side * 6.1f, 3.7f, -1), new(0.5f, 1, 14), trim);
            Wheel.Draw(mesh, new(side * 5.4f, 2.1f, -6), 2.1f, 1);
            mesh.Glow = 0.6f;
            mesh.Box(new(side * 4.8f, 3.9f, -10.4f), new(1.8f, 1.3f, 0.5f), Rgb(0xFF4A3D), 0.2f);
            mesh.Glow = 0;
        }
        Wheel.Draw(mesh, new(0, 2.1f, 8.4f), 2.1f, 0.8f);
        mesh.Box(new(0, 7.3f, 6.2f), new(9.4f, 3.6f, 0.4f), Rgb(0x8FDDF5), 0, 0.5f, 1.05f);
        Roof(mesh, color, trim);
        mesh.Box(new(0, 2.9f, -10.7f), new(11, 1.2f, 0.8f), trim * 0.94f, 0.3f);
        mesh.Pop();
        sketch.CastShadow(-6, 6, 0.5f, Car.Length - 0.5f, 7, feather: 1.6f);
    }

    static void Roof(MeshBuilder mesh, Vector3 color, Vector3 trim)
    {
        const float Top = Car.Roof;
        mesh.Box(new(0, Top - 0.5f, -1.6f), new(12.4f, 1, 16.4f), Mix(trim, White, 0.5f), 0.4f, 0.9f, 1.02f);
        foreach (var side in Sides)
            mesh.Box(new(side * 5.4f, Top - 0.14f, -1.6f), new(1, 0.4f, 15.4f), color);
        for (var i = 0; i < 8 && !mesh.Simplified; i++)
            mesh.Polygon(
                -Vector3.UnitZ, i % 2 == 0 ? color : trim, new(-6.2f + i * 1.55f, Top - 0.9f, -9.9f),
                new(-4.65f + i * 1.55f, Top - 0.9f, -9.9f),
                new(-5.42f + i * 1.55f, Top - 2.3f, -9.9f));
    }
}
