namespace Laneway;

/// <summary>Draws a value after its target like a spring that does not swing.</summary>
public static class SmoothDamp
{
    /// <param name="speed">The memory of the movement.</param>
    /// <param name="time">About how long the way takes, in seconds.</param>
    public static float Next(float value, float target, ref float speed, float time, float delta)
    {
        var pull = 2 / time;
        var way = (speed + pull * (value - target)) * delta;
        var rest = MathF.Exp(-pull * delta);
        var next = target + (value - target + way) * rest;
        if (float.IsNaN(next))
            return next;
        speed = (speed - pull * way) * rest;
        return next;
    }
}
