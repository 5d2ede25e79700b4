namespace Art;

/// <summary>Cars and buses that come towards the runner. Like the coming train they are red, with lit lamps and a striped bumper.</summary>
public static class Oncoming
{
    static readonly Vector3 red = Rgb(0xEE4238);
    static readonly Vector3 cream = Rgb(0xFFE9C9);
    static readonly Vector3 lampLight = Rgb(0xFFE9A0);

    /// <param name="draw">Its front looks away from the runner.</param>
    public static void Car(Sketch sketch, Action<Sketch, Vector3> draw)
    {
        Turned(sketch, Art.Car.Length, () => draw(sketch, red));
        Lamps(sketch, new(4.5f, 4.5f, 0), 1.5f);
        Bumper(sketch.Solid, new(0, 2.4f, -0.5f), 12);
    }

    public static void Bus(Sketch sketch)
    {
        var mesh = sketch.Solid;
        Turned(sketch, Art.Bus.Length, () => Art.Bus.Draw(sketch, red, cream));
        foreach (var (y, height) in new[] { (20.4f, 6.4f), (11, 6.8f) })
        {
            mesh.Push(0, y, 0);
            mesh.Extrude(Outline.RoundedRectangle(13.6f, height, 1.8f, 2), 0.8f, 0, cream);
            mesh.Extrude(Outline.RoundedRectangle(12.2f, height - 1.4f, 1.3f, 2), 1.1f, 0, Rgb(0x7FD0F0), 0.05f, 0.36f, 1.05f);
            mesh.Pop();
        }
        mesh.Push(0, 15.6f, 0);
        mesh.Extrude(Outline.RoundedRectangle(8, 2, 0.7f), 1.2f, 0.1f, Rgb(0x2B2D42));
        mesh.Glow = 1;
        for (var i = -3; i <= 3 && !mesh.Simplified; i++)
            mesh.Box(new(i * 0.9f, 0, -0.65f), new(0.55f, 0.9f, 0.15f), Rgb(0xFFD23F));
        mesh.Glow = 0;
        mesh.Pop();
        Lamps(sketch, new(5.4f, 5.6f, -0.2f), 1.7f);
        Bumper(mesh, new(0, 3.2f, -0.8f), 14);
    }

    /// <summary>The other way round in the same place; its shadow stays where shadows fall.</summary>
    static void Turned(Sketch sketch, float length, Action draw)
    {
        sketch.Solid.Push(TurnY(180) * Move(0, 0, length));
        draw();
        sketch.Solid.Pop();
    }

    static void Lamps(Sketch sketch, Vector3 place, float radius)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
        {
            mesh.Push(side * place.X, place.Y, place.Z);
            mesh.Extrude(Outline.Circle(radius + 0.4f, 10), 1, 0, Rgb(0x33324F));
            mesh.Glow = 1;
            mesh.Extrude(Outline.Circle(radius, 10), 1.4f, 0, Rgb(0xFFFBD6), 0, 1, 1);
            mesh.Glow = 0;
            mesh.Pop();
            sketch.Glow.FacingDisc(new(side * place.X, place.Y, place.Z - 1.5f), radius * 3, lampLight, 0.75f, 14);
        }
    }

    static void Bumper(MeshBuilder mesh, Vector3 center, float width)
    {
        var size = new Vector3(width, 1.8f, 0.7f);
        mesh.Box(center, size, Rgb(0xFFD23F), 0.3f, 0.92f, 1.02f);
        Stripes.Slanted(mesh, center, size, Rgb(0x2B2D42), 7);
    }
}
