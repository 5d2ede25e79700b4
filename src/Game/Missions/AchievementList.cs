/*
 * Sorts the achievements and shows them in a RowList, whose rows are filled through
 * AchievementCell.RefreshUI. Order computes the sequence from the player's paid tiers and the
 * progress of the next one.
 */
namespace Laneway;

/// <summary>All achievements: first what can be claimed, then what is nearest to its end, last what is done.</summary>
public static class AchievementList
{
    const float RowHeight = 154;

    public static void Show(RowList list)
    {
        var orders = Order();
        // The closure keeps this one order, so a claim redraws its cell but moves no row until
        // Show runs again.
        list.Fill = (cell, row) => cell.Get<AchievementCell>()!.RefreshUI(orders[row]);
        list.Show(orders.Length);
        list.Place = 0;
    }

    /// <summary>
    /// Task numbers begin with three others, then three per achievement: achievement 4 at tier 1 is
    /// 3 + 12 + 1 = 16. A tier of 3 has no task left and sorts last with -1.
    /// </summary>
    public static int[] Order() =>
        [
            .. Enumerable
                .Range(0, Achievements.NUMBER_OF_ACHIEVEMENTS)
                .Select(static achievement => (achievement, tier: PlayerInfo.Instance.GetCurrentAchievementIndex(achievement)))
                .OrderByDescending(static one => one.tier == 3 ? -1 : ShareOf(TasksManager.Instance.GetTaskInfo(3 + 3 * one.achievement + one.tier)))
                .Select(static one => one.achievement),
        ];

    /// <summary>
    /// The cast keeps the fraction: 30 of 40 gives .75, where whole numbers would give 0.
    /// </summary>
    static float ShareOf(TaskInfo tier) => tier.complete ? 2 : (float)tier.progress / tier.task.aim;

    public static Node Build(out RowList list, Vector3 at, Vector2 size)
    {
        var cell = AchievementCell.Build();
        list = new(cell) { RowHeight = RowHeight };
        return new("Achievements", at + new Vector3(0, size.Y / 2, 0)) { new Panel { Depth = 1, Clip = new(new(0, -size.Y / 2), size) }, list, cell };
    }
}
