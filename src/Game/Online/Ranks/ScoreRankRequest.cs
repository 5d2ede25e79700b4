using System.Globalization;
using System.Text.Json.Nodes;
using static Laneway.NetworkConnect;

namespace Laneway;

/// <summary>
/// Asks the ranking server for places and seasons, and tells it scores. Handlers hear 1 with what they asked for, 0 when the server has
/// refused, -1 when nothing usable came; and nothing at all while it is too early to ask.
/// </summary>
public sealed partial class ScoreRankRequest : IService
{
    static NetworkConnect Forms => NetworkConnect.Instance;
    static NetworkRequest Line => NetworkRequest.Instance;
    static SecondManager Me => SecondManager.Instance;

    /// <summary>The server knows the player, and the game its time.</summary>
    static bool CanAskForLists => Me.hasInited && ServeTimeUpdate.Instance.ServerTimeValid();

    static string Level => Text(PlayerInfo.Instance.amountOfLevel);

    /// <summary>The player's group of this season.</summary>
    public void RequestGroupCompeteData(Action<int, JsonNode?>? handle)
    {
        if (Me.localuuid is { Length: > 0 } id)
            Ask(RequestCommand.PullGroupCometeData, new() { ["appid"] = Forms.AppId(), ["uid"] = id }, handle);
    }

    public void UploadHornorScore(int score, Action<int, JsonNode?>? handle)
    {
        if (Me.userId is { Length: > 0 } id && ServerManager.Instance.UpdateHornorRankInfo() is { } info)
            Ask(
                RequestCommand.PushGroupCometeData,
                Forms.Sign(
                    new() { ["appid"] = Forms.AppId(), ["uid"] = id, ["level"] = Level, ["score"] = Text(score), ["uinfo"] = info }, id),
                handle
            );
    }

    /// <summary>What the server holds of the player's own score.</summary>
    public void GetHornorScore(Action<int, JsonNode?>? handle)
    {
        if (Me.userId is { Length: > 0 } id)
            Line.Request_AES(
                RequestCommand.GetGroupScore,
                new() { ["appid"] = Forms.AppId(), ["uid"] = id },
                text => TakeGroup(text, "score", handle)
            );
    }

    /// <param name="platIds">With commas between.</param>
    public void RequestFriendRankList_groupcompete(PlatFormType platType, string platIds, Action<int, JsonNode?>? handle)
    {
        if (CanAskForLists)
            Line.Request(
                RequestCommand.GetFriendsFromGroup,
                new() { ["appid"] = Forms.AppId(), ["fb_id"] = platIds, ["plat"] = platType.ToString() },
                text => TakeGroup(text, "data", handle)
            );
    }

    public void RequestScoringChallengeData(Action<int, JsonNode?>? handle)
    {
        if (Me.localuuid is { Length: > 0 } id)
            Ask(RequestCommand.PullScoringChallengeData, new() { ["appid"] = Forms.AppId(), ["uid"] = id, ["level"] = Level }, handle);
    }

    /// <param name="score">All runs of the season together.</param>
    public void UploadScoringChallengeScore(int score, Action<int, JsonNode?>? handle)
    {
        if (Me.userId is { Length: > 0 } id && ServerManager.Instance.UpdateScoringChallengeDate() is { } info)
            Ask(
                RequestCommand.PushScoringChallengeData,
                Forms.Sign(new() { ["appid"] = Forms.AppId(), ["uid"] = id, ["score"] = Text(score), ["uinfo"] = info }, id),
                handle
            );
    }

    /// <param name="listener">Gets the answer as it came.</param>
    public void RequestBattlePassDataAES(Action<string> listener) =>
        Line.Request_AES(RequestCommand.GetBattlePassInfo, Forms.GetRequestBattlePassDataDict(), listener);

    public void RequestGetCampaignInfo(Action<string> handle) =>
        Line.Request(RequestCommand.GetCampaignInfo, Forms.GetRequestGetCampaignInfoDict(), handle);

    public void GetPromotionGameInfoDict(Action<string> handle) =>
        Line.Request(RequestCommand.GetPromotionGameInfo, Forms.GetPromotionGameInfoDict(), handle);

    static void Ask(RequestCommand command, OrderedDictionary<string, string> form, Action<int, JsonNode?>? handle) =>
        Line.Request_AES(command, form, text => TakeGroup(text, "data", handle));

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
