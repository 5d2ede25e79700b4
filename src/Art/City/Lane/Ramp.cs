namespace Art;

/// <summary>A way up to the roof of a train, 40 long: pale boards with saturated edges and arrows.</summary>
public static class Ramp
{
    public const float Length = 40;
    const float Top = Train.Roof;
    const float Half = Train.HalfWidth;

    public static void Draw(Sketch sketch, TrainLook look)
    {
        var mesh = sketch.Solid;
        var pale = Mix(look.Trim, White, 0.62f);
        foreach (var side in Sides)
        {
            mesh.Polygon(
                new(side, 0, 0), look.Color * 0.82f, new(side * Half, 0, 0), On(side * Half, 0, 0), On(side * Half, 1, 0),
                new(side * Half, 0, Length));
            Board(side < 0 ? -Half : Half - 1.6f, side < 0 ? -Half + 1.6f : Half, 0, 1, 0, look.Color, look.Color * 1.06f);
            Board(side < 0 ? -Half + 1.6f : Half - 2.6f, side < 0 ? -Half + 2.6f : Half - 1.6f, 0, 1, 0, look.Trim, look.Trim);
        }
        Board(-Half + 2.6f, Half - 2.6f, 0, 1, 0, pale * 0.94f, pale * 1.02f);
        mesh.Quad(-Vector3.UnitZ, new(-Half, 0, 0), new(Half, 0, 0), On(Half, 0, 0), On(-Half, 0, 0), look.Color * 0.7f);
        for (var i = 0; i < 3; i++)
            Arrow(mesh, 0.14f + i * 0.27f, Mix(look.Color, White, 0.3f));
        sketch.CastShadow(-Half, Half, 12, Length, 10, 0.36f);

        void Board(float left, float right, float from, float to, float lift, Vector3 foot, Vector3 top) =>
            mesh.Quad(new(0, 1, -0.7f), On(left, from, lift), On(right, from, lift), On(right, to, lift), On(left, to, lift), foot, top);
    }

    /// <summary>Points up the ramp.</summary>
    static void Arrow(MeshBuilder mesh, float at, Vector3 color)
    {
        foreach (var side in Sides)
            mesh.Polygon(
                new(0, 1, -0.7f), color, On(side * 3.6f, at, 0.1f), On(0, at + 0.1f, 0.1f), On(0, at + 0.18f, 0.1f),
                On(side * 3.6f, at + 0.08f, 0.1f));
    }

    /// <summary>A point on the slope, so far up of the whole way; the foot is a low step.</summary>
    static Vector3 On(float x, float share, float lift) => new(x, Lerp(0.6f, Top, share) + lift, share * Length);
}
