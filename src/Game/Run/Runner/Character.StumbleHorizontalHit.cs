namespace Laneway;

public sealed partial class Character
{
    /// <summary>What of the runner touched, seen across.</summary>
    public enum StumbleHorizontalHit
    {
        Left,
        LeftCorner,
        Center,
        RightCorner,
        Right,
    }
}
