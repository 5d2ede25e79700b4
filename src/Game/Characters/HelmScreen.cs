namespace Laneway;

/// <summary>Where the player chooses his board.</summary>
public sealed class HelmScreen : Component
{
    static readonly PerWorld<bool> forceRefresh = new();

    /// <summary>The season has ended: what is for sale has changed.</summary>
    public static bool forceRefreshOnHelmetScreen
    {
        get => forceRefresh.Value;
        set => forceRefresh.Value = value;
    }
}
