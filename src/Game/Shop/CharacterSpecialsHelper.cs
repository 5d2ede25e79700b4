namespace Laneway;

/// <summary>The button of the runner who is on sale.</summary>
public sealed class CharacterSpecialsHelper : Component
{
    public required Label label;

    public void RefreshLabel() => label.Text = Strings.Get(LanguageKey.CHARACTERS_BUY_SALE);
}
