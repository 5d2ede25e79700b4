namespace Art;

/// <summary>Lines of light that rush past at the rim of the picture. They repeat every <see cref="Period"/> units along z.</summary>
public static class SpeedLines
{
    public const float Period = 90;
    const int Repeats = 3;
    const int Lines = 34;

    // the picture is higher than wide
    static readonly Vector2 shape = new(.56f, 1);

    public static void Draw(Sketch sketch)
    {
        var dice = new Dice(7);
        for (var i = 0; i < Lines; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + dice.Share()) / Lines);
            var radius = dice.Between(30, 44);
            var start = dice.Between(0, Period);
            var length = dice.Between(18, 46);
            var width = dice.Between(.12f, .3f);
            // the ground is near
            var place = new Vector2(cos, sin < 0 ? sin / 2 : sin) * shape * radius;
            for (var repeat = 0; repeat < Repeats; repeat++)
                Line(
                    sketch.Glow, new(place, start + repeat * Period), length, new Vector3(-sin, cos, 0) * width,
                    dice.Pick(White, Rgb(0x9DEBFF)));
        }
    }

    /// <summary>Bright in front, thin behind.</summary>
    static void Line(MeshBuilder mesh, Vector3 from, float length, Vector3 side, Vector3 color)
    {
        var head = from + new Vector3(0, 0, .2f * length);
        var tail = from + new Vector3(0, 0, length);
        var corners = new[]
        {
            mesh.Vertex(from, -Vector3.UnitZ, color, 0), mesh.Vertex(head - side, -Vector3.UnitZ, color, .7f),
            mesh.Vertex(head + side, -Vector3.UnitZ, color, .7f), mesh.Vertex(tail, -Vector3.UnitZ, color, 0),
        };
        foreach (var (a, b, c) in new[] { (0, 1, 2), (0, 2, 1), (1, 3, 2), (1, 2, 3) })
            mesh.Triangle(corners[a], corners[b], corners[c]);
    }
}
