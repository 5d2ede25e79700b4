namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A ground shadow: the hull of a footprint and of its copy moved away from the sun, with a soft edge.</summary>
    public void Shadow(Vector2[] footprint, Vector2 offset, float y, float alpha, float feather, Vector3 color)
    {
        var hull = Outline.Hull([.. footprint, .. footprint.Select(point => point + offset)]);
        var center = hull.Aggregate((sum, corner) => sum + corner) / hull.Length;
        var first = Vertex(new(center.X, y, center.Y), Vector3.UnitY, color, alpha);
        for (var i = 0; i < hull.Length; i++)
        {
            var before = Vector2.Normalize(hull[i] - hull[(i + hull.Length - 1) % hull.Length]);
            var after = Vector2.Normalize(hull[(i + 1) % hull.Length] - hull[i]);
            var outward = Vector2.Normalize(new(before.Y + after.Y, -before.X - after.X));
            var inner = hull[i] - outward * feather * 0.5f;
            var outer = hull[i] + outward * feather;
            Vertex(new(inner.X, y, inner.Y), Vector3.UnitY, color, alpha);
            Vertex(new(outer.X, y, outer.Y), Vector3.UnitY, color, 0);
        }
        SoftRim(first, hull.Length, turned: true);
    }

    /// <summary>Soft disc on the ground.</summary>
    public void GroundDisc(Vector3 center, float radius, Vector3 color, float alpha, int segments = 20, float core = 0) =>
        Disc(center, radius, Vector3.UnitZ, Vector3.UnitX, color, alpha, segments, core);

    /// <summary>Soft disc that faces the camera.</summary>
    public void FacingDisc(Vector3 center, float radius, Vector3 color, float alpha, int segments = 20, float core = 0) =>
        Disc(center, radius, Vector3.UnitX, -Vector3.UnitY, color, alpha, segments, core);

    /// <summary>Up to the core it is solid; without one it fades from its middle.</summary>
    void Disc(Vector3 center, float radius, Vector3 right, Vector3 up, Vector3 color, float alpha, int segments, float core)
    {
        var normal = Vector3.Cross(right, up);
        segments = Simplified ? Math.Min(segments, 6) : segments;
        var first = Vertex(center, normal, color, alpha);
        for (var i = 0; i < segments; i++)
        {
            var angle = i * 2 * MathF.PI / segments;
            var direction = (right * MathF.Cos(angle) + up * MathF.Sin(angle)) * radius;
            Vertex(center + direction * MathF.Max(core, 0.45f), normal, color, core > 0 ? alpha : alpha * 0.36f);
            Vertex(center + direction, normal, color, 0);
        }
        SoftRim(first, segments, turned: false);
    }

    /// <summary>Joins a middle with pairs of inner and outer corners around it.</summary>
    void SoftRim(int middle, int count, bool turned)
    {
        for (var i = 0; i < count; i++)
        {
            var inner = middle + 1 + i * 2;
            var next = middle + 1 + (i + 1) % count * 2;
            if (turned)
                (inner, next) = (next, inner);
            Triangle(middle, inner, next);
            Triangle(inner, inner + 1, next + 1);
            Triangle(inner, next + 1, next);
        }
    }

    /// <summary>A pale streak that fades towards its end, seen from both sides.</summary>
    public void Streak(Vector3 from, Vector3 to, float width, Vector3 color, float alpha)
    {
        var side = Vector3.Normalize(Vector3.Cross(to - from, new(0, 0.55f, -0.83f))) * width;
        var left = Vertex(from - side, Vector3.UnitY, color, 0);
        var middle = Vertex(from, Vector3.UnitY, color, alpha);
        var right = Vertex(from + side, Vector3.UnitY, color, 0);
        var end = Vertex(to, Vector3.UnitY, color, 0);
        Triangle(left, middle, end);
        Triangle(middle, right, end);
        Triangle(left, end, middle);
        Triangle(middle, end, right);
    }
}
