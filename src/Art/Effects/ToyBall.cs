namespace Art;

/// <summary>A bright ball with a white belt.</summary>
public static class ToyBall
{
    const float Radius = 1.15f;

    public static void Draw(Sketch sketch)
    {
        sketch.Solid.Ellipsoid(Vector3.Zero, new(Radius), Rgb(0xFF7A4A), 12);
        sketch.Solid.Ring(Radius * .97f, .17f, White);
    }
}
