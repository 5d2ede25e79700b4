/*
 * Forwards questions about the device and orders to the system to the platform, one method name
 * per call. Questions go through Ask, whose first argument is the plain answer and also fixes the
 * return type; orders go through Do and report nothing back. No state is kept here besides the
 * shared platform field, which Init fills.
 */
namespace Laneway;

/// <summary>The device, and what the system does for the game.</summary>
public sealed partial class VantuSdk
{
    public void SetBxId(string bxid) => platform.Do("setBXId", bxid);

    /// <summary>
    /// The key travels as its number, and the answer is text even for sizes and codes, so callers
    /// parse it themselves.
    /// </summary>
    public string GetConfig(ConfigKeys key) => platform.Ask("", "getConfig", (int)key);

    /// <summary>
    /// Starts from true, so without an answering service the game counts as online.
    /// </summary>
    public bool IsNetworkConnected() => platform.Ask(true, "isNetworkConnected");

    public int GetTotalMemory() => platform.Ask(0, "getTotalMemory");

    public int GetFreeMemory() => platform.Ask(0, "getFreeMemory");

    public int GetDiskSize() => platform.Ask(0, "getDiskSize");

    public int GetFreeDiskSize() => platform.Ask(0, "getFreeDiskSize");

    /// <summary>Something of the device covers the top of the picture.</summary>
    public bool HasNotch() => platform.Ask(false, "hasNotch");

    /// <summary>In pixels.</summary>
    public int GetNotchHeight() => platform.Ask(0, "getNotchHeight");

    public bool HasGestureBar() => platform.Ask(false, "hasGestureBar");

    public int GetGestureBarHeight() => platform.Ask(0, "getGestureBarHeight");

    public bool IsDebug() => platform.Ask(false, "isDebug");

    public void Rate() => platform.Do("rate");

    public void SystemShareText(string txt) => platform.Do("systemShareText", txt);

    public void SystemShareImage(string title, string imagePath) => platform.Do("systemShareImage", title, imagePath);

    public void OpenUrl(string url) => platform.Do("openUrl", url);

    /// <summary>
    /// The platform method takes a second argument, which is passed as null here.
    /// </summary>
    public void OpenAppStore(string url) => platform.Do("openAppStore", url, null);

    public void Toast(string message) => platform.Do("toast", message);

    public void copyTxt(string message) => platform.Do("copyTxt", message);

    public void GoLauncher() => platform.Do("goLauncher");

    public void ForceQuit() => platform.Do("forceQuit");

    public void OpenFacebookPage(string pageId) => platform.Do("openFacebookPage", pageId);

    /// <summary>
    /// Two arguments mean address and extra; the overload with a title puts it between them under
    /// the same method name.
    /// </summary>
    public void SendEmail(string email, string extra) => platform.Do("sendEmail", email, extra);

    public void SendEmail(string email, string title, string extra) => platform.Do("sendEmail", email, title, extra);
}
