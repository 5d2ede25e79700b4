using static Laneway.Characters;

namespace Laneway;

partial class LevelExpManager
{
    /// <summary>What a free video brings: the main prize, coins, and tokens if asked for. Amounts are still open.</summary>
    public PrizeEntry[] GetLevelFreeViewBox(float level, bool withCollect)
    {
        if (BandOf(level) is not { } band)
            return [];
        var main = level < PlayerInfo.MaxLevel ? band.Roll() : band.Roll3();
        return withCollect ? [main, band.Roll2(), band.Roll3()] : [main, band.Roll2()];
    }

    partial record LevelExpData
    {
        /// <summary>What an empty pool gives.</summary>
        static readonly PrizeEntry nothing = new(PrizeEntryType.None, 0, 0, 0);

        public PrizeEntry Roll() => Pick(prizeEntries);

        /// <summary>The coins; no chance is involved.</summary>
        public PrizeEntry Roll2() =>
            prizeEntries2.FirstOrDefault(static entry => entry.itemType == PrizeEntryType.Coin, prizeEntries2.FirstOrDefault(nothing));

        /// <summary>Tokens for somebody of whom the player lacks something; the first prize when he has all.</summary>
        public PrizeEntry Roll3() =>
            Array.FindAll(prizeEntries3, static entry => CharacterOf(entry.itemType) is { } character && LeavesWishes(character))
                is { Length: > 0 } wanted
                ? Pick(wanted)
                : prizeEntries3.FirstOrDefault(nothing);

        static PrizeEntry Pick(PrizeEntry[] pool) =>
            pool is [] ? nothing : World.Current.Random.Pick(pool, static entry => entry.weight);

        static CharacterType? CharacterOf(PrizeEntryType type) =>
            type switch
            {
                PrizeEntryType.Lee => CharacterType.lee,
                PrizeEntryType.Turtlefok => CharacterType.turtlefok,
                PrizeEntryType.Vampire => CharacterType.vampire,
                PrizeEntryType.Work => CharacterType.constructionWorker,
                _ => null,
            };

        static bool LeavesWishes(CharacterType character)
        {
            var player = PlayerInfo.Instance;
            var themes = CharacterThemes.TryGetCustomThemesForChar(character)?.Count ?? 0;
            return !player.IsUnlockCharacterType(character)
                || Enumerable.Range(1, themes).Any(theme => !player.IsThemeUnlockedForCharacter(character, theme));
        }
    }
}
