namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>Leaves and rock: a ball of 80 flat faces, its corners moved a little.</summary>
    public void Puff(Vector3 centre, Vector3 radius, Vector3 foot, Vector3 top, int seed, float jitter = 0.1f, bool smooth = false)
    {
        var (ball, faces) = Ball.Fine;
        var random = new Random(seed);
        var corners = ball.Select(corner => corner * (1 + (float)(random.NextDouble() - 0.5) * 2 * jitter)).ToArray();
        Vector3 Shade(Vector3 corner, float variation) => Mix(foot, top, Clamp01(corner.Y * 0.55f + 0.5f + variation));

        if (smooth)
        {
            int first = Positions.Count;
            for (int i = 0; i < corners.Length; i++)
                Vertex(centre + corners[i] * radius, ball[i], Shade(ball[i], 0));
            for (int i = 0; i < faces.Length; i += 3)
                Triangle(first + faces[i], first + faces[i + 1], first + faces[i + 2]);
            return;
        }

        for (int i = 0; i < faces.Length; i += 3)
        {
            float variation = (float)(random.NextDouble() - 0.5) * 0.16f;
            var a = corners[faces[i]] * radius;
            var b = corners[faces[i + 1]] * radius;
            var c = corners[faces[i + 2]] * radius;
            var normal = Vector3.Cross(b - a, c - a);
            int first = Positions.Count;
            Vertex(centre + a, normal, Shade(ball[faces[i]], variation));
            Vertex(centre + b, normal, Shade(ball[faces[i + 1]], variation));
            Vertex(centre + c, normal, Shade(ball[faces[i + 2]], variation));
            Triangle(first, first + 1, first + 2);
        }
    }

    /// <summary>Twelve corners are enough for flowers and fruit.</summary>
    public void Bud(Vector3 centre, Vector3 radius, Vector3 foot, Vector3 top)
    {
        var (ball, faces) = Ball.Coarse;
        int first = Positions.Count;
        for (int i = 0; i < ball.Length; i++)
            Vertex(centre + ball[i] * radius, ball[i], Mix(foot, top, Clamp01(ball[i].Y * 0.55f + 0.5f)));
        for (int i = 0; i < faces.Length; i += 3)
            Triangle(first + faces[i], first + faces[i + 1], first + faces[i + 2]);
    }
}
