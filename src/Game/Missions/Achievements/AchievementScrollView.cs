namespace Laneway;

/// <summary>All achievements: first what can be claimed, then what is nearest to its end, last what is done.</summary>
public sealed class AchievementScrollView : ScrollViewRecycle<AchievementCell, int>
{
    /// <summary>So many rows are seen at once, two of them in part.</summary>
    readonly AchievementCell[] cells = new AchievementCell[5];

    AchievementScrollView() => (elseCount, cellHeight) = (cells.Length, 154);

    public void Show()
    {
        var order = Order();
        for (var slot = Init(order.Length) - 1; slot >= 0; slot--)
            InitCell(cells[slot], slot);
        order.CopyTo(_orders, 0);
        Place = 0;
        ResetCell();
    }

    protected override void RefreshUI(int slot, int item) => _monos[slot]!.RefreshUI(item);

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

    public static Node Build(out AchievementScrollView list, Vector3 at, Vector2 size)
    {
        list = new();
        var window = new Panel { Depth = 1, Clip = new(new(0, -size.Y / 2), size) };
        var node = new Node("Achievements", at + new Vector3(0, size.Y / 2, 0)) { window, list };
        for (var slot = 0; slot < list.cells.Length; slot++)
        {
            var cell = AchievementCell.Build();
            list.cells[slot] = cell.Get<AchievementCell>()!;
            node.Add(cell.Rises(depth: 1));
        }
        return node;
    }
}
