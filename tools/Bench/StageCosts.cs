using Gallery;

namespace Bench;

/// <summary>The dearest picture of busy runs in each city: what is in it and, where there is a display, how long it takes.</summary>
static class StageCosts
{
    const int Runs = 12;
    const int Frames = 60 * 60;

    // the dearest window; what a tall one shows is in it, too
    const int Width = 1600;
    const int Height = 900;

    // a little more is not worth the time
    const int Step = 500;

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["pictures", ..])
            return false;
        using var studio = StreetBenchmark.IsPossible ? new Studio() : null;
        studio?.Measure(Exhibit.All.Single(static exhibit => exhibit.Name == "run-street"));
        foreach (var city in args is [_] ? ["Paris", "Bangkok", "NewYork", "Candy", "Mine"] : args[1..])
            Measure(city, studio);
        return true;
    }

    static void Measure(string city, Studio? studio)
    {
        var triangles = 0;
        var draws = 0;
        var dearest = "";
        var fullest = "";
        for (var seed = 1; seed <= Runs; seed++)
        {
            using var world = new World(Contents.Catalog);
            Device.Resize(Width, Height);
            var run = new BusyRun(world, city, seed);
            var cost = new StageCost(world);
            for (var i = 0; i < Frames; i++)
            {
                run.Step();
                cost.Look();
                if (cost.Draws > draws)
                {
                    draws = cost.Draws;
                    fullest = cost.Tell();
                }
                if (cost.Triangles > triangles + Step)
                {
                    triangles = cost.Triangles;
                    dearest = $"{studio?.Time(world, Width, Height)}\n{cost.Tell()}";
                }
            }
        }
        Console.WriteLine($"{city}: {dearest}\n{fullest}\n");
    }
}
