namespace Art;

/// <summary>Signs that tell what to do: red and white slants to jump, navy arrows on yellow to roll.</summary>
static class Stripes
{
    const float Rim = 0.35f;
    static readonly Vector3 red = Rgb(0xF0383C);
    static readonly Vector3 yellow = Rgb(0xFFC61F);
    static readonly Vector3 navy = Rgb(0x24307E);

    /// <summary>A board that lies in the plane of x and y, marked on both sides.</summary>
    public static void Jump(MeshBuilder mesh, Vector3 center, Vector3 size, int count)
    {
        mesh.Box(center, size, White, 0.35f, 0.92f, 1.02f);
        Slanted(mesh, center, size, red, count);
    }

    public static void Slanted(MeshBuilder mesh, Vector3 center, Vector3 size, Vector3 color, int count)
    {
        var step = size.X / count;
        var half = size.Y / 2 - Rim;
        for (var i = -1; i <= count; i++)
        {
            var left = -size.X / 2 + (i + 0.25f) * step;
            Mark(mesh, center, size, color,
                [new(left, -half), new(left + step / 2, -half), new(left + step, half), new(left + step / 2, half)]);
        }
    }

    /// <summary>The arrows are navy on yellow, or the other way round.</summary>
    public static void Roll(MeshBuilder mesh, Vector3 center, Vector3 size, int count, bool swapped = false)
    {
        mesh.Box(center, size, swapped ? navy : yellow, 0.35f, 0.92f, 1.02f);
        var color = swapped ? yellow : navy;
        var step = size.X / count;
        var half = size.Y / 2 - Rim;
        for (var i = 0; i < count; i++)
            foreach (var side in Sides)
            {
                var middle = -size.X / 2 + (i + 0.5f) * step;
                var outer = middle + side * step * 0.38f;
                Mark(mesh, center, size, color,
                    [new(outer, half * 0.78f), new(outer, half * 0.02f), new(middle, -half * 0.8f), new(middle, -half * 0.04f)]);
            }
    }

    static void Mark(MeshBuilder mesh, Vector3 center, Vector3 size, Vector3 color, Vector2[] shape)
    {
        shape = Cut(Cut(shape, size.X / 2 - Rim, 1), Rim - size.X / 2, -1);
        if (shape.Length < 3)
            return;
        foreach (var side in Sides)
            mesh.Polygon(
                new(0, 0, side), color, [.. shape.Select(corner => center + new Vector3(corner, side * (size.Z / 2 + 0.06f)))]);
    }

    /// <summary>What is left of a polygon on one side of a vertical line.</summary>
    static Vector2[] Cut(Vector2[] polygon, float limit, int side)
    {
        var left = new List<Vector2>();
        for (var i = 0; i < polygon.Length; i++)
        {
            var from = polygon[i];
            var to = polygon[(i + 1) % polygon.Length];
            var fromInside = (from.X - limit) * side <= 0;
            var toInside = (to.X - limit) * side <= 0;
            if (fromInside)
                left.Add(from);
            if (fromInside != toInside)
                left.Add(Vector2.Lerp(from, to, (limit - from.X) / (to.X - from.X)));
        }
        return [.. left];
    }
}
