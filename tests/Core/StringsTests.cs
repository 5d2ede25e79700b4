namespace Tests;

public sealed class StringsTests
{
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
        var reader = new CSVReader(System.Text.Encoding.UTF8.GetBytes(file));
        List<string> read = [];
        while (reader.ReadLine() is { } fields)
            read.Add(string.Join('|', fields));
        Assert.Equal(rows, read);
    }
}
