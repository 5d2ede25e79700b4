namespace Laneway;

/// <summary>The best of the week among those with a gem beside their name. It is for the honour alone.</summary>
public sealed class VipScrollView : GlobalScrollView
{
    protected override string Tag => Constants.serverVIPRankTag;
    protected override int Places => Constants.topIndex_vip;
    protected override Network.Score Score => Players.Score_Vip;
    protected override Network.RankID RankID => Players.RankID_VIP;
    protected override RankReward[] Rewards => [];
    protected override bool IsCached { get => Network.Cache.IsCacheVipRank; set => Network.Cache.IsCacheVipRank = value; }

    protected override void ReadCache(Action<string> done) => Network.Cache.Instance.ReadVIPRun(done);

    protected override TopRun EntryOf(string id)
    {
        Players.AddVipTopRun(new() { userId = id });
        return Players.GetVipTopRun(id)!;
    }
}
