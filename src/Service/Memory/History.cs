namespace Service;

/// <summary>What a player has reached in one contest, week after week.</summary>
sealed class History
{
    /// <summary>Prizes can be collected for so many weeks.</summary>
    const int Kept = 14;

    /// <summary>A week of few and short runs.</summary>
    const int Least = 1500;

    /// <summary>A newcomer's first run, less its lesson. Who is better wins his first week.</summary>
    const int Newcomer = 5000;

    public List<Result> Results { get; init; } = [];

    /// <summary>The week in which the player was here last, and the one whose result he is told in it.</summary>
    public int? Visited { get; set; }
    public int? Told { get; set; }

    public int Best => Results.Count == 0 ? 0 : Results.Max(static result => result.Score);

    public Result? Last => Results.Find(result => result.Period == Told);

    /// <summary>
    /// What the player may be expected to reach is settled when he looks for the first time, or runs: rivals whom he has seen never answer
    /// his runs.
    /// </summary>
    /// <param name="best">His best run so far, whatever it counted for.</param>
    public Result In(int period, Contest contest, DateTime now, DateTime born, int best)
    {
        if (Results.Find(result => result.Period == period) is { } known)
            return known;
        Result[] earlier = [.. Ran(period).OrderByDescending(static result => result.Period)];
        var result = earlier is [var last, ..]
            ? new Result { Period = period, Rise = contest.rise, Expected = After(last.Score, earlier.ElementAtOrDefault(1)?.Score) }
            : First(period, contest, now, best);
        Results.Add(result);
        if (Results.Count > Kept)
            Results.Remove(Results.MinBy(static old => old.Period)!);
        return result;

        double After(double last, double? before)
        {
            var age = Math.Max(1, (contest.Start(period) - born.Date).Days);
            return Math.Max(Least, Math.Sqrt(last * Math.Max(before ?? last, last / 2)) * Math.Sqrt((age + 7d) / age));
        }
    }

    /// <summary>Newcomers' scores rise with the days, sums faster than best runs.</summary>
    static Result First(int period, Contest contest, DateTime now, int best)
    {
        var rise = contest.IsSum ? 1.15 : .85;
        var days = Math.Max(1, (contest.End(period) - now.Date).Days);
        return new() { Period = period, Rise = rise, Expected = Math.Max(best, Newcomer) * Math.Pow(days, rise) };
    }

    /// <summary>The last result is told only in the week in which he comes back. True when this is another week than before.</summary>
    public bool Visit(int period)
    {
        if (Visited == period)
            return false;
        var earlier = Ran(period).Where(static result => !result.IsTold).ToArray();
        Visited = period;
        Told = earlier.MaxBy(static result => result.Period)?.Period;
        foreach (var result in earlier)
            result.IsTold = true;
        return true;
    }

    /// <summary>Earlier weeks in which he took part.</summary>
    IEnumerable<Result> Ran(int period) => Results.Where(result => result.Period < period && result.Score > 0);
}
