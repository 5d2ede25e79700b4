namespace Laneway;

/// <summary>A few cells that take turns in showing achievements.</summary>
public sealed class AchievementScrollView : ScrollViewRecycle<AchievementCell, int>
{
    /// <summary>So many rows are seen at once, two of them in part.</summary>
    readonly AchievementCell[] cells = new AchievementCell[5];

    AchievementScrollView() => (elseCount, cellHeight) = (cells.Length, 154);

    public void Show(int[] achievements)
    {
        for (var slot = Init(achievements.Length) - 1; slot >= 0; slot--)
            InitCell(cells[slot], slot);
        achievements.CopyTo(_orders, 0);
        Place = 0;
        ResetCell();
    }

    protected override void RefreshUI(int slot, int item) => _monos[slot]!.RefreshUI(item);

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
