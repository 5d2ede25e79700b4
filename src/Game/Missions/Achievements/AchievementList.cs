namespace Laneway;

/// <summary>All achievements: first what can be claimed, then what is nearest to its end, last what is done.</summary>
public sealed class AchievementList : Component
{
    public required AchievementScrollView scrollView;

    /// <summary>Which achievement stands in each row.</summary>
    public int[] orders { get; private set; } = [];

    public void Show()
    {
        orders = [.. Enumerable.Range(0, Achievements.NUMBER_OF_ACHIEVEMENTS).OrderByDescending(GetState)];
        scrollView.Show(orders);
    }

    /// <summary>How far the next tier has come: 1 at its end, 2 when it can be claimed, -1 when there is none.</summary>
    static float GetState(int achievement)
    {
        var paid = PlayerInfo.Instance.GetCurrentAchievementIndex(achievement);
        if (paid == Achievements.Tiers)
            return -1;
        var tier = TasksManager.Instance.GetTaskInfo(TasksManager.NumberOf(achievement, paid));
        return tier.complete ? 2 : (float)tier.progress / tier.task.aim;
    }

    public static Node Build(out AchievementList list)
    {
        var rows = AchievementScrollView.Build(out var scrollView);
        return rows.With(list = new() { scrollView = scrollView });
    }
}
