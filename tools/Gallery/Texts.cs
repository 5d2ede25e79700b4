using System.Collections.Concurrent;

namespace Gallery;

/// <summary>Reads every screen in every language, or in the one that is asked for, and tells which texts do not fit their place.</summary>
static class Texts
{
    /// <returns>How many.</returns>
    public static int Check(List<Exhibit> exhibits, List<(int Width, int Height)> sizes)
    {
        ConcurrentDictionary<string, string> cut = [];
        var (width, height) = sizes.FirstOrDefault((540, 960));
        string[] languages = Exhibit.Language != ""
            ? [Exhibit.Language]
            : [.. Enum.GetValues<languageInit>().Select(static language => language.Name).Where(IsWritten)];
        ConcurrentQueue<(string Language, Exhibit Exhibit)> left = new(
            from language in languages from exhibit in exhibits select (language, exhibit with { Width = width, Height = height }));
        var readers = Enumerable.Range(0, Environment.ProcessorCount).Select(_ => new Thread(ReadOn)).ToList();
        readers.ForEach(static reader => reader.Start());
        readers.ForEach(static reader => reader.Join());
        foreach (var line in cut.Values.Order())
            Console.WriteLine(line);
        Console.WriteLine($"{exhibits.Count} exhibits in {languages.Length} languages, {cut.Count} texts do not fit.");
        return Math.Min(cut.Count, 1);

        void ReadOn()
        {
            while (left.TryDequeue(out var next))
                Read(next.Language, next.Exhibit, cut);
        }
    }

    static bool IsWritten(string language) => File.Exists(Path.Combine(AppContext.BaseDirectory, $"data/Text/{language}_locale.txt"));

    static void Read(string language, Exhibit exhibit, ConcurrentDictionary<string, string> cut)
    {
        World world;
        try
        {
            world = Studio.Stage(exhibit, language);
        }
        catch (InvalidOperationException fault)
        {
            cut.TryAdd($"{language} {exhibit.Name}", $"{language} | {fault.Message}");
            return;
        }
        using var _ = world;
        // what has just been opened still grows
        world.Run(.5f);
        foreach (var label in world.Root.AllBelow<Label>())
            if (label is { Enabled: true, Markup: true, Text.Length: > 0 } && (!label.Layout.Fits || IsSmall(label)))
                cut.TryAdd($"{language} {label.Text}",
                    $"{language} | {exhibit.Name} | {Place(label.Node)} | {label.Text.ReplaceLineEndings(" ")}");
    }

    /// <summary>Sheets of the gallery itself may write smaller, and what comes later has no size yet.</summary>
    static bool IsSmall(Label label) =>
        label.Node.Scale.Y > 0
        && label.Node.GetAbove<UIBaseScreen>() is not null
        && label.Node.GetAbove<Canvas>() is { } canvas
        && label.Node.Scale.Y / canvas.Node.Scale.Y is var scale
        && (label.FontSize * scale < .99f * TextLayout.Smallest || label.Layout.FontSize * scale < .99f * TextLayout.Tightest);

    static string Place(Node node) => node.Parent is { Parent: not null } above ? Place(above) + "/" + node.Name : node.Name;
}
