using Gallery;

namespace Bench;

/// <summary>
/// Plays as people do: jumps and rolls where that helps, takes the way with the fewest moves, and means to move in the middle of the time
/// that there is for it, but is too early or too late.
/// </summary>
/// <param name="error">By so many seconds, as a standard deviation.</param>
sealed class Person(float error, Random random) : Robot
{
    const float Reaction = .25f;
    const float BetweenMoves = .1f;
    const float BetweenThoughts = .1f;
    const float Far = 2;
    const int MostMoves = 3;

    // seconds in which nobody needs a board
    const float Easy = 15;

    // moments after which more time for a move makes no difference: he would rather jump than change lanes
    const int Ample = 3;

    // seconds to spare before and after each thing, and how far he looks: a roomy way is worth another move, and who is in need thinks of
    // what comes next alone
    static readonly (float Room, float Sight)[] hopes = [(.2f, Far), (.1f, Far), (.03f, Far), (0, Far), (.03f, 1.5f), (.03f, 1), (0, .7f)];

    /// <summary>What missions want to be run into: nobody does it by accident.</summary>
    public static readonly Dictionary<string, TaskType> Misfortunes = new()
    {
        ["bus"] = TaskType.CrashBuses, ["flower bed"] = TaskType.CrashFlowerBeds, ["lightSignal"] = TaskType.BumpLightSignal,
    };

    readonly Dictionary<(int, int), bool> known = [];
    SwipeDir intent;
    double opens;
    double off;
    double due;
    double lastMove;
    double nextThought;

    // of the hope that he has now
    float margin;
    int steps;

    /// <summary>Where there is time he runs after coins and power-ups.</summary>
    public bool IsGreedy { get; init; }

    /// <summary>So many he rides in a run, as long as he has any.</summary>
    public int Boards { get; init; }

    protected override float View => Far;

    protected override bool IsSought(Node thing) =>
        IsGreedy && Misfortunes.TryGetValue(thing.Name, out var kind)
        && TasksManager.Instance.IsTaskTargetActive(TasksData.taskTemplates[kind].taskTarget);

    protected override SwipeDir Choose(in Pace now)
    {
        if (GameStats.Instance.helmets < Boards && Game.Instance.GetDuration() > Easy)
            Game.Instance.CharacterState!.HandleDoubleTap();
        // what is about to be done cannot be called back
        if (intent != SwipeDir.None && Clock.Now > due - Reaction)
        {
            if (Clock.Now < due)
                return SwipeDir.None;
            var move = intent;
            intent = SwipeDir.None;
            lastMove = Clock.Now;
            return move;
        }
        if (Clock.Now >= nextThought)
        {
            nextThought = Clock.Now + BetweenThoughts;
            Think(now);
        }
        return SwipeDir.None;
    }

    /// <summary>Where no way is left, he does what he meant to do.</summary>
    void Think(in Pace now)
    {
        Hope(0, Far);
        if (Passes(now, 0, 0))
        {
            intent = !IsGreedy || wish is not { } lane || lane == now.Lane ? SwipeDir.None
                : lane < now.Lane ? SwipeDir.Left
                : SwipeDir.Right;
            if (intent != SwipeDir.None && !Does(now, intent, 0, 0))
                intent = SwipeDir.None;
            due = Clock.Now + Reaction;
            return;
        }
        foreach (var (room, sight) in hopes)
        {
            Hope(room, sight);
            for (var count = 1; count <= MostMoves; count++)
                if (Passes(now, 0, count) && Plan(now, count - 1))
                    return;
        }
    }

    void Hope(float room, float sight)
    {
        margin = room * speed;
        steps = (int)(sight / Moment);
        known.Clear();
    }

    /// <summary>False when the only way takes more luck than skill.</summary>
    /// <param name="more">Moves after the next one.</param>
    bool Plan(in Pace now, int more)
    {
        var best = SwipeDir.None;
        var opening = 0;
        var closing = 0;
        var widest = 0;
        foreach (var move in moves.Skip(1))
        {
            var first = -1;
            var last = -1;
            var pace = (Pace?)now;
            for (var step = 0; step < steps && pace is { } here && (first < 0 || last == step - 1); step++)
            {
                if (Does(here, move, step, more))
                {
                    first = first < 0 ? step : first;
                    last = step;
                }
                pace = Go(here);
            }
            var width = Math.Min(last - first, Ample) + (move == intent ? 1 : 0);
            if (last > first && width > widest)
            {
                best = move;
                opening = first;
                closing = last;
                widest = width;
            }
        }
        if (best == SwipeDir.None)
            return false;
        if (best != intent)
        {
            intent = best;
            off = error * Normal();
        }
        else if (opening == 0)
            opening = (int)((opens - Clock.Now) / Moment);
        opens = Clock.Now + opening * Moment;
        var closes = Clock.Now + closing * Moment;
        due = Math.Max(Math.Max((opens + closes) / 2, closes - Far + Reaction) + off, lastMove + BetweenMoves);
        return true;
    }

    /// <summary>Whether he gets through with so many moves.</summary>
    bool Passes(in Pace pace, int step, int count)
    {
        if (step >= steps)
            return true;
        var key = (pace.Key(step), count);
        if (known.TryGetValue(key, out var passes))
            return passes;
        passes = Go(pace) is { } next && Passes(next, step + 1, count);
        for (var i = 1; i < moves.Length && count > 0 && !passes; i++)
            passes = Does(pace, moves[i], step, count - 1);
        return known[key] = passes;
    }

    bool Does(in Pace pace, SwipeDir move, int step, int more) =>
        pace.After(move) is { } moved && Go(moved) is { } next && Passes(next, step + 1, more);

    Pace? Go(in Pace pace) => pace.Go(blocks, speed, Moment, margin, floor);

    double Normal() => Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(2 * Math.PI * random.NextDouble());
}
