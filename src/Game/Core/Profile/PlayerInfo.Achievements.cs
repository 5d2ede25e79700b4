namespace Laneway;

/// <summary>Three tiers for each achievement: how far they are and which are paid.</summary>
public sealed partial class PlayerInfo
{
    int[] _achievementProgress = [];
    int[] _oldAchievementProgress = [];
    bool[] _achievementAwardPayedOut = [];

    public int[] achievementProgress => _achievementProgress;
    public bool[] achievementAwardPayedOut => _achievementAwardPayedOut;

    /// <summary>How many tiers are paid, as the highest one tells.</summary>
    public int GetCurrentAchievementIndex(int index)
    {
        for (var tier = Achievements.Tiers; tier > 0; tier--)
            if (_achievementAwardPayedOut.ElementAtOrDefault(Achievements.Tiers * index + tier - 1))
                return tier;
        return 0;
    }

    /// <summary>The tier of this number is paid.</summary>
    public void SetCurrentAchivementReward(int index)
    {
        if (index < 0 || index >= _achievementAwardPayedOut.Length)
            return;
        Keep(ref _achievementAwardPayedOut[index], true);
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.AchiementFinished);
    }

    /// <summary>Whether a finished tier waits for its reward.</summary>
    public bool GetAllAchievementAward()
    {
        for (var achievement = 0; achievement < Achievements.NUMBER_OF_ACHIEVEMENTS; achievement++)
            if (
                GetCurrentAchievementIndex(achievement) is < Achievements.Tiers and var tier
                && TasksManager.Instance.GetTaskInfo(TasksManager.NumberOf(achievement, tier)).complete
            )
                return true;
        return false;
    }
}
