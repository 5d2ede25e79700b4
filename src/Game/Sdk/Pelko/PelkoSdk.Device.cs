namespace Laneway;

/// <summary>The device, other programs on it, and messages of the system.</summary>
public sealed partial class PelkoSdk
{
    public static int GetScreenWidth() => (int)Device.Screen.X;

    public static int GetScreenHeight() => (int)Device.Screen.Y;

    public string GetConfig(VantuSdk.ConfigKeys key) => _class.Ask("0", "getConfig", (int)key);

    public string GetConfig(string key) => _class.Ask("", "getConfig", key);

    public string GetExtraData() => _class.Ask("", "getExtraData");

    /// <summary>Where the file of this link lies on the device.</summary>
    public string CacheUrl(string url) => _class.Ask("", "cacheUrl", url);

    public string CacheUrl(int tag, string url) => _class.Ask("", "cacheUrl", tag, url);

    public string EncodeParams(string data) => _class.Ask("", "encodeParams", data);

    /// <summary>Another game of the makers is on this device.</summary>
    public bool HasApp(string package) => _class.Ask(false, "hasApp", package);

    public void LaunchApp(string package) => _class.Do("launchApp", package);

    /// <summary>Opens the page of a shop.</summary>
    /// <param name="app">Its link, or how the shop knows the program.</param>
    public void GetApp(string app) => _class.Do("getApp", app);

    public void Rate() => Away("rate");

    public void Share() => Away("share");

    public void Alert(string title, string message) => Away("alert", title, message);

    public void Toast(string message) => _class.Do("toast", message);

    public void Suport(string email, string extra) => _class.Do("support", email, extra);

    public bool IsNetworkConnected() => _class.Ask(false, "isNetworkConnected");

    public bool HasGDPR() => _class.Ask(false, "hasGDPR");

    public void ResetGDPR() => _class.Do("resetGDPR");

    public bool HasNotch() => _class.Ask(false, "hasNotch");

    public int GetNotchHeight() => _class.Ask(0, "getNotchHeight");

    public bool IsIPhoneX() => false;

    public void PushNotification(string key, string title, string content, long seconds) =>
        _class.Do("pushMessage", key, title, content, seconds);

    public void PushLocalNotification(string key, string title, string content, long seconds) =>
        _class.Do("pushLocalMessage", key, title, content, seconds);

    public bool PushLocalNotificationWithBigText(string key, string title, string content, string bigText, long seconds) =>
        _class.Ask(false, "pushLocalNotificationWithBigText", key, title, content, bigText, seconds);

    public void CancelLocalNotification(string key) => _class.Do("cancelLocalNotification", key);

    public int GetNotificationPermissionState() => _class.Ask(0, "getNotificationPermissionState");

    public void RequestNotificationPermissionState() => _class.Do("requestNotificationPermission");

    public void OpenNotificationSettings() => _class.Do("openNotificationSettings");

    /// <summary>What came along with the message that opened the game.</summary>
    public string GetPushData() => "{}";
}
