using System.Diagnostics;
using Gallery;

namespace Bench;

/// <summary>What a frame of a real run costs at top speed. A robot plays; then its moves alone are played again and measured.</summary>
static class RunCosts
{
    const int Frames = 60 * 90;

    /// <summary>Of each frame the fastest counts: the machine does other things, too.</summary>
    const int Times = 3;

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["run", ..])
            return false;
        foreach (var city in args is [_] ? ["Paris", "Bangkok", "NewYork", "Candy"] : args[1..])
            Measure(city);
        return true;
    }

    static void Measure(string city)
    {
        var (moves, way) = Rehearse(city);
        var times = new double[Frames];
        var bytes = new long[Frames];
        Array.Fill(times, double.MaxValue);
        for (var i = 0; i < Times; i++)
            if (Play(city, moves, times, bytes) is var other && Math.Abs(other - way) > 1)
                Console.WriteLine($"This is another run: it ends at {other:0}, not at {way:0}.");
        Console.WriteLine($"{city,-8} slowest frames: {string.Join(", ", times.Index().OrderByDescending(static frame => frame.Item).Take(5)
            .Select(frame => $"{frame.Item:0.0} ms at {frame.Index / 60f:0.0} s ({bytes[frame.Index]} B)"))}");
        Array.Sort(times);
        Array.Sort(bytes);
        Console.WriteLine(
            $"{"",-8} median {times[Frames / 2]:0.000} ms {bytes[Frames / 2]} B, "
            + $"99 % {times[Frames * 99 / 100]:0.00} ms {bytes[Frames * 99 / 100]} B");
    }

    static (List<(long Frame, SwipeDir Move)> Moves, float Way) Rehearse(string city)
    {
        using var world = new World(Contents.Catalog);
        var robot = Begin(world, city);
        var start = world.Clock.Frame;
        for (var i = 0; i < Frames; i++)
            world.Step();
        robot.Mishaps.ForEach(Console.WriteLine);
        return ([.. robot.Moves.Where(move => move.Frame > start).Select(move => (move.Frame - start, move.Move))], Character.Instance.z);
    }

    static float Play(string city, List<(long Frame, SwipeDir Move)> moves, double[] times, long[] bytes)
    {
        using var world = new World(Contents.Catalog);
        var robot = Begin(world, city);
        robot.Enabled = false;
        robot.Node.Add(new Replay(moves, world.Clock.Frame));
        for (var i = 0; i < Frames; i++)
        {
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            var from = Stopwatch.GetTimestamp();
            world.Step();
            times[i] = Math.Min(times[i], Stopwatch.GetElapsedTime(from).TotalMilliseconds);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - allocated;
        }
        return Character.Instance.z;
    }

    static Robot Begin(World world, string city)
    {
        var robot = Journey.Begin(world, city);
        world.Random = new(1);
        Game.Instance.ChangeCurrentSpeed(200);
        return robot;
    }

    sealed class Replay(List<(long Frame, SwipeDir Move)> moves, long start) : Component
    {
        int next;

        protected override void Step()
        {
            for (; next < moves.Count && moves[next].Frame <= Clock.Frame - start; next++)
                Game.Instance.CharacterState?.HandleSwipe(moves[next].Move);
        }
    }
}
