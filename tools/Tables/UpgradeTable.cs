namespace Tables;

/// <summary>Power-ups and consumables.</summary>
static class UpgradeTable
{
    public static void Make(Source source)
    {
        var rows = source.Read<PropType, Upgrade>("upgrades");
        rows.CheckKeys([]);
        foreach (var row in rows)
        {
            row.Check(row.Value.durations is null || row.Value.durations.Length == row.Value.numberOfTiers, "durations", "one for each tier.");
            row.Check(row.Value.pricesRaw is null || row.Value.pricesRaw.Length == row.Value.numberOfTiers, "pricesRaw", "one for each tier.");
        }
        Upgrades.upgrades = rows.ToDictionary();
        Upgrades.Save();
    }
}
