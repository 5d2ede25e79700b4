using System.Diagnostics;
using System.Runtime;
using Gallery;

namespace Bench;

/// <summary>The slowest frame while the list of the character screen goes past every runner.</summary>
static class RunnerScroll
{
    const int FramesPerRunner = 6;

    /// <summary>Twice, each time in a new game: only the first has code to compile.</summary>
    public static void Measure()
    {
        foreach (var game in (string[])["first", "next"])
            Measure(game);
    }

    static void Measure(string game)
    {
        using var world = new World(Contents.Catalog);
        Rehearsal.Open(world);
        FullProfile.Fill(PlayerInfo.Instance);
        UIScreenController.Instance.SwitchScreen("CharacterScreen");
        world.Run(1);
        var wardrobe = UIScreenController.Instance.GetScreenFromCache("CharacterScreen")!.Node.AllBelow<Laneway.Wardrobe>().First();
        var list = wardrobe.Tiles.First().Node.GetAbove<ScrollView>()!;
        var frames = wardrobe.Count * FramesPerRunner;
        var slowest = 0d;
        var compiling = 0d;
        var at = 0;
        for (var i = 1; i <= frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            var compiled = Compiled;
            list.Place = (float)i / frames;
            world.Step();
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            if (time > slowest)
            {
                slowest = time;
                compiling = Compiled - compiled;
                at = i / FramesPerRunner;
            }
        }
        Console.WriteLine(
            $"past {wardrobe.Count} runners, {game} game: "
            + $"slowest frame {slowest:0.0} ms at {at}, of it {compiling:0.0} ms to compile code");
    }

    static double Compiled => JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;
}
