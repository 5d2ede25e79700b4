namespace Laneway;

/// <summary>The characters and boards that stand in the menus.</summary>
public sealed class UIModelController : Component
{
    /// <summary>Makes the character and its outfit the ones that play.</summary>
    public void SelectCharacterForPlay(Characters.CharacterType characterType, int themeIndex, bool isInRunning)
    {
        var player = PlayerInfo.Instance;
        (player.currentCharacter, player.currentThemeIndex) = ((int)characterType, themeIndex);
    }

    /// <summary>Shows or hides what stands behind the menus while popups come and go.</summary>
    public void ActivateAnchors(bool active, bool levelUp, bool gameOver) { }

    public void ActivateGameOverPopup(bool active) { }

    public void ClearPlayerInfoPopup() { }

    public void ClearLevelUpPopup() { }
}
