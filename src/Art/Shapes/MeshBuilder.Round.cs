namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>A skin over rings along y; squareness 2 is an ellipse, 7 nearly a box. Repeat a ring for a hard edge.</summary>
    public void Loft(
        int segments, float squareness, Vector3 color, float foot, float top, params (float y, float rx, float rz, float oz)[] rings)
    {
        var lowest = rings.Min(ring => ring.y);
        var height = rings.Max(ring => ring.y) - lowest + 1e-5f;
        var circle = Circle(segments, angle => SignedPower(angle, 2 / squareness));
        Surface(
            segments, rings.Length, closed: true,
            (i, j) => new(rings[j].rx * circle[i].X, rings[j].y, rings[j].rz * circle[i].Y + rings[j].oz),
            (i, j) => color * Lerp(foot, top, (rings[j].y - lowest) / height));
    }

    /// <summary>A turned shape; repeat a ring for a hard edge.</summary>
    public void Lathe(int segments, Vector3 color, float foot, float top, bool flat, params (float r, float y)[] rings)
    {
        var lowest = rings.Min(ring => ring.y);
        var height = rings.Max(ring => ring.y) - lowest + 1e-5f;
        var circle = Circle(segments, share => share);
        Surface(
            segments, rings.Length, closed: true,
            (i, j) => new(rings[j].r * circle[i].X, rings[j].y, rings[j].r * circle[i].Y),
            (i, j) => color * Lerp(foot, top, (rings[j].y - lowest) / height),
            flat);
    }

    public void Ellipsoid(Vector3 center, Vector3 radius, Vector3 color, int segments = 10, float foot = 0.88f, float top = 1.04f)
    {
        var rows = Math.Max(4, segments * 2 / 3);
        var circle = Circle(segments, share => share);
        Surface(
            segments, rows, closed: true,
            (i, j) =>
            {
                var latitude = MathF.PI * (j / (rows - 1f) - 0.5f);
                var ring = j == 0 || j == rows - 1 ? 0 : MathF.Cos(latitude);
                return center + radius * new Vector3(ring * circle[i].X, MathF.Sin(latitude), ring * circle[i].Y);
            },
            (i, j) => color * Lerp(foot, top, j / (rows - 1f)));
    }

    /// <summary>A capsule that may taper.</summary>
    public void Limb(
        Vector3 from, Vector3 to, float fromRadius, float toRadius, Vector3 color, int segments = 9, float toShade = 0.9f,
        float fromShade = 1.02f)
    {
        var length = Vector3.Distance(from, to);
        var direction = (to - from) / length;
        var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX));
        var front = Vector3.Cross(direction, side);
        (float Along, float Radius, float Shade)[] rings =
        [
            (-fromRadius, 0, 0),
            (-fromRadius * 0.7f, fromRadius * 0.71f, 0.17f),
            (0, fromRadius, 0.33f),
            (length, toRadius, 0.67f),
            (length + toRadius * 0.7f, toRadius * 0.71f, 0.83f),
            (length + toRadius, 0, 1),
        ];
        Surface(
            segments, rings.Length, closed: true,
            (i, j) =>
            {
                var angle = i * 2 * MathF.PI / segments;
                return from + direction * rings[j].Along + (front * MathF.Cos(angle) + side * MathF.Sin(angle)) * rings[j].Radius;
            },
            (_, j) => color * Lerp(fromShade, toShade, rings[j].Shade));
    }

    public void Tube(Vector3[] path, float radius, Vector3 color, int segments = 6, float endRadius = -1)
    {
        if (endRadius < 0)
            endRadius = radius;
        var count = path.Length;
        Surface(
            segments, count + 2, closed: true,
            (i, j) =>
            {
                var point = Math.Clamp(j - 1, 0, count - 1);
                var direction = Vector3.Normalize(path[Math.Min(point + 1, count - 1)] - path[Math.Max(point - 1, 0)]);
                var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) < 0.95f ? Vector3.UnitY : Vector3.UnitX));
                var angle = i * 2 * MathF.PI / segments;
                var ring = j == 0 || j == count + 1 ? 0 : Lerp(radius, endRadius, point / (count - 1f));
                return path[point] + (Vector3.Cross(direction, side) * MathF.Cos(angle) + side * MathF.Sin(angle)) * ring;
            },
            (i, j) => color);
    }

    /// <summary>A tyre, or a part of one, that lies flat.</summary>
    public void Ring(float radius, float thickness, Vector3 color, int segments = 18, int sides = 7, float start = 0, float end = 360) =>
        Surface(
            sides, segments + 1, closed: true,
            (i, j) =>
            {
                var angle = Lerp(start, end, j / (float)segments) * Degree;
                var around = -i * 2 * MathF.PI / sides;
                var distance = radius + thickness * MathF.Cos(around);
                return new(distance * MathF.Cos(angle), thickness * MathF.Sin(around), distance * MathF.Sin(angle));
            },
            (i, j) => color);

    static Vector2[] Circle(int segments, Func<float, float> shape)
    {
        var circle = new Vector2[segments];
        for (var i = 0; i < segments; i++)
        {
            var angle = (i + 0.5f) * 2 * MathF.PI / segments;
            circle[i] = new(shape(MathF.Cos(angle)), shape(MathF.Sin(angle)));
        }
        return circle;
    }

    static float SignedPower(float value, float power) => MathF.Sign(value) * MathF.Pow(MathF.Abs(value), power);
}
