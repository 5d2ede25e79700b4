namespace Laneway;

/// <summary>The device, and what the system does for the game.</summary>
public sealed partial class VantuSdk
{
    public void SetBxId(string bxid) => Do("setBXId", bxid);

    public string GetConfig(ConfigKeys key) => Ask("", "getConfig", (int)key);

    public bool IsNetworkConnected() => Ask(true, "isNetworkConnected");

    public int GetTotalMemory() => Ask(0, "getTotalMemory");

    public int GetFreeMemory() => Ask(0, "getFreeMemory");

    public int GetDiskSize() => Ask(0, "getDiskSize");

    public int GetFreeDiskSize() => Ask(0, "getFreeDiskSize");

    /// <summary>Something of the device covers the top of the picture.</summary>
    public bool HasNotch() => Ask(false, "hasNotch");

    /// <summary>In pixels.</summary>
    public int GetNotchHeight() => Ask(0, "getNotchHeight");

    public bool HasGestureBar() => Ask(false, "hasGestureBar");

    public int GetGestureBarHeight() => Ask(0, "getGestureBarHeight");

    public bool IsDebug() => Ask(false, "isDebug");

    public void Rate() => Do("rate");

    public void SystemShareText(string txt) => Do("systemShareText", txt);

    public void SystemShareImage(string title, string imagePath) => Do("systemShareImage", title, imagePath);

    public void OpenUrl(string url) => Do("openUrl", url);

    public void OpenAppStore(string url) => Do("openAppStore", url, null);

    public void Toast(string message) => Do("toast", message);

    public void copyTxt(string message) => Do("copyTxt", message);

    public void GoLauncher() => Do("goLauncher");

    public void ForceQuit() => Do("forceQuit");

    public void OpenFacebookPage(string pageId) => Do("openFacebookPage", pageId);

    public void SendEmail(string email, string extra) => Do("sendEmail", email, extra);

    public void SendEmail(string email, string title, string extra) => Do("sendEmail", email, title, extra);
}
