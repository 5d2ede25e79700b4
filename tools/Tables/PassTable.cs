namespace Tables;

/// <summary>The tiers of the season pass.</summary>
static class PassTable
{
    /// <summary>The screen has a place for each, and the last one pays the runner of the season.</summary>
    const int Tiers = 31;
    const int SeasonDays = 28;

    public static void Make(Source source)
    {
        var tiers = source.Read<int, BattlePassItemData>("passTiers");
        tiers.CheckKeys(Enumerable.Range(0, Tiers));
        foreach (var (place, row) in tiers.Index())
        {
            var tier = row.Value;
            row.Check(row.Key == place, "tier", "tiers stand in their order.");
            row.Check(tier.distance > 0, "distance", "it takes tokens.");
            CheckReward(row, "Freereward", tier.Freereward, tier.FreerewardNum);
            row.Check(tier.lockedday >= (place > 0 ? tiers[place - 1].Value.lockedday : 0), "lockedday",
                "it opens no earlier than the tier before it.");
            row.Check(tier.lockedday < SeasonDays, "lockedday", $"a season has {SeasonDays} days.");
        }
        CheckPrize(RewardType.bp_helmet, 20);
        CheckPrize(RewardType.bp_role, 30);

        var loops = source.Read<int, BattlePassItemData_Loop>("passLoops");
        if (loops.Count == 0)
            loops.Miss("tier", "something follows the last tier.");
        foreach (var (place, row) in loops.Index())
        {
            row.Check(row.Key == Tiers + place, "tier", $"it follows the others, as tier {Tiers + place}.");
            row.Check(row.Value.distance > 0, "distance", "it takes tokens.");
            CheckReward(row, "Freereward", row.Value.Freereward, row.Value.FreerewardNum);
            CheckReward(row, "Freereward2", row.Value.Freereward2, row.Value.FreerewardNum2);
        }
        BattlePassItemData.Save(tiers.Select(static row => row.Value with { idx = row.Key }));
        BattlePassItemData_Loop.Save(loops.Select(static row => row.Value with { idx = row.Key }));

        // other screens lead there
        void CheckPrize(RewardType prize, int place)
        {
            foreach (var row in tiers)
                row.Check(row.Value.Freereward == prize == (row.Key == place), "Freereward", $"tier {place}, and no other, pays {prize}.");
        }
    }

    static void CheckReward<T>(Row<int, T> row, string field, RewardType type, int amount) =>
        row.Check(type != RewardType.notset && amount > 0, field, "it pays something.");
}
