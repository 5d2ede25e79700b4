namespace Laneway;

/// <summary>Says how the game knows that something waits for the player.</summary>
public sealed class NotificationController : Component
{
    protected override void Wake()
    {
        var observer = NotificationsObserver.Instance;
        observer.RegisterUpdateNotificationValue(NotificationType.AchiementFinished, PlayerInfo.Instance.GetAllAchievementAward);
        observer.RegisterUpdateNotificationValue(NotificationType.TopRunUp, static () => Prefs.Get("IsHighScore", 0) == 1);
        observer.RegisterUpdateNotificationValue(
            NotificationType.CharacterCanUnlock, static () => Prefs.Get("FirstUnlockCharType", 0) == 1);
        observer.RegisterUpdateNotificationValue(NotificationType.DialyLandingReward, HasGiftOfTheDay);
        observer.RegisterUpdateNotificationValue(NotificationType.HonourReward, static () => HornorScore.Instance.IsHasHornorRankReward());
    }

    static bool HasGiftOfTheDay()
    {
        PlayerInfo.Instance.GetDailyLandingDaysInRow(out _);
        return PlayerInfo.Instance.DailyLandingPayOut && ServeTimeUpdate.Instance.Today is not null;
    }
}
