using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A further line of a chest's preview, by kind of prize.</summary>
public readonly record struct Feature(PrizeEntryType type, int min, int max)
{
    public static Feature Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new((PrizeEntryType)record.Number(nameof(type)), record.Number(nameof(min)), record.Number(nameof(max)));
    }

    public string ToJson() =>
        new JsonObject { [nameof(type)] = (int)type, [nameof(min)] = min, [nameof(max)] = max }.ToText();
}
