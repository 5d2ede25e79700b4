namespace Laneway;

/// <summary>Keeps the badges of the menu up to date.</summary>
public sealed class NotificationsObserver : IService
{
    /// <summary>Something has changed that the badge tells of.</summary>
    public void NotifyNotificationDataChange(NotificationType type) { }
}
