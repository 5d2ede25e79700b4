namespace Engine.Desktop;

/// <summary>Tells the game once a second how well the machine keeps up.</summary>
sealed class RateMeter
{
    const int Full = 60;
    double since;
    int pictures;

    public void Restart(double now) => (since, pictures) = (now, 0);

    /// <param name="refresh">Asks what the monitor shows in a second; a slow one is no fault of the machine.</param>
    public void Count(double now, Func<int> refresh)
    {
        pictures++;
        if (now - since < 1)
            return;
        var most = refresh() is > 0 and < Full and var slow ? slow : Full;
        Device.FrameRate = (float)Math.Min(pictures / (now - since) / most, 1) * Full;
        Restart(now);
    }
}
