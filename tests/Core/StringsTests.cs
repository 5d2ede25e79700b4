/*
 * Checks how Strings loads a language and looks up its texts, and how the two file formats are
 * parsed. Most tests write language files into a temporary folder and then open a world on its
 * catalog; the last two give text straight to the parsers. xUnit makes a new instance for each
 * test, so each has a folder of its own, deleted in Dispose.
 */
using System.Text;

namespace Tests;

public sealed class StringsTests : IDisposable
{
    readonly TextFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void TheFirstTextBringsEnglish()
    {
        using var world = new World(folder.Catalog);
        List<string> log = [];
        world.Log.Sink = log.Add;
        // No language is loaded until the first Get, which takes English and logs the key in
        // capitals.
        Assert.Null(Strings.Language);
        Assert.Equal("Play", Strings.Get("tap_to_play"));
        Assert.Equal("English", Strings.Language);
        Assert.EndsWith("Tried to get string: TAP_TO_PLAY", Assert.Single(log));
        Assert.Equal((null, null), (Strings.Get(""), Strings.Get(LanguageKey.NULL)));
        // The empty key exists but has no text, while an unknown key like TAP makes Get throw.
        Assert.Equal((true, true, false), (Strings.Exists("Tap_To_Play"), Strings.Exists(""), Strings.Exists("TAP")));
        Assert.Throws<ArgumentException>(() => Strings.Get("TAP"));
    }

    [Fact]
    public void ALanguageIsTakenWholeOrNotAtAll()
    {
        folder.Write("Text/French_locale.txt", TextFolder.AllKeys("Jouer"));
        // German has one key without a text, and Hindi has one key too many.
        folder.Write("Text/German_locale.txt", TextFolder.AllKeys("Spielen").Replace("[BP_NAME] Spielen", "[BP_NAME]"));
        folder.Write("Text/Hindi_locale.txt", TextFolder.AllKeys("?") + "[PLAY_TO_TAP] ?");
        using var world = new World(folder.Catalog);
        Strings.Language = "Danish";
        Assert.Equal(("English", "Play"), (Strings.Language, Strings.Get(LanguageKey.TAP_TO_PLAY)));
        Strings.Language = "French";
        Assert.Equal(("Jouer", "fr"), (Strings.Get(LanguageKey.TAP_TO_PLAY), Fonts.Language));
        Assert.Empty(world.Log.Errors);

        // A language that fails leaves the last good one, French, in place and logs one error
        // naming the key at fault.
        Strings.Language = "German";
        Strings.Language = "Hindi";
        Assert.Equal(("French", "Jouer"), (Strings.Language, Strings.Get(LanguageKey.TAP_TO_PLAY)));
        Assert.Contains("German", world.Log.Errors[0]);
        Assert.Contains("BP_NAME", world.Log.Errors[0]);
        Assert.Contains("PLAY_TO_TAP", world.Log.Errors[1]);

        // A new world starts with English again, not with the French chosen before.
        using var other = new World(folder.Catalog);
        Assert.Equal("Play", Strings.Get(LanguageKey.TAP_TO_PLAY));
    }

    [Fact]
    public void RowsMayLeaveKeysOut()
    {
        // A comma inside quotes belongs to the text, a row without a key is passed over, and 873
        // is taken as the number of BP_NAME. A key without a text, or without a row, gives null.
        folder.Write("CSV/English_locale.csv", "TAP_TO_PLAY,\"Play, now\"\n,note\nBP_NEXT_REWARD\n873,Pass\n");
        folder.Write("CSV/French_locale.csv", "Tap_To_Play,Jouer");
        using var world = new World(folder.Catalog);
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
        // The result is where the next call starts, and a negative one ends the loop. Text before
        // the first key is skipped, values are trimmed, and an escaped bracket opens no key but
        // keeps its backslash.
        var at = StringUtility.GetNextKeyValuePair(file, 0, out var key, out var value);
        while (at >= 0)
        {
            pairs.Add((key, value));
            at = StringUtility.GetNextKeyValuePair(file, at, out key, out value);
        }
        Assert.Equal([("A", "one"), ("B", "two\r\nlines"), ("C", "\\[sic]"), ("D", "")], pairs);
    }

    /// <summary>
    /// A doubled quote stands for one, a comma at the end adds no field, and empty lines give no
    /// row. A written \n turns into a line break, and a row whose quote is never closed is dropped.
    /// </summary>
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
}
