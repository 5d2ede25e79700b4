using static Laneway.Characters;

namespace Laneway;

/// <summary>The characters that the player owns, and the tokens collected for them.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>The bit of a token word that marks the character as owned; the lower ones count its tokens.</summary>
    const int Owned = 1 << 16;

    public event Action<CharacterType>? OnSymbolCollected;

    int _currentCharacter;
    int _characterOrHelmetIndex = -1;
    int[] _collectedCharacterTokens = [];
    Dictionary<CharacterType, bool> _hasCharacterBeenSeen = [];
    Dictionary<CharacterType, int> _watchFreeVideoForCharacterTypeCount = [];
    Dictionary<CharacterType, string> _teamworkCharacterCD = [];

    /// <summary>One word for each character, at its number.</summary>
    public int[] collectedCharacterTokens => _collectedCharacterTokens;

    /// <summary>When each character of the team-work challenge has rested.</summary>
    public Dictionary<CharacterType, string> teamworkCharacterCD => _teamworkCharacterCD;

    /// <summary>The number of the character that plays.</summary>
    public int currentCharacter { get => _currentCharacter; set => Change(ref _currentCharacter, value); }

    /// <summary>The place of the character of the day in its list.</summary>
    public int characterOrHelmetIndex
    {
        get => Math.Max(_characterOrHelmetIndex, 0);
        set => Change(ref _characterOrHelmetIndex, value);
    }

    public short GetCollectedSymbols(CharacterType ModelType) => (short)_collectedCharacterTokens[(int)ModelType];

    public bool IsUnlockCharacterType(CharacterType ModelType) =>
        characterData[ModelType].unlockType == UnlockType.free || (_collectedCharacterTokens[(int)ModelType] & Owned) != 0;

    public bool IsCollectionComplete(CharacterType characterType) =>
        characterData[characterType].unlockType == UnlockType.subscription || IsUnlockCharacterType(characterType);

    /// <summary>Adds tokens, and with them characters and outfits. To grant a character, add its price.</summary>
    public void CollectSymbol(CharacterType characterType, int amount)
    {
        ref var word = ref _collectedCharacterTokens[(int)characterType];
        var model = characterData[characterType];
        var before = word;
        _dirty = true;
        if (model.unlockType != UnlockType.symbols)
        {
            word += amount;
            if (word >= model.Price)
                word |= Owned;
        }
        else
        {
            // more would run into the mark of ownership
            word += Math.Min(amount, short.MaxValue - GetCollectedSymbols(characterType));
            if (before < model.Price && model.Price <= word)
            {
                word = (word | Owned) - model.Price;
                TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
                Celebrate(characterType, 0);
            }
            else if (IsUnlockCharacterType(characterType))
                BuyThemes(characterType);
        }
        OnSymbolCollected.Raise(characterType);
    }

    /// <summary>Gives the character, or one of its outfits, celebrates it and lets it play.</summary>
    public void Grant(CharacterType character, int theme)
    {
        if (theme != 0)
            UnlockTheme(character, theme);
        else
            Win(character);
        UIScreenController.Found?.ShowUnlockAnimationForCharacter(character, theme, popup: true, queueChest: false);
        UIModelController.Found?.SelectCharacterForPlay(character, theme, isInRunning: false);
        StatisticsRoles(character, theme);
    }

    /// <summary>The character is the player's, who may not be there to see it.</summary>
    public void Win(CharacterType character)
    {
        CollectSymbol(character, characterData[character].Price);
        TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacters, 1);
    }

    /// <summary>Whether tokens of the character have nothing left to buy.</summary>
    public bool CheckSymbol(CharacterType characterType)
    {
        var themes = ThemesForTokens(characterType);
        if (themes == 0 || !IsCollectionComplete(characterType))
            return false;
        for (var theme = 1; theme <= themes; theme++)
            if (!IsThemeUnlockedForCharacter(characterType, theme))
                return false;
        return true;
    }

    // Chests and the wheel hand out tokens of these characters only.
    static int ThemesForTokens(CharacterType characterType) =>
        characterType switch
        {
            CharacterType.lee or CharacterType.turtlefok => 2,
            CharacterType.vampire or CharacterType.constructionWorker => 1,
            _ => 0,
        };

    void Celebrate(CharacterType characterType, int theme)
    {
        if (ThemesForTokens(characterType) > 0)
            StatisticsRoles(characterType, theme);
        UIScreenController.Found?.ShowUnlockAnimationForCharacter(characterType, theme, popup: true, queueChest: true);
    }

    public void StatisticsRoles(CharacterType Character, int themeindex) =>
        VantuApp.Instance.Statistics3(
            StatisticsEventOne.role_get,
            $"role,{EnumHelper.GetDescription(Character)}{(themeindex == 0 ? "" : themeindex)}"
        );
}
