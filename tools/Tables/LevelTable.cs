using static Laneway.LevelExpManager;
using PrizeEntry = Laneway.LevelExpManager.PrizeEntry;
using PrizeEntryType = Laneway.LevelExpManager.PrizeEntryType;

namespace Tables;

/// <summary>Bands of levels. All give the same prizes for free videos.</summary>
static class LevelTable
{
    sealed record Band(int minLevel, int maxLevel, int expCoefficient, int missionExp);

    sealed record Prize(PrizeEntryType itemType, float weight, int min, int max);

    public static void Make(Source source)
    {
        var pools = source.Read<string, Prize>("levelPrizes").ToLookup(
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
                prizeEntries = [.. pools["prizeEntries"]],
                prizeEntries2 = [.. pools["prizeEntries2"]],
                prizeEntries3 = [.. pools["prizeEntries3"]],
            };
        }
        SaveFile();
    }
}
