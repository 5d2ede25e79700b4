namespace Laneway;

/// <summary>Where the player chooses his board.</summary>
public sealed class HelmScreen : Component
{
    static readonly PerWorld<bool> forceRefresh = new();
    static readonly PerWorld<bool> _resetHelmAnimation = new();

    /// <summary>No popup covers the boards any more: the chosen one shows itself again.</summary>
    public static bool resetHelmAnimation
    {
        get => _resetHelmAnimation.Value;
        set => _resetHelmAnimation.Value = value;
    }

    /// <summary>The season has ended: what is for sale has changed.</summary>
    public static bool forceRefreshOnHelmetScreen
    {
        get => forceRefresh.Value;
        set => forceRefresh.Value = value;
    }
}
