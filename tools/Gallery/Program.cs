using System.Globalization;
using Gallery;

var exhibits = Exhibit.All;

var folder = "out";
var all = false;
var asModels = false;
var timed = false;
var smooths = false;
var (frames, every) = (1, 0f);
(int Width, int Height)? size = null;
List<string> names = [];
for (var i = 0; i < args.Length; i++)
    if (args[i] == "--out")
        folder = args[++i];
    else if (args[i] == "--size" && args[++i].Split('x') is [var width, var height])
        size = (int.Parse(width), int.Parse(height));
    else if (args[i] == "--film" && args[++i].Split('x') is [var count, var seconds])
        (frames, every) = (int.Parse(count), float.Parse(seconds, CultureInfo.InvariantCulture));
    else if (args[i] == "--time")
        timed = true;
    else if (args[i] == "--smooth")
        smooths = true;
    else if (args[i] == "--model")
        asModels = true;
    else if (args[i] == "--all")
        all = true;
    else
        names.Add(args[i]);

if (!all && names.Count == 0)
{
    Console.WriteLine("Gallery [--all] [--time] [--smooth] [--out folder] [--size 540x960] [--film 12x0.1] name ...");
    Console.WriteLine("Gallery --model [--out folder] Models/Figures/slick ...");
    exhibits.ForEach(exhibit => Console.WriteLine($"  {exhibit.Name}"));
    return;
}

Directory.CreateDirectory(folder);
if (asModels)
{
    names.ForEach(name => Figures.Export(name, folder));
    return;
}
using var studio = new Studio { Smooths = smooths };
List<string> files = [];
foreach (var known in exhibits.Where(exhibit => all || names.Contains(exhibit.Name)))
{
    var exhibit = size is var (x, y) ? known with { Width = x, Height = y } : known;
    if (timed)
    {
        studio.Measure(exhibit);
        continue;
    }
    for (var frame = 0; frame < frames; frame++)
    {
        files.Add(Path.Combine(folder, exhibit.Name + (frames > 1 ? $"-{frame:00}" : "") + ".png"));
        studio.Draw(frames > 1 ? exhibit with { Seconds = frame * every } : exhibit, files[^1]);
    }
}
if (files.Count > 1)
    Studio.DrawSheet(files, Path.Combine(folder, "all.png"));
foreach (var name in names.Where(name => exhibits.All(exhibit => exhibit.Name != name)))
    Console.WriteLine($"There is no {name}.");
