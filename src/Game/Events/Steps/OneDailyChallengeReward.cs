using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A step on a way of points: what it takes, and what it pays.</summary>
/// <param name="minLevelA">Thousands of points, for players of the lowest levels.</param>
public sealed record OneDailyChallengeReward(
    StepWay way, int minLevelA, RewardType reward1, int num1, RewardType reward2 = RewardType.notset, int num2 = 0, RewardType reward3 = RewardType.notset, int num3 = 0)
{
    const string Resource = "Text/ScoreSteps";

    /// <summary>How much more is asked of players who have passed these levels.</summary>
    static readonly (int Passed, float Factor)[] bands = [(27, 10), (23, 8), (19, 6), (15, 4.7f), (11, 3.3f), (7, 2), (0, 1)];

    static OneDailyChallengeReward[]? Table => World.Current.Catalog.Read(Resource, ParseAll);

    public (RewardType Type, int Amount)[] Rewards =>
        Array.FindAll([(reward1, num1), (reward2, num2), (reward3, num3)], static ((RewardType Type, int Amount) one) => one.Type != RewardType.notset);

    public static bool Load() => Table is not null;

    /// <summary>The steps of one way, the lowest first.</summary>
    public static OneDailyChallengeReward[] Of(StepWay way) =>
        [.. (Table ?? throw new InvalidDataException($"{Resource} is missing.")).Where(step => step.way == way)];

    /// <summary>The points that a player of this level needs.</summary>
    public float Need(int level) =>
        MathF.Round(minLevelA * Array.Find(bands, band => level > band.Passed).Factor) * 1000;

    /// <summary>1 for the lowest levels, then up to 7.</summary>
    public static int BandOf(int level) => bands.Length - Array.FindIndex(bands, band => level > band.Passed);

    public static void Save(IEnumerable<OneDailyChallengeReward> steps) =>
        Files.Write(Resource + ".txt", new JsonArray([.. steps.Select(static step => (JsonNode)step.ToJson())]).ToText());

    static OneDailyChallengeReward[]? ParseAll(byte[] file) => TableFields.Rows(file, Parse);

    static OneDailyChallengeReward Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(
            record.Member<StepWay>(nameof(way)),
            record.Number(nameof(minLevelA)),
            record.Member<RewardType>(nameof(reward1)),
            record.Number(nameof(num1)),
            record.Member<RewardType>(nameof(reward2)),
            record.Number(nameof(num2)),
            record.Member<RewardType>(nameof(reward3)),
            record.Number(nameof(num3))
        );
    }

    string ToJson()
    {
        var record = new JsonObject { [nameof(way)] = way.ToString(), [nameof(minLevelA)] = minLevelA };
        foreach (var (i, (type, amount)) in Rewards.Index())
            (record[$"reward{i + 1}"], record[$"num{i + 1}"]) = (type.ToString(), amount);
        return record.ToText();
    }
}
