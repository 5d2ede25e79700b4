namespace Laneway;

/// <summary>Knows what waits for the player, and lights the dots of the menu that tell of it.</summary>
public sealed class NotificationsObserver : IService
{
    readonly NotifucationInfo[] notificationData =
        [.. Enumerable.Range(0, (int)NotificationType.None).Select(static _ => new NotifucationInfo())];
    readonly List<Notification> notifications = [];

    public void RegisterUpdateNotificationValue(NotificationType type, Func<bool> func) => Of(type)?.updateNotificationValue = func;

    /// <summary>The dots of this object follow from now on.</summary>
    public void RegisterNotificationAction(Node go)
    {
        if (go.Get<Notification>() is { } notification)
            notifications.Add(notification);
    }

    /// <summary>Something has changed that a dot tells of.</summary>
    public void NotifyNotificationDataChange(NotificationType type)
    {
        Of(type)?.SetValue();
        Light(1 << (int)type);
    }

    public void NotifyNotificationDataChange(NotificationType type, bool value)
    {
        SetNotificationInfoValue(type, value);
        Light(1 << (int)type);
    }

    /// <summary>Looks at everything anew.</summary>
    public void NotifyNotificationDataChange()
    {
        foreach (var info in notificationData)
            info.SetValue();
        Light(-1);
    }

    public void SetNotificationInfoValue(NotificationType type, bool value) => Of(type)?.value = value;

    public bool GetValueByNotificationType(NotificationType type) => Of(type) is { value: true };

    NotifucationInfo? Of(NotificationType type) => notificationData.ElementAtOrDefault((int)type);

    // A dot without any type goes out with every look at everything.
    void Light(int types)
    {
        foreach (var notification in notifications)
            foreach (var (dot, mask) in notification.GetIds().Index())
                if (types == -1 || (mask & types) != 0)
                    notification.SetNotification(
                        dot, notificationData.Index().Any(info => (mask >> info.Index & 1) == 1 && info.Item.value));
    }

    sealed class NotifucationInfo
    {
        public Func<bool>? updateNotificationValue;
        public bool value;

        public void SetValue() => value = updateNotificationValue?.Invoke() ?? value;
    }
}
