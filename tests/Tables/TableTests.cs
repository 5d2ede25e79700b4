using System.Text;
using Tables;

namespace Tests;

public sealed class TableTests
{
    static readonly string data = Path.Combine(AppContext.BaseDirectory, "data");

    [Fact]
    public void TextsSayWhatTheTablesSay()
    {
        var (texts, mistakes) = AllTables.Make(Path.Combine(data, "tables"));
        Assert.Empty(mistakes);
        Assert.All(
            texts.List(),
            name =>
                Assert.True(
                    File.ReadAllText(Path.Combine(data, name)) == Encoding.UTF8.GetString(texts.Read(name)!),
                    $"{name} is older than its table: dotnet run --project tools/Tables"
                )
        );
    }

    /// <summary>Somebody slips while editing a line.</summary>
    [Theory]
    [InlineData("characters", "frank,", "Frank,", "characters.csv, row 3, character: \"Frank\" is no CharacterType.")]
    [InlineData("characters", ",1500,", ",l500,", "characters.csv, row 3, Price: \"l500\" is no whole number.")]
    [InlineData("characters", ",1500,", ",,", "characters.csv, row 3, Price: all but the free ones have one.")]
    [InlineData("characters", "frank,", "slick,", "characters.csv, row 3, character: slick stands here twice.")]
    public void AMistakeIsNamedWithItsRowAndField(string table, string right, string wrong, string mistake)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            foreach (var file in Directory.EnumerateFiles(Path.Combine(data, "tables")))
                File.Copy(file, Path.Combine(folder.FullName, Path.GetFileName(file)));
            var edited = Path.Combine(folder.FullName, table + ".csv");
            var text = File.ReadAllText(edited);
            var at = text.IndexOf(right, StringComparison.Ordinal);
            File.WriteAllText(edited, text[..at] + wrong + text[(at + right.Length)..]);

            Assert.Contains(mistake, AllTables.Make(folder.FullName).Mistakes.Select(found => found.ToString()));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
