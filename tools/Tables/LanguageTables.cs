using System.Globalization;
using System.Text.RegularExpressions;

namespace Tables;

/// <summary>Holds the texts of every language against those of the first one.</summary>
public static partial class LanguageTables
{
    const string Ending = "_locale.txt";

    /// <summary>Names of drawings, which every language shares.</summary>
    static readonly HashSet<string> drawings = ["INDAY_PACK_TITLE"];

    sealed record Line(int Row, string Text);

    /// <param name="folder">With a file for each language.</param>
    public static List<Mistake> Check(string folder)
    {
        List<Mistake> mistakes = [];
        var english = languageInit.English.Name;
        var first = Read(Path.Combine(folder, english + Ending), mistakes);
        foreach (var key in Enum.GetNames<LanguageKey>().Skip(1).Except(first.Keys))
            mistakes.Add(new(english + Ending, 0, key, "is missing."));
        foreach (var language in Enum.GetValues<languageInit>())
            if (Path.Combine(folder, language.Name + Ending) is var file && language != languageInit.English && File.Exists(file))
                Compare(folder, language, Read(file, mistakes), first, mistakes);
        return mistakes;
    }

    static Dictionary<string, Line> Read(string path, List<Mistake> mistakes)
    {
        Dictionary<string, Line> texts = [];
        foreach (var (row, line) in File.ReadLines(path).Index())
        {
            if (Entry().Match(line) is not { Success: true } entry)
                continue;
            var key = entry.Groups[1].Value;
            var text = entry.Groups[2].Value;
            if (!Enum.IsDefined(typeof(LanguageKey), key))
                mistakes.Add(new(Path.GetFileName(path), row + 1, key, "there is no such text."));
            else if (!texts.TryAdd(key, new(row + 1, text)))
                mistakes.Add(new(Path.GetFileName(path), row + 1, key, "stands here twice."));
        }
        TellApart(Path.GetFileName(path), texts, mistakes);
        CheckUnits(Path.GetFileName(path), texts, mistakes);
        return texts;
    }

    static void Compare(
        string folder, languageInit language, Dictionary<string, Line> texts, Dictionary<string, Line> first, List<Mistake> mistakes)
    {
        var file = language.Name + Ending;
        var numbers = CultureInfo.GetCultureInfo(language.Tag).NumberFormat;
        var glossary = new Glossary(Path.Combine(folder, language.Name + "_glossary.txt"));
        foreach (var (key, english) in first)
        {
            if (!texts.TryGetValue(key, out var line))
            {
                mistakes.Add(new(file, 0, key, "is missing."));
                continue;
            }
            var text = line.Text;
            var isDrawing = key.StartsWith("ATLAS_", StringComparison.Ordinal) || drawings.Contains(key);
            Check(text.Trim() != "", "is empty.");
            Check(!isDrawing || text == english.Text, "is no text but the name of a drawing.");
            Check(Marks(text).SequenceEqual(Marks(english.Text)), $"has other values or colours than \"{english.Text}\".");
            Check(text.Contains('%') == english.Text.Contains('%'), "has lost its unit, or found one.");
            Check(isDrawing || text != english.Text || !Sentence().IsMatch(text), "is still English.");
            var names = glossary.NamesOf(key, english.Text).ToList();
            Check(names is [] || names.Contains(Glossary.Plain(text)), $"is \"{string.Join("\" or \"", names)}\" in the glossary.");
            foreach (var button in QuotedIn(english.Text, first))
                Check(!texts.TryGetValue(button, out var name) || text.Contains(name.Text), $"names another button than {button}.");
            Check(numbers.NumberGroupSeparator == "," || !Grouped().IsMatch(text),
                $"writes numbers as others do: {12345.ToString("N0", numbers)}.");
            Check(!Loose().IsMatch(text), "may break its line before a mark: the space there must hold.");

            void Check(bool right, string mistake)
            {
                if (!right)
                    mistakes.Add(new(file, line.Row, key, mistake));
            }
        }
    }

    /// <summary>A million is read in the units of the language, and these have a place to begin.</summary>
    static void CheckUnits(string file, Dictionary<string, Line> texts, List<Mistake> mistakes)
    {
        const string Key = nameof(LanguageKey.NUMBER_UNITS);
        if (texts.TryGetValue(Key, out var line) && !Units().IsMatch(line.Text))
            mistakes.Add(new(file, line.Row, Key, "has a unit missing: 1000:{0}K 1000000:{0}M."));
    }

    /// <summary>A banner finds its picture by the title of the event.</summary>
    static void TellApart(string file, Dictionary<string, Line> texts, List<Mistake> mistakes)
    {
        var titles = UISliderInController.challenges.Select(static challenge => challenge.Title.ToString()).Where(texts.ContainsKey);
        foreach (var same in titles.GroupBy(title => texts[title].Text).Where(static same => same.Count() > 1))
            mistakes.Add(new(file, texts[same.Last()].Row, same.Last(), $"says the same as {same.First()}."));
    }

    /// <summary>Letters say which button to press.</summary>
    static List<string> QuotedIn(string english, Dictionary<string, Line> first) =>
        [.. Quote().Matches(english).SelectMany(quote => first.Where(entry => entry.Value.Text == quote.Groups[1].Value))
            .Select(static entry => entry.Key)];

    static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(static mark => mark.Value).Distinct().Order();

    [GeneratedRegex(@"^\[(\w+)\] ?(.*)$")]
    private static partial Regex Entry();

    /// <summary>What the game fills in, colours, and ends of lines.</summary>
    [GeneratedRegex(@"\{\d\}|\\?\[(?:-|[0-9A-Fa-f]{6})\]|\\n|#")]
    private static partial Regex Mark();

    [GeneratedRegex("“(.*?)”")]
    private static partial Regex Quote();

    [GeneratedRegex(@"^\d+:[^ ]*\{0\}[^ ]*( \d+:[^ ]*\{0\}[^ ]*)+$")]
    private static partial Regex Units();

    /// <summary>Three words or more: names may stay as they are.</summary>
    [GeneratedRegex(@"[a-z’]+\W+[a-z’]+\W+[a-z’]+", RegexOptions.IgnoreCase)]
    private static partial Regex Sentence();

    [GeneratedRegex(@"\d,\d{3}\b")]
    private static partial Regex Grouped();

    /// <summary>A space that is no hard one, on the inner side of a mark.</summary>
    [GeneratedRegex(@" (?:[:;!?»]|%(?!\{))|« ")]
    private static partial Regex Loose();
}
