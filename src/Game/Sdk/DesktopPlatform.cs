using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Service;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>
/// The services on a desktop. Remote values come from a file of the game, and before it from one beside the saved game; offers that neither
/// names follow the calendar. There are no ads: in place of a video somebody cheers. There are no accounts elsewhere and no messages of the
/// system.
/// </summary>
public sealed class DesktopPlatform : IPlatform
{
    /// <summary>An object with a value for each key that shall not have its default.</summary>
    public const string Settings = "remote.json";

    /// <summary>A remote value: where the game is sold, rated and updated.</summary>
    public const string StorePage = "store_page";

    /// <summary>A remote value: the word with which envelopes for a server are sealed.</summary>
    public const string DataKey = "data_key";

    static readonly System.Version version = Assembly.GetExecutingAssembly().GetName().Version!;
    readonly Lazy<JsonObject> remote = new(ReadSettings);

    public object? Call(string method, ReadOnlySpan<object?> arguments)
    {
        switch (method)
        {
            case "getConfig":
                return Config((ConfigKeys)(int)arguments[0]!);
            case "isNetworkConnected":
                return Device.Online;
            case "hasVantuRemoteConfigKey":
                return remote.Value.ContainsKey((string)arguments[0]!);
            case "getRemoteConfigInt" or "getVantuRemoteConfigInt":
                return Remote<int>(arguments);
            case "getRemoteConfigLong" or "getVantuRemoteConfigLong":
                return Remote<long>(arguments);
            case "getRemoteConfigDouble" or "getVantuRemoteConfigDouble":
                return Remote<double>(arguments);
            case "getRemoteConfigBoolean" or "getVantuRemoteConfigBoolean":
                return Remote<bool>(arguments);
            case "getRemoteConfigString" or "getVantuRemoteConfigString":
                return remote.Value.ContainsKey((string)arguments[0]!)
                    ? Remote<string>(arguments) ?? remote.Value[(string)arguments[0]!]?.ToJsonString()
                    : OffersOfToday.Find((string)arguments[0]!);
            case "hasRewardedAd":
                return Cheer.IsReady;
            case "showRewardedAd":
                Cheer.Begin((string)arguments[1]!);
                break;
            case "hasInterstitialAd" or "rewardedAdNeedsNetwork":
                return false;
            case "showInterstitialAd":
                VantuSdkListener.Instance.Hear("onAdShowFailed", $"{(int)ADTypes.AD_TYPE_INTERSTITIAL}|default|{arguments[1]}");
                break;
            case "rate" when Remote<string>([StorePage]) is { } page:
                Device.OpenLink(page);
                break;
            case "openUrl" or "openAppStore":
                Device.OpenLink((string)arguments[0]!);
                break;
            case "copyTxt":
                Device.Clipboard = (string)arguments[0]!;
                break;
            case "encodeData":
                var text = (string)arguments[0]!;
                return Remote<string>([DataKey]) is { Length: > 0 } key
                    ? AesHelper.Encrypt(text, key)
                    : Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
        }
        return null;
    }

    static string Config(ConfigKeys key) =>
        key switch
        {
            ConfigKeys.CONFIG_KEY_APP_ID => "laneway",
            ConfigKeys.CONFIG_KEY_SCREEN_WIDTH => $"{Device.Screen.X}",
            ConfigKeys.CONFIG_KEY_SCREEN_HEIGHT => $"{Device.Screen.Y}",
            ConfigKeys.CONFIG_KEY_LANGUAGE => Device.Language.TwoLetterISOLanguageName,
            ConfigKeys.CONFIG_KEY_COUNTRY => Device.Language.Name.Split('-')[^1],
            ConfigKeys.CONFIG_KEY_VERSION_CODE => $"{version.Major * 10000 + version.Minor * 100 + version.Build}",
            ConfigKeys.CONFIG_KEY_VERSION_NAME => version.ToString(3),
            _ => "",
        };

    T? Remote<T>(ReadOnlySpan<object?> arguments) =>
        remote.Value[(string)arguments[0]!] is JsonValue value && value.TryGetValue<T>(out var answer) ? answer : default;

    static JsonObject ReadSettings()
    {
        var values = Read(World.Current.Catalog.Text(Settings));
        foreach (var (key, value) in Read(Files.ReadText(Settings)))
            values[key] = value?.DeepClone();
        return values;
    }

    static JsonObject Read(string? text)
    {
        try
        {
            return text is null ? [] : ForeignJson.Parse(text) as JsonObject ?? [];
        }
        catch (JsonException e)
        {
            World.Current.Log.Warn($"{Settings} is left aside: {e.Message}");
            return [];
        }
    }
}
