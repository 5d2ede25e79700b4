using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>So many coins have to be collected on one day, and this is what they bring.</summary>
public sealed record OneCoinChallengeReward(int NeedCoin, RewardType reward1, int num1, RewardType reward2 = RewardType.notset, int num2 = 0)
{
    const string Resource = "Text/CoinSteps";

    /// <summary>The lowest first.</summary>
    public static IReadOnlyList<OneCoinChallengeReward> All => Table ?? throw new InvalidDataException($"{Resource} is missing.");

    static OneCoinChallengeReward[]? Table => World.Current.Catalog.Read(Resource, ParseAll);

    public (RewardType Type, int Amount)[] Rewards => reward2 == RewardType.notset ? [(reward1, num1)] : [(reward1, num1), (reward2, num2)];

    public static bool Load() => Table is [_, ..];

    public static void Save(IEnumerable<OneCoinChallengeReward> steps) =>
        Files.Write(Resource + ".txt", new JsonArray([.. steps.Select(static step => (JsonNode)step.ToJson())]).ToText());

    static OneCoinChallengeReward[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static OneCoinChallengeReward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Number(nameof(NeedCoin)),
            record.Member<RewardType>(nameof(reward1)),
            record.Number(nameof(num1)),
            record.Member<RewardType>(nameof(reward2)),
            record.Number(nameof(num2))
        );
    }

    string ToJson()
    {
        var record = new JsonObject { [nameof(NeedCoin)] = NeedCoin, [nameof(reward1)] = reward1.ToString(), [nameof(num1)] = num1 };
        if (reward2 != RewardType.notset)
            (record[nameof(reward2)], record[nameof(num2)]) = (reward2.ToString(), num2);
        return record.ToText();
    }
}
