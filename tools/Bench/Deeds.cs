using System.Globalization;

namespace Bench;

/// <summary>
/// What a run holds of all that missions ask for, by the game's own count in real lives. What it prints is data/tables/deeds.csv,
/// which keeps missions from asking for too much.
/// </summary>
sealed class Deeds
{
    /// <summary>Both live as long, and get as far as they get.</summary>
    const int Days = 56;

    /// <summary>So many runs a mission may take them.</summary>
    const int MostOfBeginner = 20;
    const int MostOfPractised = 10;

    readonly Dictionary<TaskType, int> sums = [];
    readonly List<Dictionary<TaskType, int>> runs = [];

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["deeds"])
            return false;
        var beginner = Live(.25f, 1);
        var practised = Live(.15f, 4);
        Console.WriteLine("type,beginner,practised");
        foreach (var kind in beginner.sums.Keys.Concat(beginner.runs[0].Keys).Order())
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{kind},{beginner.Of(kind, MostOfBeginner):0.##},{practised.Of(kind, MostOfPractised):0.##}"));
        return true;
    }

    static Deeds Live(float error, int runsADay)
    {
        var deeds = new Deeds();
        var life = new Life(error, runsADay, seed: 2) { Watch = () => new Counter(deeds) };
        for (var day = 0; day < Days; day++)
            life.Live();
        return deeds;
    }

    /// <summary>What so many runs bring; of what must be done in one run, the best of them.</summary>
    float Of(TaskType kind, int count) =>
        sums.TryGetValue(kind, out var sum)
            ? (float)count * sum / runs.Count
            : runs.Select(run => run[kind]).OrderDescending().ElementAt(runs.Count / count);

    /// <summary>Puts all kinds of missions in the place of the achievements, so that the game counts them.</summary>
    sealed class Counter(Deeds deeds) : Component
    {
        /// <summary>Frames from one look to the next.</summary>
        const int Pause = 6;

        readonly HashSet<TaskType> met = [];
        Dictionary<TaskType, int>? run;
        TaskType[] kinds = [];
        TrackPiece? here;

        static PlayerInfo Player => PlayerInfo.Instance;
        static TasksManager Tasks => TasksManager.Instance;

        protected override void Wake()
        {
            var sets = TasksData.singleuseTasks.Concat(TasksData.repeatableTasks);
            kinds = [.. sets.SelectMany(static set => set).Select(static task => task.type).Distinct().Except(Person.Misfortunes.Values)];
            Achievements.Init([.. kinds.Select(static kind => (new Laneway.Task(kind, int.MaxValue), new AchievementInfo { title = "" }))]);
            // from another set on they count
            var set = Player.currentTaskSet;
            Player.InitCurrentTaskSet(set + 1, TasksManager.Missions, resetProgress: false);
            Tasks.GetTaskInfo();
            Player.InitCurrentTaskSet(set, TasksManager.Missions, resetProgress: false);
        }

        /// <summary>Points grow with the level: they are told as for the first one.</summary>
        static bool IsInPoints(TaskTemplate template) =>
            template.taskTarget is TaskTarget.Score or TaskTarget.NoCoinsWithoutScore or TaskTarget.NoJumpsWithoutScore;

        protected override void Step()
        {
            if (Clock.Frame % Pause != 0)
                return;
            if (!Tasks.inRun)
            {
                run = null;
                met.Clear();
                return;
            }
            if (run is null)
                deeds.runs.Add(run = []);
            for (var i = 0; i < kinds.Length; i++)
            {
                var (_, template, progress, _) = Tasks.GetTaskInfo(TasksManager.Missions + i);
                if (template.singleRun)
                    run[kinds[i]] = Math.Max(
                        run.GetValueOrDefault(kinds[i]), IsInPoints(template) ? progress / Player.scoreMultiplier : progress);
                else
                    deeds.sums[kinds[i]] = progress;
            }
            LookAround();
        }

        /// <summary>Who wants a misfortune can have it once in each run that leads past such a thing.</summary>
        void LookAround()
        {
            var piece = TrackController.Instance.activeTrackPieces.FindLast(static piece => piece.Node.Position.Z <= Character.Instance.z);
            if (piece == here)
                return;
            here = piece;
            foreach (var thing in piece?.Node.AllBelow<Collider>() ?? [])
                if (Person.Misfortunes.TryGetValue(thing.Node.Name, out var kind) && met.Add(kind))
                    deeds.sums[kind] = deeds.sums.GetValueOrDefault(kind) + 1;
        }
    }
}
