/*
 * Turns the text of a server's answer into the code and data that a handler gets. TakeList serves
 * whole lists and can fall back on the copy on the disk, Take serves other questions about lists,
 * TakeUpload sent scores, and TakeGroup groups and challenges. They differ in which status counts
 * as success.
 */
using System.Text.Json.Nodes;

namespace Laneway;

public sealed partial class ScoreRankRequest
{
    // Only what has just come from the server and makes sense counts as today's list; anything else would freeze the board for the day.
    static void TakeList(string key, string text, Action<int, JsonNode?>? handle)
    {
        var isVip = key == Constants.serverVIPRankTag;
        var cache = Network.Cache.Instance;
        var reply = ServerReply.Read(text);
        var players = reply is { Status: not 0 } ? reply.Records : null;
        // Unreadable text, or entries without one valid score, brings the stored copy with 2; if
        // there is none, the handler hears nothing. A refusal with status 0 has null players and
        // goes on to Take.
        if (reply is null || players is not null && !HasScores(players))
        {
            Action<string> show = copy => handle?.Invoke(2, ServerReply.Read(copy)?.Records);
            if (isVip)
                cache.ReadVIPRun(show);
            else
                cache.ReadAllRank(show);
            return;
        }
        if (players is null)
        {
            Take(text, handle);
            return;
        }
        if (isVip)
            cache.WriteVIPRun(text);
        else
            cache.WriteAllRank(text);
        handle?.Invoke(1, players);
    }

    /// <summary>A new week may have none yet.</summary>
    static bool HasScores(JsonObject players) =>
        players.Count == 0
        || players.Any(static player => player.Value is JsonObject record && FromServer.Score(record) is not null);

    static void Take(string text, Action<int, JsonNode?>? handle)
    {
        // The order matters: status 0 is a refusal even if data came with it.
        var (code, data) = ServerReply.Read(text) switch
        {
            null => (-1, "error message"),
            { Status: 0 } refusal => (0, refusal.Message),
            { Data: { } found } => (1, found),
            _ => (-1, (JsonNode?)"no data"),
        };
        handle?.Invoke(code, data);
    }

    /// <summary>
    /// Status 0 and -1 are passed on as they are; any other is success with 1, even if Data is
    /// null.
    /// </summary>
    static void TakeUpload(string text, Action<int, JsonNode?>? handle)
    {
        if (ServerReply.Read(text) is not { } reply)
            handle?.Invoke(-1, "error message");
        else if (reply.Status is 0 or -1)
            handle?.Invoke(reply.Status, null);
        else
            handle?.Invoke(1, reply.Data);
    }

    /// <summary>Groups and challenges say 1 and nothing else when all is well.</summary>
    static void TakeGroup(string text, string member, Action<int, JsonNode?>? handle)
    {
        // Here only status 1 is success: 200 gives 0, though TakeUpload would make it 1.
        if (ServerReply.Read(text) is not { } reply)
            handle?.Invoke(-1, "error message");
        else if (reply.Status == 1)
            handle?.Invoke(1, reply[member]);
        else
            handle?.Invoke(0, null);
    }
}
