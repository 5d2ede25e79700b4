namespace Laneway;

/// <summary>The player's best run of all among those of the runners whom he meets on his way.</summary>
public sealed class FriendsScrollView : Component
{
    public required RankTable table;

    /// <summary>From 1 for the best.</summary>
    public static int OwnPlace =>
        1 + HighestScoreSystem.Instance.topRuns_AI.Count(static rival => rival.highestScore >= PlayerInfo.Instance.highestScore);

    public void Show()
    {
        List<TopRun> runs = [.. HighestScoreSystem.Instance.topRuns_AI.Select(Copy)];
        runs.Insert(OwnPlace - 1, new() { userId = SecondManager.Instance.userId, highestScore = PlayerInfo.Instance.highestScore });
        for (var i = 0; i < runs.Count; i++)
            runs[i].rank = i + 1;
        table.Fill(runs, []);
    }

    /// <summary>On the ladder of a run he has another place.</summary>
    static TopRun Copy(TopRun rival) =>
        new()
        {
            userId = rival.userId,
            playerName = rival.playerName,
            country = rival.country,
            level = rival.level,
            headId = rival.headId,
            highestScore = rival.highestScore,
        };
}
