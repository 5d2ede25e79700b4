namespace Laneway;

public sealed partial class Character
{
    /// <summary>Where a thing was hit along the way.</summary>
    public enum ImpactZ
    {
        Before,
        Middle,
        After,
    }
}
