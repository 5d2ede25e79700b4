namespace Laneway;

/// <summary>The player's best run among those that he meets on his way.</summary>
public sealed class HornorFriendsScrollView : Component
{
    const float Patience = 5;

    public required HonourTable table;

    /// <summary>Nobody has answered yet.</summary>
    public required Node No_oline;

    public void Show()
    {
        Node.Active = true;
        var isOnline = HornorScore.Instance.toprun.Count > 0;
        table.Node.Active = isOnline;
        No_oline.Active = !isOnline;
        if (isOnline)
            FillTable();
    }

    /// <summary>The answer may take a moment.</summary>
    public void AskAgain()
    {
        No_oline.Active = false;
        HornorScore.Instance.GetScore();
        StartRoutine(Answered());

        Steps Answered()
        {
            var end = RealTimeTracker.time + Patience;
            yield return Wait.Until(() => HornorScore.Instance.GetServerData || RealTimeTracker.time > end);
            Show();
        }
    }

    public void Hide() => Node.Active = false;

    void FillTable()
    {
        List<HornorRankInfo> toprun =
        [
            .. HighestScoreSystem.Instance.topRuns_AI.Select(static rival => new HornorRankInfo
            {
                playerName = rival.playerName, playerLvl = $"{rival.level}", country = rival.country,
                headiconID = rival.headId, score = rival.highestScore,
            }),
            new() { IsME = true, score = PlayerInfo.Instance.highestScore },
        ];
        GroupReply.Order(toprun);
        table.Fill(toprun, []);
    }
}
