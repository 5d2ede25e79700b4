namespace Service;

/// <summary>Something that lasts some days.</summary>
public record Dated
{
    public Since since { get; init; }

    /// <summary>1 is the day from which the others are counted.</summary>
    public int firstDay { get; init; }
    public int days { get; init; }

    internal Span From(DateTime first) => new(first.AddDays(firstDay - 1), first.AddDays(firstDay - 1 + days));

    /// <summary>The span that began last for this player, with the season that it belongs to; 0 for what comes once.</summary>
    internal (Span Span, int Season) Last(DateTime now, DateTime born)
    {
        if (since == Since.profile)
            return (From(born), 0);
        var season = SeasonDates.At(now);
        var span = From(SeasonDates.Start(season));
        return span.Start <= now ? (span, season) : (From(SeasonDates.Start(season - 1)), season - 1);
    }
}
