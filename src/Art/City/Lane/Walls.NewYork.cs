/*
 * Builds two walls, a scaffolded house and a steel pier, from boxes in lane space with thin quads
 * and panels laid over them. Detail for the runner's end is drawn in lambdas through Front, where
 * x is mirrored and a larger z is nearer the runner. The pier's long sides are drawn without it,
 * by local functions that work in lane space.
 */
namespace Art;

public static partial class Walls
{
    /// <summary>Pipes and planks round a house that is painted.</summary>
    public static void Scaffold(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var pipe = Rgb(0x3F6FD0);
        var plank = Rgb(0xF0B878);
        mesh.Box(new(0, 22, Length / 2 + 1), new(13, 44, Length - 5), Rgb(0x3FB0A0), 0.4f, 0.8f, 1.04f);
        foreach (var y in new[] { 1f, 15.4f, 29.8f, 44.2f })
            mesh.Box(new(0, y, Length / 2), new(17, 1.4f, Length), plank, 0.2f, 0.84f, 1.04f);
        foreach (var x in new[] { -8, 0, 8 })
            foreach (var z in new[] { 0.8f, Length - 0.8f })
                if (z < 2 || x != 0)
                    mesh.Box(new(x, 22.4f, z), new(1, 44.8f, 1), pipe, 0, 0.8f, 1.1f);
        Front(mesh, 0.6f, () =>
        {
            for (var i = 0; i < 3; i++)
            {
                // Starts each brace 0.3 above its plank, whose tops lie at 1.7, 16.1 and 30.5; the
                // step of 14.4 is the distance between planks and must change with it.
                var y = 2 + i * 14.4f;
                var turned = i % 2 == 0 ? 1 : -1;
                mesh.Quad(
                    Vector3.UnitZ, new(-turned * 7.6f, y, 0.2f), new(-turned * 6.4f, y, 0.2f), new(turned * 7.6f, y + 12.6f, 0.2f),
                    new(turned * 6.4f, y + 12.6f, 0.2f), pipe * 1.1f);
                mesh.Panel(-8, 8, y + 6, y + 6.8f, 0.3f, pipe, pipe);
            }
        });
        // pots of paint
        foreach (var (x, y, color) in new[] { (-4.6f, 16.1f, Rgb(0xFF7A5C)), (4.2f, 30.5f, Rgb(0xFFD23F)), (1.6f, 30.5f, Rgb(0xC7AEEE)) })
        {
            // The pots stand on planks: 16.1 and 30.5 are 15.4 and 29.8 plus half the thickness of
            // 1.4. At z 1.2 they are in front of the house, which begins at 3.5.
            mesh.Push(x, y, 1.2f);
            mesh.Lathe(mesh.Simplified ? 5 : 9, color, 0.86f, 1.05f, false, (1.4f, 0), (1.5f, 3), (1.5f, 3), (0, 3));
            mesh.Pop();
        }
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);
    }

    /// <summary>A pier of steel beams with a round sign.</summary>
    public static void Steel(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var steel = Rgb(0x3FA594);
        mesh.Box(new(0, 22, Length / 2), new(12, 44, Length - 3), steel * 0.66f, 0, 0.8f, 1.1f);
        foreach (var x in Sides)
            mesh.Box(new(x * 7.2f, 21.5f, Length / 2), new(2.4f, 43, Length - 0.8f), steel, 0.3f, 0.78f, 1.08f);
        mesh.Box(new(0, 1.6f, Length / 2), new(17, 3.2f, Length), Mix(steel, White, 0.3f), 0.4f, 0.8f, 1);
        mesh.Box(new(0, 43.4f, Length / 2), new(17, 3.2f, Length), Mix(steel, White, 0.3f), 0.4f, 0.9f, 1.04f);
        // Local z -0.2 puts the crosses at lane z 0.7, sunk between the uprights, whose ends are
        // at 0.4, and the core at 1.5.
        Front(mesh, 0.5f, () =>
        {
            for (var i = 0; i < 4; i++)
                foreach (var turn in Sides)
                {
                    var y = 3.4f + i * 9.8f;
                    mesh.Quad(
                        Vector3.UnitZ, new(turn * -6.2f, y, -0.2f), new(turn * -4.6f, y, -0.2f), new(turn * 6.2f, y + 9.4f, -0.2f),
                        new(turn * 4.6f, y + 9.4f, -0.2f), steel * 1.12f);
                }
            mesh.Push(0, 23, 0);
            mesh.Sign(Outline.Circle(6.4f, mesh.Simplified ? 10 : 22), 0.6f, White);
            mesh.Push(0, 0, 0.65f);
            mesh.Sign(Outline.Circle(5.2f, mesh.Simplified ? 10 : 20), 0, Rgb(0x3A6FD0));
            mesh.Sign(Outline.Star(3.4f, 1.6f, 5), 0.1f, White);
            mesh.Pop();
            mesh.Pop();
        });
        foreach (var side in Sides)
            for (var i = 0; i < 3; i++)
            {
                // Three fields follow at steps of 12.6: 4 to 15.4, 16.6 to 28 and 29.2 to 40.6.
                // One beam rises and one falls to form the cross, and a level strip closes the
                // field above.
                var low = 4 + i * 12.6f;
                var high = 15.4f + i * 12.6f;
                Beam(side, low, high, steel * 1.16f);
                Beam(side, high, low, steel * 1.16f);
                Flank(side, 0.4f, Length - 0.4f, high + 0.2f, high + 0.2f, Mix(steel, White, 0.24f));
            }
        sketch.CastShadow(-Half, Half, 0.5f, Length, 22);

        void Beam(int side, float from, float to, Vector3 color) => Flank(side, 1, Length - 1, from, to, color);

        // Draws a band 1.2 high along one flank, from height from at z start to height to at z
        // end. The uprights end at 8.4 to the side, so 8.46 lies just outside them and still
        // within Half. The normal follows side and faces out of the wall.
        void Flank(int side, float start, float end, float from, float to, Vector3 color)
        {
            var x = side * 8.46f;
            mesh.Quad(
                new(side, 0, 0), new(x, from - 0.6f, start), new(x, to - 0.6f, end), new(x, to + 0.6f, end), new(x, from + 0.6f, start),
                color);
        }
    }
}
