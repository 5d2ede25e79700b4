using System.Diagnostics;
using Gallery;

namespace Bench;

/// <summary>What each screen and popup costs: the slowest frame when it opens again, and bytes of a frame while it stands still.</summary>
static class ScreenCosts
{
    const int Still = 120;

    /// <summary>All, or those with the names that follow. False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["screens", .. var names])
            return false;
        Console.WriteLine($"{"",-28} {"first",7} {"again",7}  bytes");
        foreach (var name in Contents.Catalog.Labelled("screen").Concat(Contents.Catalog.Labelled("popup")))
            if (names.Length == 0 || names.Contains(name.Split('/')[^1]))
                Measure(name, name.Contains("/popups/"));
        if (names.Length == 0 || names.Contains("CharacterScreen"))
            RunnerScroll.Measure();
        return true;
    }

    static void Measure(string path, bool isPopup)
    {
        var name = path.Split('/')[^1];
        using var world = new World(Contents.Catalog);
        Rehearsal.Open(world);
        world.Run(1);
        var screens = UIScreenController.Instance;
        Action<string> open = isPopup ? screens.PushPopup : screens.SwitchScreen;
        var first = Slowest(world, () => open(name));
        (isPopup ? screens.ClosePopupplus : open)(isPopup ? name : name == "FrontUI" ? "RankScreen" : "FrontUI");
        world.Run(1);
        var again = Slowest(world, () => open(name));
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Still; i++)
            world.Step();
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / Still;
        Console.WriteLine(
            $"{name,-28} {first,7:0.0} {again,7:0.0}  {bytes}{(world.Log.Errors is [var error, ..] ? "  " + error.Split('\n')[0] : "")}");
    }

    static double Slowest(World world, Action open)
    {
        var slowest = 0d;
        var start = Stopwatch.GetTimestamp();
        open();
        for (var i = 0; i < 60; i++)
        {
            world.Step();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            start = Stopwatch.GetTimestamp();
        }
        return slowest;
    }
}
