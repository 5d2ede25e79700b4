using BenchmarkDotNet.Attributes;
using Engine.Desktop;
using Gallery;
using static Raylib_cs.Raylib;

namespace Bench;

/// <summary>A picture of the main street in its window; left out without a display, which <c>xvfb-run -a</c> stands in for.</summary>
public class StreetBenchmark
{
    /// <summary>The drawing library crashes without a display.</summary>
    public static bool IsPossible => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is not (null or "");

    Studio studio = null!;
    Painter painter = null!;
    World world = null!;

    [GlobalSetup]
    public void Open()
    {
        studio = new();
        painter = new() { Smoothing = 1 };
        world = Studio.Stage(Exhibit.All.Single(exhibit => exhibit.Name == "run-street"));
    }

    [GlobalCleanup]
    public void Close()
    {
        world.Dispose();
        studio.Dispose();
    }

    [Benchmark]
    public void Draw()
    {
        BeginDrawing();
        painter.Draw(world, 540, 960);
        EndDrawing();
    }
}
