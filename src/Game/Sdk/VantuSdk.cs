namespace Laneway;

/// <summary>The road to the services of the platform; here there are none.</summary>
public sealed partial class VantuSdk : IService
{
    /// <summary>Empty when nothing is configured.</summary>
    public string GetVantuRemoteConfigString(string key) => "";

    /// <summary>Calls off what is planned under the tag; all for an empty one.</summary>
    public void CancelNotification(string tag) { }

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
    )
    { }

    /// <summary>2 when the player has to be asked.</summary>
    public int LoadNotificationPermissionState() => 0;

    public void RequestNotificationPermission() { }
}
