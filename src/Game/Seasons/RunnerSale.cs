using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Somebody who is sold for less in one season; the next season has another.</summary>
/// <param name="off">The part of the price that is left to pay.</param>
public sealed record RunnerSale(Characters.CharacterType role, float off)
{
    const string Resource = "Text/Sales";

    static RunnerSale[]? Rota => World.Current.Catalog.Read(Resource, ParseAll);

    public static bool Load() => Rota is not null;

    /// <summary>After the last one the first comes again.</summary>
    public static RunnerSale In(Season season)
    {
        var rota = Rota ?? throw new InvalidDataException($"{Resource} is missing.");
        var turn = (season.Number - Season.First) % rota.Length;
        return rota[turn < 0 ? turn + rota.Length : turn];
    }

    public static void Save(IEnumerable<RunnerSale> rota) =>
        Files.Write(Resource + ".txt", new JsonArray([.. rota.Select(static sale => (JsonNode)sale.ToJson())]).ToText());

    static RunnerSale[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static RunnerSale Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        return new(document.RootElement.Member<Characters.CharacterType>(nameof(role)), document.RootElement.Real(nameof(off)));
    }

    string ToJson() => new JsonObject { [nameof(role)] = role.ToString(), [nameof(off)] = off }.ToText();
}
