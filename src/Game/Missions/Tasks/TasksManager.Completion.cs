/*
 * Completes missions and achievement tiers, pays for them and moves on to the next set. Both a
 * skip and counted progress end in Complete; for a mission it calls Pay, which starts the next set
 * once all three are done. Pay and SetNewTaskSet report to PlayerDidThis, which can come back into
 * Complete, so state is written before each report and the set is compared afterwards.
 */
using System.Globalization;

namespace Laneway;

public sealed partial class TasksManager
{
    /// <summary>What a mission pays who can rise no further.</summary>
    public const int CoinsAtTop = 150;

    /// <summary>Completes a mission that the player has paid for.</summary>
    public void SkipTask(int index)
    {
        if (index is >= 0 and < Missions && !IsComplete(index))
            Complete(index);
    }

    public int GetSkipCoinAmount() => 100 * player.amountOfLevel + 1100;

    /// <summary>Goes on to the next set; after the last one the repeatable sets come again.</summary>
    public void SetNewTaskSet()
    {
        // Only the missions' counts are cleared; achievements go on counting through the same run.
        if (inRun)
            Array.Clear(runProgress!, 0, Missions);
        var set = player.currentTaskSet;
        var repeatable = TasksData.repeatableTasks.Length;
        // With 20 story sets and 5 repeatable ones the last is 24: it becomes 19 here, and
        // Begin(20) starts the first repeatable set again.
        if (set >= taskSetStoryCount + repeatable - 1)
            set -= repeatable;
        player.taskSetCompleted++;
        player.taskCompletedSum++;
        Begin(set + 1);
        onTaskSetComplete.Raise();
        PlayerDidThis(TaskTarget.ReachTaskSet, 1);
        // in the menu nothing else would celebrate what waits
        if (set >= taskSetStoryCount && !inRun)
            UIScreenController.Found?.QueueChest(queue: false);
    }

    void Begin(int set) => player.InitCurrentTaskSet(set, SetOf(set).Length, resetProgress: true);

    /// <summary>
    /// With 20 story sets, number 22 means repeatable set 2. A number outside both tables gives
    /// three tasks of type none.
    /// </summary>
    static Task[] SetOf(int set) =>
        TasksData.singleuseTasks.ElementAtOrDefault(set)
        ?? TasksData.repeatableTasks.ElementAtOrDefault(set - TasksData.singleuseTasks.Length)
        ?? [new(), new(), new()];

    void Complete(int i)
    {
        // what follows may bring the next set
        var (task, template, aim) = Goals[i];
        // Stored before anything is reported, so IsComplete already holds when a report comes back
        // here, and nothing is paid twice.
        player.SetCurrentTaskProgress(i, aim);
        // Missions and the last tier of an achievement are passed on; the lower tiers are not.
        if (i < Missions || (i - Missions) % Achievements.Tiers == Achievements.Tiers - 1)
            GameCenter.GameCenterManager.Instance.UnlockFor(template.taskTarget, isMission: i < Missions);
        if (i < Missions)
            Pay(task);
        else
        {
            var title = string.Format(
                CultureInfo.InvariantCulture, Strings.Get(Achievements.achievementInfo[i - Missions].title), task.aim);
            onAchievementComplete.Raise(string.Create(CultureInfo.InvariantCulture, $"{title}_{i}_{task.type}"));
            NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.AchiementFinished);
        }
    }

    void Pay(Task task)
    {
        // The report below may complete another mission, whose own Pay then starts the next set.
        // The comparison at the end keeps this outer call from judging the new set as if it were
        // the old one.
        var set = player.currentTaskSet;
        PlayerDidThis(TaskTarget.ReachTask, 1);
        player.completeTaskCount++;
        if (player.amountOfLevel < PlayerInfo.MaxLevel)
            player.amountOfExp += LevelExpManager.GetTaskExp(player.amountOfLevel);
        else
            player.amountOfCoins += CoinsAtTop;
        onTaskComplete.Raise(TasksData.taskTemplates[task.type].Describe(task.aim));
        player.hasTaskCompleted = true;
        player.stats[Stat.TaskCompleted]++;
        if (set == player.currentTaskSet && IsComplete(0) && IsComplete(1) && IsComplete(2))
            SetNewTaskSet();
    }
}
