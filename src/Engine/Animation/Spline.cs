namespace Engine;

/// <summary>A smooth way through keys, with the end values outside. It turns only where the keys turn.</summary>
public sealed class Spline
{
    readonly List<(float Time, Vector4 Value)> keys;
    readonly Vector4[] slopes;

    /// <param name="period">After this time it begins anew, without a stop or a jerk; 0 for never.</param>
    public Spline(IEnumerable<(float Time, Vector4 Value)> through, float period = 0)
    {
        keys = [.. through];
        var isOpen = keys.Count > 0 && keys[^1].Time - keys[0].Time < period - 1e-4f;
        if (isOpen)
        {
            var first = keys[0];
            var last = keys[^1];
            keys.Insert(0, last with { Time = last.Time - period });
            keys.Add(first with { Time = first.Time + period });
        }
        slopes = new Vector4[keys.Count];
        var end = keys.Count - 1;
        for (var i = 1; i < end; i++)
            slopes[i] = Slope(i, i + 1);
        if (isOpen)
        {
            slopes[0] = slopes[end - 1];
            slopes[end] = slopes[1];
        }
        else if (period > 0 && end > 0)
        {
            slopes[end] = Slope(end, 1);
            slopes[0] = slopes[end];
        }
    }

    public Vector4 At(float time, Func<float, float>? ease = null)
    {
        var next = 0;
        while (next < keys.Count && keys[next].Time < time)
            next++;
        if (next == 0 || next == keys.Count)
            return keys.Count == 0 ? default : keys[Math.Max(0, next - 1)].Value;

        var from = keys[next - 1];
        var to = keys[next];
        var length = Length(next);
        var share = (time - from.Time) / length;
        if (ease is not null)
            return Vector4.Lerp(from.Value, to.Value, ease(share));
        var square = share * share;
        var cube = share * share * share;
        return Vector4.Lerp(from.Value, to.Value, 3 * square - 2 * cube)
            + slopes[next - 1] * (length * (share - 2 * square + cube))
            + slopes[next] * (length * (cube - square));
    }

    float Length(int stretch) => keys[stretch].Time - keys[stretch - 1].Time;

    Vector4 Climb(int stretch) => (keys[stretch].Value - keys[stretch - 1].Value) / Length(stretch);

    // The slope between two stretches, which have the numbers of their last keys: flat at a turn, never so steep that it shoots over.
    Vector4 Slope(int before, int after)
    {
        var past = Length(before);
        var ahead = Length(after);
        var climb = Climb(before);
        var next = Climb(after);
        float Mean(float a, float b) => a * b > 0 ? 3 * (past + ahead) / ((2 * ahead + past) / a + (ahead + 2 * past) / b) : 0;
        if (past == 0 || ahead == 0)
            return default;
        return new(Mean(climb.X, next.X), Mean(climb.Y, next.Y), Mean(climb.Z, next.Z), Mean(climb.W, next.W));
    }
}
