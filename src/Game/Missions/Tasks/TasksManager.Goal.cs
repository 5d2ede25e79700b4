namespace Laneway;

public sealed partial class TasksManager
{
    /// <summary>A task, how it counts, and what its progress must reach.</summary>
    readonly record struct Goal(Task Task, TaskTemplate Template, int Aim)
    {
        static readonly TaskTemplate nothing = new();

        /// <summary>So much finer is the progress than what players read: seconds where the table gives minutes.</summary>
        public int Unit => UnitOf(Template);

        static int UnitOf(TaskTemplate template) => template.taskTarget == TaskTarget.RunWithSuperSneakers ? 60 : 1;

        public static Goal Of(Task task)
        {
            var template = task.type == TaskType.none ? nothing : TasksData.taskTemplates[task.type];
            return new(task, template, task.aim * UnitOf(template));
        }
    }
}
