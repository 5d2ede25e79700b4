using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A word that players may be asked for. It is the same in all languages; each asks for it in its own way.</summary>
/// <param name="riddle">In its text a "#" stands for the word.</param>
public sealed record OneWords(int id, string word, LanguageKey riddle)
{
    const string Resource = "Text/Words";

    public string question => Strings.Get(riddle);

    public static IReadOnlyList<OneWords> All => Table ?? throw new InvalidDataException($"{Resource} is missing.");

    static OneWords[]? Table => World.Current.Catalog.Read(Resource, ParseAll);

    public static bool Load() => Table is [_, ..];

    public static void Save(IEnumerable<OneWords> words) =>
        Files.Write(Resource + ".txt", new JsonArray([.. words.Select(static word => (JsonNode)word.ToJson())]).ToText());

    static OneWords[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static OneWords Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(record.Number(nameof(id)), record.Text(nameof(word))!, record.Member<LanguageKey>(nameof(riddle)));
    }

    string ToJson() => new JsonObject { [nameof(id)] = id, [nameof(word)] = word, [nameof(riddle)] = riddle.ToString() }.ToText();
}
