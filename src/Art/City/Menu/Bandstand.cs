/*
 * Stacks a base, a drum and a floor whose top is at y 0, so the stage itself lies below the
 * origin.
 */
namespace Art;

/// <summary>A small round stage with lamps all around. Who stands on it stands at the origin.</summary>
public static class Bandstand
{
    const float Radius = 7.6f;
    const int Lamps = 14;

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        mesh.Lathe(
            32, Rgb(0x7A3BD6), .8f, 1.1f, false, (Radius + 1.6f, -3.9f), (Radius + 1.6f, -2), (Radius + 1.4f, -1.75f),
            (Radius + 1.2f, -1.7f), (Radius + 1.2f, -1.7f), (0, -1.7f));
        mesh.Lathe(32, Rgb(0xFF5D6C), .9f, 1.1f, false, (Radius, -1.8f), (Radius, -.5f));
        mesh.Lathe(32, Rgb(0xFFF1D6), 1, 1, false, (Radius, -.5f), (Radius + .3f, -.3f), (Radius + .1f, -.05f), (Radius - .3f, 0), (0, 0));
        // The quarter turn lays the star flat on the floor.
        mesh.Push(Move(0, .06f, 0) * TurnX(-90));
        mesh.Sign(Outline.Star(5.6f, 2.9f, 5), .1f, Rgb(0xFFC83A));
        mesh.Pop();
        mesh.Glow = .9f;
        for (var i = 0; i < Lamps; i++)
        {
            // The half step leaves a gap at +z, with the first lamp at about 12.9 degrees. An even
            // number of lamps keeps the two colours alternating where the ring closes.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Lamps);
            mesh.Ellipsoid(new((Radius + .1f) * sin, -1.15f, (Radius + .1f) * cos), new(.55f), Rgb(i % 2 == 0 ? 0xFFF3B0u : 0xFFFFFFu), 8);
        }
        mesh.Glow = 0;
        sketch.Shadow.GroundDisc(new(0, .2f, 0), 4.2f, Rgb(0x2A2560), .42f);
    }
}
