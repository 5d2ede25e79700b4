namespace Laneway;

/// <summary>How far the player has come on the board of the week.</summary>
public sealed partial class ServerManager
{
    public Network.Score Score_Week { get; } = new(Constants.serverWeekRankTag);

    /// <summary>After a run.</summary>
    public void UploadScore(int score) => Score_Week.Upload(score);

    /// <summary>As the server knows it.</summary>
    public void SynchroniseScore(int score) => Score_Week.Synchronise(score);
}
