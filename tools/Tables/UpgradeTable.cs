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
            var tiers = row.Value.numberOfTiers;
            var durations = row.Value.durations;
            var prices = row.Value.pricesRaw;
            row.Check(row.Value.name is not LanguageKey.NULL, "name", "players read it.");
            row.Check(tiers > 0, "numberOfTiers", "there is at least one.");
            row.Check(durations is null || durations.Length == tiers, "durations", "one for each tier.");
            row.Check(prices is null || prices.Length == tiers, "pricesRaw", "one for each tier.");
        }
        Upgrades.upgrades = rows.ToDictionary();
        Upgrades.Save();
    }
}
