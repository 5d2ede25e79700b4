namespace Laneway;

/// <summary>Shows screens and popups.</summary>
public sealed class UIScreenController : Component
{
    /// <summary>Celebrates a character, or one of its outfits.</summary>
    public void ShowUnlockAnimationForCharacter(Characters.CharacterType ctype, int themeIndex, bool popup, bool queueChest) { }

    /// <summary>Celebrates a board.</summary>
    public void ShowUnlockAnimationForHelmet(Helmets.HelmType helmType, bool queueChest) { }
}
