namespace Laneway;

/// <summary>Writes the statistics of a run that has ended. The run itself ends in <see cref="Die"/>.</summary>
public sealed partial class Game
{
    const int RecordedRuns = 500;

    /// <summary>Keeps a record of what was done in a run that has ended.</summary>
    /// <param name="isleavingOK">The player gave it up.</param>
    public void NormalPlayerRunDuration(bool isleavingOK)
    {
        var isEvent = CrazyRunner.Instance.InCrazyRunnerGame;
        if (stats.score switch { > 1999999 => "200w", > 999999 => "100w", > 799999 => "80w", > 499999 => "50w", _ => null } is { } bucket)
            VantuApp.Instance.Statistics3("daily_highscore_" + bucket);
        if (TeamWorkData.InTeamWorkGame)
            Record("Runners_team_play_times", StatisticsEventOne.data_run_team, isleavingOK);
        else if (isEvent)
            Record("Runners_crazy_play_times", StatisticsEventOne.data_run_crazy, isleavingOK);
        else if (Record("Runners_play_times", StatisticsEventOne.data_run_main, isleavingOK) is var run and (10 or 20 or 50))
            VantuApp.Instance.Statistics3($"run_times_{run}");
    }

    /// <summary>The number of the run; 0 when there are enough records.</summary>
    int Record(string counter, StatisticsEventOne kind, bool isLeaving)
    {
        var run = Prefs.Get(counter, 1);
        if (run > RecordedRuns)
            return 0;
        Prefs.Set(counter, run + 1);
        (string Label, int Value)[] record =
        [
            ("count", run),
            ("longest", (int)(stats.meters * distancePerMeter)),
            ("score", stats.score),
            ("coins", stats.coins),
            ("time", (int)GetDuration()),
            ("headstart", stats.headstartUseInGame),
            ("helmets", stats.helmets),
            ("scorebooster", stats.scoreboosterUseInGame),
            ("pause", stats.pauseUseInGame),
            ("adsaveme", stats.adsavemeUseInGame),
            ("gemssaveme", stats.gemssavemeUseInGame),
            .. kind == StatisticsEventOne.data_run_main
                ? [("sceneryview", stats.sceneryViewInGame), ("sceneryenter", stats.sceneryEnterInGame)]
                : Array.Empty<(string, int)>(),
            ("giveup", isLeaving ? 1 : 0),
        ];
        VantuApp.Instance.Statistics3(kind, string.Join(',', record.Select(static entry => $"{entry.Label},{entry.Value}")));
        return run;
    }

    /// <summary>Reports how long a new player's run was.</summary>
    public void NewPlayerRunDuration()
    {
        var bucket = GetDuration() switch
        {
            <= 30 => "0_30s",
            <= 60 => "30_60s",
            <= 90 => "60_90s",
            <= 120 => "90_120s",
            <= 180 => "120_180s",
            <= 240 => "180_240s",
            <= 300 => "240_300s",
            _ => "300s_",
        };
        VantuApp.Instance.Statistics2("pass_" + bucket, 0, null);
    }
}
