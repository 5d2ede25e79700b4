namespace Laneway;

/// <summary>What sets one board apart from another.</summary>
public partial class GlobalScrollView
{
    protected virtual string Tag => Constants.serverWeekRankTag;
    protected virtual int Places => Constants.topIndex_global;
    protected virtual Network.Score Score => Players.Score_Week;
    protected virtual Network.RankID RankID => Players.RankID_Week;
    protected virtual RankReward[] Rewards => rankRewards;

    /// <summary>The server has told it today.</summary>
    protected virtual bool IsCached { get => Network.Cache.IsCacheAllRank; set => Network.Cache.IsCacheAllRank = value; }

    protected virtual void ReadCache(Action<string> done) => Network.Cache.Instance.ReadAllRank(done);

    /// <summary>Each player has one entry, whenever he comes up.</summary>
    protected virtual TopRun EntryOf(string id)
    {
        Players.AddGlobalTopRun(new() { userId = id });
        return Players.GetGlobalTopRun(id)!;
    }

    protected static ServerManager Players => ServerManager.Instance;
}
