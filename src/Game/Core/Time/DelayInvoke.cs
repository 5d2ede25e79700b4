namespace Laneway;

/// <summary>Does something once, later. It outlives scenes.</summary>
public static class DelayInvoke
{
    /// <param name="ignoreTimeScale">In real time; a delay of 0 is then over within the call.</param>
    public static Routine delayDo(Action? action, float delayTime, bool ignoreTimeScale = false) =>
        World.Current.StartRoutine(ignoreTimeScale ? startIgnoreTimeScale(action, delayTime) : start(action, delayTime));

    public static void stopDelay(Routine? routine) => routine?.Stop();

    static Steps start(Action? action, float delay)
    {
        yield return Wait.Seconds(delay);
        action?.Invoke();
    }

    static Steps startIgnoreTimeScale(Action? action, float delay)
    {
        if (delay > 0)
            yield return Wait.RealSeconds(delay);
        action?.Invoke();
    }
}
