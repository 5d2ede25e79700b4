namespace Laneway;

/// <summary>All achievements: first what can be claimed, then what is nearest to its end, last what is done.</summary>
public static class AchievementList
{
    const float RowHeight = 154;

    public static void Show(RowList list)
    {
        var orders = Order();
        list.Fill = (cell, row) => cell.GetBelow<AchievementCell>()!.RefreshUI(orders[row]);
        list.Show(orders.Length);
        list.Place = 0;
    }

    public static int[] Order() =>
        [.. Enumerable.Range(0, Achievements.NUMBER_OF_ACHIEVEMENTS).OrderByDescending(Progress)];

    /// <summary>Of the next tier: 1 at its end, 2 when it can be claimed, -1 when there is none.</summary>
    static float Progress(int achievement)
    {
        var paid = PlayerInfo.Instance.GetCurrentAchievementIndex(achievement);
        if (paid == Achievements.Tiers)
            return -1;
        var tier = TasksManager.Instance.GetTaskInfo(TasksManager.NumberOf(achievement, paid));
        return tier.complete ? 2 : (float)tier.progress / tier.task.aim;
    }

    public static Node Build(out RowList list, Vector3 at, Vector2 size)
    {
        var cell = AchievementCell.Build().Rises(depth: 1);
        list = new(cell) { RowHeight = RowHeight };
        var window = new Panel { Depth = 1, Clip = new(new(0, -size.Y / 2), size) };
        return new("Achievements", at + new Vector3(0, size.Y / 2, 0)) { window, list, cell };
    }
}
