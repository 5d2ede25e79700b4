using static Laneway.Characters;

namespace Laneway;

public sealed partial class Game
{
    /// <summary>A run is played with a character that the player only tries.</summary>
    public bool IsTestChar
    {
        get => Prefs.Get(nameof(IsTestChar), 0) == 1;
        private set
        {
            if (value != IsTestChar)
                Prefs.Set(nameof(IsTestChar), value ? 1 : 0);
        }
    }

    public void TestCharacter(int characterType, int themeId)
    {
        alreadyWatchTryRole = true;
        IsTestChar = true;
        Remember("preCharacter", "preCharacterSkin", player.currentCharacter, player.currentThemeIndex);
        CharacterScreenManager.Instance.SelectCharacter((CharacterType)characterType, themeId, true);
    }

    /// <summary>Ends a trial.</summary>
    /// <param name="quit">The player gets his own character back.</param>
    public void ResetTest(bool quit)
    {
        if (!IsTestChar)
            return;
        IsTestChar = false;
        if (!quit)
            return;
        CharacterScreenManager.Instance.SelectCharacter((CharacterType)preCharacter, preCharacterSkin, false);
        player.currentCharacter = preCharacter;
        player.currentThemeIndex = preCharacterSkin;
        // the next start has nobody to take off
        Prefs.Set("preCharacter", -1);
        Prefs.Set("preCharacterSkin", -1);
    }
}
