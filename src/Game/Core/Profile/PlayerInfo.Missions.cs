namespace Laneway;

/// <summary>The current set of three missions. Task numbers 0 to 2 are its missions, those from 3 on the tiers of achievements.</summary>
public sealed partial class PlayerInfo
{
    const int Missions = TasksManager.Missions;
    int _currentTaskSet = -1;
    int[] _currentTaskProgress = [];
    bool[] _taskRewardPayedOut = [];
    int _taskSetCompleted;
    int _completeTaskCount;
    int _taskCompletedSum;
    bool _hasTaskCompleted;
    int _skipTaskVideoCount;
    int _skipTaskVideoTaskSet;
    DateTime _lastTaskSkipDate;

    /// <summary>-1 before the first set.</summary>
    public int currentTaskSet => _currentTaskSet;
    public int[] currentTaskProgress => _currentTaskProgress;
    public int taskSetCompleted { get => _taskSetCompleted; set => Keep(ref _taskSetCompleted, value); }
    public int completeTaskCount { get => _completeTaskCount; set => Change(ref _completeTaskCount, Math.Max(value, 0)); }

    /// <summary>A mission was completed and not yet looked at.</summary>
    public bool hasTaskCompleted { get => _hasTaskCompleted; set => Change(ref _hasTaskCompleted, value); }
    public int skipTaskVideoCount { get => _skipTaskVideoCount; set => Keep(ref _skipTaskVideoCount, value); }
    public int skipTaskVideoTaskSet { get => _skipTaskVideoTaskSet; set => Keep(ref _skipTaskVideoTaskSet, value); }

    /// <summary>Mission sets completed in all.</summary>
    public int taskCompletedSum
    {
        get
        {
            if (_taskCompletedSum == 0)
                _taskCompletedSum = currentTaskSet + 1;
            return _taskCompletedSum;
        }
        set => _taskCompletedSum = value;
    }

    /// <summary>The set and its progress as the level-up popup found them: -1 for a mission that is completed.</summary>
    public Vector4 levelUpTask { get; set; }

    public void InitCurrentTaskSet(int taskSet, int taskCount, bool resetProgress)
    {
        if (!Change(ref _currentTaskSet, taskSet))
            return;
        if (resetProgress)
            _currentTaskProgress = new int[taskCount];
        onScoreMultiplierChanged.Raise();
    }

    public int GetCurrentTaskProgress(int task) =>
        task >= Missions ? _achievementProgress[task - Missions] : _currentTaskProgress.ElementAtOrDefault(task);

    public void SetCurrentTaskProgress(int task, int progress)
    {
        if (task < Missions && _currentTaskProgress.Length < Missions)
            Array.Resize(ref _currentTaskProgress, Missions);
        Keep(ref task < Missions ? ref _currentTaskProgress[task] : ref _achievementProgress[task - Missions], progress);
    }

    /// <summary>Two missions a day may be skipped for a video, never two of one set.</summary>
    public bool CheckTaskSkip()
    {
        if (IsNewDay(ref _lastTaskSkipDate))
            skipTaskVideoCount = 0;
        return Globals.HasNetwork && skipTaskVideoCount <= 1 && currentTaskSet != skipTaskVideoTaskSet;
    }

    public void ResetLevelUpTask()
    {
        var tasks = TasksManager.Instance.GetTaskInfo();
        levelUpTask = new(currentTaskSet, Left(tasks[0]), Left(tasks[1]), Left(tasks[2]));

        static int Left(TaskInfo task) => task.complete ? -1 : task.progress;
    }

    public bool GetIndexTaskRewardPayedOut(int index) => _taskRewardPayedOut[index];

    public void ResetTaskReward()
    {
        Array.Fill(_taskRewardPayedOut, true);
        _dirty = true;
    }
}
