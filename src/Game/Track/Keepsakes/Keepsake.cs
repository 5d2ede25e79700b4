using System.Text.Json;

namespace Laneway;

/// <summary>Something to remember a city by.</summary>
/// <param name="tip">How one comes by it.</param>
public sealed record Keepsake(string sakeName, string iconName, string city, ICondition condition, string tip)
{
    public bool IfMeet => condition.IfMeet;

    /// <param name="city">In whose data it stands.</param>
    internal static Keepsake Parse(JsonElement record, string city) =>
        new(record.Text("sakeName")!, record.Text("iconName")!, city, ConditionOf(record, city), record.Text("tip") ?? "");

    static ICondition ConditionOf(JsonElement record, string city) =>
        record.Text("condition") switch
        {
            nameof(AllKeepsakeCollected) => new AllKeepsakeCollected(city),
            nameof(RunLength) => new RunLength(record.Number("target")),
            nameof(ScoreMultiplier) => new ScoreMultiplier(record.Number("target")),
            var other => throw new FormatException($"No keepsake asks for '{other}'."),
        };
}
