namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A grid of points; its smooth normals are summed from the faces by area.</summary>
    public void Surface(
        int columns,
        int rows,
        bool closed,
        Func<int, int, Vector3> position,
        Func<int, int, Vector3> colour,
        bool flat = false
    )
    {
        if (Simplified)
            flat = false;
        var points = new Vector3[columns, rows];
        var normals = new Vector3[columns, rows];
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
                points[i, j] = position(i, j);

        int strips = closed ? columns : columns - 1;

        for (int i = 0; i < strips; i++)
            for (int j = 0; j < rows - 1; j++)
            {
                int next = (i + 1) % columns;
                var normal = Vector3.Cross(points[next, j + 1] - points[i, j], points[next, j] - points[i, j + 1]);
                normals[i, j] += normal;
                normals[next, j] += normal;
                normals[i, j + 1] += normal;
                normals[next, j + 1] += normal;
            }

        for (int j = 0; j < rows; j++)
            if (closed && (points[0, j] - points[columns / 2, j]).Length() < 1e-4f)
            {
                var sum = Vector3.Zero;
                for (int i = 0; i < columns; i++)
                    sum += normals[i, j];
                for (int i = 0; i < columns; i++)
                    normals[i, j] = sum;
            }

        if (!flat)
        {
            int first = Positions.Count;
            for (int i = 0; i < columns; i++)
                for (int j = 0; j < rows; j++)
                    Vertex(points[i, j], normals[i, j], colour(i, j));

            for (int i = 0; i < strips; i++)
                for (int j = 0; j < rows - 1; j++)
                {
                    int next = (i + 1) % columns;
                    int a = first + i * rows + j;
                    int b = a + 1;
                    int d = first + next * rows + j;
                    int c = d + 1;

                    if ((points[i, j] - points[i, j + 1]).Length() + (points[next, j] - points[next, j + 1]).Length() < 1e-5f)
                        continue;

                    if ((points[i, j + 1] - points[next, j + 1]).Length() > 1e-5f)
                        Triangle(a, b, c);
                    if ((points[i, j] - points[next, j]).Length() > 1e-5f)
                        Triangle(a, c, d);
                }
        }
        else
            for (int i = 0; i < strips; i++)
                for (int j = 0; j < rows - 1; j++)
                {
                    int next = (i + 1) % columns;
                    var normal = Vector3.Cross(points[next, j + 1] - points[i, j], points[next, j] - points[i, j + 1]);
                    if (normal.Length() < 1e-6f)
                        continue;
                    int first = Positions.Count;

                    Vertex(points[i, j], normal, colour(i, j));
                    Vertex(points[i, j + 1], normal, colour(i, j + 1));
                    Vertex(points[next, j + 1], normal, colour(next, j + 1));
                    Vertex(points[next, j], normal, colour(next, j));
                    Triangle(first, first + 1, first + 2);
                    Triangle(first, first + 2, first + 3);
                }
    }

    static float SignedPower(float value, float power) => MathF.Sign(value) * MathF.Pow(MathF.Abs(value), power);

    /// <summary>A skin over rings along y; squareness 2 is an ellipse, 7 nearly a box.</summary>
    public void Loft(
        int segments,
        float squareness,
        Vector3 colour,
        float foot,
        float top,
        params (float y, float rx, float rz, float oz)[] rings
    )
    {
        float lowest = rings.Min(ring => ring.y);
        float highest = rings.Max(ring => ring.y);

        Surface(
            segments,
            rings.Length,
            true,
            (i, j) =>
            {
                float angle = (i + 0.5f) * 2 * MathF.PI / segments;
                return Vec(
                    rings[j].rx * SignedPower(MathF.Cos(angle), 2 / squareness),
                    rings[j].y,
                    rings[j].rz * SignedPower(MathF.Sin(angle), 2 / squareness) + rings[j].oz
                );
            },
            (i, j) => colour * Lerp(foot, top, Clamp01((rings[j].y - lowest) / (highest - lowest + 1e-5f)))
        );
    }

    /// <summary>A turned shape; repeat a ring for a hard edge.</summary>
    public void Lathe(int segments, Vector3 colour, float foot, float top, bool flat, params (float r, float y)[] rings)
    {
        float lowest = rings.Min(ring => ring.y);
        float highest = rings.Max(ring => ring.y);

        Surface(
            segments,
            rings.Length,
            true,
            (i, j) =>
            {
                float angle = (i + 0.5f) * 2 * MathF.PI / segments;
                return Vec(rings[j].r * MathF.Cos(angle), rings[j].y, rings[j].r * MathF.Sin(angle));
            },
            (i, j) => colour * Lerp(foot, top, Clamp01((rings[j].y - lowest) / (highest - lowest + 1e-5f))),
            flat
        );
    }

    public void Ellipsoid(Vector3 centre, Vector3 radius, Vector3 colour, int segments = 10, float foot = 0.88f, float top = 1.04f)
    {
        int rows = Math.Max(4, segments * 2 / 3);

        Surface(
            segments,
            rows,
            true,
            (i, j) =>
            {
                float around = (i + 0.5f) * 2 * MathF.PI / segments;
                float latitude = -MathF.PI / 2 + MathF.PI * j / (rows - 1);
                float ring = j == 0 || j == rows - 1 ? 0 : MathF.Cos(latitude);
                return centre + radius * Vec(ring * MathF.Cos(around), MathF.Sin(latitude), ring * MathF.Sin(around));
            },
            (i, j) => colour * Lerp(foot, top, j / (rows - 1f))
        );
    }

    /// <summary>A capsule that may taper.</summary>
    public void Limb(
        Vector3 from,
        Vector3 to,
        float fromRadius,
        float toRadius,
        Vector3 colour,
        int segments = 9,
        float toShade = 0.9f,
        float fromShade = 1.02f
    )
    {
        var direction = to - from;
        float length = direction.Length();
        direction /= length;
        var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX));
        var front = Vector3.Cross(direction, side);

        (float t, float r)[] rings =
        {
            (-fromRadius, 0),
            (-fromRadius * 0.7f, fromRadius * 0.71f),
            (0, fromRadius),
            (length * 0.5f, (fromRadius + toRadius) / 2),
            (length, toRadius),
            (length + toRadius * 0.7f, toRadius * 0.71f),
            (length + toRadius, 0),
        };

        Surface(
            segments,
            7,
            true,
            (i, j) =>
            {
                float angle = i * 2 * MathF.PI / segments;
                return from + direction * rings[j].t + (front * MathF.Cos(angle) + side * MathF.Sin(angle)) * rings[j].r;
            },
            (i, j) => colour * Lerp(fromShade, toShade, j / 6f)
        );
    }

    public void Tube(Vector3[] path, float radius, Vector3 colour, int segments = 6, float endRadius = -1)
    {
        if (endRadius < 0)
            endRadius = radius;
        int count = path.Length;

        Surface(
            segments,
            count + 2,
            true,
            (i, j) =>
            {
                int point = Math.Clamp(j - 1, 0, count - 1);
                var direction = Vector3.Normalize(path[Math.Min(point + 1, count - 1)] - path[Math.Max(point - 1, 0)]);
                var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) < 0.95f ? Vector3.UnitY : Vector3.UnitX));
                var up = Vector3.Cross(direction, side);
                float angle = i * 2 * MathF.PI / segments;
                float ring = j == 0 || j == count + 1 ? 0 : Lerp(radius, endRadius, point / (count - 1f));
                return path[point] + (up * MathF.Cos(angle) + side * MathF.Sin(angle)) * ring;
            },
            (i, j) => colour
        );
    }

    public void Ring(float radius, float thickness, Vector3 colour, int segments = 18, int sides = 7, float start = 0, float end = 360)
    {
        int rows = segments + 1;

        Surface(
            sides,
            rows,
            true,
            (i, j) =>
            {
                float angle = (start + (end - start) * j / segments) * Degree;
                float around = -i * 2 * MathF.PI / sides;
                float distance = radius + thickness * MathF.Cos(around);
                return Vec(distance * MathF.Cos(angle), thickness * MathF.Sin(around), distance * MathF.Sin(angle));
            },
            (i, j) => colour
        );
    }
}
