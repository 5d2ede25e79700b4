using static Laneway.Characters;

namespace Tables;

/// <summary>What somebody can wear instead of the usual outfit; the first row of each is outfit 1.</summary>
static class OutfitTable
{
    /// <summary>The game offers tokens until so many are owned.</summary>
    static readonly (CharacterType, int)[] tokenOutfits =
    [
        (CharacterType.lee, 2),
        (CharacterType.turtlefok, 2),
        (CharacterType.vampire, 1),
        (CharacterType.constructionWorker, 1),
    ];

    public static void Make(Source source)
    {
        var rows = source.Read<CharacterType, CharacterTheme>("outfits");
        var wardrobes = rows.ToLookup(row => row.Key);
        foreach (var row in rows)
        {
            var isForTokens = characterData[row.Key].unlockType is UnlockType.symbols;
            row.Check(wardrobes[row.Key].Count() <= 3, "character", "nobody has room for more than three.");
            row.Check(row.Value.price > 0, "price", "every outfit has one.");
            row.Check(
                row.Value.unlockType == (isForTokens ? UnlockType.symbols : UnlockType.coins),
                "unlockType",
                "tokens buy outfits for whom tokens buy, coins all others."
            );
        }

        foreach (var (character, count) in tokenOutfits)
            if (wardrobes[character].Count() != count)
                rows.Miss("character", $"the game knows {count} outfits of {character}.");

        CharacterThemes.characterCustomThemes = wardrobes.ToDictionary(row => row.Key, row => row.Select(Complete).ToArray());
        CharacterThemes.SaveFile();
    }

    static CharacterTheme Complete(Row<CharacterType, CharacterTheme> row, int place) =>
        row.Value with
        {
            buttonBgSpriteName = Faces.Ground(characterData[row.Key]),
            buttonIconSpriteName = Faces.Of(row.Key, place + 1),
            unlockDescription = LanguageKey.THEME_UNLOCK_DESCRIPTION,
            uiPriority = place + 1,
        };
}
