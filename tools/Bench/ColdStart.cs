using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>How long tables, texts and a full profile take in a process that has just begun.</summary>
static class ColdStart
{
    const string Once = "start-once";
    const int Times = 10;

    /// <summary>False when something else is to be measured.</summary>
    public static bool Run(string[] args)
    {
        switch (args)
        {
            case [Once, var folder]:
                Measure(folder);
                return true;
            case ["start"]:
                Repeat();
                return true;
            default:
                return false;
        }
    }

    static void Measure(string folder)
    {
        _ = Contents.Catalog;
        var clock = Stopwatch.StartNew();
        var work = Environment.CpuUsage.TotalTime;
        using (FullProfile.Start(folder))
            Console.WriteLine($"{clock.ElapsedMilliseconds} {(Environment.CpuUsage.TotalTime - work).TotalMilliseconds:0}");
    }

    static void Repeat()
    {
        var folder = Directory.CreateTempSubdirectory("start");
        using (FullProfile.Start(folder.FullName))
        {
            FullProfile.Fill(PlayerInfo.Instance);
            PlayerInfo.Instance.SaveIfDirty();
        }
        var times = Enumerable.Range(0, Times).Select(_ => InNewProcess(folder.FullName)).ToList();
        // on a busy machine the first is longer
        Console.WriteLine($"Tables, texts and profile, cold, median of {Times}: {Median(0)} ms, of them {Median(1)} ms work");
        folder.Delete(recursive: true);

        int Median(int column) => times.Select(time => time[column]).Order().ElementAt(Times / 2);
    }

    static int[] InNewProcess(string folder)
    {
        using var process =
            Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Once, folder]) { RedirectStandardOutput = true })!;
        var said = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return Array.ConvertAll(said.Split(' '), static number => int.Parse(number, CultureInfo.InvariantCulture));
    }
}
