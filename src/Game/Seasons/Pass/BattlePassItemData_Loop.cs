using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A tier for those who have all others; the last one comes again and again.</summary>
/// <param name="distance">The tokens that it takes.</param>
public sealed record BattlePassItemData_Loop(
    int idx,
    int distance,
    RewardType Freereward,
    int FreerewardNum,
    RewardType Freereward2,
    int FreerewardNum2
)
{
    const string Resource = "Text/PassLoops";

    /// <summary>In turn.</summary>
    public static BattlePassItemData_Loop[] All =>
        World.Current.Catalog.Read(Resource, ParseAll) ?? throw new InvalidDataException($"{Resource} is missing.");

    public static void Save(IEnumerable<BattlePassItemData_Loop> tiers) =>
        Files.Write(Resource + ".txt", new JsonArray([.. tiers.Select(static tier => (JsonNode)tier.ToJson())]).ToText());

    static BattlePassItemData_Loop[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static BattlePassItemData_Loop Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Number(nameof(idx)),
            record.Number(nameof(distance)),
            record.Member<RewardType>(nameof(Freereward)),
            record.Number(nameof(FreerewardNum)),
            record.Member<RewardType>(nameof(Freereward2)),
            record.Number(nameof(FreerewardNum2))
        );
    }

    string ToJson() =>
        new JsonObject
        {
            [nameof(idx)] = idx,
            [nameof(distance)] = distance,
            [nameof(Freereward)] = Freereward.ToString(),
            [nameof(FreerewardNum)] = FreerewardNum,
            [nameof(Freereward2)] = Freereward2.ToString(),
            [nameof(FreerewardNum2)] = FreerewardNum2,
        }.ToText();
}
