namespace Laneway;

/// <summary>The banner for other games.</summary>
public static class PomotionInfoHelper
{
    /// <summary>There is one to show.</summary>
    public static bool IsShowing => PromotionGameInfoManager.Instance.Packs.Count > 0;
}
