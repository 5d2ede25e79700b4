/*
 * Pairs a kind of mission with its goal and converts the pair to and from JSON text, where aim
 * goes by the key "goal" in both directions.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Something to do so many times.</summary>
public sealed record Task(TaskType type = TaskType.none, int aim = 0)
{
    public static Task Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(record.Member<TaskType>("type"), record.Number("goal"));
    }

    public string ToJson() => new JsonObject { ["type"] = type.ToString(), ["goal"] = aim }.ToText();
}
