namespace Laneway;

public sealed partial class Character
{
    /// <summary>What of the runner touched, seen from the side.</summary>
    public enum StumbleVerticalHit
    {
        Upper,
        Middle,
        Lower,
    }
}
