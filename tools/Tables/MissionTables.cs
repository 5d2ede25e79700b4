namespace Tables;

/// <summary>Missions in sets of three, how each kind of mission counts, and the achievements.</summary>
static class MissionTables
{
    /// <summary>So many sets tell the story; the others come round after them.</summary>
    const int Story = 30;

    static readonly string[] fields = ["skill", "pickup", "collection"];

    sealed record Set(TaskType skill, int skillGoal, TaskType pickup, int pickupGoal, TaskType collection, int collectionGoal)
    {
        public Task[] Tasks => [new(skill, skillGoal), new(pickup, pickupGoal), new(collection, collectionGoal)];
    }

    /// <summary>
    /// What twenty runs of a beginner hold, and ten of somebody with practice; of what counts in one run, the best of them.
    /// Points are those of the first level. "tools/Bench -- deeds" measures it.
    /// </summary>
    sealed record Deed(float beginner, float practised);

    sealed record Ladder(
        string title,
        int goal1, RewardType reward1, int amount1, int goal2, RewardType reward2, int amount2, int goal3, RewardType reward3, int amount3)
    {
        public (int Goal, RewardType Reward, int Amount)[] Tiers =>
            [(goal1, reward1, amount1), (goal2, reward2, amount2), (goal3, reward3, amount3)];
    }

    public static void Make(Source source)
    {
        var kinds = source.Read<TaskType, TaskTemplate>("missionKinds");
        kinds.CheckKeys([]);
        TasksData.taskTemplates = kinds.ToDictionary();
        TasksData.SaveTaskTemplates();
        MakeMissions(source);
        MakeAchievements(source);
    }

    static void MakeMissions(Source source)
    {
        var sets = source.Read<int, Set>("missions");
        var deeds = source.Read<TaskType, Deed>("deeds");
        deeds.CheckKeys(sets.SelectMany(static row => row.Value.Tasks).Select(static task => task.type).Distinct());
        var held = deeds.ToDictionary();
        foreach (var (place, row) in sets.Index())
        {
            row.Check(row.Key == place + 1, "set", $"comes after {place}.");
            foreach (var (field, task) in fields.Zip(row.Value.Tasks))
            {
                row.Check(Counts(task.type), field, Unknown);
                row.Check(CanBeDone(task.type), field, Nowhere);
                row.Check(task.aim > 0, field + "Goal", "every mission has a goal.");
                if (Counts(task.type) && held.TryGetValue(task.type, out var deed))
                    row.Check(
                        task.aim <= Math.Min(deed.beginner, deed.practised) * (IsInPoints(task.type) ? LevelBefore(row.Key) : 1),
                        field + "Goal", "deeds.csv says that it takes too long.");
            }
        }
        TasksData.singleuseTasks = [.. sets.Take(Story).Select(static row => row.Value.Tasks)];
        TasksData.repeatableTasks = [.. sets.Skip(Story).Select(static row => row.Value.Tasks)];
        TasksData.SaveStorylineTasks();
        TasksData.SaveRepeatableTasks();
    }

    static void MakeAchievements(Source source)
    {
        var ladders = source.Read<TaskType, Ladder>("achievements");
        ladders.CheckKeys([]);
        foreach (var row in ladders)
        {
            row.Check(Counts(row.Key), "type", Unknown);
            row.Check(CanBeDone(row.Key), "type", Nowhere);
            row.Check(Strings.Exists(row.Value.title) && !row.Value.title.Contains('-'), "title", "there is no such text.");
            var goals = row.Value.Tiers.Select(static tier => tier.Goal).ToArray();
            row.Check(goals[0] < goals[1] && goals[1] < goals[2], "goal1", "goals rise from tier to tier.");
        }
        Achievements.Init([.. ladders.SelectMany(static row => row.Value.Tiers.Select(tier => Tier(row.Key, row.Value.title, tier)))]);
        Achievements.SaveFile();
    }

    static bool IsInPoints(TaskType kind) =>
        TasksData.taskTemplates[kind].taskTarget is TaskTarget.Score or TaskTarget.NoCoinsWithoutScore or TaskTarget.NoJumpsWithoutScore;

    /// <summary>That of a player who has won nothing but missions.</summary>
    static int LevelBefore(int set)
    {
        var level = 1;
        var experience = 0;
        for (var mission = TasksManager.Missions * (set - 1); mission > 0; mission--)
            for (experience += LevelExpManager.GetTaskExp(level); experience >= PlayerInfo.Instance.GetExpNeed(level); level++)
                experience -= PlayerInfo.Instance.GetExpNeed(level);
        return Math.Min(level, PlayerInfo.MaxLevel);
    }

    const string Unknown = "missionKinds.csv does not say how it counts.";

    const string Nowhere = "its thing stands in no city.";

    static bool Counts(TaskType kind) => TasksData.taskTemplates.ContainsKey(kind);

    static bool CanBeDone(TaskType kind) => !Counts(kind) || StreetTasks.CanBeDone(TasksData.taskTemplates[kind].taskTarget);

    static (Task, AchievementInfo) Tier(TaskType kind, string title, (int Goal, RewardType Reward, int Amount) tier) =>
        (new(kind, tier.Goal), new() { title = title, rewardType = tier.Reward, rewardAmount = tier.Amount });
}
