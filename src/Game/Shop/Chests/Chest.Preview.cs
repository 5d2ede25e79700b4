namespace Laneway;

public sealed partial record Chest
{
    /// <summary>
    /// What may be in it, each kind of prize with its smallest and largest amount, and how many of such chests hold it. The likeliest
    /// first.
    /// </summary>
    public (PrizeEntry Prize, float Share)[] Preview()
    {
        // the largest amount is never drawn, unless it is also the smallest
        var entries = PrizeEntryses.Take(entryCount).SelectMany(static (pool, number) =>
        {
            var all = pool.prizeEntries.Sum(static entry => entry.weight);
            return pool.prizeEntries
                .Select(static entry => PrizeEntryPool.Substitute(entry))
                .Select(entry => (number, Share: entry.weight / all, entry.itemType, entry.min, Max: Math.Max(entry.min, entry.max - 1)));
        });
        return
        [
            .. entries
                .GroupBy(static entry => entry.itemType)
                .Select(static kind => (
                    new PrizeEntry(kind.Key, 1, kind.Min(static entry => entry.min), kind.Max(static entry => entry.Max)),
                    1 - kind.GroupBy(static entry => entry.number)
                        .Aggregate(1f, static (none, pool) => none * (1 - pool.Sum(static entry => entry.Share)))))
                .OrderByDescending(static prize => prize.Item2),
        ];
    }
}
