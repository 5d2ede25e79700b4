namespace Art;

/// <summary>What flies up when something good is taken; it looks towards -z.</summary>
public static class Flash
{
    /// <summary>Pale rays and a ring of radius 10 around the runner.</summary>
    public static void Draw(Sketch sketch)
    {
        const int Rays = 12;
        var mesh = sketch.Pale;
        mesh.Glow = 1;
        for (var i = 0; i < Rays; i++)
        {
            var far = i % 2 == 0 ? 13.6f : 9.8f;
            var color = i % 2 == 0 ? Rgb(0xFFF6C8) : Rgb(0x38E8E0);
            Band((i - .42f) / Rays, (i + .42f) / Rays, 2.4f, color, .95f, far, 0);
        }
        for (var i = 0; i < 2 * Rays; i++)
        {
            Band(.5f * i / Rays, .5f * (i + 1) / Rays, 8.9f, White, 0, 9.9f, .95f);
            Band(.5f * i / Rays, .5f * (i + 1) / Rays, 9.9f, White, .95f, 10.2f, 0);
        }
        mesh.Glow = 0;

        // from one angle to the next, in rounds
        void Band(float from, float to, float near, Vector3 color, float nearAlpha, float far, float farAlpha)
        {
            var start = Corner(from, near, nearAlpha);
            Corner(to, near, nearAlpha);
            Corner(to, far, farAlpha);
            Corner(from, far, farAlpha);
            mesh.Triangle(start, start + 1, start + 2);
            mesh.Triangle(start, start + 2, start + 3);

            int Corner(float round, float radius, float alpha)
            {
                var (sin, cos) = MathF.SinCos(round * MathF.Tau);
                return mesh.Vertex(new Vector3(cos, sin, 0) * radius, -Vector3.UnitZ, color, alpha);
            }
        }
    }

    /// <summary>A star of size 1, for particles.</summary>
    public static Mesh Star()
    {
        var mesh = new MeshBuilder { Glow = 1 };
        mesh.Push(TurnY(180));
        mesh.Sign(Outline.Star(1, .42f, 4), 0, White);
        mesh.Pop();
        return mesh.ToMesh();
    }
}
