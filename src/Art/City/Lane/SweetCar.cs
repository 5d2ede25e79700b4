namespace Art;

/// <summary>A car of sponge cake on biscuit wheels, its rear at z 0. Its flat roof of glaze is 10 high.</summary>
public static class SweetCar
{
    static readonly Vector3 icing = Rgb(0xFFFBF2);
    static readonly Vector3 biscuit = Rgb(0xD99A5C);

    public static void Draw(Sketch sketch, Vector3 color, Vector3 second)
    {
        var mesh = sketch.Solid;
        var sides = mesh.Simplified ? 10 : 18;
        mesh.Push(0, 0, Car.Length / 2);
        mesh.Loft(
            sides, 3.4f, color, 0.8f, 1.06f,
            (1.6f, 0, 0, 0), (1.6f, 5.6f, 10, 0), (2.6f, 6.5f, 11, 0), (5, 6.3f, 10.7f, 0), (6, 5.2f, 9.6f, 0), (6, 0, 0, 0));
        // cream between the layers
        mesh.Loft(
            sides, 3.4f, icing, 0.96f, 1.02f, (3.3f, 6.4f, 10.9f, 0), (3.5f, 6.75f, 11.2f, 0), (4.5f, 6.75f, 11.2f, 0),
            (4.7f, 6.3f, 10.8f, 0));
        mesh.Loft(sides, 3.4f, second, 0.74f, 1.05f, (5.8f, 5, 7, -1), (8.6f, 4.7f, 6.4f, -1));
        mesh.Loft(
            sides, 3.4f, Mix(color, icing, 0.45f), 0.92f, 1.04f,
            (8, 5, 6.7f, -1), (8.6f, 5.5f, 7.2f, -1), (9.5f, 5.4f, 7.1f, -1), (Car.Roof, 4.6f, 6.2f, -1), (Car.Roof, 0, 0, -1));
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 3.6f, Car.Roof - 0.1f, -1), new(0.8f, 0.3f, 8), icing);
            foreach (var end in Sides)
                Biscuit(mesh, new(side * 5.8f, 2.4f, end * 6.4f));
            mesh.Glow = 0.5f;
            mesh.Bud(new(side * 4.4f, 4.2f, -11), new(1.1f, 1.1f, 0.7f), Rgb(0xFF4A6D), Rgb(0xFF8FA6));
            mesh.Glow = 0;
        }
        mesh.Pop();
        sketch.CastShadow(-6, 6, 0.5f, Car.Length - 0.5f, 7, feather: 1.6f);
    }

    static void Biscuit(MeshBuilder mesh, Vector3 center)
    {
        mesh.Push(TurnZ(90) * Move(center.X, center.Y, center.Z));
        mesh.Lathe(
            mesh.Simplified ? 6 : 14, biscuit, 0.96f, 1.04f, false, (0, -1), (2.1f, -1), (2.4f, -0.6f), (2.4f, 0.6f), (2.1f, 1), (0, 1));
        if (!mesh.Simplified)
            mesh.Lathe(10, icing, 1, 1, false, (0, -1.14f), (1.2f, -1.14f), (1.2f, 1.14f), (0, 1.14f));
        mesh.Pop();
    }
}
