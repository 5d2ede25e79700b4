namespace Service;

/// <summary>A contest that begins anew every week, and how strong the rivals in it are.</summary>
public sealed record Contest
{
    public enum Kind
    {
        /// <summary>The best run of a week among all.</summary>
        board,

        /// <summary>The best run of a week in a small group.</summary>
        honour,

        /// <summary>All runs of some days together.</summary>
        scoring,
    }

    static readonly DateTime monday = new(2025, 12, 29, 0, 0, 0, DateTimeKind.Utc);

    public DayOfWeek weekday { get; init; }
    public int days { get; init; }
    public int rivals { get; init; }

    /// <summary>What the one in the middle reaches, as a part of what the player is expected to.</summary>
    public float share { get; init; }

    /// <summary>How far apart they are.</summary>
    public float spread { get; init; }

    /// <summary>Below 1 scores rise fast at first, as best runs do; 1 is the pace of a sum.</summary>
    public float rise { get; init; }

    internal bool IsSum => rise == 1;

    /// <summary>The number of the week that runs, or ran last.</summary>
    internal int At(DateTime now) => (int)Math.Floor((now - Start(0)).TotalDays / 7);

    internal DateTime Start(int period) => monday.AddDays(((int)weekday + 6) % 7 + 7 * period);

    internal DateTime End(int period) => Start(period).AddDays(days);

    /// <summary>From 0 to 1.</summary>
    internal double Passed(int period, DateTime now) => Math.Clamp((now - Start(period)) / TimeSpan.FromDays(days), 0, 1);
}
