/*
 * Reads and writes what the shop tells about a chest: a text key, two XY values and a list of
 * features. All but the key are stored as strings that are parsed in their own right, so Parse
 * works in two stages and ToJson has to write text within text.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What the shop shows of a chest before it is opened.</summary>
public sealed record ChestTemplate
{
    public LanguageKey description { get; init; }
    public XY one { get; init; }
    public XY two { get; init; }
    public Feature[] features { get; init; } = [];

    public static ChestTemplate Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        // A text that is absent leaves the XY at its default, or the features empty.
        return new()
        {
            description = record.Member<LanguageKey>(nameof(description)),
            one = record.Text(nameof(one)) is { } first ? XY.Parse(first) : default,
            two = record.Text(nameof(two)) is { } second ? XY.Parse(second) : default,
            features = record.Text(nameof(features)) is { } lines ? ParseFeatures(lines) : [],
        };
    }

    public string ToJson()
    {
        // The names are just the indexes "0", "1" and so on; reading goes by order.
        var lines = features.Select(static (feature, i) =>
            KeyValuePair.Create(i.ToString(CultureInfo.InvariantCulture), (JsonNode?)feature.ToJson()));
        return new JsonObject
        {
            [nameof(description)] = description.ToString(),
            [nameof(one)] = one.ToJson(),
            [nameof(two)] = two.ToJson(),
            [nameof(features)] = new JsonObject(lines).ToText(),
        }.ToText();
    }

    // In the order in which they stand; their names say nothing.
    static Feature[] ParseFeatures(string text) =>
        TableFields.Rows(Encoding.UTF8.GetBytes(text), static (_, line) => Feature.Parse(line)) ?? [];
}
