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

    public static CharacterTheme Parse(string text) =>
        RecordText.Read<CharacterTheme>(
            text,
            static (field, _) => field switch
            {
                nameof(unlockDescription) => LanguageKey.THEME_UNLOCK_DESCRIPTION,
                nameof(title) => LanguageKey.TAG_SMOOTH_THEME_TITLE,
                _ => UnlockType.coins,
            });

    public string ToJson() => RecordText.Write(this);
}
