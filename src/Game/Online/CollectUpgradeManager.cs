namespace Laneway;

/// <summary>Collections that run for some weeks.</summary>
public sealed class CollectUpgradeManager : IService
{
    public void RequestCampaignInfo() { }

    /// <summary>Chooses what lies on the track in this run.</summary>
    public void Restart() { }

    /// <summary>The campaign whose finds hang on the track; none before any was received.</summary>
    public Pack? GetRolePack() => null;

    /// <summary>A campaign of the server.</summary>
    public sealed class Pack
    {
        /// <summary>It is running now.</summary>
        public bool Check() => false;
    }
}
