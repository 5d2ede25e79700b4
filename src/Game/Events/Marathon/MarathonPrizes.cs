using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What a marathon lets players win: a board on the way, and the runner at its end.</summary>
/// <param name="key">By it the server names the marathon.</param>
public sealed record MarathonPrizes(string key, Characters.CharacterType runner, Helmets.HelmType board)
{
    const string Resource = "Text/Marathons";

    static MarathonPrizes[]? All => World.Current.Catalog.Read(Resource, ParseAll);

    public static bool Load() => All is not null;

    /// <summary>None for a marathon that this game does not know yet.</summary>
    public static MarathonPrizes? Of(string key) => Array.Find(All ?? [], prizes => prizes.key == key);

    public static void Save(IEnumerable<MarathonPrizes> all) =>
        Files.Write(Resource + ".txt", new JsonArray([.. all.Select(static prizes => (JsonNode)prizes.ToJson())]).ToText());

    static MarathonPrizes[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static MarathonPrizes Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Text(nameof(key))!,
            record.Member<Characters.CharacterType>(nameof(runner)),
            record.Member<Helmets.HelmType>(nameof(board))
        );
    }

    string ToJson() =>
        new JsonObject { [nameof(key)] = key, [nameof(runner)] = runner.ToString(), [nameof(board)] = board.ToString() }.ToText();
}
