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
}
