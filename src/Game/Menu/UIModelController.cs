namespace Laneway;

/// <summary>Knows who plays.</summary>
public sealed class UIModelController : Component
{
    /// <summary>Makes the character and its outfit the ones that play; the runner changes at once.</summary>
    public void SelectCharacterForPlay(Characters.CharacterType characterType, int themeIndex, bool isInRunning)
    {
        var player = PlayerInfo.Instance;
        (player.currentCharacter, player.currentThemeIndex) = ((int)characterType, themeIndex);
        if (Game.Found?.Character?.characterModel is not { } runner)
            return;
        runner.ChangeCharacterOfPlayByPlayerInfo();
        if (!isInRunning)
            runner.StartIdleAnimations();
    }
}
