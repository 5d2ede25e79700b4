namespace Laneway;

/// <summary>Decides when ads are shown.</summary>
public sealed class AdManager : IService
{
    /// <summary>When the last rewarded video began.</summary>
    public double lastShowRewardedAdTime;

    public void ExitAppShowAd() { }

    public void ShowGameOverFullAd() { }

    /// <summary>The player has gone from one screen to another.</summary>
    public void AddChangeScreenTimes(string name = "") { }

    public void ShowBackHomeFullAd(bool show) { }

    public void ShowBanner(string name) { }
}
