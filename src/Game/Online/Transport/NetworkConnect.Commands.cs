/*
 * Turns a command into the full address its form is sent to. Url and Url_AES differ only in the
 * flag they hand to At, which puts the ranking server in front of the path from PathOf; the time
 * command alone goes to a server of its own. The flag must match the form that is sent, since
 * plain and sealed forms mostly have different paths.
 */
namespace Laneway;

public sealed partial class NetworkConnect
{
    /// <summary>
    /// Numbers run on from 0, so GetCountryCode is 16; after the gap GetRankListWithScore is 18 and
    /// GetCampaignInfo 19.
    /// </summary>
    public enum RequestCommand
    {
        GetServerTime,
        GetUniqueUid,
        UploadStringData,
        UploadJsonData,
        GetStringData,
        GetJsonData,
        GetAllInnerJsonData,
        UploadScoreFixedLength,
        UploadScoreExpire,
        GetRankListByUserRankID,
        GetRankList,
        GetUserScore,
        GetUserRankIdx,
        UploadFile,
        GetFileUrl,
        GetFriendRankList,
        GetCountryCode,

        // 17 takes others off a list, which no game may do
        GetRankListWithScore = 18,
        GetCampaignInfo,
        PullGroupCometeData,
        PushGroupCometeData,
        GetGroupScore,
        GetFriendsFromGroup,
        GetBattlePassInfo,
        PullScoringChallengeData,
        PushScoringChallengeData,
        GetScoringChallengeScore,
        GetPromotionGameInfo,
        GetCampaignCommon,
    }

    /// <summary>
    /// Comes without a slash at its end, because Servers.At trims it; that is why each path below
    /// starts with one.
    /// </summary>
    public string ServerUrl => Servers.Ranking;

    /// <summary>Where plain forms go.</summary>
    public string Url(RequestCommand command) => At(command, isSealed: false);

    /// <summary>Where sealed forms go.</summary>
    public string Url_AES(RequestCommand command) => At(command, isSealed: true);

    /// <summary>
    /// The time has the same address for both kinds of form, so PathOf is not asked for it.
    /// </summary>
    string At(RequestCommand command, bool isSealed) =>
        command == RequestCommand.GetServerTime ? Servers.Time + "/index/gettime" : ServerUrl + PathOf(command, isSealed);

    /// <summary>
    /// Empty for a command without a path here, such as GetCountryCode, or GetCampaignCommon when
    /// sealed; At then gives the bare server address.
    /// </summary>
    static string PathOf(RequestCommand command, bool isSealed)
    {
        // UploadStringData, for example, becomes /Gameappdata/commit when sealed and
        // /Appdata/commit when plain.
        var data = isSealed ? "/Gameappdata/" : "/Appdata/";
        return command switch
        {
            RequestCommand.GetUniqueUid => isSealed ? "/Gameuser/myid" : "/User/myid",
            RequestCommand.UploadStringData => data + "commit",
            RequestCommand.UploadJsonData => data + "hcommit",
            RequestCommand.GetStringData => data + "get",
            RequestCommand.GetJsonData => data + "hget",
            RequestCommand.GetAllInnerJsonData => data + "hgetall",
            RequestCommand.UploadScoreFixedLength => data + "setFixedLenRank",
            RequestCommand.UploadScoreExpire => data + "setRankList",
            RequestCommand.GetRankListByUserRankID => data + "getRankRange",
            RequestCommand.GetRankList => data + "getRankList",
            RequestCommand.GetUserScore => data + "getScore",
            RequestCommand.GetUserRankIdx => data + "getLevel",
            RequestCommand.UploadFile => isSealed ? "/Upload/file" : "/Upload",
            RequestCommand.GetFileUrl => isSealed ? "/Upload/getGameFile" : "/Upload/getFile",
            RequestCommand.GetFriendRankList => data + "getFriendsRank",
            RequestCommand.GetRankListWithScore => data + "getRankList_withScore",
            RequestCommand.GetCampaignInfo => Api("campaign/getCampaignInfo"),
            RequestCommand.PullGroupCometeData => Api("Groupcompete/pullGroupCompeteData"),
            RequestCommand.PushGroupCometeData => Api("Groupcompete/pushGroupCompeteData"),
            RequestCommand.GetGroupScore => Api("Groupcompete/getGroupCompeteScore"),
            RequestCommand.GetFriendsFromGroup => Api("Groupcompete/getFriendsRank"),
            RequestCommand.GetBattlePassInfo => Api("battlepass/getInfo"),
            RequestCommand.PullScoringChallengeData => Api("Challengecompete/pullData"),
            RequestCommand.PushScoringChallengeData => Api("Challengecompete/pushData"),
            RequestCommand.GetScoringChallengeScore => Api("Challengecompete/getScore"),
            RequestCommand.GetPromotionGameInfo => (isSealed ? data : "/api/") + "promotion/getPromotionGameInfo",
            RequestCommand.GetCampaignCommon when !isSealed => Api("campaign/getCampaignCommon"),
            _ => "",
        };
    }

    /// <summary>
    /// These paths are the same for both kinds of form. The test string goes directly behind the
    /// path, with nothing between; without a GlobalInit nothing is added.
    /// </summary>
    static string Api(string path) => $"/api/{path}{GlobalInit.Found?.teststring}";
}
