/*
 * Builds the questions and score reports about one RankList and sends them through Ask. Each
 * request has Forms make the fields for its command and names the reader for the answer: TakeList
 * for whole lists, which can fall back on a stored copy, Take for the other questions and
 * TakeUpload for scores. Questions about several players are dropped unless CanAskForLists is
 * true; those about the player's own score or place, and the uploads, need no more than his
 * userId.
 */
using System.Text.Json.Nodes;
using static Laneway.NetworkConnect;

namespace Laneway;

/// <summary>Scores and places in the lists of the ranking server.</summary>
public sealed partial class ScoreRankRequest
{
    /// <param name="rankTag">"allrank" for everybody, "viprank" for subscribers. Without an answer the last list comes, with 2.</param>
    public void GetRankList_Server_AES(
        string rankTag, RankType rankType, string date, int rankCount, RankOrder order, Action<int, JsonNode?>? handle
    ) => GetRankList(new(rankTag, rankType, date), rankCount, order, handle);

    /// <summary>
    /// The key goes on to TakeList as well, where it picks the stored copy: the one for subscribers
    /// or the one for everybody.
    /// </summary>
    public void GetRankList(RankList list, int rankCount, RankOrder order, Action<int, JsonNode?>? handle)
    {
        // While this is false nothing is sent or kept for later and the handler is not called, so
        // the caller has to ask again.
        if (CanAskForLists)
            Ask(
                RequestCommand.GetRankList,
                list,
                Forms.GetRequestRankListDict(Me.userId, list, order, rankCount),
                text => TakeList(list.Key, text, handle)
            );
    }

    /// <summary>
    /// A list made from its key alone has no period, an empty date and is sealed, so it goes
    /// through Request_AES.
    /// </summary>
    public void RequestRankListWithScore_AES(
        string rankKey, RankOrder order, int startScore, int endScore, int num, Action<int, JsonNode?>? handle
    ) => RequestRankListWithScore(new(rankKey), order, startScore, endScore, num, handle);

    public void RequestRankListWithScore(
        RankList list, RankOrder order, int startScore, int endScore, int num, Action<int, JsonNode?>? handle
    )
    {
        if (CanAskForLists)
            Ask(
                RequestCommand.GetRankListWithScore,
                list,
                Forms.GetRequestRankListBetweenScoresDict(Me.userId, list, order, startScore, endScore, num),
                text => Take(text, handle)
            );
    }

    /// <summary>So many places above the player's own, and so many below.</summary>
    public void RequestRankListAroundUser(RankList list, int start, int end, RankOrder order, Action<int, JsonNode?>? handle)
    {
        if (CanAskForLists)
            Ask(
                RequestCommand.GetRankListByUserRankID,
                list,
                Forms.GetRequestRankListAroundUserDict(Me.userId, list, start, end, order),
                text => Take(text, handle)
            );
    }

    public void RequestFriendRankList(RankList list, PlatFormType platType, string platIds, RankOrder order, Action<int, JsonNode?>? handle)
    {
        if (CanAskForLists)
            Ask(
                RequestCommand.GetFriendRankList,
                list,
                Forms.GetRequestFriendRankListDict(Me.userId, list, order, platIds, platType),
                text => Take(text, handle)
            );
    }

    /// <summary>
    /// Without the check for the server's time: a userId is enough, and Ask looks at that.
    /// </summary>
    public void GetUserScore(RankList list, Action<int, JsonNode?>? handle) =>
        Ask(RequestCommand.GetUserScore, list, Forms.GetRequestUserScoreDict(Me.userId, list), text => Take(text, handle));

    public void GetUserRankIdx(RankList list, Action<int, JsonNode?>? handle) =>
        Ask(RequestCommand.GetUserRankIdx, list, Forms.GetRequestUserRankIdxDict(Me.userId, list), text => Take(text, handle));

    public void UploadScoreFixedLength(RankList list, double score, Action<int, JsonNode?>? handle) =>
        Ask(
            RequestCommand.UploadScoreFixedLength,
            list,
            Forms.GetSubmitScoreFixedLengthDict(Me.userId, list, score),
            text => TakeUpload(text, handle)
        );

    /// <summary>
    /// Differs from UploadScoreFixedLength in command and form alone; the answer is read the same
    /// way.
    /// </summary>
    public void UploadScoreExpire(RankList list, double score, Action<int, JsonNode?>? handle) =>
        Ask(
            RequestCommand.UploadScoreExpire,
            list,
            Forms.GetSubmitScoreExpireDict(Me.userId, list, score),
            text => TakeUpload(text, handle)
        );

    static void Ask(RequestCommand command, RankList list, OrderedDictionary<string, string> form, Action<string> take)
    {
        // The form has been built by now, but without a userId it is dropped and the handler hears
        // nothing.
        if (Me.userId == "")
            return;
        if (list.IsSealed)
            Line.Request_AES(command, form, take);
        else
            Line.Request(command, form, take);
    }
}
