/*
 * Reports player events and properties, and reads the values of A/B tests. Calls that carry a
 * dictionary go through Send, which turns it into JSON text and logs a failure instead of throwing
 * it to the caller; the others go straight to the platform. PullAbTestConfigs returns nothing: the
 * listener raises OnAbTestConfigsSyncEvent when the platform reports the configs as synced.
 */
namespace Laneway;

/// <summary>Reports of what players do, and trials of several versions of the game.</summary>
public sealed partial class VantuSdk
{
    /// <summary>
    /// Null data is sent as an empty JSON object. The last argument only heads the error log: a
    /// failure for "start" begins with "track event:start failed!!!". The variants below differ in
    /// the platform method they name.
    /// </summary>
    public void TrackEvent(string eventName, Dictionary<string, object?>? data) => Send("trackEvent", eventName, data, "track event:");

    public void TrackEventToConversion(string eventName, Dictionary<string, object?>? data) =>
        Send("trackEventToConversion", eventName, data, "track event to conversion:");

    public void TrackEventToFirebase(string eventName, Dictionary<string, object?>? data) =>
        Send("trackEventToFirebase", eventName, data, "track event to firebase:");

    public void TrackEventToFacebook(string eventName, Dictionary<string, object?>? data) =>
        Send("trackEventToFacebook", eventName, data, "track event to facebook:");

    public void TrackEventToAppsflyer(string eventName, Dictionary<string, object?>? data) =>
        Send("trackEventToAppsflyer", eventName, data, "track event to appsflyer:");

    public void TrackEventToVantu(string eventName, Dictionary<string, object?>? data) =>
        Send("trackEventToVantu", eventName, data, "track event to vantu:");

    /// <summary>
    /// With a null name, Send passes the JSON as the only argument, without an event name before
    /// it.
    /// </summary>
    public void SetHeaderInfo(Dictionary<string, object?>? data) => Send("setHeaderInfo", null, data, nameof(SetHeaderInfo));

    public void SetUserInfo(Dictionary<string, object?>? data) => Send("setUserInfo", null, data, nameof(SetUserInfo));

    public void SetUserProperty(string key, string value) => platform.Do("setUserProperty", key, value);

    public void SetUserPropertyToFirebase(string key, string value) => platform.Do("setUserPropertyToFirebase", key, value);

    public void SetUserPropertyToVantu(string key, string value) => platform.Do("setUserPropertyToVantu", key, value);

    public void SetCustomUserId(string value) => platform.Do("setCustomUserId", value);

    public void StartTrackEvent() => platform.Do("startTrackEvent");

    public void AppsflyerInviteUser(string inviterId, string inviterAppId) => platform.Do("appsflyerInviteUser", inviterId, inviterAppId);

    public string GetAppsflyerInviterId() => platform.Ask("", "getAppsflyerInviterId");

    public void EnableAbTest(ABChannel channel) => platform.Do("enableAbTest", (int)channel);

    public void PullAbTestConfigs() => platform.Do("pullAbTestConfigs");

    /// <summary>
    /// The type argument is written out because null alone gives the compiler no type to infer.
    /// </summary>
    public string? GetHuoShanSSID() => platform.Ask<string?>(null, "getAbtestSSID");

    /// <summary>
    /// The default goes in twice: first as the plain answer of Ask, then as an argument for the
    /// platform's own lookup. The typed variants below do the same.
    /// </summary>
    public bool GetAbConfigBoolean(string key, bool defaultValue) => platform.Ask(defaultValue, "getAbConfigBoolean", key, defaultValue);

    public int GetAbConfigInt(string key, int defaultValue) => platform.Ask(defaultValue, "getAbConfigInt", key, defaultValue);

    public long GetAbConfigLong(string key, long defaultValue) => platform.Ask(defaultValue, "getAbConfigLong", key, defaultValue);

    public float GetAbConfigFloat(string key, float defaultValue) => platform.Ask(defaultValue, "getAbConfigFloat", key, defaultValue);

    public double GetAbConfigDouble(string key, double defaultValue) => platform.Ask(defaultValue, "getAbConfigDouble", key, defaultValue);

    public string GetAbConfigString(string key, string defaultValue) => platform.Ask(defaultValue, "getAbConfigString", key, defaultValue);

    /// <summary>
    /// Starts at 0, unlike the other enums of this class, and EnableAbTest sends the number.
    /// </summary>
    public enum ABChannel
    {
        VANTU,
        HUOSHAN,
    }
}
