namespace Art;

/// <summary>Small meshes for particles, all of size 1.</summary>
public static class Bits
{
    /// <summary>A ring on water, soft on both sides.</summary>
    public static Mesh Ripple()
    {
        const int Corners = 20;
        var mesh = new MeshBuilder { Glow = 1 };
        for (var i = 0; i < Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            foreach (var (radius, alpha) in ((float, float)[])[(.72f, 0), (.88f, .8f), (1, 0)])
                mesh.Vertex(new(cos * radius, 0, sin * radius), Vector3.UnitY, White, alpha);
        }
        for (var i = 0; i < Corners; i++)
            for (var ring = 0; ring < 2; ring++)
            {
                var from = 3 * i + ring;
                var next = 3 * ((i + 1) % Corners) + ring;
                mesh.Triangle(from, next, from + 1);
                mesh.Triangle(next, next + 1, from + 1);
            }
        return mesh.ToMesh();
    }

    /// <summary>A petal, a leaf or a feather: flat, folded a little, seen from both sides.</summary>
    public static Mesh Petal(float width = .42f)
    {
        var mesh = new MeshBuilder();
        Vector3 foot = new(0, -.5f, 0);
        Vector3 tip = new(0, .5f, .08f);
        Vector3 middle = new(0, 0, -.08f);
        foreach (var side in Sides)
            foreach (var face in Sides)
                mesh.Polygon(face * Vector3.UnitZ, White * (face > 0 ? 1 : .88f), foot, new Vector3(side * width, .08f, .06f), tip, middle);
        return mesh.ToMesh();
    }

    /// <summary>The jagged flash of a blow: white in gold in orange.</summary>
    public static Mesh Bang()
    {
        var mesh = new MeshBuilder { Glow = 1 };
        mesh.Push(TurnY(180));
        foreach (var (size, depth, color) in new[] { (.5f, 0f, 0xFF7A2Au), (.41f, .02f, 0xFFC83Au), (.27f, .04f, 0xFFFBE6u) })
            mesh.Sign(Outline.Round(22, i => size * (i % 2 == 0 ? 1 - i % 3 * .1f : .62f)), depth, Rgb(color));
        mesh.Pop();
        return mesh.ToMesh();
    }

    /// <summary>The coin of the game, small and simple.</summary>
    public static Mesh Coin()
    {
        var mesh = new MeshBuilder { Glow = .4f };
        mesh.Extrude(Outline.Circle(.5f, 12), .22f, .06f, Rgb(0xFFB81E), .4f);
        mesh.Extrude(Outline.Star(.3f, .14f, 5), .27f, 0, Rgb(0xFFF1A6));
        return mesh.ToMesh();
    }

    /// <summary>A token of the season: a notched ticket with a star on both sides.</summary>
    public static Mesh Ticket()
    {
        var mesh = new MeshBuilder { Glow = .5f };
        mesh.Extrude(
            [
                new(-.5f, -.28f), new(-.15f, -.28f), new(-.1f, -.21f), new(-.05f, -.28f), new(.5f, -.28f), new(.5f, .28f), new(-.05f, .28f),
                new(-.1f, .21f), new(-.15f, .28f), new(-.5f, .28f),
            ],
            .14f, .03f, Rgb(0xFF8A3D), .25f);
        mesh.Push(.21f, 0, 0);
        mesh.Extrude(Outline.Star(.2f, .1f, 5), .19f, 0, White);
        mesh.Pop();
        return mesh.ToMesh();
    }

    /// <summary>A thick star with five points.</summary>
    public static Mesh Star(uint color)
    {
        var mesh = new MeshBuilder { Glow = .6f };
        mesh.Extrude(Outline.Star(.5f, .25f, 5), .2f, .05f, Rgb(color));
        return mesh.ToMesh();
    }
}
