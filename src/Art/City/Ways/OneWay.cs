/*
 * Builds the pieces of a fenced lane as boxes and flat polygons in the sketch's solid mesh, with
 * their shadows kept apart from it. Fences, Bound and Gate are separate entry points that draw
 * around their own origin, with the way ahead along +z. They share Half, the distance of the
 * fences and gate posts from the middle of the lane, so a change to it moves both together. What
 * should be read by a runner is turned by 180 degrees to face -z.
 */
namespace Art;

/// <summary>A lane between two fences: nobody leaves it before its end. The fences are 40 long.</summary>
public static class OneWay
{
    public const float Length = 40;
    const float Half = 9.2f;
    static readonly Vector3 blue = Rgb(0x3B5BEA);

    public static void Fences(Sketch sketch)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
        {
            mesh.Box(new(side * Half, 0.7f, Length / 2), new(1.4f, 1.4f, Length), White * 0.97f);
            mesh.Box(new(side * Half, 12.4f, Length / 2), new(1.2f, 1.2f, Length), White, 0.2f);
            mesh.Box(new(side * Half, 6.8f, Length / 2), new(0.6f, 10.2f, Length), Mix(blue, White, 0.3f), 0, 0.86f, 1.1f);
            // Four bays of 10 fill the length. The post takes the first 1.2 of its bay and the
            // arrow spans 3.4 to 8.8, so it stays clear of both posts.
            for (var z = 0f; z < Length; z += 10)
            {
                mesh.Box(new(side * Half, 6.6f, z + 0.6f), new(1.5f, 12.6f, 1.2f), White * 0.98f);
                Arrow(mesh, side, z + 3.4f);
            }
            sketch.Shadow.Shadow(
                Outline.Rectangle(side * Half - 0.5f, side * Half + 0.5f, 0, Length), new(6, 0), 0.9f, 0.26f, 1.2f, Rgb(0x2A2560));
        }
    }

    /// <summary>Points ahead, on the side towards the lane.</summary>
    static void Arrow(MeshBuilder mesh, int side, float z)
    {
        // The panel is 0.6 thick, so its inner face lies at 9.2 - 0.3 = 8.9. At 8.84 the arrow
        // floats 0.06 before it and does not flicker against it.
        var x = side * (Half - 0.36f);
        foreach (var up in Sides)
            mesh.Polygon(
                new(-side, 0, 0), White, new(x, 7 + up * 3.4f, z), new(x, 7, z + 3), new(x, 7, z + 5.4f), new(x, 7 + up * 3.4f, z + 2.4f));
    }

    /// <summary>A board in the lane on this side, -1 or 1, that leads inwards.</summary>
    public static void Bound(Sketch sketch, int side)
    {
        var mesh = sketch.Solid;
        // The turn comes first and the move second, so the board swings about its own middle and
        // not about the origin.
        mesh.Push(TurnY(side * 24) * Move(0, 0, 3));
        foreach (var end in Sides)
            mesh.Box(new(end * 7.4f, 12, 0), new(1.8f, 24, 1.8f), White * 0.98f, 0.3f, 0.8f, 1.04f);
        mesh.Box(new(0, 14, 0), new(15, 17, 1), blue, 0.3f, 0.9f, 1.1f);
        mesh.Push(TurnY(180) * Move(0, 14, -0.6f));
        for (var i = -1; i <= 1; i++)
        {
            // x runs from right to left here
            Vector2[] arrow = [new(-1.6f, -5), new(1.2f, 0), new(-1.6f, 5), new(0.8f, 5), new(3.6f, 0), new(0.8f, -5)];
            // The arrow is concave, so it is cut at Y 0 into two convex halves of four corners.
            // The corners at Y 0 pass the test for both halves and close the cut.
            foreach (var half in Sides)
            {
                var corners = arrow.Where(corner => corner.Y * half >= 0);
                mesh.Polygon(
                    Vector3.UnitZ, White, [.. corners.Select(corner => new Vector3(side * corner.X + i * 4.6f, corner.Y, 0.1f))]);
            }
        }
        mesh.Pop();
        mesh.Pop();
        sketch.CastShadow(-8, 8, 1, 5, 14, 0.32f, 1.4f);
    }

    /// <summary>The arch at its beginning with a round sign.</summary>
    public static void Gate(Sketch sketch)
    {
        var mesh = sketch.Solid;
        foreach (var side in Sides)
            mesh.Box(new(side * Half, 15, 0), new(2, 30, 2), White * 0.98f, 0.4f, 0.8f, 1.04f);
        mesh.Box(new(0, 29, 0), new(Half * 2 + 2, 4.4f, 2.2f), blue, 0.5f, 0.9f, 1.1f);
        mesh.Push(TurnY(180) * Move(0, 29.6f, -1.2f));
        mesh.Sign(Outline.Circle(5.4f, mesh.Simplified ? 10 : 20), 0.6f, White);
        // Still inside the turned frame, so +z leads towards the runner: the blue disc lies 0.65
        // before the white one, which keeps a rim of 5.4 - 4.6 = 0.8.
        mesh.Push(0, 0, 0.65f);
        mesh.Sign(Outline.Circle(4.6f, mesh.Simplified ? 10 : 20), 0, blue);
        mesh.Push(0, 0, 0.1f);
        mesh.Sign(
            [new(-0.9f, -3), new(0.9f, -3), new(0.9f, 0.2f), new(2.6f, 0.2f), new(0, 3.4f), new(-2.6f, 0.2f), new(-0.9f, 0.2f)], 0, White);
        mesh.Pop();
        mesh.Pop();
        mesh.Pop();
        sketch.CastShadow(-Half - 1, Half + 1, -1, 1, 18, 0.3f, 1.4f);
    }
}
