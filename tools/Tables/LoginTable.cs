namespace Tables;

/// <summary>What the first visit of a day pays: in a player's first week, and later.</summary>
static class LoginTable
{
    enum Week
    {
        first,
        regular,
    }

    public static void Make(Source source)
    {
        var rows = source.Read<Week, DailyLandingAward>("loginAwards");
        var weeks = rows.ToLookup(static row => row.Key, static row => row.Value);
        rows[^1].Check(weeks[Week.first].Count() == weeks[Week.regular].Count(), "week", "both weeks have as many days.");
        DailyLandingAwards.Take([.. weeks[Week.first]], [.. weeks[Week.regular]]);
        DailyLandingAwards.SaveFile();
    }
}
