/*
 * Drives TasksManager with reports of what a runner did and reads the outcome from PlayerInfo,
 * GetTaskInfo and the titles its events hand out. Begin loads the game's tables and then puts a
 * short story of mission sets in their place, so a case knows which mission stands at which index.
 * Reports go in through PlayerDidThis by target, while inRun marks where a run starts and ends.
 * Manager, player and tables are reached through statics, so Begin has to come before the first
 * report.
 */
using Mission = Laneway.Task;

namespace Tests;

/// <summary>What the player does advances missions and achievements; each of them completes and pays once.</summary>
public sealed class TasksManagerTests : IDisposable
{
    /// <summary>
    /// Field initialisers run from top to bottom, so the world is there before PlayerInfo.Instance
    /// is asked for.
    /// </summary>
    readonly World world = new(Contents.Catalog);
    readonly PlayerInfo player = PlayerInfo.Instance;
    readonly List<string> completed = [];

    /// <summary>
    /// A case also fails when the game has logged an error on the way, even if its own asserts
    /// held.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    /// <summary>
    /// Progress stops at the aim: 8 and 5 read 10, not 13, and a finished mission takes no more.
    /// Single-run missions count only between run and end. The exact amount is compared with one
    /// report at a time, so 99 and 1 do not make 100. For barriers, 4 and 1 are still within 5, but
    /// that is settled only when the run ends; 4 and 2 are too many.
    /// </summary>
    [Theory]
    [InlineData(TaskType.Jump, 10, "8 5 5", 10, 1)]
    [InlineData(TaskType.Jump, 10, "8 reset 5", 5, 0)]
    [InlineData(TaskType.Jump, 10, "10 reset skip", 10, 1)]
    [InlineData(TaskType.JumpSingleRun, 3, "5 run 2 end run 2 reset 2 end", 0, 0)]
    [InlineData(TaskType.JumpSingleRun, 3, "run 1 2 3 end run 3 end", 3, 1)]
    [InlineData(TaskType.GetExactlyAmountOfCoins, 100, "99 101 1", 0, 0)]
    [InlineData(TaskType.GetExactlyAmountOfCoins, 100, "100 100", 100, 1)]
    [InlineData(TaskType.CrashCars, 5, "3 1", 5, 1)]
    [InlineData(TaskType.CrashCars, 5, "7 skip", 5, 1)] // too often is not done
    [InlineData(TaskType.CrashBarriersSingleRun, 5, "run 4 2 end", 0, 0)]
    [InlineData(TaskType.CrashBarriersSingleRun, 5, "run 4 1", 0, 0)] // it might still happen again
    [InlineData(TaskType.CrashBarriersSingleRun, 5, "run 4 1 end run end", 5, 1)]
    [InlineData(TaskType.RunWithSuperSneakersSingleRun, 2, "run 60 59", 0, 0)]
    [InlineData(TaskType.RunWithSuperSneakersSingleRun, 2, "run 60 60", 120, 1)] // minutes
    [InlineData(TaskType.RunWithSuperSneakersSingleRun, 2, "skip skip", 120, 1)]
    public void AMissionCountsByItsRulesAndCompletesOnce(TaskType type, int aim, string deeds, int progress, int completions)
    {
        // The two missions at 99 stay open, so finishing the first does not end the set and index
        // 0 still means the mission under test.
        var tasks = Begin([[new(type, aim), new(TaskType.Roll, 99), new(TaskType.Roll, 99)]]);
        var target = TasksData.taskTemplates[type].taskTarget;
        foreach (var deed in deeds.Split(' '))
            switch (deed)
            {
                case "run" or "end":
                    tasks.inRun = deed == "run";
                    break;
                case "reset":
                    tasks.RemoveProgressForThis(target);
                    break;
                case "skip":
                    tasks.SkipTask(0);
                    break;
                default:
                    tasks.PlayerDidThis(target, int.Parse(deed));
                    break;
            }
        // This is the stored count, which stays 0 for a single-run mission until it is fulfilled:
        // 60 and 59 seconds of 120 read 0.
        Assert.Equal((progress, completions), (player.GetCurrentTaskProgress(0), completed.Count));
        Assert.Equal((completions > 0, completions), (tasks.GetTaskInfo(0).complete, player.completeTaskCount));
    }

    [Fact]
    public void SecondsAreCountedAndMinutesRead()
    {
        var tasks = Begin([[new(TaskType.RunWithSuperSneakersSingleRun, 3), new(TaskType.Roll, 99), new(TaskType.Roll, 99)]]);
        tasks.inRun = true;
        tasks.PlayerDidThis(TaskTarget.RunWithSuperSneakers, 130);
        // 130 seconds are two whole minutes, the rest is cut off. Unlike the stored count,
        // GetTaskInfo shows progress while the run goes on.
        Assert.Equal(2, tasks.GetTaskInfo(0).progress);
    }

