namespace Art;

/// <summary>A train of one carriage. Its front lies at z 0 and looks towards the runner, its roof is 28 high.</summary>
public static class Train
{
    public const float Roof = 28;
    public const float HalfWidth = 8.5f;
    const float Shell = Roof - 0.35f;
    const float Middle = 13;
    static readonly Vector2[] section = Section();

    public static void Draw(Sketch sketch, TrainLook look, float length)
    {
        var mesh = sketch.Solid;
        Body(mesh, look.Color, length);
        RunningRoof(mesh, look.Trim, look.Edge, 11.2f, Roof, 3, length - 3);
        foreach (var side in Sides)
        {
            mesh.Push(TurnY(side * 90) * Move(side * HalfWidth, 0, side < 0 ? 0 : length));
            TrainSide.Draw(mesh, look, length);
            mesh.Pop();
        }
        for (var z = 8f; z < length - 6; z += 14)
            mesh.Box(new(0, 2, z), new(11.5f, 3.2f, 10), Rgb(0x3A3656), 0, 0.7f, 1);
        TrainFace.Draw(sketch, look);
        sketch.CastShadow(-HalfWidth, HalfWidth, 0.5f, length - 0.5f, 17, 0.42f, 2.2f);
    }

    /// <summary>A pale flat lane with saturated edges: here you can run.</summary>
    public static void RunningRoof(MeshBuilder mesh, Vector3 trim, Vector3 edge, float width, float top, float start, float end)
    {
        var pale = Mix(trim, White, 0.6f) * 0.95f;
        var plates = (int)MathF.Max(1, MathF.Round((end - start) / (mesh.Simplified ? 40 : 16)));
        var step = (end - start) / plates;
        for (var i = 0; i < plates; i++)
        {
            var z = start + (i + 0.5f) * step;
            mesh.Box(new(0, top - 0.25f, z), new(width, 0.5f, step - (mesh.Simplified ? 0 : 0.8f)), pale, 0.2f, 1, 1);
            if (i % 2 == 1 && !mesh.Simplified)
                Grille(mesh, new(0, top + 0.04f, z), pale * 0.88f);
        }
        foreach (var side in Sides)
            for (var i = 0; i < plates; i++)
                mesh.Box(new(side * (width / 2 + 0.8f), top - 0.4f, start + (i + 0.5f) * step), new(0.9f, 0.8f, step), edge);
    }

    /// <summary>Painted slots of a vent: nothing on a roof may stand up.</summary>
    static void Grille(MeshBuilder mesh, Vector3 place, Vector3 color)
    {
        for (var i = -1; i <= 1; i++)
            mesh.Tile(-2.6f, 2.6f, place.Y, place.Z + i * 1.6f - 0.35f, place.Z + i * 1.6f + 0.35f, color);
    }

    static void Body(MeshBuilder mesh, Vector3 color, float length)
    {
        // the ends taper a little, the rest is cut so that it bends with the world
        List<(float Z, float Size)> cuts = mesh.Simplified ? [(0, 0.9f), (2, 1)] : [(0, 0.88f), (0.5f, 0.935f), (1.5f, 0.98f), (3, 1)];
        var parts = (int)(length / 25);
        for (var i = 1; i < parts; i++)
            cuts.Add((length * i / parts, 1));
        cuts.AddRange([(length - 2, 1), (length, 0.92f)]);
        mesh.Surface(section.Length, cuts.Count, closed: true, Point, (i, j) => Shade(Point(i, j).Y));
        End(0, -1);
        End(cuts.Count - 1, 1);

        Vector3 Point(int i, int j) =>
            new(section[i].X * cuts[j].Size, Middle + (section[i].Y - Middle) * cuts[j].Size, cuts[j].Z);

        Vector3 Shade(float y) => y > Shell - 2.2f ? Mix(color, White, 0.5f) : Paint(y);

        Vector3 Paint(float y) => color * Lerp(0.72f, 1.04f, Clamp01((y - 3) / 18));

        void End(int cut, int side)
        {
            var first = mesh.Vertex(new(0, Middle, cuts[cut].Z), new(0, 0, side), color);
            for (var i = 0; i < section.Length; i++)
                mesh.Vertex(Point(i, cut), new(0, 0, side), Paint(Point(i, cut).Y));
            for (var i = 0; i < section.Length; i++)
            {
                var from = first + 1 + i;
                var to = first + 1 + (i + 1) % section.Length;
                mesh.Triangle(first, side < 0 ? from : to, side < 0 ? to : from);
            }
        }
    }

    /// <summary>Square below, round above.</summary>
    static Vector2[] Section()
    {
        var corners = new List<Vector2>();
        (int, int, float, int, int)[] rounds = [(1, 1, 3.4f, 90, 4), (1, -1, 1.4f, 0, 1), (-1, -1, 1.4f, 270, 1), (-1, 1, 3.4f, 180, 4)];
        foreach (var (x, y, radius, start, steps) in rounds)
            for (var i = 0; i <= steps; i++)
            {
                var angle = (start - 90f * i / steps) * Degree;
                var center = new Vector2(x * (HalfWidth - radius), y > 0 ? Shell - radius : 3.2f + radius);
                corners.Add(center + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius);
            }
        return [.. corners];
    }
}
