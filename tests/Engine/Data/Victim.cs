using System.Diagnostics;

namespace Tests;

/// <summary>A game in a process of its own that saves as fast as it can, until a test kills it.</summary>
static class Victim
{
    public static readonly string Filling = new('x', 300_000);

    public static ProcessStartInfo In(string folder) =>
        new(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet", [typeof(Victim).Assembly.Location, folder])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };

    /// <summary>Tells its killer when the first save is done.</summary>
    static void Main(string[] args)
    {
        new Thread(EndWithKiller) { IsBackground = true }.Start();
        if (args is [var games, "profiles"])
        {
            SavingGames.Run(games);
            return;
        }
        var folder = new DiskFolder(args[0]);
        using var world = new World(folder: folder);
        Prefs.Set("filling", Filling);
        var start = SavedAt();
        var told = false;
        for (var count = Prefs.Get("first", 0) + 1; ; count++)
        {
            Prefs.Set("first", count);
            Prefs.Set("last", count);
            world.Run(1);
            if (told || SavedAt() == start)
                continue;
            told = true;
            Console.WriteLine("saved");
        }

        DateTime SavedAt() => folder.List().Select(folder.WrittenAt).DefaultIfEmpty().Max();
    }

    // His end of the line closes when he is killed himself.
    static void EndWithKiller()
    {
        Console.Read();
        Environment.Exit(1);
    }
}
