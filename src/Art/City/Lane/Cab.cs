namespace Art;

/// <summary>A taxi of the tall city: a car with a line of squares on its sides and a lit sign.</summary>
public static class Cab
{
    public static void Draw(Sketch sketch, Vector3 color)
    {
        Car.Draw(sketch, color);
        var mesh = sketch.Solid;
        var navy = Rgb(0x2B2D52);
        mesh.Push(0, 0, Car.Length / 2);
        foreach (var side in Sides)
            for (var i = 0; i < 9 && !mesh.Simplified; i++)
                Square(mesh, side, 3.3f + i % 2 * 0.8f, -7.2f + i * 1.6f, navy);
        mesh.Glow = 0.7f;
        mesh.Box(new(0, 9.3f, -6.6f), new(4.6f, 1.3f, 1), White, 0.3f, 0.95f, 1);
        mesh.Glow = 0;
        mesh.Pop();
    }

    static void Square(MeshBuilder mesh, int side, float y, float z, Vector3 color)
    {
        var x = side * 6.72f;
        mesh.Quad(new(side, 0, 0), new(x, y, z), new(x, y, z + 1.6f), new(x, y + 0.8f, z + 1.6f), new(x, y + 0.8f, z), color);
    }
}
