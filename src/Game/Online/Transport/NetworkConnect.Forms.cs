using System.Globalization;
using System.Text.Json.Nodes;
using Form = System.Collections.Generic.OrderedDictionary<string, string>;

namespace Laneway;

/// <summary>Forms carry who asks, then what the command needs. Fields without a value are left out.</summary>
public sealed partial class NetworkConnect
{
    const string expireTime = "25290000";
    const string debug = "1";
    const string v_api = "2";

    /// <param name="platId">The player's name there; none for a guest.</param>
    public Form GetUserLoginDict_AES(PlatFormType platType, string platId, int api = 0)
    {
        var isGuest = platType == PlatFormType.guest || platId == "";
        return Seal("", [("uuid", Uid()), ("plat", isGuest ? null : platType.ToString()), ("plat_id", isGuest ? null : platId)], api);
    }

    public Form GetUploadStringDataDict_AES(string userId, string key, string value, int expire = 0, int api = 0) =>
        Seal(userId, [.. Head(userId), ("rk", key), ("rv", value)], api, Expire(expire));

    public Form GetRequestStringDataDict_AES(string userId, string key, int api = 0) => Seal(userId, [.. Head(userId), ("rk", key)], api);

    public Form GetUploadJsonDataDict_AES(string userId, string key, string json, int expire = 0, int api = 0) =>
        Seal(userId, [.. Head(userId), ("rk", key), ("json", json)], api, Expire(expire));

    public Form GetRequestAllJsonDataDict_AES(string userId, string key, int api = 0) => Seal(userId, [.. Head(userId), ("rk", key)], api);

    public Form GetRequestRankListDict_Server_AES(
        string userId, string rankKey, RankType rankType, string date, RankOrder order, int count, int api = 0
    ) => Seal(userId, [.. Head(userId), .. List(rankKey, rankType, date), ("order", Text((int)order)), ("num", Count(count))], api);

    public Form GetRequestRankListBetweenScoresDict_AES(
        string userId, string rankKey, RankOrder order, int startScore, int endScore, int count, int api = 0
    ) =>
        Seal(
            userId,
            [
                .. Head(userId),
                ("rank_tag", GetRankTag(rankKey)),
                ("num", Count(count)),
                ("start_score", Text(startScore)),
                ("end_score", startScore < endScore ? Text(endScore) : null),
                ("order", Text((int)order)),
            ],
            api
        );

    /// <summary>Campaigns come in the language of their day.</summary>
    public Form GetRequestGetCampaignInfoDict() => new() { ["appid"] = AppId(), ["lid"] = "4" };

    public Form GetPromotionGameInfoDict() => new() { ["appid"] = AppId() };

    public Form GetRequestBattlePassDataDict_Server_AES() => new() { ["appid"] = AppId(), ["version"] = Version() };

    /// <summary>Adds what shows that the form comes from this player: else anybody who has read his number could send it.</summary>
    public Form Sign(Form form, string userId)
    {
        (form["stamp"], form["token"]) = (Stamp(), Token(userId));
        return form;
    }

    /// <summary>Who asks.</summary>
    (string, string?)[] Head(string userId) => [("user_id", userId), ("uuid", Uid()), ("stamp", Stamp()), ("token", Token(userId))];

    (string, string?)[] List(string rankKey, RankType rankType, string date) =>
        [("rank_tag", GetRankTag(rankKey)), ("rank_type", rankType.ToString()), ("date", date)];

    /// <summary>One encoded field holds all others; https keeps it secret.</summary>
    Form Seal(string userId, IEnumerable<(string, string?)> fields, int api, string? expire = null)
    {
        var version = Version();
        JsonObject inner = [];
        foreach (var (name, value) in (IEnumerable<(string, string?)>)[.. fields, ("version", version), ("expire", expire), ("v_api", api == 0 ? v_api : Text(api))])
            if (value is not null)
                inner[name] = value;
        Form outer = new() { ["app_id"] = AppId(), ["debug"] = debug, ["version"] = version };
        if (userId != "")
            outer["user_id"] = userId;
        outer["ciphertext"] = VantuSdk.Instance.EncodeData(inner.ToJsonString());
        return outer;
    }

    static string? Expire(int expire) => expire == 0 ? expireTime : null;

    /// <summary>A hundred need not be said.</summary>
    static string? Count(int count) => count == 100 ? null : Text(Math.Clamp(count, 1, 1000));

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
