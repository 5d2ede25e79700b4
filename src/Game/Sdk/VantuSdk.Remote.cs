namespace Laneway;

/// <summary>Values that the makers of the game can change without a new version, messages of the system, and sealed requests.</summary>
public sealed partial class VantuSdk
{
    public int GetRemoteConfigInt(string key) => platform.Ask(0, "getRemoteConfigInt", key);

    public long GetRemoteConfigLong(string key) => platform.Ask(0L, "getRemoteConfigLong", key);

    public double GetRemoteConfigDouble(string key) => platform.Ask(0d, "getRemoteConfigDouble", key);

    public bool GetRemoteConfigBoolean(string key) => platform.Ask(false, "getRemoteConfigBoolean", key);

    public string GetRemoteConfigString(string key) => platform.Ask("", "getRemoteConfigString", key);

    public bool HasVantuRemoteConfigKey(string key) => platform.Ask(false, "hasVantuRemoteConfigKey", key);

    public int GetVantuRemoteConfigInt(string key) => platform.Ask(0, "getVantuRemoteConfigInt", key);

    public long GetVantuRemoteConfigLong(string key) => platform.Ask(0L, "getVantuRemoteConfigLong", key);

    public double GetVantuRemoteConfigDouble(string key) => platform.Ask(0d, "getVantuRemoteConfigDouble", key);

    public bool GetVantuRemoteConfigBoolean(string key) => platform.Ask(false, "getVantuRemoteConfigBoolean", key);

    public string GetVantuRemoteConfigString(string key) => platform.Ask("", "getVantuRemoteConfigString", key);

    /// <summary>2 when the player has to be asked.</summary>
    public int LoadNotificationPermissionState() => platform.Ask(0, "loadNotificationPermissionState");

    public void RequestNotificationPermission() => platform.Do("requestNotificationPermission");

    public void OpenNotificationSettings() => platform.Do("openNotificationSettings");

    /// <param name="pushTime">When; 0 counts from now.</param>
    /// <param name="interval">Seconds.</param>
    public void PushNotificationTask(
        string tag,
        string title,
        string subtitle,
        string bigText,
        string smallIcon,
        string largeIcon,
        string bigPicture,
        long pushTime,
        long interval,
        bool autoCancel,
        string action,
        bool repeat
    ) =>
        platform.Do(
            "pushNotificationTask",
            tag, title, subtitle, bigText, smallIcon, largeIcon, bigPicture, pushTime, interval, autoCancel, action, repeat
        );

    /// <summary>Calls off what is planned under the tag; all for an empty one.</summary>
    public void CancelNotification(string tag) => platform.Do("cancelNotification", tag);

    public void CancelAllNotification() => platform.Do("cancelAllNotification");

    public void AddBootNotification(
        string tag,
        string title,
        string subtitle,
        string bigText,
        string smallIcon,
        string largeIcon,
        string bigPicture,
        string action
    ) => platform.Do("addBootNotification", tag, title, subtitle, bigText, smallIcon, largeIcon, bigPicture, action);

    public void CancelBootNotification(string tag) => platform.Do("removeBootNotification", tag);

    public void ClearAllBootNotification() => platform.Do("clearBootNotification");

    /// <summary>What the game sends to its ranking server, encoded; nobody keeps a secret with it.</summary>
    public string EncodeData(string data) => platform.Ask("", "encodeData", data);
}
