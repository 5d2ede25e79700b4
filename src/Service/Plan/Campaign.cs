namespace Service;

/// <summary>A pack or a collection that the game offers for some days.</summary>
public sealed record Campaign : Dated
{
    /// <summary>By it the game remembers that a pack was bought; 0 where it sells several packs, which have numbers of their own.</summary>
    public int cgid { get; init; }

    /// <summary>It can be bought once in each season, not once for ever.</summary>
    public bool again { get; init; }

    /// <summary>Players hear nothing of it before this day of their own.</summary>
    public int minDay { get; init; }

    /// <summary>It comes in one of so many seasons; 0 is every season.</summary>
    public int every { get; init; }

    /// <summary>How many seasons after the first one it began.</summary>
    public int turn { get; init; }

    internal int Number(int season) => again ? cgid + 1000 * season : cgid;

    internal bool IsOn(DateTime now, DateTime born, out Span span, out int season)
    {
        (span, season) = Last(now, born);
        return span.Has(now) && (now - born).Days + 1 >= minDay && (every == 0 || (season - SeasonDates.First - turn) % every == 0);
    }
}
