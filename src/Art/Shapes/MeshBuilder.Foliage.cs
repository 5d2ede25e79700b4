namespace Art;

public sealed partial class MeshBuilder
{
    /// <summary>Leaves and rock: a ball of 80 flat faces, its corners moved a little.</summary>
    public void Puff(Vector3 center, Vector3 radius, Vector3 foot, Vector3 top, int seed, float jitter = 0.1f, bool smooth = false)
    {
        if (Simplified)
        {
            Bud(center, radius * 1.06f, foot, top);
            return;
        }
        var (ball, faces) = Ball.Fine;
        var dice = new Dice(seed);
        var corners = new Vector3[ball.Length];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = ball[i] * radius * (1 + dice.Between(-jitter, jitter));
        if (smooth)
        {
            BallFaces(ball, faces, i => center + corners[i], corner => Mix(foot, top, Clamp01(corner.Y * 0.55f + 0.5f)));
            return;
        }

        for (var i = 0; i < faces.Length; i += 3)
        {
            var a = faces[i];
            var b = faces[i + 1];
            var c = faces[i + 2];
            var normal = Vector3.Cross(corners[b] - corners[a], corners[c] - corners[a]);
            var lighter = dice.Between(-0.08f, 0.08f);
            var first = Corner(a);
            Corner(b);
            Corner(c);
            Triangle(first, first + 1, first + 2);

            int Corner(int corner) =>
                Vertex(center + corners[corner], normal, Mix(foot, top, Clamp01(ball[corner].Y * 0.55f + 0.5f + lighter)));
        }
    }

    /// <summary>Twelve corners are enough for flowers and fruit.</summary>
    public void Bud(Vector3 center, Vector3 radius, Vector3 foot, Vector3 top)
    {
        var (ball, faces) = Ball.Coarse;
        BallFaces(ball, faces, i => center + ball[i] * radius, corner => Mix(foot, top, Clamp01(corner.Y * 0.55f + 0.5f)));
    }

    void BallFaces(Vector3[] ball, int[] faces, Func<int, Vector3> position, Func<Vector3, Vector3> color)
    {
        var first = Count;
        for (var i = 0; i < ball.Length; i++)
            Vertex(position(i), ball[i], color(ball[i]));
        for (var i = 0; i < faces.Length; i += 3)
            Triangle(first + faces[i], first + faces[i + 1], first + faces[i + 2]);
    }
}
