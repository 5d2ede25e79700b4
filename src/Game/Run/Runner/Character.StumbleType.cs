namespace Laneway;

public sealed partial class Character
{
    /// <summary>Over what the runner stumbles.</summary>
    public enum StumbleType
    {
        Normal,
        Bush,
        Side,
    }
}
