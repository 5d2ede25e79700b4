using Mission = Laneway.Task;

namespace Tests;

/// <summary>Missions that ask for more than a test does: they tell how far the player has come.</summary>
sealed class Asked
{
    readonly TaskType[] deeds;

    public Asked(params TaskType[] deeds)
        : this(1_000_000, deeds) { }

    /// <param name="deeds">Up to three; they take the place of the missions that he had.</param>
    public Asked(int aim, params TaskType[] deeds)
    {
        this.deeds = deeds;
        // the tables may do without a kind for now
        foreach (var deed in deeds.Except(TasksData.taskTemplates.Keys))
            TasksData.taskTemplates = new(TasksData.taskTemplates) { [deed] = new() { taskTarget = Enum.Parse<TaskTarget>($"{deed}") } };
        var set = deeds.Concat(Enumerable.Repeat(TaskType.ReachTask, TasksManager.Missions)).Take(TasksManager.Missions);
        TasksData.singleuseTasks = [.. TasksData.singleuseTasks, [.. set.Select(deed => new Mission(deed, aim))]];
        PlayerInfo.Instance.InitCurrentTaskSet(TasksData.singleuseTasks.Length - 1, TasksManager.Missions, resetProgress: true);
        // a run forgets what it has counted for those
        if (TasksManager.Instance.inRun)
            TasksManager.Instance.inRun = true;
    }

    /// <summary>How far he has come with each.</summary>
    public int[] Progress => [.. deeds.Select(static (_, i) => TasksManager.Instance.GetTaskInfo(i).progress)];

    /// <param name="progress">What is expected in the end, such as "Jump 2, Roll 0".</param>
    public static Asked For(string progress) =>
        new([.. progress.Split(", ").Select(static mission => Enum.Parse<TaskType>(mission.Split(' ')[0]))]);

    public override string ToString() => string.Join(", ", deeds.Zip(Progress, static (deed, count) => $"{deed} {count}"));
}
