using static Laneway.Characters;

namespace Tables;

/// <summary>Everybody who can be played, in the order of the lists.</summary>
static class CharacterTable
{
    /// <summary>Bonds between these help in every run, so no event may stand in the way.</summary>
    static readonly CharacterType[] bonded =
    [
        CharacterType.venice, CharacterType.explorer, CharacterType.princess, CharacterType.turtlefok, CharacterType.lee,
        CharacterType.nijia, CharacterType.strong, CharacterType.spike, CharacterType.cricket, CharacterType.rugby, CharacterType.jordan,
        CharacterType.frank, CharacterType.mexico, CharacterType.vampire,
    ];

    public static void Make(Source source)
    {
        var rows = source.Read<CharacterType, Characters.Model>("characters");
        rows.CheckKeys(Enum.GetValues<CharacterType>().SkipLast(1));
        foreach (var row in rows)
        {
            var unlock = row.Value.unlockType;
            var price = row.Value.Price;
            row.Check(price > 0 == unlock is not UnlockType.free, "Price", "a price of 0 means free.");
            row.Check(unlock is not UnlockType.symbols || price <= short.MaxValue, "Price", "nobody can hold so many tokens.");
            row.Check(
                unlock is not (UnlockType.subscription or UnlockType.pay or UnlockType.firstCharge),
                "unlockType",
                "the game has no such way."
            );
            row.Check(FixedWay(row.Key) is not { } way || unlock == way, "unlockType", $"the game gives {row.Key} by {FixedWay(row.Key)}.");
            row.Check(
                !bonded.Contains(row.Key) || unlock is UnlockType.coins or UnlockType.keys or UnlockType.symbols,
                "unlockType",
                "bonds need this one, also when there is no event."
            );
        }
        CheckLevels(rows);

        characterData = rows.ToDictionary();
        foreach (var (place, row) in rows.Index())
            characterData[row.Key] = Complete(row.Key, row.Value) with { order = place };
        SaveFile();
    }

    /// <summary>How those are obtained whom the game hands out by name.</summary>
    static UnlockType? FixedWay(CharacterType character) =>
        character switch
        {
            CharacterType.slick => UnlockType.free,
            CharacterType.lee or CharacterType.turtlefok or CharacterType.vampire or CharacterType.constructionWorker => UnlockType.symbols,
            CharacterType.bracelet or CharacterType.headset or CharacterType.lollipop => UnlockType.collect,
            CharacterType.witch => UnlockType.battlepass,
            CharacterType.crazyRunner02 => UnlockType.superRunner,
            _ => null,
        };

    /// <summary>Every level shows one new face, the last of them the princess.</summary>
    static void CheckLevels(Sheet<CharacterType, Characters.Model> rows)
    {
        HashSet<int> taken = [];
        foreach (var row in rows.Where(row => row.Value.Level != 0))
        {
            var level = row.Value.Level;
            row.Check(level is >= 2 and <= 25, "Level", "levels with somebody new are 2 to 25.");
            row.Check(taken.Add(level), "Level", "somebody else comes with this level.");
            row.Check(level == 25 == row.Key is CharacterType.princess, "Level", "the last one is the princess.");
        }
    }

    /// <summary>What follows from the rest.</summary>
    static Characters.Model Complete(CharacterType character, Characters.Model model) =>
        model with
        {
            modelName = character.ToString(),
            symbolSprite2dName = model.unlockType is UnlockType.symbols ? $"icon/token-{character}" : null,
            buttonBgSpriteName = Faces.Ground(model),
            buttonIconSpriteName = Faces.Of(character),
            hasOnlineSettings = model.unlockType is UnlockType.battlepass or UnlockType.superRunner,
        };
}
