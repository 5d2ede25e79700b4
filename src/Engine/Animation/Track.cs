namespace Engine;

/// <summary>A motion made ready for one clip; in a loop the way leads smoothly from the last key to the first.</summary>
sealed class Track
{
    readonly float[] times;
    readonly Vector4[] values;
    readonly Vector4[] slopes;

    public Motion Motion { get; }

    public Track(Motion motion, float length, bool loops)
    {
        Motion = motion;
        List<(float Time, Vector4 Value)> keys = [.. motion.Keys];
        var (first, last) = (keys[0], keys[^1]);
        var open = loops && last.Time - first.Time < length - 1e-4f;
        if (open)
        {
            keys.Insert(0, (last.Time - length, last.Value));
            keys.Add((first.Time + length, first.Value));
        }
        times = [.. keys.Select(key => key.Time)];
        values = [.. keys.Select(key => key.Value)];
        slopes = new Vector4[times.Length];
        var end = times.Length - 1;
        for (var i = 1; i < end; i++)
            slopes[i] = Slope(i, i + 1);
        if (open)
            (slopes[0], slopes[end]) = (slopes[end - 1], slopes[1]);
        else if (loops && end > 0)
            slopes[0] = slopes[end] = Slope(end, 1);
    }

    Vector4 Slope(int before, int after) => Spline.Slope(Length(before), Climb(before), Length(after), Climb(after));

    float Length(int to) => times[to] - times[to - 1];

    Vector4 Climb(int to) => (values[to] - values[to - 1]) / Length(to);

    public Vector4 At(float time)
    {
        var next = 0;
        while (next < times.Length && times[next] < time)
            next++;
        if (next == 0 || next == times.Length)
            return values[Math.Max(0, next - 1)];
        var (from, to, length) = (values[next - 1], values[next], Length(next));
        var share = (time - times[next - 1]) / length;
        if (Motion.Ease is { } ease)
            return Vector4.Lerp(from, to, ease(share));
        var weights = Spline.Weights(share, length);
        return from * weights.From + to * weights.To + slopes[next - 1] * weights.FromSlope + slopes[next] * weights.ToSlope;
    }
}
