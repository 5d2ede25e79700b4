namespace Art;

/// <summary>What flies up when something good is taken; it looks towards -z.</summary>
public static class Flash
{
    /// <summary>Pale rays and a ring around the runner, 26 wide.</summary>
    public static void Draw(Sketch sketch)
    {
        const int Rays = 10;
        var mesh = sketch.Pale;
        mesh.Glow = 1;
        for (var i = 0; i < Rays; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / Rays);
            var (outwards, across) = (new Vector3(x, y, 0), new Vector3(-y, x, 0));
            var (near, far) = (5f, i % 2 == 0 ? 13f : 9.5f);
            var color = Rgb(i % 2 == 0 ? 0xFFF6C8u : 0x8FF4EEu);
            var start = mesh.Vertex(outwards * near - across * .9f, -Vector3.UnitZ, color, .95f);
            mesh.Vertex(outwards * near + across * .9f, -Vector3.UnitZ, color, .95f);
            mesh.Vertex(outwards * far, -Vector3.UnitZ, color, 0);
            mesh.Triangle(start, start + 1, start + 2);
            mesh.Triangle(start, start + 2, start + 1);
        }
        mesh.Glow = 0;
    }

    /// <summary>A star of size 1, for particles.</summary>
    public static Mesh Star()
    {
        var mesh = new MeshBuilder { Glow = 1 };
        mesh.Sign(Outline.Star(1, .42f, 4), 0, White);
        return mesh.ToMesh();
    }
}
