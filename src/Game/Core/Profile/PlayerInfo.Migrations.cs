/*
 * Repairs the level, achievements, free videos and character tokens of old profiles.
 * SetNewVersionLevel guards itself with a mark in the preferences, while ResetCharacter and
 * ResetCollectedCharacterTokens do their work on every call, so their caller decides when.
 * Achievement progress is overwritten from what the player owns now, and a character counts as
 * owned once its token entry holds the price together with Owned.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Puts old profiles right, once. The preferences remember it; if they are lost, the version of the profile tells.</summary>
public sealed partial class PlayerInfo
{
    const int LevelOfOld = 28;
    int _version;

    /// <summary>1 for profiles that need none of these repairs.</summary>
    public int Version { get => _version; set => Keep(ref _version, value); }

    public void SetNewVersionLevel()
    {
        const string done = "SetNewVersionLevel0002";
        // A profile still before this tutorial step is not repaired, yet the mark below is set for
        // it all the same.
        if (Version < 1 && tutorialStep >= TutorialStep.AfterUnlockCharacterSkin && !Prefs.Has(done))
        {
            // This must come before the level is cut: it writes the uncut level into the
            // achievements, which SetAchievements then puts down to 28.
            GetOldAchivementProgress();
            if (amountOfLevel > LevelOfOld)
            {
                amountOfLevel = LevelOfOld;
                amountOfExp = 0;
                SetAchievements(TaskType.PlayerLevel, LevelOfOld);
            }
            LimitFreeVideos();
        }
        // Only the presence of the key is asked for, so the value 0 still means done.
        Prefs.Set(done, 0);
    }

    /// <summary>Achievements that count what the player owns begin with what is there.</summary>
    public void GetOldAchivementProgress()
    {
        var characters = characterData.Keys.Where(IsPaidFor).ToList();
        SetAchievements(TaskType.HaveCharacters, characters.Count);
        SetAchievements(TaskType.HaveCharacterThemes, characters.Sum(character => ThemesOf(character).Length));
        SetAchievements(TaskType.GetHelmetAmount, Helmets.helmOrder.Count(IsBoardOfOld));
        SetAchievements(TaskType.HaveUpgrades, Upgrades.upgrades.Keys.Sum(GetCurrentTier));
        SetAchievements(TaskType.PlayerLevel, amountOfLevel);
        _dirty = true;
    }

    bool IsPaidFor(CharacterType character) =>
        characterData[character] is var model && (model.unlockType == UnlockType.free || GetCollectedSymbols(character) >= model.Price);

    bool IsBoardOfOld(Helmets.HelmType board) =>
        Helmets.helmData[board].unlockType is Helmets.UnlockType.alwaysUnlocked or Helmets.UnlockType.free
        || _helmetUnlockStatus.ContainsKey(board);

    /// <summary>
    /// Progress lies at the same index as its entry in achievementArray, and all tiers of one type
    /// get the same number.
    /// </summary>
    void SetAchievements(TaskType type, int progress)
    {
        for (var tier = 0; tier < Achievements.achievementArray.Length; tier++)
            if (Achievements.achievementArray[tier].type == type)
                _achievementProgress[tier] = progress;
    }

    /// <summary>Three characters have become cheaper, and high levels were worth less.</summary>
    public void ResetCharacter()
    {
        (CharacterType, int)[] cheaper = [(CharacterType.frank, 40), (CharacterType.yutani, 60), (CharacterType.venice, 300)];
        foreach (var (character, price) in cheaper)
            if (GetCollectedSymbols(character) >= price)
                OwnAtPrice(character);
        // Reaching level 28 is enough here to lose the experience, whereas SetNewVersionLevel
        // leaves a player at exactly 28 alone.
        if (amountOfLevel >= LevelOfOld)
        {
            amountOfLevel = LevelOfOld;
            amountOfExp = 0;
        }
        LimitFreeVideos();
        _dirty = true;
    }

    void LimitFreeVideos()
    {
        if (watchFreeVideoTime > 5)
            watchFreeVideoTime = 4;
    }

    /// <summary>Who has been paid for is owned.</summary>
    public void ResetCollectedCharacterTokens()
    {
        foreach (var (character, model) in characterData)
            if (_collectedCharacterTokens[(int)character] >= model.Price)
                OwnAtPrice(character);
        // For these three a single token is enough, whatever the price.
        foreach (var character in (CharacterType[])[CharacterType.bracelet, CharacterType.headset, CharacterType.lollipop])
            if (_collectedCharacterTokens[(int)character] > 0)
                OwnAtPrice(character);
        _dirty = true;
    }

    /// <summary>
    /// The entry is replaced, so tokens beyond the price are gone: 55 tokens at a price of 40
    /// become 40 with Owned set.
    /// </summary>
    void OwnAtPrice(CharacterType character) => _collectedCharacterTokens[(int)character] = characterData[character].Price | Owned;
}
