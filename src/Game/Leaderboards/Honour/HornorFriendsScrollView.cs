namespace Laneway;

/// <summary>The player's best run among those that he meets on his way.</summary>
public sealed class HornorFriendsScrollView : Component
{
    const float Patience = 5;

    /// <summary>Most answers are there before anybody could read that there is none.</summary>
    const float Silence = .4f;

    public required HonourTable table;

    /// <summary>Nobody has answered yet.</summary>
    public required Node No_oline;

    static HornorScore Honour => HornorScore.Instance;

    public void Show() => Show(Silence);

    public void AskAgain()
    {
        Honour.GetScore();
        Show(Patience);
    }

    void Show(float patience)
    {
        Node.Active = true;
        StopRoutines();
        StartRoutine(Fill(patience));
    }

    /// <summary>An answer counts whenever it comes, also one without anybody in the group.</summary>
    Steps Fill(float patience)
    {
        var end = RealTimeTracker.time + patience;
        while (!Honour.GetServerData && Honour.toprun.Count == 0)
        {
            table.Node.Active = false;
            No_oline.Active = RealTimeTracker.time > end;
            yield return Wait.Frame;
        }
        No_oline.Active = false;
        table.Node.Active = true;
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
