namespace Engine.Desktop;

/// <summary>Tells how many steps the world is due, so that it keeps real time on every monitor. Times are in seconds.</summary>
/// <param name="glides">
/// There is a picture for each refresh of the monitor, which may lie between two steps. The world is always stepped just beyond it: what
/// the player does is seen as early as can be.
/// </param>
sealed class Pacer(bool glides)
{
    const int Most = 4;

    /// <summary>A monitor of about 60 gets whole steps; so much of one a picture makes up for what its own pace amounts to.</summary>
    const double Pull = 1 / 32d;

    readonly Beat beat = new();
    double last;
    double behind;
    double pull;
    double paid;

    /// <summary>How far the picture lies on the way from the last step but one to the last.</summary>
    public double Share { get; private set; } = 1;

    /// <summary>One step is due now; the time before does not count.</summary>
    public void Restart(double now)
    {
        last = now - Clock.FixedStep;
        beat.Restart(last);
        behind = 0;
        Share = 1;
    }

    /// <summary>How long to sleep until the next picture; not at all when the monitor keeps the beat.</summary>
    /// <param name="refresh">How many pictures the monitor shows in a second.</param>
    public double Rest(double now, int refresh)
    {
        if (!glides)
            return OnBeat(now) ? 0 : Math.Max(0, 1 - Due(now)) * Clock.FixedStep;
        // a monitor that the program waits for is always slower than this
        paid = Math.Max(paid, now - 3d / refresh) + .95 / refresh;
        return Math.Max(0, paid - now);
    }

    public int Next(double now) => glides ? Glide(now) : Step(now);

    int Glide(double now)
    {
        var passed = beat.Next(now) / Clock.FixedStep;
        behind += passed;
        var whole = Math.Round(passed);
        var isWhole = whole >= 1 && Math.Abs(passed - whole) < Pull;
        pull = isWhole ? PullNow(behind - whole) : 0;
        var way = !isWhole ? Math.Max(0, behind) : Share == 1 || pull != 0 ? whole + pull : whole + 1 - Share;
        behind -= way;
        var steps = (int)Math.Ceiling(Share + way) - 1;
        Share += way - steps;
        return Math.Min(steps, Most);
    }

    /// <summary>Nothing until the two clocks are half a step apart; then on to the next whole step.</summary>
    double PullNow(double late) => Share != 1 ? pull : Math.Abs(late) > .5 ? Math.CopySign(Pull, late) : 0;

    int Step(double now)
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
