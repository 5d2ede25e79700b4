namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>The cheapest flat shape: a front that faces +z and a rim, open behind.</summary>
    public void Sign(Vector2[] outline, float thickness, Vector3 colour)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++)
        {
            var next = outline[(i + 1) % outline.Length];
            area += outline[i].X * next.Y - next.X * outline[i].Y;
        }
        if (area < 0)
            Array.Reverse(outline);

        var centre = outline.Aggregate((sum, corner) => sum + corner) / outline.Length;
        int count = outline.Length;
        int first = Vertex(Vec(centre.X, centre.Y, thickness), Vector3.UnitZ, colour);
        foreach (var corner in outline)
            Vertex(Vec(corner.X, corner.Y, thickness), Vector3.UnitZ, colour);
        foreach (var corner in outline)
            Vertex(Vec(corner.X, corner.Y, 0), Vec(corner.X - centre.X, corner.Y - centre.Y, 0.4f), colour * 0.85f);
        for (int i = 0; i < count; i++)
        {
            int next = (i + 1) % count;
            Triangle(first, first + 1 + i, first + 1 + next);
            Triangle(first + 1 + i, first + 1 + count + i, first + 1 + count + next);
            Triangle(first + 1 + i, first + 1 + count + next, first + 1 + next);
        }
    }
}
