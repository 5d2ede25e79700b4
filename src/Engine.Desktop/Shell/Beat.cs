namespace Engine.Desktop;

/// <summary>
/// Finds the even beat in which a monitor shows pictures from the uneven times at which the program hears of it: a line through the last
/// two hundred. Times are in seconds.
/// </summary>
sealed class Beat
{
    const int Memory = 200;
    const double Shortest = .001;
    double at;
    double length = Clock.FixedStep;
    int known = 1;

    public void Restart(double now) => at = now;

    /// <summary>How long the last picture has been seen.</summary>
    public double Next(double now)
    {
        known = Math.Min(known + 1, Memory);
        // a slow picture has missed some
        var refreshes = Math.Max(1, Math.Floor((now - at) / length + .25));
        var late = now - at - refreshes * length;
        var passed = refreshes * length + late * 2 * (2 * known - 1) / (known * (known + 1));
        length = Math.Max(Shortest, length + late / refreshes * 6 / (known * (known + 1)));
        at += passed;
        // another monitor has another beat, which is found the sooner the less is left of the old one
        if (Math.Abs(late) > length * .3)
            known = Math.Max(1, known / 2);
        return passed;
    }
}
