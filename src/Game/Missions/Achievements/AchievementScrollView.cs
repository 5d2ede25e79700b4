/*
 * Scrolls the achievements with as many cells as there are achievements. Build creates the cells
 * once and keeps them in an array; Show binds them to the slots, copies the order in and goes back
 * to the top, and RefreshUI passes an achievement's number to its cell.
 */
namespace Laneway;

/// <summary>The achievements, each with a cell of its own: a high window shows nearly all of them at once.</summary>
public sealed class AchievementScrollView : ScrollViewRecycle<AchievementCell, int>
{
    readonly AchievementCell[] cells = new AchievementCell[Achievements.NUMBER_OF_ACHIEVEMENTS];

    /// <summary>
    /// Private, so that other classes get a list only from Build, which fills the cells array that
    /// Show relies on.
    /// </summary>
    AchievementScrollView()
    {
        elseCount = cells.Length;
        cellHeight = 111;
        RestEvery = cellHeight;
    }

    public void Show(int[] achievements)
    {
        for (var slot = Init(achievements.Length) - 1; slot >= 0; slot--)
            InitCell(cells[slot], slot);
        // Copied before ResetCell, so that the reset works with the new order.
        achievements.CopyTo(_orders, 0);
        Place = 0;
        ResetCell();
    }

    protected override void RefreshUI(int slot, int item) => _monos[slot]!.RefreshUI(item);

    public static Node Build(out AchievementScrollView list)
    {
        list = new();
        var node = new Node("Achievements") { new Panel { Depth = 1, Clip = new(default, new(TabPanel.Width, 0)) }, list };
        for (var slot = 0; slot < list.cells.Length; slot++)
        {
            var cell = AchievementCell.Build();
            list.cells[slot] = cell.Get<AchievementCell>()!;
            node.Add(cell.Rises(depth: 1));
        }
        return node;
    }
}
