namespace Art;

/// <summary>Flat shapes as rings of corners, for signs, shadows and everything extruded.</summary>
public static class Outline
{
    public static Vector2[] Star(float outer, float inner, int points) =>
        [
            .. Enumerable.Range(0, points * 2).Select(i =>
            {
                var angle = (90 + i * 180f / points) * Degree;
                return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (i % 2 == 0 ? outer : inner);
            }),
        ];

    public static Vector2[] Circle(float radius, int corners = 20) =>
        [
            .. Enumerable.Range(0, corners).Select(i =>
            {
                var angle = (i + 0.5f) * 2 * MathF.PI / corners;
                return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
            }),
        ];

    /// <summary>Corners at equal angles, the first one on top, each with its distance.</summary>
    public static Vector2[] Round(int corners, Func<int, float> radius) =>
        [
            .. Enumerable.Range(0, corners).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(MathF.PI / 2 + i * 2 * MathF.PI / corners);
                return new Vector2(cos, sin) * radius(i);
            }),
        ];

    public static Vector2[] Rectangle(float left, float right, float start, float end) =>
        [new(left, start), new(right, start), new(right, end), new(left, end)];

    public static Vector2[] RoundedRectangle(float width, float height, float radius, int steps = 4)
    {
        var points = new List<Vector2>();
        foreach (var (x, y, start) in new[] { (1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270) })
            for (var i = 0; i <= steps; i++)
            {
                var angle = (start + 90f * i / steps) * Degree;
                var corner = new Vector2(x * (width / 2 - radius), y * (height / 2 - radius));
                points.Add(corner + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius);
            }
        return [.. points];
    }

    /// <summary>The same ring, turned so that its inside lies on the left of the way round.</summary>
    public static Vector2[] CounterClockwise(Vector2[] ring)
    {
        var area = 0f;
        for (var i = 0; i < ring.Length; i++)
            area += Cross(ring[i], ring[(i + 1) % ring.Length]);
        return area < 0 ? [.. ring.Reverse()] : ring;
    }

    public static Vector2[] Inset(Vector2[] ring, float distance)
    {
        var result = new Vector2[ring.Length];
        for (var i = 0; i < ring.Length; i++)
        {
            var before = Vector2.Normalize(ring[i] - ring[(i + ring.Length - 1) % ring.Length]);
            var after = Vector2.Normalize(ring[(i + 1) % ring.Length] - ring[i]);
            var inward = new Vector2(-before.Y - after.Y, before.X + after.X);
            result[i] = ring[i] + inward * distance / MathF.Max(0.35f, inward.LengthSquared() / 2);
        }
        return result;
    }

    /// <summary>The tightest ring round all points.</summary>
    public static Vector2[] Hull(IEnumerable<Vector2> points)
    {
        var sorted = points.OrderBy(point => point.X).ThenBy(point => point.Y).ToArray();
        return [.. Half(sorted), .. Half([.. sorted.Reverse()])];

        static List<Vector2> Half(Vector2[] points)
        {
            var half = new List<Vector2>();
            foreach (var point in points)
            {
                while (half.Count >= 2 && Cross(half[^1] - half[^2], point - half[^2]) <= 1e-4f)
                    half.RemoveAt(half.Count - 1);
                half.Add(point);
            }
            half.RemoveAt(half.Count - 1);
            return half;
        }
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
