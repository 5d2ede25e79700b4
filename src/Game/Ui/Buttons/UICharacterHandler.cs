namespace Laneway;

/// <summary>The tabs of characters and boards.</summary>
public static class UICharacterHandler
{
    /// <param name="selected">1 characters, 2 boards.</param>
    public static Node Build(int selected) =>
        FooterTab.Row(
            selected,
            out _,
            new("CharacterScreen", "character", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS),
            new("HelmScreen", "hoverboard", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_HOVERBOARDS)
        );
}
