using System.Text.Json.Nodes;
using static Laneway.NetworkConnect;

namespace Laneway;

public sealed partial class ScoreRankRequest
{
    /// <param name="rankTag">"allrank" for everybody, "viprank" for subscribers. Without an answer the last list comes, with 2.</param>
    public void GetRankList_Server_AES(
        string rankTag, RankType rankType, string date, int rankCount, RankOrder order, Action<int, JsonNode?>? handle
    )
    {
        if (CanAskForLists)
            Line.Request_AES(
                RequestCommand.GetRankList,
                Forms.GetRequestRankListDict_Server_AES(Me.userId, rankTag, rankType, date, order, rankCount),
                text => TakeList(rankTag, text, handle)
            );
    }

    public void RequestRankListWithScore_AES(
        string rankKey, RankOrder order, int startScore, int endScore, int num, Action<int, JsonNode?>? handle
    )
    {
        if (CanAskForLists)
            Line.Request_AES(
                RequestCommand.GetRankListWithScore,
                Forms.GetRequestRankListBetweenScoresDict_AES(Me.userId, rankKey, order, startScore, endScore, num),
                text => Take(text, handle)
            );
    }

    // Only what has just come from the server counts as today's list; an old one would freeze the board for the day.
    static void TakeList(string key, string text, Action<int, JsonNode?>? handle)
    {
        var cache = Network.Cache.Instance;
        var isVip = key == "viprank";
        if (ServerReply.Read(text) is not { } reply)
        {
            Action<string> show = copy => Take(copy, (code, data) => handle?.Invoke(code == 1 ? 2 : code, data));
            if (isVip)
                cache.ReadVIPRun(show);
            else
                cache.ReadAllRank(show);
            return;
        }
        if (reply is { Status: not 0, Data: not null })
        {
            if (isVip)
                cache.WriteVIPRun(text);
            else
                cache.WriteAllRank(text);
        }
        Take(text, handle);
    }

    static void Take(string text, Action<int, JsonNode?>? handle)
    {
        var (code, data) = ServerReply.Read(text) switch
        {
            null => (-1, "error message"),
            { Status: 0 } refusal => (0, refusal.Message),
            { Data: { } found } => (1, found),
            _ => (-1, (JsonNode?)"no data"),
        };
        handle?.Invoke(code, data);
    }
}
