using static Laneway.NetworkConnect;

namespace Laneway;

public sealed partial class ScoreRankRequest
{
    /// <summary>Puts a player's score on a board; a better one that stands there stays.</summary>
    public void UploadScoreExpire_Server_AES(string rankTag, RankType rankType, string date, int score, Action<int, System.Text.Json.Nodes.JsonNode?>? handle)
    {
        if (Me.hasInited)
            Line.Request_AES(
                RequestCommand.UploadScoreExpire,
                Forms.GetSubmitScoreExpireDict_Server_AES(Me.userId, rankTag, rankType, date, score),
                text => Take(text, handle)
            );
    }
}
