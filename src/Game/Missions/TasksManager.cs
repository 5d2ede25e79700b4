namespace Laneway;

/// <summary>Advances missions and achievements by what the player does.</summary>
public sealed class TasksManager : IService
{
    /// <summary>A run is counted.</summary>
    public bool inRun { get; set; }

    public void PlayerDidThis(TaskTarget target, int magnitude, int taskToIgnore = -1) { }

    public void RemoveProgressForThis(TaskTarget target) { }

    /// <summary>He has come down: what had to be done in the air starts anew.</summary>
    public void OnChangeIsCharacterOnGround(Node runner) { }

    public bool IsTaskTargetActive(TaskTarget target) => false;

    /// <summary>The three missions of the current set.</summary>
    public TaskInfo[] GetTaskInfo() => [GetTaskInfo(0), GetTaskInfo(1), GetTaskInfo(2)];

    /// <summary>A mission, or from 3 on the tier of an achievement.</summary>
    public TaskInfo GetTaskInfo(int task) => new(new(), new(), 0, false);
}
