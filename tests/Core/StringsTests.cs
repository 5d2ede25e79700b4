using System.Text;

namespace Tests;

public sealed class StringsTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("texts");
    readonly Catalog catalog = new();

    public StringsTests()
    {
        catalog.AddFiles(folder.FullName);
        catalog.AddFiles(Path.Combine(AppContext.BaseDirectory, "data"));
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Text"));
        Directory.CreateDirectory(Path.Combine(folder.FullName, "CSV"));
    }

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void TheFirstTextBringsEnglish()
    {
        using var world = new World(catalog);
        List<string> log = [];
        world.Log.Sink = log.Add;
        Assert.Null(Strings.Language);
        Assert.Equal("Play", Strings.Get("tap_to_play"));
        Assert.Equal("English", Strings.Language);
        Assert.EndsWith("Tried to get string: TAP_TO_PLAY", Assert.Single(log));
        Assert.Equal((null, null), (Strings.Get(""), Strings.Get(LanguageKey.NULL)));
        Assert.Equal((true, true, false), (Strings.Exists("Tap_To_Play"), Strings.Exists(""), Strings.Exists("TAP")));
        Assert.Throws<ArgumentException>(() => Strings.Get("TAP"));
    }

    [Fact]
    public void ALanguageIsTakenWholeOrNotAtAll()
    {
        Write("Text/French_locale.txt", AllTexts("Jouer"));
        Write("Text/German_locale.txt", AllTexts("Spielen").Replace("[BP_NAME] Spielen", "[BP_NAME]"));
        Write("Text/Hindi_locale.txt", AllTexts("?") + "[PLAY_TO_TAP] ?");
        using var world = new World(catalog);
        Strings.Language = "Japanese";
        Assert.Equal(("English", "Play"), (Strings.Language, Strings.Get(LanguageKey.TAP_TO_PLAY)));
        Strings.Language = "French";
        Assert.Equal(("Jouer", "fr"), (Strings.Get(LanguageKey.TAP_TO_PLAY), Fonts.Language));
        Assert.Empty(world.Log.Errors);

        Strings.Language = "German";
        Strings.Language = "Hindi";
        Assert.Equal(("French", "Jouer"), (Strings.Language, Strings.Get(LanguageKey.TAP_TO_PLAY)));
        Assert.Contains("German", world.Log.Errors[0]);
        Assert.Contains("BP_NAME", world.Log.Errors[0]);
        Assert.Contains("PLAY_TO_TAP", world.Log.Errors[1]);

        using var other = new World(catalog);
        Assert.Equal("Play", Strings.Get(LanguageKey.TAP_TO_PLAY));
    }

    [Fact]
    public void RowsMayLeaveKeysOut()
    {
        Write("CSV/English_locale.csv", "TAP_TO_PLAY,\"Play, now\"\n,note\nBP_NEXT_REWARD\n873,Pass\n");
        Write("CSV/French_locale.csv", "Tap_To_Play,Jouer");
        using var world = new World(catalog);
        Strings.documentFormat = Strings.DocumentFormat.CSV;
        Strings.Language = "English";
        Assert.Equal("Play, now", Strings.Get(LanguageKey.TAP_TO_PLAY));
        Assert.Equal("Pass", Strings.Get(LanguageKey.BP_NAME));
        Assert.Equal((null, null), (Strings.Get(LanguageKey.BP_NEXT_REWARD), Strings.Get(LanguageKey.BP_CLOSE)));
        Assert.False(Strings.LoadCSV("French"));
        Assert.False(Strings.LoadCSV("German"));
        Assert.True(Strings.LoadCSV("English"));
    }

    [Fact]
    public void ATextRunsToTheNextBracketThatIsNotEscaped()
    {
        const string file = "A note. [A] one [B]  two\r\nlines \n [C]\\[sic] [D] ";
        List<(string?, string?)> pairs = [];
        var at = 0;
        while ((at = StringUtility.GetNextKeyValuePair(file, at, out var key, out var value)) >= 0)
            pairs.Add((key, value));
        Assert.Equal([("A", "one"), ("B", "two\r\nlines"), ("C", "\\[sic]"), ("D", "")], pairs);
    }

    [Theory]
    [InlineData("KEY,\"a \"\"word\"\", b\"\nNEXT,x,\nLAST", "KEY|a \"word\", b", "NEXT|x", "LAST")]
    [InlineData("\n\r\nKEY,a\\nb\n", "KEY|a\nb")]
    [InlineData("KEY,\"two\nlines\",c\r\nNEXT,\"open", "KEY|two\nlines|c")]
    public void RowsHoldQuotesCommasAndLineBreaks(string file, params string[] rows)
    {
        var reader = new CSVReader(Encoding.UTF8.GetBytes(file));
        List<string> read = [];
        while (reader.ReadLine() is { } fields)
            read.Add(string.Join('|', fields));
        Assert.Equal(rows, read);
    }

    void Write(string path, string text) => File.WriteAllText(Path.Combine(folder.FullName, path), text);

    static string AllTexts(string text) => string.Concat(Enum.GetNames<LanguageKey>().Skip(1).Select(key => $"[{key}] {text}\n"));
}
