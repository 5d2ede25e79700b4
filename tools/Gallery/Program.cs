using System.Globalization;
using System.IO.Enumeration;
using Gallery;

var exhibits = Exhibit.All;

var folder = "out";
var all = false;
var asModels = false;
var timed = false;
var smooths = false;
var texts = false;
var frames = 1;
var every = 0f;
List<(int Width, int Height)> sizes = [];
List<string> names = [];
for (var i = 0; i < args.Length; i++)
    if (args[i] == "--out")
        folder = args[++i];
    else if (args[i] == "--size" && args[++i].Split('x') is [var width, var height])
        sizes.Add((int.Parse(width), int.Parse(height)));
    else if (args[i] == "--windows")
        sizes.AddRange([(540, 960), (1280, 720), (1920, 1080), (2560, 1080)]);
    else if (args[i] == "--film" && args[++i].Split('x') is [var count, var seconds])
    {
        frames = int.Parse(count);
        every = float.Parse(seconds, CultureInfo.InvariantCulture);
    }
    else if (args[i] == "--time")
        timed = true;
    else if (args[i] == "--smooth")
        smooths = true;
    else if (args[i] == "--model")
        asModels = true;
    else if (args[i] == "--texts")
        texts = true;
    else if (args[i] == "--language")
        Exhibit.Language = args[++i];
    else if (args[i] == "--all")
        all = true;
    else
        names.Add(args[i]);

if (!all && names.Count == 0)
{
    Console.WriteLine("Gallery [--all] [--time] [--smooth] [--out folder] [--size 540x960 | --windows] [--film 12x0.1] name ...");
    Console.WriteLine("Gallery --windows wide-*         every place and screen of a run, in windows of each shape");
    Console.WriteLine("Gallery --texts --all             what is cut or too small in which language");
    Console.WriteLine("Gallery --language German name    a picture in that language");
    Console.WriteLine("Gallery --model [--out folder] Models/Figures/slick ...");
    exhibits.ForEach(exhibit => Console.WriteLine($"  {exhibit.Name}"));
    return;
}

if (asModels)
{
    Directory.CreateDirectory(folder);
    names.ForEach(name => Figures.Export(name, folder));
    return;
}
foreach (var name in names.Where(name => !exhibits.Exists(exhibit => IsNamed(exhibit, name))))
{
    var like = exhibits.FindAll(exhibit => exhibit.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
    Console.Error.WriteLine(
        $"There is no {name}{(like.Count > 0 ? ", but " + string.Join(", ", like.Select(static exhibit => exhibit.Name)) : "")}.");
    Environment.ExitCode = 1;
}
var chosen = exhibits.FindAll(exhibit => all || names.Exists(name => IsNamed(exhibit, name)));
if (texts)
{
    Environment.ExitCode |= Texts.Check(chosen, sizes);
    return;
}
Directory.CreateDirectory(folder);
using var studio = new Studio { Smooths = smooths };
List<string> files = [];
foreach (var exhibit in chosen)
    if (timed)
        foreach (var (width, height) in sizes.DefaultIfEmpty((exhibit.Width, exhibit.Height)))
            studio.Measure(exhibit with { Width = width, Height = height });
    else
        for (var frame = 0; frame < frames; frame++)
        {
            var name = exhibit.Name + (frames > 1 ? $"-{frame:00}" : "");
            var seconds = frames > 1 ? frame * every : exhibit.Seconds;
            files.AddRange(studio.Draw(exhibit with { Name = name, Seconds = seconds }, sizes, folder));
        }
if (files.Count > 1)
    Studio.DrawSheet(files, Path.Combine(folder, "all.png"));

static bool IsNamed(Exhibit exhibit, string name) => FileSystemName.MatchesSimpleExpression(name, exhibit.Name);
