namespace Laneway;

/// <summary>How far a mission or a tier of an achievement has come.</summary>
public readonly record struct TaskInfo(Task task, TaskTemplate template, int progress, bool complete);
