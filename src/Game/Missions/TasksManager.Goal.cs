namespace Laneway;

public sealed partial class TasksManager
{
    /// <summary>A task, how it counts, and what its progress must reach: seconds where the table gives minutes.</summary>
    readonly record struct Goal(Task Task, TaskTemplate Template, int Aim)
    {
        static readonly TaskTemplate nothing = new();

        public static Goal Of(Task task)
        {
            var template = task.type == TaskType.none ? nothing : TasksData.taskTemplates[task.type];
            return new(task, template, template.taskTarget == TaskTarget.RunWithSuperSneakers ? 60 * task.aim : task.aim);
        }
    }
}
