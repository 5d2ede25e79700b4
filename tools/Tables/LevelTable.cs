using static Laneway.LevelExpManager;
using PrizeEntry = Laneway.LevelExpManager.PrizeEntry;
using PrizeEntryType = Laneway.LevelExpManager.PrizeEntryType;

namespace Tables;

/// <summary>Bands of levels. All give the same prizes for free videos.</summary>
static class LevelTable
{
    /// <summary>The main prize, the coins, and tokens of those who can be won by them.</summary>
    enum Pool
    {
        prizeEntries,
        prizeEntries2,
        prizeEntries3,
    }

    sealed record Band(int minLevel, int maxLevel, int expCoefficient, int missionExp);

    sealed record Prize(PrizeEntryType itemType, float weight, int min, int max);

    public static void Make(Source source)
    {
        var prizes = source.Read<Pool, Prize>("levelPrizes");
        foreach (var row in prizes)
            row.Check(row.Value is { weight: > 0, min: > 0 } && row.Value.min <= row.Value.max, "min", "weight and amounts are above 0.");
        Need(Pool.prizeEntries2, PrizeEntryType.Coin);
        Need(Pool.prizeEntries3, PrizeEntryType.Lee, PrizeEntryType.Turtlefok, PrizeEntryType.Vampire, PrizeEntryType.Work);
        var pools = prizes.ToLookup(
            static row => row.Key,
            static row => new PrizeEntry(row.Value.itemType, row.Value.weight, row.Value.min, row.Value.max));
        var bands = source.Read<int, Band>("levels");
        levelExpDatas = [];
        foreach (var (place, row) in bands.Index())
        {
            var (min, max, coefficient, exp) = row.Value;
            row.Check(row.Key == place + 1, "band", $"comes after {place}.");
            row.Check(min == (place == 0 ? 1 : bands[place - 1].Value.maxLevel) && min < max, "minLevel", "bands follow each other.");
            row.Check(exp > 0, "missionExp", "or missions lead to no new level.");
            levelExpDatas[row.Key] = new()
            {
                minLevel = min,
                maxLevel = max,
                expCoefficient = coefficient,
                levelAwards = [new(LevelAwardType.Exp, exp)],
                prizeEntries = [.. pools[Pool.prizeEntries]],
                prizeEntries2 = [.. pools[Pool.prizeEntries2]],
                prizeEntries3 = [.. pools[Pool.prizeEntries3]],
            };
        }
        SaveFile();

        void Need(Pool pool, params PrizeEntryType[] types)
        {
            foreach (var type in types.Except(prizes.Where(row => row.Key == pool).Select(static row => row.Value.itemType)))
                prizes.Miss("itemType", $"the game counts on {type} in {pool}.");
        }
    }
}
