namespace Tables;

/// <summary>Chests with their pools of prizes, how each prize looks, and what the shop shows beforehand.</summary>
static class ChestTables
{
    sealed record Pool(int pool, PrizeEntryType itemType, float weight, int min, int max);

    public static void Make(Source source)
    {
        var looks = source.Read<PrizeEntryType, PrizeEntryTemplate>("prizes");
        looks.CheckKeys(Enum.GetValues<PrizeEntryType>().SkipLast(1));
        ChestsData.prizeEntryTemplates = looks.ToDictionary();
        ChestsData.SavePrizeEntryTemplateFile();

        var prizes = source.Read<ChestType, Pool>("chestPools");
        foreach (var row in prizes)
        {
            row.Check(row.Value.weight > 0, "weight", "what cannot be won has no row.");
            row.Check(row.Value.min > 0 && row.Value.min <= row.Value.max, "min", "is above 0 and not above max.");
        }
        var chests = source.Read<ChestType, Chest>("chests");
        chests.CheckKeys(Enum.GetValues<ChestType>().SkipLast(1));
        ChestsData.chests = [];
        ChestsData.chestTemplates = [];
        foreach (var row in chests)
        {
            var own = prizes.Where(prize => prize.Key == row.Key);
            var pools = own.GroupBy(static prize => prize.Value.pool, static prize => Entry(prize.Value)).ToArray();
            row.Check(pools.Length >= row.Value.entryCount, "entryCount", "there are fewer pools.");
            row.Check(row.Key is not (ChestType.Game or ChestType.Gold) || row.Value.entryCount == 5, "entryCount",
                "a run has five places for chests.");
            var chest = row.Value with { type = row.Key, PrizeEntryses = [.. pools.Select(static pool => new PrizeEntryPool([.. pool]))] };
            ChestsData.chests[row.Key] = chest;
            ChestsData.chestTemplates[row.Key] = Preview(chest);
        }
        ChestsData.SaveChestFile();
        ChestsData.SaveChestTemplateFile();
    }

    static PrizeEntry Entry(Pool prize) => new(prize.itemType, prize.weight, prize.min, prize.max);

    /// <summary>Coins and keys, then what else the chest may hold; from the least to the most that one prize can be.</summary>
    static ChestTemplate Preview(Chest chest)
    {
        var ranges = chest
            .PrizeEntryses.SelectMany(static pool => pool.prizeEntries)
            .GroupBy(static prize => prize.itemType)
            .ToDictionary(static kind => kind.Key, static kind => (Min: kind.Min(prize => prize.min), Max: kind.Max(Most)));
        return new()
        {
            description = Enum.Parse<LanguageKey>("BOX_NAME_" + chest.type.ToString().ToUpperInvariant()),
            one = Line(PrizeEntryType.Coin),
            two = Line(PrizeEntryType.Key),
            features =
            [
                .. ranges
                    .Where(static kind => kind.Key is not (PrizeEntryType.Coin or PrizeEntryType.Key))
                    .Select(static kind => new Feature(kind.Key, kind.Value.Min, kind.Value.Max)),
            ],
        };

        XY Line(PrizeEntryType kind) =>
            ranges.TryGetValue(kind, out var range) ? new(ChestsData.GetPrizeEntryTemplate(kind)!.icon, range.Min, range.Max) : default;

        static int Most(PrizeEntry prize) => Math.Max(prize.min, prize.max - 1);
    }
}
