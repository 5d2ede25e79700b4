using static Laneway.Characters;

namespace Laneway;

/// <summary>Which characters are shown and chosen; it outlives their screen.</summary>
public sealed class CharacterScreenManager : IService
{
    readonly List<CharacterType> _characterList = [];
    CharacterType? shown;

    /// <summary>Somebody has been made the one to play.</summary>
    public event Action? OnShownCharacterSelected;

    /// <summary>Heard only while the characters' screen shows: who is bought there plays at once.</summary>
    public event Action<CharacterType, int>? CharacterUnlocked;

    /// <summary>Whom the player last looked at; at first the one he plays.</summary>
    public CharacterType currenCharacterShown
    {
        get => shown ??= (CharacterType)PlayerInfo.Instance.currentCharacter;
        set => shown = value;
    }

    /// <summary>The outfit in which he was looked at.</summary>
    public int currentCThemeShownIndex { get; set; }

    /// <summary>Lists everybody but those of a season that is not on; whom the player has stays.</summary>
    public void InitCharacters()
    {
        var player = PlayerInfo.Instance;
        _characterList.Clear();
        foreach (var character in characterOrder)
            if (player.IsCollectionComplete(character) || player.isCharacterActive(character))
                _characterList.Add(character);
    }

    public List<CharacterType> GetCharacterList() => _characterList;

    /// <summary>Buys a character, or one of its outfits; that is celebrated, and saved at once.</summary>
    public bool PurchaseCharacter(CharacterType character, int outfit)
    {
        if (!PurchaseHandler.Instance.PurchaseCharacter(character, outfit, isPopup: false))
            return false;
        OnCharacterUnlocked(character, outfit);
        UIScreenController.Found?.ShowUnlockAnimationForCharacter(character, outfit, popup: true, queueChest: true);
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
        return true;
    }

    /// <summary>Lets him play if the player has just looked at him.</summary>
    public void OnCharacterUnlocked(CharacterType character, int outfit)
    {
        if (CharacterUnlocked is null)
            return;
        SelectCharacter(character, outfit, isInRunning: false);
        CharacterUnlocked.Raise((character, outfit), static (handler, who) => handler(who.character, who.outfit));
    }

    /// <summary>Makes the character and its outfit the ones that play.</summary>
    /// <param name="isInRunning">He changes in the middle of a run.</param>
    public void SelectCharacter(CharacterType character, int themeIndex, bool isInRunning)
    {
        UIModelController.Instance.SelectCharacterForPlay(character, themeIndex, isInRunning);
        CharacterScreen.forceCenterOnCurrentlySelectedCharacter = true;
        OnShownCharacterSelected.Raise();
    }
}
