using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A holiday pack: what is in it, and whether it takes a cheer.</summary>
/// <param name="Reward2">Not set when there is only one.</param>
public sealed record ChristmasPackReward(ChristmasPackSystem.UnlockType UnlockType, RewardType Reward1, int Reward1Num, RewardType Reward2, int Reward2Num)
{
    const string Resource = "Text/HolidayPacks";

    /// <summary>In their order.</summary>
    public static ChristmasPackReward[] All =>
        World.Current.Catalog.Read(Resource, ParseAll) ?? throw new InvalidDataException($"{Resource} is missing.");

    public (RewardType Type, int Amount)[] Rewards =>
        Reward2 == RewardType.notset ? [(Reward1, Reward1Num)] : [(Reward1, Reward1Num), (Reward2, Reward2Num)];

    public static void Save(IEnumerable<ChristmasPackReward> packs) =>
        Files.Write(Resource + ".txt", new JsonArray([.. packs.Select(static pack => (JsonNode)pack.ToJson())]).ToText());

    static ChristmasPackReward[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static ChristmasPackReward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Member<ChristmasPackSystem.UnlockType>(nameof(UnlockType)),
            record.Member<RewardType>(nameof(Reward1)),
            record.Number(nameof(Reward1Num)),
            record.Member<RewardType>(nameof(Reward2)),
            record.Number(nameof(Reward2Num))
        );
    }

    string ToJson() =>
        new JsonObject
        {
            [nameof(UnlockType)] = UnlockType.ToString(),
            [nameof(Reward1)] = Reward1.ToString(),
            [nameof(Reward1Num)] = Reward1Num,
            [nameof(Reward2)] = Reward2.ToString(),
            [nameof(Reward2Num)] = Reward2Num,
        }.ToText();
}
