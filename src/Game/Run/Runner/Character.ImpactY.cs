namespace Laneway;

public sealed partial class Character
{
    /// <summary>Where a thing was hit, seen from the side.</summary>
    public enum ImpactY
    {
        Upper,
        Middle,
        Lower,
    }
}
