namespace Laneway;

/// <summary>How far the player has come on the boards of the week: that of all, and that of subscribers.</summary>
public sealed partial class ServerManager
{
    public Network.RankID RankID_Week { get; } = new(Constants.serverWeekRankTag);
    public Network.RankID RankID_VIP { get; } = new(Constants.serverVIPRankTag);
    public Network.Score Score_Week => field ??= new(Constants.serverWeekRankTag, RankID_Week);
    public Network.Score Score_Vip => field ??= new(Constants.serverVIPRankTag, RankID_VIP);

    /// <summary>After a run.</summary>
    public void UploadScore(int score) => Score_Week.Upload(score);

    public void UploadScoreVip(int score) => Score_Vip.Upload(score);

    /// <summary>Known here, and perhaps to the server already.</summary>
    public void SynchroniseScore(int score) => Score_Week.Synchronise(score);

    public void SynchroniseScoreVIP(int score) => Score_Vip.Synchronise(score);
}
