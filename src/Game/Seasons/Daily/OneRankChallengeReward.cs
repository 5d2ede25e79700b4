using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A rank of the day: how good the rival is who has to be beaten, and what it pays.</summary>
/// <param name="NeedAvgScore">In thousands; the first rank asks for nothing but to take part.</param>
/// <param name="Ranklable">Its name is "Top" and this number.</param>
public sealed record OneRankChallengeReward(int NeedAvgScore, int Ranklable, RewardType reward1, int num1)
{
    const string Resource = "Text/DayRanks";

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<OneRankChallengeReward> All => Table ?? throw new InvalidDataException($"{Resource} is missing.");

    static OneRankChallengeReward[]? Table => World.Current.Catalog.Read(Resource, ParseAll);

    public static bool Load() => Table is [_, ..];

    public static void Save(IEnumerable<OneRankChallengeReward> ranks) =>
        Files.Write(Resource + ".txt", new JsonArray([.. ranks.Select(static rank => (JsonNode)rank.ToJson())]).ToText());

    static OneRankChallengeReward[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static OneRankChallengeReward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(record.Number(nameof(NeedAvgScore)), record.Number(nameof(Ranklable)), record.Member<RewardType>(nameof(reward1)), record.Number(nameof(num1)));
    }

    string ToJson() =>
        new JsonObject
        {
            [nameof(NeedAvgScore)] = NeedAvgScore, [nameof(Ranklable)] = Ranklable, [nameof(reward1)] = reward1.ToString(), [nameof(num1)] = num1,
        }.ToText();
}
