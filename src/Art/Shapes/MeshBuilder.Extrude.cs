namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A flat outline with thickness along z and bevelled rims; every corner must be seen from its centre.</summary>
    public void Extrude(
        Vector2[] outline, float thickness, float bevel, Vector3 color, float edge = 0.12f, float foot = 0.9f, float top = 1.04f)
    {
        if (Simplified)
            bevel = 0;
        outline = Outline.CounterClockwise(outline);
        var inner = bevel > 0 ? Outline.Inset(outline, bevel) : outline;
        var lowest = outline.Min(corner => corner.Y);
        var highest = outline.Max(corner => corner.Y);
        foreach (var side in Sides)
        {
            Fan(inner, side * thickness / 2, side, Shade);
            if (bevel > 0)
                Wall(inner, side * thickness / 2, outline, side * (thickness / 2 - bevel), side, corner => Mix(Shade(corner), White, edge));
        }
        Wall(outline, thickness / 2 - bevel, outline, bevel - thickness / 2, 0, Shade);

        Vector3 Shade(Vector2 corner) => color * Lerp(foot, top, (corner.Y - lowest) / (highest - lowest));
    }

    /// <summary>The cheapest flat shape: a front that faces +z and, if it has a thickness, a rim; open behind.</summary>
    public void Sign(Vector2[] outline, float thickness, Vector3 color)
    {
        outline = Outline.CounterClockwise(outline);
        Fan(outline, thickness, 1, _ => color);
        if (!Simplified && thickness > 0)
            Wall(outline, thickness, outline, 0, 0, _ => color * 0.85f);
    }

    void Fan(Vector2[] outline, float z, int side, Func<Vector2, Vector3> shade)
    {
        var center = outline.Aggregate((sum, corner) => sum + corner) / outline.Length;
        var first = Vertex(new(center, z), new(0, 0, side), shade(center));
        foreach (var corner in outline)
            Vertex(new(corner, z), new(0, 0, side), shade(corner));
        for (var i = 0; i < outline.Length; i++)
        {
            var from = first + 1 + i;
            var to = first + 1 + (i + 1) % outline.Length;
            Triangle(first, side > 0 ? from : to, side > 0 ? to : from);
        }
    }

    /// <summary>Joins two outlines that lie at different depths.</summary>
    void Wall(Vector2[] near, float nearZ, Vector2[] far, float farZ, int side, Func<Vector2, Vector3> shade)
    {
        for (var i = 0; i < near.Length; i++)
        {
            var next = (i + 1) % near.Length;
            var way = far[next] - far[i];
            Quad(
                new(way.Y, -way.X, side * way.Length()),
                new(near[i], nearZ), new(near[next], nearZ), new(far[next], farZ), new(far[i], farZ),
                shade(near[i]), shade(near[next]), shade(far[next]), shade(far[i]));
        }
    }
}
