namespace Art;

/// <summary>A small white bird that looks towards +z: its body, and one wing that stretches along +x from its root.</summary>
public static class Bird
{
    static readonly Vector3 feathers = Rgb(0xF4F7FF);

    public static void Body(Sketch sketch)
    {
        var mesh = sketch.Solid;
        Vector3 tail = new(0, 0.3f, -1.9f);
        Vector3 back = new(0, 0.6f, 0.1f);
        Vector3 belly = new(0, -0.5f, 0.2f);
        Vector3 beak = new(0, 0.35f, 1.7f);
        foreach (var side in Sides)
        {
            Vector3 flank = new(side * 0.55f, 0.1f, 0.2f);
            Vector3 outward = new(side, 0, 0);
            mesh.Polygon(outward + Vector3.UnitY, feathers, tail, back, flank);
            mesh.Polygon(outward + Vector3.UnitY, feathers, back, beak, flank);
            mesh.Polygon(outward - Vector3.UnitY, feathers * 0.8f, tail, belly, flank);
            mesh.Polygon(outward - Vector3.UnitY, feathers * 0.8f, belly, beak, flank);
        }
    }

    public static void Wing(Sketch sketch)
    {
        foreach (var side in Sides)
            sketch.Solid.Polygon(
                new(0, side, 0), feathers * (side > 0 ? 1 : 0.84f), new(0, 0, 0.7f), new(1.5f, 0.1f, 0.7f), new(3.1f, 0, -0.5f),
                new(0, 0, -0.7f));
    }
}
