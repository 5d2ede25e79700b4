namespace Laneway;

/// <summary>Decides when ads are shown.</summary>
public sealed class AdManager : IService
{
    /// <summary>When the last rewarded video began.</summary>
    public double lastShowRewardedAdTime;

    public void ExitAppShowAd() { }

    public void ShowGameOverFullAd() { }
}
