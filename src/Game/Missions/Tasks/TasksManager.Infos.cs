namespace Laneway;

public sealed partial class TasksManager
{
    /// <summary>The number of an achievement's tier.</summary>
    public static int NumberOf(int achievement, int tier) => Missions + Achievements.Tiers * achievement + tier;

    /// <summary>The three missions of the current set.</summary>
    public TaskInfo[] GetTaskInfo() => [GetTaskInfo(0), GetTaskInfo(1), GetTaskInfo(2)];

    /// <summary>A mission, or from 3 on the tier of an achievement.</summary>
    public TaskInfo GetTaskInfo(int index) =>
        index < Goals.Length
            ? new(Goals[index].Task, Goals[index].Template, ProgressOf(index) / Goals[index].Unit, IsComplete(index))
            : new(new(), new(), 0, false);

    /// <summary>Null for a mission.</summary>
    public AchievementInfo? GetAchievementInfo(int index) => Achievements.achievementInfo.ElementAtOrDefault(index - Missions);

    /// <summary>How many of the first two tiers of this kind the progress of a tier has reached.</summary>
    public int GetCurrentAchievementIndexReally(int index, TaskType type)
    {
        var first = Array.FindIndex(Goals, Missions, goal => goal.Task.type == type);
        if (first < 0 || first + 2 >= Goals.Length)
            return 0;
        var progress = player.GetCurrentTaskProgress(index);
        return progress >= Goals[first + 2].Aim ? 2
            : progress >= Goals[first + 1].Aim ? 1
            : 0;
    }

    /// <summary>Missions as they stood once.</summary>
    /// <param name="tasks">The number of the set, then the progress of each mission, -1 for a complete one.</param>
    public TaskInfo[] GetTaskInfoByID(Vector4 tasks)
    {
        return [.. SetOf((int)tasks.X).Select((task, i) => Info(task, tasks[i + 1]))];

        static TaskInfo Info(Task task, float progress) => new(task, Goal.Of(task).Template, (int)progress, progress < 0);
    }
}
