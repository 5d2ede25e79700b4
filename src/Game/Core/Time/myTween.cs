namespace Laneway;

/// <summary>Routines that lead a value from one end to the other: the start at once, the exact end last.</summary>
public static class myTween
{
    static readonly PerWorld<Action?> onComplete = new();

    /// <summary>Called after each tween in game time.</summary>
    public static Action? complete
    {
        get => onComplete.Value;
        set => onComplete.Value = value;
    }

    public static Steps To(float duration, Action<float> callback) => To(duration, 0, 1, callback);

    public static Steps To(float duration, float start, float end, Action<float> callback)
    {
        var clock = World.Current.Clock;
        for (var from = clock.Now; clock.Now - from < duration;)
        {
            callback(float.Lerp(start, end, (float)(clock.Now - from) / duration));
            yield return Wait.Frame;
        }
        callback(end);
        complete?.Invoke();
    }

    /// <summary>Also runs while the game stands still.</summary>
    public static Steps RealtimeTo(float duration, float start, float end, Action<float> callback)
    {
        var clock = World.Current.Clock;
        for (var from = clock.RealNow; clock.RealNow - from < duration;)
        {
            callback(float.Lerp(start, end, (float)(clock.RealNow - from) / duration));
            yield return Wait.Frame;
        }
        callback(end);
    }
}
