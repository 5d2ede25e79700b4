namespace Laneway;

public sealed partial class Character
{
    /// <summary>Where a thing was hit, seen across.</summary>
    public enum ImpactX
    {
        Left,
        Middle,
        Right,
    }
}