    [Fact]
    public void AReportThatEndsASetDoesNotCountForTheNext()
    {
        var tasks = Begin(
            [
                [new(TaskType.ReachTask, 2), new(TaskType.JumpSingleRun, 3), new(TaskType.ReachTask, 1)],
                [new(TaskType.Roll, 1), new(TaskType.JumpSingleRun, 3), new(TaskType.Jump, 5)],
            ]);
        // At the highest level missions pay coins, and from an empty purse the sum is just the pay
        // for three.
        player.amountOfLevel = PlayerInfo.MaxLevel;
        player.amountOfCoins = 0;

        tasks.inRun = true;
        tasks.PlayerDidThis(TaskTarget.Jump, 2);
        // 2 and 5 jumps pass the aim of 3. That first completion fulfils ReachTask 1, and this
        // second one fulfils ReachTask 2. The next set has two jump missions, which would show it
        // if the 5 were carried over.
        tasks.PlayerDidThis(TaskTarget.Jump, 5); // and with it the other two, which count missions
        Assert.Equal((1, 3, 3 * TasksManager.CoinsAtTop), (tasks.currentTaskSet, completed.Count, player.amountOfCoins));
        Assert.Equal([0, 0, 0], tasks.GetTaskInfo().Select(static mission => mission.progress));

        tasks.PlayerDidThis(TaskTarget.Roll, 1);
        tasks.PlayerDidThis(TaskTarget.Jump, 5);
        // Sets 0 and 1 are the story, 2 and 3 repeat. Six skips finish both of these, so the index
        // is back at 2 with four sets completed.
        Assert.Equal(2, tasks.currentTaskSet);
        foreach (var mission in (int[])[0, 1, 2, 0, 1, 2])
            tasks.SkipTask(mission);
        // from the last to the first that repeats
        Assert.Equal((2, false, 4), (tasks.currentTaskSet, tasks.GetTaskInfo(0).complete, player.taskSetCompleted));
    }

    /// <summary>An update has taken missions away.</summary>
    [Fact]
    public void WhoseSetIsGoneGoesOnWithTheLast()
    {
        // One story set and two repeating ones have the indexes 0 to 2, so 99 must end up at 2.
        player.InitCurrentTaskSet(99, 3, resetProgress: true);
        var tasks = Begin([[new(TaskType.Jump, 1), new(TaskType.Roll, 9), new(TaskType.Roll, 9)]]);
        Assert.Equal((2, TaskType.Roll), (tasks.currentTaskSet, tasks.GetTaskInfo(0).task.type));
    }

    [Fact]
    public void MissionsPayExperienceByLevel()
    {
        var tasks = Begin([[new(TaskType.Jump, 1), new(TaskType.Roll, 9), new(TaskType.Roll, 9)]]);
        LevelExpManager.LoadFile();
        tasks.PlayerDidThis(TaskTarget.Jump, 1);
        // One mission at level 1 pays more than the level needs; the surplus is carried into level
        // 2.
        Assert.Equal((2, LevelExpManager.GetTaskExp(1) - player.GetExpNeed(1)), (player.amountOfLevel, player.amountOfExp));
        Assert.Equal(["Jump once"], completed);
    }

    [Fact]
    public void TiersCountTogetherUntilTheyArePaid()
    {
        Achievements.Init([.. Tiers(TaskType.Roll, 5, 50, 500), .. Tiers(TaskType.RollLeft, 5, 50, 500)]);
        var tasks = Begin([[new(TaskType.Jump, 9), new(TaskType.Jump, 9), new(TaskType.Jump, 9)]]);
        List<string> titles = [];
        tasks.onAchievementComplete += titles.Add;

        player.achievementAwardPayedOut[3] = true; // by an older game, whose progress is lost
        tasks.PlayerDidThis(TaskTarget.Roll, 60);
        tasks.PlayerDidThis(TaskTarget.RollLeft, 60);
        tasks.PlayerDidThis(TaskTarget.RollLeft, 60);
        // Indexes 0 to 2 are the Roll tiers, 3 to 5 those of RollLeft. Tier 3 is marked as paid
        // and stays at 0, tier 4 stops at its aim of 50, and tier 5 gathers 60 and 60.
        Assert.Equal([5, 50, 60, 0, 50, 120], player.achievementProgress.Take(6));
        Assert.Equal(["3_Roll", "4_Roll", "7_RollLeft"], titles.Select(static title => title[(title.IndexOf('_') + 1)..]));
        Assert.Equal(1, tasks.GetCurrentAchievementIndexReally(5, TaskType.Roll));

        static IEnumerable<(Mission, AchievementInfo)> Tiers(TaskType type, params int[] aims) =>
            aims.Select(
                aim => (new Mission(type, aim), new AchievementInfo { title = nameof(LanguageKey.UI_POPUP_ACHIEVEMENT_NEW_TITLE01) }));
    }

    /// <summary>After the story two sets repeat.</summary>
    TasksManager Begin(Mission[][] story)
    {
        // Loading comes first, since the lines below replace parts of what it fills or build on
        // them.
        TasksData.LoadFiles();
        TasksData.singleuseTasks = story;
        Mission[] repeating = [new(TaskType.Roll, 9), new(TaskType.Roll, 9), new(TaskType.Roll, 9)];
        TasksData.repeatableTasks = [repeating, repeating];
        Change(TaskType.CrashCars, static template => template with { completeIfLess = true });
        Change(TaskType.CrashBarriersSingleRun, static template => template with { completeIfLess = true });
        var tasks = TasksManager.Instance;
        tasks.onTaskComplete += completed.Add;
        return tasks;

        // the table is shared
        static void Change(TaskType type, Func<TaskTemplate, TaskTemplate> change) =>
            TasksData.taskTemplates = new(TasksData.taskTemplates) { [type] = change(TasksData.taskTemplates[type]) };
    }
}
