using Mission = Laneway.Task;

namespace Tests;

/// <summary>Missions that ask for more than a test does: they tell how far the player has come.</summary>
sealed class Asked
{
    readonly TaskType[] deeds;

    /// <param name="deeds">Up to three; they take the place of the missions that he had.</param>
    public Asked(params TaskType[] deeds)
    {
        this.deeds = deeds;
        var set = deeds.Concat(Enumerable.Repeat(TaskType.ReachTask, TasksManager.Missions)).Take(TasksManager.Missions);
        TasksData.singleuseTasks = [.. TasksData.singleuseTasks, [.. set.Select(static deed => new Mission(deed, 1_000_000))]];
        PlayerInfo.Instance.InitCurrentTaskSet(TasksData.singleuseTasks.Length - 1, TasksManager.Missions, resetProgress: true);
        // a run forgets what it has counted for those
        if (TasksManager.Instance.inRun)
            TasksManager.Instance.inRun = true;
    }

    /// <summary>How far he has come with each.</summary>
    public int[] Progress => [.. deeds.Select(static (_, i) => TasksManager.Instance.GetTaskInfo(i).progress)];
}
