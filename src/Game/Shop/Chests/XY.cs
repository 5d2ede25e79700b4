using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>A line of a chest's preview: a picture and how much there may be.</summary>
public readonly record struct XY(string? icon, int min, int max)
{
    public static XY Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new(record.Text(nameof(icon)), record.Number(nameof(min)), record.Number(nameof(max)));
    }

    public string ToJson() =>
        new JsonObject { [nameof(icon)] = icon, [nameof(min)] = min, [nameof(max)] = max }.ToText();
}
