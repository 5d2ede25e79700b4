namespace Laneway;

/// <summary>A city: how long it is, what it looks like and what may happen there.</summary>
public sealed class City
{
    /// <summary>The runner may splash here.</summary>
    public bool allowWaterPs;
}
