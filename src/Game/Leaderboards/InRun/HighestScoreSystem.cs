namespace Laneway;

/// <summary>The ladder of rivals that a run climbs: the next to overtake, one after the other.</summary>
public sealed class HighestScoreSystem : IService
{
    /// <summary>Whoever is nearer than this has as good as been passed.</summary>
    const int minimumInterval = 50;

    /// <summary>Played by the computer; the best come first.</summary>
    public readonly TopRun[] topRuns_AI =
    [
        Rival("Captain Noor", "NL", 2_500_000, 24),
        Rival("Zuri", "NG", 1_800_000, 23),
        Rival("Old Hendrik", "NL", 1_300_000, 22),
        Rival("Mei-Lin", "CN", 950_000, 21),
        Rival("Thiago", "BR", 700_000, 20),
        Rival("Freya", "SE", 520_000, 19),
        Rival("Ravi", "IN", 380_000, 18),
        Rival("Odette", "FR", 280_000, 17),
        Rival("Kasimir", "DE", 205_000, 16),
        Rival("Amara", "NG", 150_000, 15),
        Rival("Jonas", "DE", 110_000, 14),
        Rival("Priya", "IN", 80_000, 13),
        Rival("Lucho", "CO", 58_000, 12),
        Rival("Ines", "IT", 42_000, 11),
        Rival("Bo", "US", 30_000, 10),
        Rival("Saanvi", "IN", 21_000, 9),
        Rival("Emil", "DE", 14_500, 8),
        Rival("Tala", "PH", 10_000, 7),
        Rival("Oskar", "DE", 6_500, 6),
        Rival("Lupe", "MX", 4_000, 5),
        Rival("Sam", "US", 2_200, 4),
        Rival("Nina", "US", 1_000, 3),
    ];

    /// <summary>With the runners of the player's group among them; once built it holds for all runs of this start.</summary>
    readonly List<TopRun> FriendTopRun = [];
    int rankId;

    public HighestScoreSystem()
    {
        var days = Math.Max(0, (World.Current.Clock.UtcNow - PlayerInfo.Instance.firstInstallDate).Days);
        foreach (var (i, rival) in topRuns_AI.Index())
        {
            rival.level = 30 - i;
            rival.highestScore = Best(rival.highestScore, i, days);
        }
        Array.Sort(topRuns_AI, static (one, other) => other.highestScore.CompareTo(one.highestScore));
    }

    /// <summary>
    /// They have run since the player came, each on days of his own; the more they have run, the rarer a new best becomes.
    /// </summary>
    static int Best(int first, int who, int days)
    {
        var runs = days / (3 + 5 * who % 7);
        return (int)(first * Math.Pow(1.06 + .08 * (3 * who % 4), Math.ILogB(runs + 1)));
    }

    /// <summary>Nobody but the computer's runners is on the ladder.</summary>
    public bool isAI { get; private set; } = true;

    /// <summary>The last one passed in this run.</summary>
    public TopRun? lastBeatenTopRun { get; set; }

    IReadOnlyList<TopRun> Ladder => isAI ? topRuns_AI : FriendTopRun;

    /// <summary>A run begins: the lowest of all.</summary>
    public TopRun InitNewTopRun()
    {
        const int Least = 3;
        lastBeatenTopRun = null;
        var group = HornorScore.Instance.toprun;
        isAI = group.Count < Least;
        if (!isAI && FriendTopRun.Count == 0)
        {
            FriendTopRun.AddRange(topRuns_AI);
            FriendTopRun.AddRange(group.Where(static runner => runner is { IsME: false, playerName: not "" }).Select(Rival));
            GroupReply.Order(FriendTopRun, static run => run.highestScore);
        }
        for (var i = 0; i < Ladder.Count; i++)
            Ladder[i].rank = i + 1;
        rankId = Ladder.Count - 1;
        return Ladder[rankId];
    }

    /// <summary>The next one who is ahead; null at the top.</summary>
    public TopRun? NextnewTopRun()
    {
        var score = GameStats.Instance.score;
        PlayerInfo.Instance.transcendByLeadborad = true;
        while (--rankId >= 0)
        {
            var rival = Ladder[rankId];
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
            lastBeatenTopRun = Ladder.FirstOrDefault(rival => rival.highestScore < score);
    }

    static TopRun Rival(string name, string country, int score, int head) =>
        new() { userId = name, playerName = name, country = country, highestScore = score, headId = $"{head}" };

    static TopRun Rival(HornorRankInfo runner) =>
        new()
        {
            userId = runner.userId,
            playerName = runner.playerName,
            country = runner.country,
            highestScore = runner.score,
            headId = runner.headiconID,
            sub = runner.subscription,
            facebookName = runner.facebookName,
            pictureUrl = runner.pictureUrl,
        };
}
