namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A grid of points; its smooth normals are summed from the faces by area.</summary>
    public void Surface(
        int columns, int rows, bool closed, Func<int, int, Vector3> position, Func<int, int, Vector3> color, bool flat = false)
    {
        var points = new Vector3[columns, rows];
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                points[i, j] = position(i, j);
        var strips = closed ? columns : columns - 1;
        if (flat && !Simplified)
            FlatFaces(points, strips, color);
        else
            SmoothFaces(points, strips, color, closed);
    }

    void SmoothFaces(Vector3[,] points, int strips, Func<int, int, Vector3> color, bool closed)
    {
        var columns = points.GetLength(0);
        var rows = points.GetLength(1);
        var normals = SmoothNormals(points, strips, closed);
        var first = Count;
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                Vertex(points[i, j], normals[i, j], color(i, j));

        for (var i = 0; i < strips; i++)
            for (var j = 0; j < rows - 1; j++)
            {
                var next = (i + 1) % columns;
                var a = first + i * rows + j;
                var b = first + next * rows + j;
                // a repeated ring makes a hard edge and no faces, a ring of one point only half of them
                if (Same(points[i, j], points[i, j + 1]) && Same(points[next, j], points[next, j + 1]))
                    continue;
                if (!Same(points[i, j + 1], points[next, j + 1]))
                    Triangle(a, a + 1, b + 1);
                if (!Same(points[i, j], points[next, j]))
                    Triangle(a, b + 1, b);
            }
    }

    static Vector3[,] SmoothNormals(Vector3[,] points, int strips, bool closed)
    {
        var columns = points.GetLength(0);
        var rows = points.GetLength(1);
        var normals = new Vector3[columns, rows];
        for (var i = 0; i < strips; i++)
            for (var j = 0; j < rows - 1; j++)
            {
                var next = (i + 1) % columns;
                var normal = Vector3.Cross(points[next, j + 1] - points[i, j], points[next, j] - points[i, j + 1]);
                normals[i, j] += normal;
                normals[next, j] += normal;
                normals[i, j + 1] += normal;
                normals[next, j + 1] += normal;
            }

        for (var j = 0; closed && j < rows; j++)
            if (Same(points[0, j], points[columns / 2, j]))
            {
                var sum = Vector3.Zero;
                for (var i = 0; i < columns; i++)
                    sum += normals[i, j];
                for (var i = 0; i < columns; i++)
                    normals[i, j] = sum;
            }
        return normals;
    }

    void FlatFaces(Vector3[,] points, int strips, Func<int, int, Vector3> color)
    {
        var columns = points.GetLength(0);
        var rows = points.GetLength(1);
        for (var i = 0; i < strips; i++)
            for (var j = 0; j < rows - 1; j++)
            {
                var next = (i + 1) % columns;
                var normal = Vector3.Cross(points[next, j + 1] - points[i, j], points[next, j] - points[i, j + 1]);
                if (normal.Length() < 1e-6f)
                    continue;
                var first = Vertex(points[i, j], normal, color(i, j));
                Vertex(points[i, j + 1], normal, color(i, j + 1));
                Vertex(points[next, j + 1], normal, color(next, j + 1));
                Vertex(points[next, j], normal, color(next, j));
                if (!Same(points[i, j + 1], points[next, j + 1]))
                    Triangle(first, first + 1, first + 2);
                if (!Same(points[i, j], points[next, j]))
                    Triangle(first, first + 2, first + 3);
            }
    }

    static bool Same(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 1e-9f;
}
