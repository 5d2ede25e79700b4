using Form = System.Collections.Generic.OrderedDictionary<string, string>;

namespace Laneway;

/// <summary>The forms for what the server keeps of a player, and for what is the same for all.</summary>
public sealed partial class NetworkConnect
{
    /// <param name="platId">The player's name there; none for a guest.</param>
    public Form GetUserLoginDict(PlatFormType platType, string platId, bool isSealed = true)
    {
        var isGuest = platType == PlatFormType.guest || platId == "";
        return Make(isSealed, "", [("plat", isGuest ? null : platType.ToString()), ("plat_id", isGuest ? null : platId)]);
    }

    public Form GetUploadStringDataDict(string userId, string key, string value, bool isSealed = true) =>
        Make(isSealed, userId, [("rk", key), ("rv", value)], expire: expireTime);

    public Form GetRequestStringDataDict(string userId, string key, bool isSealed = true) => Make(isSealed, userId, [("rk", key)]);

    public Form GetUploadJsonDataDict(string userId, string key, string json, bool isSealed = true) =>
        Make(isSealed, userId, [("rk", key), ("json", json)], expire: expireTime);

    /// <param name="jsonKey">One member of the record.</param>
    public Form GetRequestJsonDataDict(string userId, string key, string jsonKey, bool isSealed = true) =>
        Make(isSealed, userId, [("rk", key), ("sk", jsonKey)]);

    public Form GetRequestAllJsonDataDict(string userId, string key, bool isSealed = true) => Make(isSealed, userId, [("rk", key)]);

    /// <summary>Campaigns come in one language for all.</summary>
    public Form GetRequestGetCampaignInfoDict() => new() { ["appid"] = AppId(), ["lid"] = "4" };

    public Form GetPromotionGameInfoDict() => new() { ["appid"] = AppId() };

    public Form GetRequestBattlePassDataDict() => new() { ["appid"] = AppId(), ["version"] = Version() };
}
