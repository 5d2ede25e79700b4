using System.Diagnostics;
using Art.Sounds;
using Laneway;
using Sounds;

// Sounds [folder [part of a name]]: records the game's sounds, measures them and, with a folder, writes them as files.
// Sounds run Paris [folder]: writes what a run through that city sounds like, and lists what is heard, the loudest first.
if (args is ["run", var city, ..])
{
    RunSound.Write(city, args.ElementAtOrDefault(2) ?? "out");
    return 0;
}
var folder = args.ElementAtOrDefault(0);
var wanted = args.ElementAtOrDefault(1) ?? "";
if (folder != null)
    Directory.CreateDirectory(folder);

var effects = Effects.All.Where(effect => effect.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase)).ToArray();
var songs = Songs.All.Where(song => song.Name.Contains(wanted, StringComparison.OrdinalIgnoreCase)).ToArray();

var watch = Stopwatch.StartNew();
var reports = effects.AsParallel().AsOrdered()
    .Select(effect => Measure(effect.Name, effect.Loudness, Effect.Moment, effect.Record)).ToList();
var effectTime = watch.ElapsedMilliseconds;
reports.AddRange(songs.Select(song => Measure(song.Name, Song.Loudness, 0, () => Studio.Record(song))));

Console.WriteLine(Report.Head);
foreach (var report in reports)
{
    Console.WriteLine(report);
    if (folder != null)
        Wav.Write(Path.Combine(folder, report.Name + ".wav"), report.Tape);
}
Console.WriteLine(
    $"{effects.Length} effects in {effectTime} ms, {reports.Take(effects.Length).Sum(report => report.Tape.Seconds):0} s long");

var faults = reports.Sum(report => report.Faults().Count());
foreach (var song in songs)
{
    Console.WriteLine(Theory.Describe(song));
    foreach (var fault in Theory.Faults(song).Distinct())
    {
        Console.WriteLine("  " + fault);
        faults++;
    }
}
return faults == 0 ? 0 : 1;

static Report Measure(string name, double loudness, double window, Func<Tape> record)
{
    var start = Stopwatch.GetTimestamp();
    var tape = record();
    return new(name, tape, Stopwatch.GetElapsedTime(start).TotalMilliseconds, loudness, window);
}
