using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A tier of the season pass.</summary>
/// <param name="distance">The tokens that it takes.</param>
/// <param name="lockedday">So many days after the start of the season it opens.</param>
public sealed record BattlePassItemData(int idx, int distance, RewardType Freereward, int FreerewardNum, int lockedday)
{
    const string Resource = "Text/PassTiers";

    /// <summary>In order.</summary>
    public static BattlePassItemData[] All =>
        World.Current.Catalog.Read(Resource, ParseAll) ?? throw new InvalidDataException($"{Resource} is missing.");

    public static void Save(IEnumerable<BattlePassItemData> tiers) =>
        Files.Write(Resource + ".txt", new JsonArray([.. tiers.Select(static tier => (JsonNode)tier.ToJson())]).ToText());

    static BattlePassItemData[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static BattlePassItemData Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Number(nameof(idx)),
            record.Number(nameof(distance)),
            record.Member<RewardType>(nameof(Freereward)),
            record.Number(nameof(FreerewardNum)),
            record.Number(nameof(lockedday))
        );
    }

    string ToJson() =>
        new JsonObject
        {
            [nameof(idx)] = idx,
            [nameof(distance)] = distance,
            [nameof(Freereward)] = Freereward.ToString(),
            [nameof(FreerewardNum)] = FreerewardNum,
            [nameof(lockedday)] = lockedday,
        }.ToText();
}
