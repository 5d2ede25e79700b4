/*
 * Describes a kind of prize and carries it to and from JSON. Parse and ToJson take their keys from
 * the property names through nameof, so renaming a property changes the stored format, and a new
 * property has to be added to both. The flags tell which of the other values count: characterType,
 * propType or ExpPoint.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>How a kind of prize looks, and what it is worth.</summary>
public sealed record PrizeEntryTemplate
{
    public LanguageKey description { get; init; } = LanguageKey.NULL;
    public string? bg_small { get; init; }
    public string? bg_large { get; init; }
    public string? icon { get; init; }

    /// <summary>Tokens of <see cref="characterType"/>.</summary>
    public bool isSymbol { get; init; }
    public Characters.CharacterType characterType { get; init; }

    /// <summary>Goes to the stock of <see cref="propType"/>.</summary>
    public bool isProp { get; init; }
    public PropType propType { get; init; }

    /// <summary>Each gives <see cref="ExpPoint"/> points of experience.</summary>
    public bool isExp { get; init; }
    public int ExpPoint { get; init; }

    public static PrizeEntryTemplate Parse(string text)
    {
        // Disposed on return, so all values have to be read out before that; the record keeps no
        // JsonElement.
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        // An absent description becomes LanguageKey.NULL, the same as the property's default. The
        // other keys go to their readers without such a check.
        return new()
        {
            description = record.TryGetProperty(nameof(description), out _) ? record.Member<LanguageKey>(nameof(description)) : LanguageKey.NULL,
            bg_small = record.Text(nameof(bg_small)),
            bg_large = record.Text(nameof(bg_large)),
            icon = record.Text(nameof(icon)),
            isSymbol = record.Flag(nameof(isSymbol)),
            characterType = record.Member<Characters.CharacterType>(nameof(characterType)),
            isProp = record.Flag(nameof(isProp)),
            propType = record.Member<PropType>(nameof(propType)),
            isExp = record.Flag(nameof(isExp)),
            ExpPoint = record.Number(nameof(ExpPoint)),
        };
    }

    /// <summary>
    /// Enums are written by name, so renumbering them leaves the text unchanged while renaming them
    /// does not.
    /// </summary>
    public string ToJson() =>
        new JsonObject
        {
            [nameof(description)] = description.ToString(),
            [nameof(bg_small)] = bg_small,
            [nameof(bg_large)] = bg_large,
            [nameof(icon)] = icon,
            [nameof(isSymbol)] = isSymbol,
            [nameof(characterType)] = characterType.ToString(),
            [nameof(isProp)] = isProp,
            [nameof(propType)] = propType.ToString(),
            [nameof(isExp)] = isExp,
            [nameof(ExpPoint)] = ExpPoint,
        }.ToText();
}
