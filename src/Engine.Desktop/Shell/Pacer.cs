namespace Engine.Desktop;

/// <summary>Tells how many steps the world is due, so that it keeps real time on every monitor. Times are in seconds.</summary>
sealed class Pacer
{
    const int Most = 4;
    double last;
    double behind;

    /// <summary>One step is due now; the time before does not count.</summary>
    public void Restart(double now) => (last, behind) = (now - Clock.FixedStep, 0);

    /// <summary>How long to sleep until the next step; not at all when the monitor keeps the beat.</summary>
    public double Rest(double now) => OnBeat(now) ? 0 : Math.Max(0, 1 - Due(now)) * Clock.FixedStep;

    public int Next(double now)
    {
        var due = Due(now);
        var steps = OnBeat(now) ? 1 : (int)Math.Round(due);
        behind = steps > Most ? 0 : due - steps;
        last = now;
        return Math.Min(steps, Most);
    }

    double Passed(double now) => (now - last) / Clock.FixedStep;

    double Due(double now) => Passed(now) + behind;

    /// <summary>
    /// A monitor of about 60 pictures a second gets one step for each, since its small errors would show as jerks, until the
    /// two clocks are a whole step apart.
    /// </summary>
    bool OnBeat(double now) => Passed(now) is > .75 and < 1.25 && Due(now) is > 0 and < 2;
}
