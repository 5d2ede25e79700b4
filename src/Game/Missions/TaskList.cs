/*
 * Shows the current missions in three rows and lets the player pay coins to complete one. Build
 * lays out the labels and ties each row's button to OnClickSkip; RefreshContents fills them from
 * TasksManager and PlayerInfo. It also keeps the snapshot that OnClickSkip reads, so it has to run
 * before a click can be handled, and again after each change.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The three missions of the current set, with a way to skip them.</summary>
public sealed class TaskList : Component
{
    /// <summary>
    /// From the top of one row to the next: rows are 124 high, which leaves a gap of 12. They start
    /// at 366, 502 and 638, and the last ends at 762, just above the well at 778.
    /// </summary>
    const float Distance = 136;
    public readonly TaskRow[] rows = [new(), new(), new()];
    public Label title = null!;
    public Label done = null!;
    public Label multiplier = null!;
    TaskInfo[] currentTasks = [];

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <param name="tutorial">Explains how to skip a mission.</param>
    public void Show(bool tutorial) => RefreshContents();

    public void RefreshContents()
    {
        currentTasks = TasksManager.Instance.GetTaskInfo();
        for (var i = 0; i < rows.Length; i++)
            rows[i].Show(currentTasks[i], TasksManager.Instance.GetSkipCoinAmount());
        // Sets are counted from zero, so set 0 is shown as 1.
        title.Text = $"{Strings.Get(LanguageKey.TASK_POPUP_TASK_SET_NUMBER)} {Player.currentTaskSet + 1}";
        done.Text = $"{currentTasks.Count(static task => task.complete)} / {rows.Length}";
        multiplier.Text = "x" + Player.amountOfLevel.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Completes a mission for coins.</summary>
    public void OnClickSkip(int row)
    {
        var (tasks, set, price) = (TasksManager.Instance, Player.currentTaskSet, TasksManager.Instance.GetSkipCoinAmount());
        if (currentTasks[row].complete)
            return;
        // Nothing is taken when the coins fall short. The skip is not resumed after a purchase;
        // the player has to press again.
        if (Player.amountOfCoins < price)
        {
            PurchaseHandler.Instance.PurchaseCoinsIfNeeded(price);
            return;
        }
        Player.amountOfCoins -= price;
        // to spend coins may itself be the mission, or complete the set
        if (currentTasks.Count(static task => task.complete) < 2)
            tasks.PlayerDidThis(TaskTarget.SpendCoin, price);
        // Reporting the spent coins can complete the set and move currentTaskSet on. The same row
        // would then belong to a mission of the next set, so it is skipped only if the set is
        // still the one read at the start.
        if (set == Player.currentTaskSet)
            tasks.SkipTask(row);
        RefreshContents();
    }

    public static Node Build(TaskList list)
    {
        var node = new Node("Missions")
        {
            list,
            Kit.Text(out list.title, Canvas.At(84, 338), 28, TextStyle.Dark, room: 380, align: 0),
            Kit.Text(out list.done, Canvas.At(636, 338), 24, TextStyle.Soft, align: 1),
            Kit.Box("well", Kit.In(78, 778, 564, 74), new(564, 74)),
            Kit.Icon("burst", Canvas.At(122, 815), 76),
            Kit.Text(LanguageKey.TASK_POPUP_SCORE_MULTIPLIER, Canvas.At(174, 815), 26, TextStyle.Dark, room: 300, align: 0),
            Kit.Text(out list.multiplier, Canvas.At(624, 815), 40, TextStyle.Gold, align: 1),
        };
        for (var i = 0; i < list.rows.Length; i++)
        {
            // A copy for each turn of the loop. The lambda would otherwise share i, and every
            // button would pass 3, which is outside the rows.
            var row = i;
            node.Add(TaskRow.Build(list.rows[i], Kit.In(78, 366 + i * Distance, 564, 124), out var skip));
            skip.Click = _ => list.OnClickSkip(row);
        }
        return node;
    }
}
