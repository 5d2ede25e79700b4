using System.Globalization;
using System.Security.Cryptography;
using static Laneway.VantuSdk.ConfigKeys;

namespace Laneway;

/// <summary>What the game's servers understand: commands with their addresses, who is asking, and the form of each request.</summary>
public sealed partial class NetworkConnect : IService
{
    const string Unsettled = "tjb";
    const string DeviceKey = "DeviceUid";

    /// <summary>Known to nobody else: it is all that a login needs.</summary>
    public string Uid()
    {
        if (GetDeviceUid() is var known && known is not (Unsettled or ""))
            return known;
        var drawn = RandomNumberGenerator.GetHexString(32, lowercase: true);
        UpdateDeviceUid(drawn);
        return drawn;
    }

    public string GetDeviceUid()
    {
        if (!Prefs.Has(DeviceKey))
            UpdateDeviceUid(Unsettled);
        return Prefs.Get(DeviceKey, "");
    }

    public void UpdateDeviceUid(string uid) => Prefs.Set(DeviceKey, uid);

    public string AppId() => VantuSdk.Instance.GetConfig(CONFIG_KEY_APP_ID);

    public string Version() => VantuSdk.Instance.GetConfig(CONFIG_KEY_VERSION_CODE);

    /// <summary>The server's time; -1 while it is not known.</summary>
    public string Stamp() => ServeTimeUpdate.Instance.ServerTime.ToString(CultureInfo.InvariantCulture);

    /// <summary>Shows that the request comes from the player's own game.</summary>
    public string Token(string userId) => VantuSdk.CalculateMD5Hash(userId + Servers.TokenWord + AppId() + Uid() + Stamp());

    /// <summary>Lists have numbers on the server.</summary>
    public string GetRankTag(string rankKey) => rankKey == "viprank" ? "2" : "1";
}
