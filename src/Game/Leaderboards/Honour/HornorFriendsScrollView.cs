namespace Laneway;

/// <summary>The player's best run among those that he meets on his way.</summary>
public sealed class HornorFriendsScrollView : Component
{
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
