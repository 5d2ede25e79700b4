using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What a word brings when it is the first in a row, the second, and so on; the last entry holds for all later ones.</summary>
public sealed record OnedailywordsReward(int num, ChestType reward)
{
    const string Resource = "Text/WordChests";

    public static IReadOnlyList<OnedailywordsReward> All => Table ?? throw new InvalidDataException($"{Resource} is missing.");

    static OnedailywordsReward[]? Table => World.Current.Catalog.Read(Resource, ParseAll);

    public static bool Load() => Table is [_, ..];

    public static void Save(IEnumerable<OnedailywordsReward> chests) =>
        Files.Write(Resource + ".txt", new JsonArray([.. chests.Select(static chest => (JsonNode)chest.ToJson())]).ToText());

    static OnedailywordsReward[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static OnedailywordsReward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(record.Number(nameof(num)), record.Member<ChestType>(nameof(reward)));
    }

    string ToJson() => new JsonObject { [nameof(num)] = num, [nameof(reward)] = reward.ToString() }.ToText();
}
