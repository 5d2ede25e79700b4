namespace Service;

/// <summary>What a player has reached in one contest, week after week. Weeks without a run are left out.</summary>
sealed class History
{
    /// <summary>Prizes can be collected for so many weeks.</summary>
    const int Kept = 14;

    /// <summary>A first run, for who has none yet.</summary>
    const int Least = 1500;

    /// <summary>So many runs tell what a newcomer can do. Whatever he does afterwards, his rivals do not answer.</summary>
    const int FirstRuns = 2;

    public List<Result> Results { get; init; } = [];

    /// <summary>The week in which the player was here last, and the one whose result he is told in it.</summary>
    public int? Visited { get; set; }
    public int? Told { get; set; }

    public Result? Last => Results.Find(result => result.Period == Told);

    /// <summary>What the player may be expected to reach follows from earlier weeks, so that rivals never answer a good run.</summary>
    public Result In(int period, Contest contest, DateTime now, DateTime born)
    {
        if (Results.Find(result => result.Period == period) is { } known)
            return known;
        Result[] earlier = [.. Results.Where(result => result.Period < period).OrderByDescending(static result => result.Period)];
        if (earlier is [])
        {
            // newcomers' scores rise with the days, sums faster than best runs
            var first = new Result { Period = period, Rise = contest.IsSum ? 1.15 : .85, FirstDay = now.Date };
            first.Expected = FromFirstDay(first, contest, now);
            return first;
        }
        double last = earlier[0].Score, before = earlier[Math.Min(1, earlier.Length - 1)].Score;
        var age = Math.Max(1, (contest.Start(period) - born.Date).Days);
        var expected = Math.Sqrt(last * Math.Max(before, last / 2)) * Math.Sqrt((age + 7d) / age);
        return new() { Period = period, Rise = contest.rise, Expected = Math.Max(expected, Least) };
    }

    public void Add(int score, int period, Contest contest, DateTime now, DateTime born)
    {
        var result = In(period, contest, now, born);
        if (!Results.Contains(result))
            Results.Add(result);
        result.Score = Math.Max(result.Score, score);
        if (result.FirstDay == now.Date && result.Runs++ < FirstRuns)
            result.Expected = FromFirstDay(result, contest, now);
        if (Results.Count > Kept)
            Results.Remove(Results.MinBy(static old => old.Period)!);
    }

    static double FromFirstDay(Result result, Contest contest, DateTime now) =>
        Math.Max(result.Score, Least) * Math.Pow(Math.Max(1, (contest.End(result.Period) - now.Date).Days), result.Rise);

    /// <summary>The last result is told only in the week in which he comes back. True when this is another week than before.</summary>
    public bool Visit(int period)
    {
        if (Visited == period)
            return false;
        var earlier = Results.Where(result => result.Period < period && !result.IsTold).ToArray();
        (Visited, Told) = (period, earlier.MaxBy(static result => result.Period)?.Period);
        foreach (var result in earlier)
            result.IsTold = true;
        return true;
    }
}
