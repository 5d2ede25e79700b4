namespace Engine.Desktop;

/// <summary>Tells the game once a second how well the machine keeps up.</summary>
sealed class RateMeter
{
    const int Full = 60;
    double since;
    int pictures;

    /// <summary>What the monitor shows in a second.</summary>
    public int Refresh { get; private set; } = Full;

    public void Restart(double now)
    {
        since = now;
        pictures = 0;
    }

    /// <param name="refresh">Asks for <see cref="Refresh"/>; a slow monitor is no fault of the machine.</param>
    public void Count(double now, Func<int> refresh)
    {
        pictures++;
        if (now - since < 1)
            return;
        // some systems say 0 or 1 for a rate that they do not know
        Refresh = refresh() is > 1 and var known ? known : Full;
        Device.FrameRate = (float)Math.Min(pictures / (now - since) / Math.Min(Refresh, Full), 1) * Full;
        Restart(now);
    }
}
