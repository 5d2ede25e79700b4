namespace Tables;

/// <summary>The holiday packs, which players take one after another.</summary>
static class HolidayTable
{
    /// <summary>Five come once, six take turns.</summary>
    const int Packs = 11;

    public static void Make(Source source)
    {
        var rows = source.Read<int, ChristmasPackReward>("holidayPacks");
        rows.CheckKeys(Enumerable.Range(1, Packs));
        foreach (var (place, row) in rows.Index())
        {
            row.Check(row.Key == place + 1, "pack", "packs stand in their order.");
            foreach (var (type, amount) in row.Value.Rewards)
                row.Check(type != RewardType.notset && amount > 0, "Reward1", "every reward is something, and some of it.");
        }
        ChristmasPackReward.Save(rows.Select(static row => row.Value));
    }
}
