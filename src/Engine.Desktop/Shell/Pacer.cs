namespace Engine.Desktop;

/// <summary>Tells how many steps the world is due, so that it keeps real time on every monitor.</summary>
sealed class Pacer
{
    const int Most = 4;
    double last;
    double behind;

    /// <summary>Forgets the time in which the world stood still.</summary>
    public void Restart(double now) => (last, behind) = (now - Clock.FixedStep, 0);

    /// <summary>Seconds until the next step is due; none when the monitor itself keeps the beat.</summary>
    public double Rest(double now) => Due(now) > 0 ? 0 : (1 - Total(now)) * Clock.FixedStep;

    public int Next(double now)
    {
        var (due, total) = (Due(now), Total(now));
        behind = due > Most ? 0 : total - due;
        last = now;
        return Math.Min(due, Most);
    }

    double Total(double now) => behind + (now - last) / Clock.FixedStep;

    int Due(double now)
    {
        var (passed, total) = ((now - last) / Clock.FixedStep, Total(now));
        // a monitor of about 60 pictures a second gets one step for each, or its small errors would show as jerks
        return passed is > .75 and < 1.25 && total is > 0 and < 2 ? 1 : (int)Math.Max(0, total);
    }
}
