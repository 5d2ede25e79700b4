using static Laneway.Characters;

namespace Laneway;

/// <summary>Which characters are shown and chosen.</summary>
public sealed class CharacterScreenManager : IService
{
    CharacterType? shown;

    /// <summary>Whom the player last looked at; at first the one he plays.</summary>
    public CharacterType currenCharacterShown
    {
        get => shown ??= (CharacterType)PlayerInfo.Instance.currentCharacter;
        set => shown = value;
    }

    /// <summary>Buys a character, or one of its outfits; that is celebrated, and saved at once.</summary>
    public bool PurchaseCharacter(CharacterType character, int outfit)
    {
        if (!PurchaseHandler.Instance.PurchaseCharacter(character, outfit, isPopup: false))
            return false;
        UIScreenController.Found?.ShowUnlockAnimationForCharacter(character, outfit, popup: true, queueChest: true);
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
        return true;
    }

    /// <summary>Makes the character and its outfit the ones that play.</summary>
    /// <param name="isInRunning">He changes in the middle of a run.</param>
    public void SelectCharacter(CharacterType character, int themeIndex, bool isInRunning) =>
        UIModelController.Instance.SelectCharacterForPlay(character, themeIndex, isInRunning);
}
