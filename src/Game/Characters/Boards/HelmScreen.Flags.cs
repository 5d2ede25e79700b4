namespace Laneway;

/// <summary>Which board the screen shows when it comes next; others decide that.</summary>
public sealed partial class HelmScreen
{
    static readonly PerWorld<bool> forceRefresh = new();
    static readonly PerWorld<bool> forceSelected = new(static () => true);
    static readonly PerWorld<bool> forceTrial = new();
    static readonly PerWorld<bool> _resetHelmAnimation = new();

    /// <summary>The season has ended: what is for sale has changed.</summary>
    public static bool forceRefreshOnHelmetScreen { get => forceRefresh.Value; set => forceRefresh.Value = value; }

    /// <summary>The one that the player rides.</summary>
    public static bool forceCenterOnCurrentlySelectedHelmet { get => forceSelected.Value; set => forceSelected.Value = value; }

    /// <summary>The board of the day.</summary>
    public static bool forceCenterOnForceSelectedHelmet { get => forceTrial.Value; set => forceTrial.Value = value; }

    /// <summary>No popup covers the boards any more: the chosen one shows itself again.</summary>
    public static bool resetHelmAnimation { get => _resetHelmAnimation.Value; set => _resetHelmAnimation.Value = value; }
}
