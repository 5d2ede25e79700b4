/*
 * Keeps which outfits each character has, which were looked at and which was worn last. Outfit 0
 * belongs to everyone and is not stored, so a missing entry means the basic look alone. BuyThemes
 * turns spare tokens into outfits through UnlockTheme, which records the outfit, asks for saving,
 * counts the task and tells listeners. The arrays are replaced, not changed in place, when an
 * outfit is added.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>The outfits of characters: 0 is the basic look, the others stand in the order of the catalogue.</summary>
public sealed partial class PlayerInfo
{
    public event Action<CharacterType>? OnCharacterOutfitUnlocked;

    Dictionary<CharacterType, int[]> _characterThemesUnlocked = [];
    Dictionary<CharacterType, int[]> _characterThemesSeen = [];
    Dictionary<CharacterType, int> _lastSelectedThemes = [];

    public IReadOnlyDictionary<CharacterType, int[]> characterThemesUnlocked => _characterThemesUnlocked;
    public IReadOnlyDictionary<CharacterType, int[]> characterThemesSeen => _characterThemesSeen;
    public IReadOnlyDictionary<CharacterType, int> lastSelectedThemes => _lastSelectedThemes;

    /// <summary>The outfit of the character that plays.</summary>
    public int currentThemeIndex
    {
        get => GetIndexForLastSelectedTheme((CharacterType)currentCharacter);
        set => SetLastSelectedTheme((CharacterType)currentCharacter, value);
    }

    /// <summary>
    /// Characters of the subscription have all outfits open without an entry, so
    /// characterThemesUnlocked alone does not answer this question.
    /// </summary>
    public bool IsThemeUnlockedForCharacter(CharacterType character, int index) =>
        index == 0 || characterData[character].unlockType == UnlockType.subscription || ThemesOf(character).Contains(index);

    public void UnlockTheme(CharacterType character, int index)
    {
        // An outfit already there ends it here, so that task and event do not count it twice.
        if (ThemesOf(character).Contains(index))
            return;
        _characterThemesUnlocked[character] = [.. ThemesOf(character), index];
        _immediatelySave = true;
        TasksManager.Instance.PlayerDidThis(TaskTarget.HaveCharacterThemes, 1);
        OnCharacterOutfitUnlocked.Raise(character);
    }

    int[] ThemesOf(CharacterType character) => _characterThemesUnlocked.GetValueOrDefault(character, []);

    // Tokens beyond the character buy its outfits, in order.
    void BuyThemes(CharacterType character)
    {
        var themes = CharacterThemes.TryGetCustomThemesForChar(character) ?? [];
        // Outfit numbers start at 1 and the list at 0, hence theme - 1 for the price.
        for (var theme = 1; theme <= themes.Count; theme++)
        {
            var price = themes[theme - 1].price;
            // An outfit that is too dear is passed over, and a later, cheaper one can still be
            // bought: 50 tokens at prices 60, 30, 30 buy the second and leave 20.
            if (IsThemeUnlockedForCharacter(character, theme) || GetCollectedSymbols(character) < price)
                continue;
            // Paid before unlocking, so listeners of the event already see the reduced tokens, and
            // the next round reckons with what is left.
            _collectedCharacterTokens[(int)character] -= price;
            UnlockTheme(character, theme);
            Celebrate(character, theme);
        }
    }

    /// <summary>The outfit that the character wore last, 0 when there is no such outfit any more.</summary>
    public int GetIndexForLastSelectedTheme(CharacterType character) =>
        _lastSelectedThemes.TryGetValue(character, out var theme)
        && theme <= (CharacterThemes.TryGetCustomThemesForChar(character)?.Count ?? 0)
            ? theme
            : 0;

    public void SetLastSelectedTheme(CharacterType character, int themeIndex)
    {
        // Choosing the basic look just removes the entry, which reads as 0 later.
        _lastSelectedThemes.Remove(character);
        if (themeIndex > 0)
            _lastSelectedThemes[character] = themeIndex;
        _dirty = true;
    }

    /// <summary>The player has looked at the outfit.</summary>
    public void ThemeSeen(CharacterType character, int index)
    {
        var seen = _characterThemesSeen.GetValueOrDefault(character, []);
        if (seen.Contains(index))
            return;
        _characterThemesSeen[character] = [.. seen, index];
        _dirty = true;
    }

    /// <summary>
    /// Counts outfits, not characters: two outfits of one character and one complete collection
    /// make 3. RunCompleted compares this number.
    /// </summary>
    public int HasThemeUnlockedForCharactersNum() =>
        _characterThemesUnlocked.Values.Sum(static themes => themes.Length) + characterData.Keys.Count(IsCollectionComplete);
}
