namespace Laneway;

/// <summary>Collections that run for some weeks.</summary>
public sealed class CollectUpgradeManager : IService
{
    public void RequestCampaignInfo() { }

    /// <summary>Chooses what lies on the track in this run.</summary>
    public void Restart() { }
}
