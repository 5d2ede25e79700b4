using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What a season lets players win: somebody and a board with the pass, others on the ladder.</summary>
public sealed record SeasonPrizes(
    Characters.CharacterType passRunner,
    Helmets.HelmType passBoard,
    Characters.CharacterType ladderRunner,
    Helmets.HelmType ladderBoard
)
{
    const string Resource = "Text/Seasons";

    /// <summary>One season after another.</summary>
    public static IReadOnlyList<SeasonPrizes> Rota =>
        World.Current.Catalog.Read(Resource, ParseAll) ?? throw new InvalidDataException($"{Resource} is missing.");

    public static void Save(IEnumerable<SeasonPrizes> rota) =>
        Files.Write(Resource + ".txt", new JsonArray([.. rota.Select(static prizes => (JsonNode)prizes.ToJson())]).ToText());

    static SeasonPrizes[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static SeasonPrizes Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Member<Characters.CharacterType>(nameof(passRunner)),
            record.Member<Helmets.HelmType>(nameof(passBoard)),
            record.Member<Characters.CharacterType>(nameof(ladderRunner)),
            record.Member<Helmets.HelmType>(nameof(ladderBoard))
        );
    }

    string ToJson() =>
        new JsonObject
        {
            [nameof(passRunner)] = passRunner.ToString(),
            [nameof(passBoard)] = passBoard.ToString(),
            [nameof(ladderRunner)] = ladderRunner.ToString(),
            [nameof(ladderBoard)] = ladderBoard.ToString(),
        }.ToText();
}
