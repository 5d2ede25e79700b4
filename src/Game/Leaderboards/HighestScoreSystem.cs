namespace Laneway;

/// <summary>The ladder of rivals that a run climbs: the next to overtake, one after the other.</summary>
public sealed class HighestScoreSystem : IService
{
    /// <summary>Whoever is nearer than this has as good as been passed.</summary>
    const int minimumInterval = 50;

    /// <summary>Played by the computer; the best come first.</summary>
    static readonly TopRun[] topRuns_AI =
    [
        new("Captain Noor", 2_500_000, 24),
        new("Zuri", 1_800_000, 23),
        new("Old Hendrik", 1_300_000, 22),
        new("Mei-Lin", 950_000, 21),
        new("Thiago", 700_000, 20),
        new("Freya", 520_000, 19),
        new("Ravi", 380_000, 18),
        new("Odette", 280_000, 17),
        new("Kasimir", 205_000, 16),
        new("Amara", 150_000, 15),
        new("Jonas", 110_000, 14),
        new("Priya", 80_000, 13),
        new("Lucho", 58_000, 12),
        new("Ines", 42_000, 11),
        new("Bo", 30_000, 10),
        new("Saanvi", 21_000, 9),
        new("Emil", 14_500, 8),
        new("Tala", 10_000, 7),
        new("Oskar", 6_500, 6),
        new("Lupe", 4_000, 5),
        new("Sam", 2_200, 4),
        new("Nina", 1_000, 3),
    ];

    int rankId;

    /// <summary>The last one passed in this run.</summary>
    public TopRun? lastBeatenTopRun { get; set; }

    /// <summary>A run begins: the lowest of all.</summary>
    public TopRun InitNewTopRun()
    {
        lastBeatenTopRun = null;
        return topRuns_AI[rankId = topRuns_AI.Length - 1];
    }

    /// <summary>The next one who is ahead; null at the top.</summary>
    public TopRun? NextnewTopRun()
    {
        var score = GameStats.Instance.score;
        while (--rankId >= 0)
        {
            var rival = topRuns_AI[rankId];
            if (rival.highestScore >= score + minimumInterval)
                return rival;
            if (rival.highestScore < score)
                lastBeatenTopRun = rival;
        }
        return null;
    }

    /// <summary>The run is over: remembers the best rival that it has passed.</summary>
    public void End(int score)
    {
        if (lastBeatenTopRun is not null)
            lastBeatenTopRun = topRuns_AI.First(rival => rival.highestScore < score);
    }

    /// <summary>From 1 for the best.</summary>
    public int RankOf(TopRun rival) => Array.IndexOf(topRuns_AI, rival) + 1;
}
