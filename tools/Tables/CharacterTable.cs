using static Laneway.Characters;

namespace Tables;

/// <summary>Everybody who can be played, in the order of the lists.</summary>
static class CharacterTable
{
    public static void Make(Source source)
    {
        var rows = source.Read<CharacterType, Characters.Model>("characters");
        rows.CheckKeys(Enum.GetValues<CharacterType>().SkipLast(1));
        foreach (var row in rows)
        {
            var (unlock, price) = (row.Value.unlockType, row.Value.Price);
            row.Check(unlock == UnlockType.free ? price == 0 : price > 0, "Price", "all but the free ones have one.");
        }
        characterData = rows.ToDictionary();
        foreach (var (place, row) in rows.Index())
            characterData[row.Key] = Complete(row.Key, row.Value) with { order = place };
        SaveFile();
    }

    /// <summary>What follows from the rest.</summary>
    static Characters.Model Complete(CharacterType character, Characters.Model model) =>
        model with
        {
            modelName = character.ToString(),
            symbolSprite2dName = model.unlockType == UnlockType.symbols ? $"icon/token-{character}" : null,
            buttonBgSpriteName = Looks.Disc(model.qualityType),
            buttonIconSpriteName = $"face/{character}",
            hasOnlineSettings = model.unlockType is UnlockType.battlepass or UnlockType.superRunner,
        };
}
