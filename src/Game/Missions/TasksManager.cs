namespace Laneway;

/// <summary>Advances missions and achievements by what the player does.</summary>
public sealed class TasksManager : IService
{
    /// <summary>A run is counted.</summary>
    public bool inRun { get; set; }

    public void PlayerDidThis(TaskTarget target, int magnitude, int taskToIgnore = -1) { }

    public void RemoveProgressForThis(TaskTarget target) { }

    public bool IsTaskTargetActive(TaskTarget target) => false;
}
