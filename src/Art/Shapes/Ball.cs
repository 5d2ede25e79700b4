namespace Art;

/// <summary>Corners and faces of a ball with 20 equal faces, and of one with 80.</summary>
static class Ball
{
    const float Golden = 1.618034f;

    // three rectangles that cross each other give the twelve corners
    static readonly Vector3[] coarseCorners =
    [
        .. new[]
        {
            Vec(-1, Golden, 0),
            Vec(1, Golden, 0),
            Vec(-1, -Golden, 0),
            Vec(1, -Golden, 0),
            Vec(0, -1, Golden),
            Vec(0, 1, Golden),
            Vec(0, -1, -Golden),
            Vec(0, 1, -Golden),
            Vec(Golden, 0, -1),
            Vec(Golden, 0, 1),
            Vec(-Golden, 0, -1),
            Vec(-Golden, 0, 1),
        }.Select(Vector3.Normalize),
    ];
    static readonly int[] coarseFaces =
    [
        0, 11, 5, 0, 5, 1, 0, 1, 7, 0, 7, 10, 0, 10, 11, 1, 5, 9, 5, 11, 4, 11, 10, 2, 10, 7, 6, 7, 1, 8,
        3, 9, 4, 3, 4, 2, 3, 2, 6, 3, 6, 8, 3, 8, 9, 4, 9, 5, 2, 4, 11, 6, 2, 10, 8, 6, 7, 9, 8, 1,
    ];

    public static (Vector3[] Corners, int[] Faces) Coarse => (coarseCorners, coarseFaces);

    public static (Vector3[] Corners, int[] Faces) Fine { get; } = Split(coarseCorners, coarseFaces);

    /// <summary>Cuts each face into four.</summary>
    static (Vector3[], int[]) Split(Vector3[] from, int[] faces)
    {
        var corners = from.ToList();
        var middles = new Dictionary<(int, int), int>();
        var result = new List<int>();
        for (var i = 0; i < faces.Length; i += 3)
        {
            var a = faces[i];
            var b = faces[i + 1];
            var c = faces[i + 2];
            var ab = Middle(a, b);
            var bc = Middle(b, c);
            var ca = Middle(c, a);
            result.AddRange([a, ab, ca, b, bc, ab, c, ca, bc, ab, bc, ca]);
        }
        return ([.. corners], [.. result]);

        int Middle(int a, int b)
        {
            var key = (Math.Min(a, b), Math.Max(a, b));
            if (middles.TryGetValue(key, out var known))
                return known;
            corners.Add(Vector3.Normalize(corners[a] + corners[b]));
            return middles[key] = corners.Count - 1;
        }
    }
}
