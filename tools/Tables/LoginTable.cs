namespace Tables;

/// <summary>What the first visit of a day pays: in a player's first week, and later.</summary>
static class LoginTable
{
    /// <summary>The popup has a cell for each.</summary>
    const int Days = 7;

    enum Week
    {
        first,
        regular,
    }

    public static void Make(Source source)
    {
        var rows = source.Read<Week, DailyLandingAward>("loginAwards");
        var weeks = rows.ToLookup(static row => row.Key, static row => row.Value);
        foreach (var week in Enum.GetValues<Week>())
            if (weeks[week].Count() != Days)
                rows.Miss("week", $"the {week} week has {weeks[week].Count()} days.");
        foreach (var row in rows.Where(static row => row.Value.type is DailyLandingAward.DailyLandingRewardType.Character))
        {
            var runner = row.Value.characterType;
            row.Check(
                Characters.characterData.GetValueOrDefault(runner)?.unlockType is Characters.UnlockType.sign,
                "characterType",
                $"{runner} is not won by coming back.");
        }
        foreach (var row in rows)
            row.Check(row.Value.IsWhole, "type", $"it does not say which {row.Value.type} or how many.");
        DailyLandingAwards.Take([.. weeks[Week.first]], [.. weeks[Week.regular]]);
        DailyLandingAwards.SaveFile();
    }
}
