/*
 * Reads three remote values as JSON and turns them into records. Read asks VantuSdk for the text
 * of a key and takes the constant kept here when that text is empty. GetRemoteFromVantuSdk stores
 * two of the results in fields, and JsonInterOld and the getters of the limits answer from these
 * until it is called again. GetInterGameOverJson stores nothing and reads afresh each time.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Laneway;

/// <summary>What the makers of the game say about ads. Where they say nothing, the texts here hold.</summary>
public sealed partial class GetRemoteConfig : IService
{
    const string DefaultInterOld = """
        {"main_switch":true,"settlement":true,"screen_wake":true,"timer_20s":true,
        "resume":true,"interval_sec":true,"exit":true,"slot":true}
        """;

    const string DefaultLimits = """
        {"limits":{"enabled":true,"min_session_start":30,"noInterstitialAfterRvSec":60,"cooldownSec":70,"daily":100,"session":30,
        "globalAd_min_playerLevel":1,"globalAd_min_session":1,"globalAd_min_stageLevel":0,
        "date_period":"2026.01.01 - 2099.01.01","time_period":"00:00 - 12:00,12:00 - 24:00"}}
        """;

    const string DefaultGameOver = """
        {"trigger":"after_death","conditions":{"enabled":true,"min_playerLevel":1,"min_session":"1,1","min_stageLevel":1,
        "date_period":"2026.01.01-2099.01.01","time_period":"00:00-12:00,12:00-24:00","cooldownSec":0,"min_sessionplay_time":45}}
        """;

    /// <summary>
    /// Null until GetRemoteFromVantuSdk has run, and null again when a later text cannot be parsed:
    /// the earlier limits are overwritten, not kept.
    /// </summary>
    Limits? _jsonValue;
    InterOld? _jsonInterOld;

    /// <summary>
    /// Without a stored value a new InterOld answers, in which each switch but exit is on. Empty
    /// Limits are the opposite, with enabled false.
    /// </summary>
    public InterOld JsonInterOld => _jsonInterOld ?? new();

    public void GetRemoteFromVantuSdk()
    {
        _jsonValue = GetRemoteConfigJson();
        _jsonInterOld = GetRemoteConfigJsonInterOld();
    }

    /// <summary>
    /// The limits are wrapped in an outer object, as in DefaultLimits, so the whole is parsed first
    /// and the inner part handed on.
    /// </summary>
    public Limits? GetRemoteConfigJson() =>
        Read("Inter_GlobalFrequencyControl", DefaultLimits, RemoteRecords.Default.GlobalFrequencyControl)?.limits;

    public InterOld? GetRemoteConfigJsonInterOld() => Read("Inter_old", DefaultInterOld, RemoteRecords.Default.InterOld);

    public Conditions? GetInterGameOverJson() => Read("Inter_GameOver", DefaultGameOver, RemoteRecords.Default.InterGameOver)?.conditions;

    static T? Read<T>(string key, string otherwise, JsonTypeInfo<T> form)
        where T : class
    {
        var text = VantuSdk.Instance.GetVantuRemoteConfigString(key);
        try
        {
            // Only an empty text brings in the fallback. Broken JSON gives null after a warning,
            // and the JSON word null gives null without one.
            return JsonSerializer.Deserialize(text == "" ? otherwise : text, form);
        }
        catch (JsonException e)
        {
            World.Current.Log.Warn($"Remote value {key}: {e.Message}");
            return null;
        }
    }
}
