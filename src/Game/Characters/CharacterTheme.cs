using System.Text.Json;
using System.Text.Json.Nodes;
using UnlockType = Laneway.Characters.UnlockType;

namespace Laneway;

/// <summary>An outfit that somebody can wear instead of the usual one.</summary>
public sealed record CharacterTheme
{
    /// <summary>In what <see cref="unlockType"/> asks for.</summary>
    public int price { get; init; }
    public UnlockType unlockType { get; init; }
    public string? buttonBgSpriteName { get; init; }
    public string? buttonIconSpriteName { get; init; }
    public LanguageKey unlockDescription { get; init; }

    /// <summary>Shown instead of the name of whoever wears it.</summary>
    public LanguageKey title { get; init; }
    public string? description { get; init; }

    /// <summary>Smaller ones come first.</summary>
    public int uiPriority { get; init; }

    public static CharacterTheme Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        var record = document.RootElement;
        return new()
        {
            price = record.Number(nameof(price)),
            unlockType = Member(nameof(unlockType), UnlockType.coins),
            buttonBgSpriteName = record.Text(nameof(buttonBgSpriteName)),
            buttonIconSpriteName = record.Text(nameof(buttonIconSpriteName)),
            unlockDescription = Member(nameof(unlockDescription), LanguageKey.THEME_UNLOCK_DESCRIPTION),
            title = Member(nameof(title), LanguageKey.TAG_SMOOTH_THEME_TITLE),
            description = record.Text(nameof(description)),
            uiPriority = record.Number(nameof(uiPriority)),
        };

        T Member<T>(string field, T unknown)
            where T : struct, Enum =>
            !record.TryGetProperty(field, out var value) ? default
            : TableFields.TryMember<T>(value.GetString(), out var member) ? member
            : unknown;
    }

    public string ToJson() =>
        new JsonObject
        {
            [nameof(price)] = price,
            [nameof(unlockType)] = unlockType.ToString(),
            [nameof(buttonBgSpriteName)] = buttonBgSpriteName,
            [nameof(buttonIconSpriteName)] = buttonIconSpriteName,
            [nameof(unlockDescription)] = unlockDescription.ToString(),
            [nameof(title)] = title.ToString(),
            [nameof(description)] = description,
            [nameof(uiPriority)] = uiPriority,
        }.ToText();
}
