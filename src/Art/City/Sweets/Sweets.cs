namespace Art;

/// <summary>Lollipops, poles of sugar and other sweets that stand beside the street.</summary>
static class Sweets
{
    /// <summary>A pole in slanting rings of two colours; never red and white, which means: jump.</summary>
    public static void Pole(MeshBuilder mesh, Vector3 foot, float height, float radius, Vector3 color, Vector3 second)
    {
        mesh.Push(foot.X, foot.Y, foot.Z);
        var rings = mesh.Simplified ? 3 : (int)MathF.Max(3, height / 2.6f);
        for (var i = 0; i < rings; i++)
            mesh.Lathe(
                mesh.Simplified ? 4 : 6, i % 2 == 0 ? color : second, 0.95f, 1.02f, false,
                (radius, i * height / rings), (radius, (i + 1) * height / rings));
        mesh.Pop();
    }

    /// <summary>A tree of the candy land: a great lollipop whose face looks at the runner.</summary>
    public static void Lollipop(Sketch sketch, Palette palette, Vector3 place, float size, Vector3 color, Vector3 second)
    {
        var mesh = sketch.Solid;
        mesh.Push(Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        Pole(mesh, default, 13, 0.75f, palette.Trim, Mix(color, White, 0.3f));
        mesh.Push(TurnY(180) * Move(0, 18.5f, 0));
        Disc(mesh, 7, 2.6f, color, second);
        mesh.Pop();
        mesh.Pop();
        Shade(sketch, palette, place, size);
    }

    /// <summary>A flat disc with a whirl of a second colour on the side that looks towards +z.</summary>
    public static void Disc(MeshBuilder mesh, float radius, float thickness, Vector3 color, Vector3 second)
    {
        mesh.Extrude(Outline.Circle(radius, mesh.Simplified ? 10 : 18), thickness, radius * 0.1f, color, 0.2f, 0.84f, 1.06f);
        const int Arms = 6;
        var z = thickness / 2 + 0.08f;
        for (var i = 0; i < Arms; i++)
        {
            Vector3 At(float share, float degrees)
            {
                var (sin, cos) = MathF.SinCos((i * 360f / Arms + degrees) * Degree);
                return new(cos * radius * share, sin * radius * share, z);
            }
            mesh.Polygon(Vector3.UnitZ, second, At(0.04f, 0), At(0.45f, 2), At(0.88f, 34), At(0.9f, 62), At(0.5f, 38));
        }
    }

    /// <summary>Spun sugar on a striped pole.</summary>
    public static void Cotton(Sketch sketch, Palette palette, Vector3 place, float size, Vector3 foot, Vector3 top, int seed)
    {
        var mesh = sketch.Solid;
        mesh.Push(TurnY(seed * 47 % 360) * Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
        Pole(mesh, default, 11, 0.9f, palette.Trim, palette.Accents[2]);
        mesh.Puff(new(0, 14.6f, 0), new(6.8f, 5.4f, 6.8f), foot, top, seed, 0.05f, smooth: true);
        mesh.Puff(new(1.6f, 19.6f, 0.6f), new(4.8f, 4.2f, 4.8f), Mix(foot, top, 0.3f), top, seed + 1, 0.05f, smooth: true);
        mesh.Pop();
        Shade(sketch, palette, place, size);
    }

    /// <summary>A clear pudding that shines a little, grooved like its mould.</summary>
    public static void Jelly(MeshBuilder mesh, Vector3 place, float radius, float height, Vector3 color)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Glow = 0.25f;
        var sides = mesh.Simplified ? 8 : 16;
        (float Radius, float Y)[] rings = [(1, 0), (0.96f, 0.18f), (0.8f, 0.7f), (0.68f, 0.92f), (0.4f, 1), (0, 1)];
        mesh.Surface(
            sides, rings.Length, closed: true,
            (i, j) =>
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * 2 * MathF.PI / sides);
                var groove = radius * rings[j].Radius * (i % 2 == 0 || j == 5 ? 1 : 0.88f);
                return new(cos * groove, rings[j].Y * height, sin * groove);
            },
            (i, j) => Mix(color * Lerp(0.7f, 1.1f, rings[j].Y), White, j > 2 ? 0.25f : 0));
        mesh.Glow = 0;
        if (!mesh.Simplified)
            mesh.Bud(new(0, height, 0), new(radius * 0.34f, radius * 0.2f, radius * 0.34f), Rgb(0xFFF3F0), White);
        mesh.Pop();
    }

    static void Shade(Sketch sketch, Palette palette, Vector3 place, float size) =>
        sketch.Shadow.GroundDisc(place + new Vector3(5, 0.15f, 5) * size, 8 * size, palette.Shadow, 0.32f, 14, 0.5f);
}
