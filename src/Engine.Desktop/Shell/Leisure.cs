namespace Engine.Desktop;

/// <summary>
/// Knows when the player only looks: outside a run, when he has touched nothing for a while. Then every second picture will do where
/// a processor has to draw them. Times are in seconds.
/// </summary>
sealed class Leisure(World world, bool isHardware)
{
    const double Patience = 1;
    const double Gap = 1.5 * Clock.FixedStep;
    double touched;
    double painted = -Gap;

    public void Touch(double now) => touched = now;

    public bool IsAt(double now) => !world.InAction && now > touched + Patience;

    /// <summary>Asked once before each picture.</summary>
    public bool Skips(double now)
    {
        if (!isHardware && IsAt(now) && now < painted + Gap)
            return true;
        painted = now;
        return false;
    }
}
