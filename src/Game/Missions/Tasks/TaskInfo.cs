namespace Laneway;

/// <summary>How far a mission or a tier of an achievement has come, in the unit of its aim.</summary>
public readonly record struct TaskInfo(Task task, TaskTemplate template, int progress, bool complete);
