namespace Laneway;

/// <summary>
/// Advances missions and achievements by what the player does. Numbers 0 to 2 are the missions of the current set, those from 3 on the
/// tiers of achievements.
/// </summary>
public sealed partial class TasksManager : IService
{
    /// <summary>In a set.</summary>
    public const int Missions = 3;

    static readonly PerWorld<bool> _tutorial = new();

    readonly PlayerInfo player = PlayerInfo.Instance;
    Goal[] goals = [];
    int goalsOfSet = -1;

    /// <summary>What was done in this run, for goals that must be reached within one.</summary>
    int[]? runProgress;

    public TasksManager()
    {
        // he has none yet, or one that the tables have no more
        var last = taskSetStoryCount + TasksData.repeatableTasks.Length - 1;
        if (player.currentTaskSet is var set && (set < 0 || set > last))
            Begin(Math.Max(0, Math.Min(set, last)));
    }

    /// <summary>With the text of the mission.</summary>
    public event Action<string>? onTaskComplete;

    /// <summary>With the title of the tier, its number and its kind, joined by "_".</summary>
    public event Action<string>? onAchievementComplete;
    public event Action? onTaskSetComplete;

    /// <summary>The mission list shall explain how to skip a mission.</summary>
    public static bool tutorial
    {
        get => _tutorial.Value;
        set => _tutorial.Value = value;
    }

    public int currentTaskSet => player.currentTaskSet;
    public int taskSetStoryCount => TasksData.singleuseTasks.Length;

    /// <summary>A run is counted. Its end decides what had to be done at most so often.</summary>
    public bool inRun
    {
        get => runProgress is not null;
        set
        {
            if (value)
                runProgress = new int[Goals.Length];
            else if (inRun)
            {
                if (UIScreenController.Found?.GetTopScreenName() != "PauseUI")
                    CompleteWhatWasAvoided();
                Character.Found?.CountTimeInLane();
                runProgress = null;
            }
        }
    }

    Goal[] Goals
    {
        get
        {
            if (goalsOfSet != player.currentTaskSet)
            {
                goalsOfSet = player.currentTaskSet;
                goals = [.. SetOf(goalsOfSet).Concat(Achievements.achievementArray).Select(Goal.Of)];
            }
            return goals;
        }
    }

    public void PlayerDidThis(TaskTarget myTask, int magnitude, int taskToIgnore = -1)
    {
        var set = player.currentTaskSet;
        for (var i = 0; i < Goals.Length; i++)
            if (i != taskToIgnore && Counts(i, myTask) && !IsOfLaterSet(i, set))
                Advance(i, magnitude);
    }

    /// <summary>What is not complete starts anew.</summary>
    public void RemoveProgressForThis(TaskTarget myTask)
    {
        for (var i = 0; i < Goals.Length; i++)
            if (Counts(i, myTask) && ProgressOf(i) != 0)
                Keep(i, 0);
    }

    /// <summary>He has come down: what had to be done in the air starts anew.</summary>
    public void OnChangeIsCharacterOnGround(Node runner)
    {
        if (runner.LocalPosition.Y < 1)
            RemoveProgressForThis(TaskTarget.EarnCoinWithoutTouchingGround);
    }

    /// <summary>Something that counts this is not complete.</summary>
    public bool IsTaskTargetActive(TaskTarget target)
    {
        for (var i = 0; i < Goals.Length; i++)
            if (Goals[i].Template.taskTarget == target && !IsComplete(i))
                return true;
        return false;
    }

    bool Counts(int i, TaskTarget target) =>
        Goals[i].Template is var template
        && template.taskTarget == target
        && (inRun || !template.singleRun)
        && (i < Missions || template.add || IsUnpaid(i - Missions))
        && !IsComplete(i);

    bool IsUnpaid(int tier) => player.GetCurrentAchievementIndex(tier / Achievements.Tiers) <= tier % Achievements.Tiers;

    /// <summary>A report that completes a set does not count for the next one.</summary>
    bool IsOfLaterSet(int i, int set) => i < Missions && player.currentTaskSet != set;

    bool IsComplete(int i)
    {
        var progress = player.GetCurrentTaskProgress(i);
        var (_, template, aim) = Goals[i];
        // what was done too often has gone beyond its goal
        return template.taskTarget != TaskTarget.none && (template.completeIfLess ? progress == aim : progress >= aim);
    }

    int ProgressOf(int i) => Goals[i].Template.singleRun && !IsComplete(i) && inRun ? runProgress![i] : player.GetCurrentTaskProgress(i);

    void Keep(int i, int progress)
    {
        if (Goals[i].Template.singleRun)
            runProgress![i] = progress;
        else
            player.SetCurrentTaskProgress(i, progress);
    }

    void Advance(int i, int magnitude)
    {
        var (_, template, aim) = Goals[i];
        var progress = ProgressOf(i) + magnitude;
        var isReached =
            template.completeIfEqual ? magnitude == aim
            // within a run it may still happen too often
            : template.completeIfLess ? !template.singleRun && progress <= aim
            : progress >= aim;
        if (isReached)
            Complete(i);
        else if (!template.completeIfEqual)
            Keep(i, progress);
    }

    void CompleteWhatWasAvoided()
    {
        var set = player.currentTaskSet;
        for (var i = 0; i < Goals.Length; i++)
            if (
                Goals[i] is { Template: { singleRun: true, completeIfLess: true }, Aim: var aim }
                && runProgress![i] <= aim
                && !IsComplete(i)
                && !IsOfLaterSet(i, set)
            )
                Complete(i);
    }
}
