namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A flat outline with thickness along z and bevelled rims; every corner must be seen from its centre.</summary>
    public void Extrude(
        Vector2[] outline,
        float thickness,
        float bevel,
        Vector3 colour,
        float edge = 0.12f,
        float foot = 0.9f,
        float top = 1.04f
    )
    {
        if (Simplified)
            bevel = 0;
        float area = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            var corner = outline[(i + 1) % outline.Length];
            area += outline[i].X * corner.Y - corner.X * outline[i].Y;
        }
        if (area < 0)
            Array.Reverse(outline);

        var centre = Vector2.Zero;
        foreach (var corner in outline)
            centre += corner;
        centre /= outline.Length;
        int count = outline.Length;
        float lowest = outline.Min(corner => corner.Y);
        float highest = outline.Max(corner => corner.Y);
        Vector3 Shade(float y, float lighter) => Mix(colour * Lerp(foot, top, (y - lowest) / (highest - lowest)), White, lighter);

        Vector2 Inset(int i)
        {
            var edgeBefore = Vector2.Normalize(outline[i] - outline[(i + count - 1) % count]);
            var edgeAfter = Vector2.Normalize(outline[(i + 1) % count] - outline[i]);
            var normalBefore = new Vector2(-edgeBefore.Y, edgeBefore.X);
            var normalAfter = new Vector2(-edgeAfter.Y, edgeAfter.X);
            var sum = normalBefore + normalAfter;
            float distance = bevel / MathF.Max(0.35f, sum.LengthSquared() / 2);
            return outline[i] + sum * distance;
        }

        foreach (int side in new[] { 1, -1 })
        {
            int first = Positions.Count;
            Vertex(Vec(centre.X, centre.Y, side * thickness / 2), Vec(0, 0, side), Shade(centre.Y, 0));
            for (int i = 0; i < count; i++)
            {
                var corner = Inset(i);
                Vertex(Vec(corner.X, corner.Y, side * thickness / 2), Vec(0, 0, side), Shade(corner.Y, 0));
            }

            for (int i = 0; i < count; i++)
            {
                int from = first + 1 + i;
                int to = first + 1 + (i + 1) % count;
                if (side > 0)
                    Triangle(first, from, to);
                else
                    Triangle(first, to, from);
            }

            if (bevel > 0)
                for (int i = 0; i < count; i++)
                {
                    int next = (i + 1) % count;
                    var corner = Inset(i);
                    var insetNext = Inset(next);
                    var edgeWay = outline[next] - outline[i];
                    Quad(
                        Vec(edgeWay.Y, -edgeWay.X, side * edgeWay.Length()),
                        Vec(corner.X, corner.Y, side * thickness / 2),
                        Vec(insetNext.X, insetNext.Y, side * thickness / 2),
                        Vec(outline[next].X, outline[next].Y, side * (thickness / 2 - bevel)),
                        Vec(outline[i].X, outline[i].Y, side * (thickness / 2 - bevel)),
                        Shade(corner.Y, edge),
                        Shade(insetNext.Y, edge),
                        Shade(outline[next].Y, edge),
                        Shade(outline[i].Y, edge)
                    );
                }
        }

        float rim = thickness / 2 - bevel;
        for (int i = 0; i < count; i++)
        {
            int next = (i + 1) % count;
            var edgeWay = outline[next] - outline[i];
            Quad(
                Vec(edgeWay.Y, -edgeWay.X, 0),
                Vec(outline[i].X, outline[i].Y, rim),
                Vec(outline[next].X, outline[next].Y, rim),
                Vec(outline[next].X, outline[next].Y, -rim),
                Vec(outline[i].X, outline[i].Y, -rim),
                Shade(outline[i].Y, 0),
                Shade(outline[next].Y, 0),
                Shade(outline[next].Y, 0),
                Shade(outline[i].Y, 0)
            );
        }
    }

    /// <summary>Hull of a footprint and of its copy moved away from the sun, with a soft edge.</summary>
    public void Shadow(Vector2[] footprint, Vector2 offset, float y, float alpha, float feather, Vector3 colour)
    {
        var points = footprint
            .Concat(footprint.Select(point => point + offset))
            .OrderBy(point => point.X)
            .ThenBy(point => point.Y)
            .ToList();
        var hull = new List<Vector2>();

        float Cross(Vector2 origin, Vector2 next, Vector2 point) =>
            (next.X - origin.X) * (point.Y - origin.Y) - (next.Y - origin.Y) * (point.X - origin.X);

        foreach (var point in points)
        {
            while (hull.Count >= 2 && Cross(hull[^2], hull[^1], point) <= 1e-4f)
                hull.RemoveAt(hull.Count - 1);
            hull.Add(point);
        }
        int lower = hull.Count + 1;

        for (int i = points.Count - 2; i >= 0; i--)
        {
            while (hull.Count >= lower && Cross(hull[^2], hull[^1], points[i]) <= 1e-4f)
                hull.RemoveAt(hull.Count - 1);
            hull.Add(points[i]);
        }
        hull.RemoveAt(hull.Count - 1);

        var centre = Vector2.Zero;
        foreach (var point in hull)
            centre += point;
        centre /= hull.Count;
        int count = hull.Count;
        int first = Positions.Count;
        Vertex(Vec(centre.X, y, centre.Y), Vector3.UnitY, colour, alpha);

        for (int i = 0; i < count; i++)
        {
            var edgeBefore = Vector2.Normalize(hull[i] - hull[(i + count - 1) % count]);
            var edgeAfter = Vector2.Normalize(hull[(i + 1) % count] - hull[i]);
            var outward = Vector2.Normalize(new Vector2(edgeBefore.Y + edgeAfter.Y, -edgeBefore.X - edgeAfter.X));
            var previous = hull[i] - outward * feather * 0.5f;
            var following = hull[i] + outward * feather;
            Vertex(Vec(previous.X, y, previous.Y), Vector3.UnitY, colour, alpha);
            Vertex(Vec(following.X, y, following.Y), Vector3.UnitY, colour, 0);
        }

        for (int i = 0; i < count; i++)
        {
            int next = (i + 1) % count;
            int inner = first + 1 + i * 2;
            int innerNext = first + 1 + next * 2;
            Triangle(first, innerNext, inner);
            Triangle(inner, innerNext, innerNext + 1);
            Triangle(inner, innerNext + 1, inner + 1);
        }
    }

    /// <summary>Soft disc on the ground.</summary>
    public void GroundDisc(Vector3 centre, float radius, Vector3 colour, float alpha, int segments = 20, float core = 0) =>
        Disc(centre, radius, Vector3.UnitZ, Vector3.UnitX, colour, alpha, segments, core);

    /// <summary>Soft disc that faces the camera.</summary>
    public void FacingDisc(Vector3 centre, float radius, Vector3 colour, float alpha, int segments = 20, float core = 0) =>
        Disc(centre, radius, Vector3.UnitX, -Vector3.UnitY, colour, alpha, segments, core);

    void Disc(Vector3 centre, float radius, Vector3 right, Vector3 up, Vector3 colour, float alpha, int segments = 20, float core = 0)
    {
        int first = Positions.Count;
        var normal = Vector3.Cross(right, up);
        Vertex(centre, normal, colour, alpha);
        for (int i = 0; i < segments; i++)
        {
            float angle = i * 2 * MathF.PI / segments;
            var direction = right * MathF.Cos(angle) + up * MathF.Sin(angle);
            Vertex(centre + direction * radius * MathF.Max(core, 0.45f), normal, colour, core > 0 ? alpha : alpha * 0.36f);
            Vertex(centre + direction * radius, normal, colour, 0);
        }

        for (int i = 0; i < segments; i++)
        {
            int next = (i + 1) % segments;
            int inner = first + 1 + i * 2;
            int innerNext = first + 1 + next * 2;
            Triangle(first, inner, innerNext);
            Triangle(inner, inner + 1, innerNext + 1);
            Triangle(inner, innerNext + 1, innerNext);
        }
    }
}
