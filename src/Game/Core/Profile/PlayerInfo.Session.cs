namespace Laneway;

/// <summary>What screens share while the game runs, and small values that lie with the preferences.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>The level-up popup shows; the score counter is silent.</summary>
    public bool leveluping { get; set; }

    /// <summary>Something else than a run has raised the level.</summary>
    public bool hadLevelupChest { get; set; }

    /// <summary>The run's end has raised the level.</summary>
    public bool isGameOverToUpLevel { get; set; }

    public bool lastScreenIsGameOver { get; set; }

    /// <summary>The activity of the weekday has sent the player to characters or boards.</summary>
    public bool showActivityOpen { get; set; }

    /// <summary>The honour score of the last season.</summary>
    public int LastSeasonSocre { get; set; }

    /// <summary>The last known places on the boards of this week, or -1.</summary>
    public int GlobalRank => ServerManager.Instance.RankID_Week.Value;
    public int VipRank => ServerManager.Instance.RankID_VIP.Value;

    public int istodayshowchallenge { get => Prefs.Get("istodayshowchallenge", 0); set => Prefs.Set("istodayshowchallenge", value); }

    public int istodayClickChallengeActive
    {
        get => Prefs.Get("istodayClickChallengeActive", 0);
        set => Prefs.Set("istodayClickChallengeActive", value);
    }

    /// <summary>The honour score of this season.</summary>
    public int CurHornorScore { get => Prefs.Get("hornorScore", 0); set => Prefs.Set("hornorScore", value); }

    public int MyScoringChallengeScore
    {
        get => Prefs.Get("MyScoringChallengeScore", 0);
        set => Prefs.Set("MyScoringChallengeScore", value);
    }

    /// <summary>The bonds between characters are known.</summary>
    public bool EntanglementIsAlreadyTeached
    {
        get => Prefs.Get("EntanglementIsAlreadyTeached", 0) != 0;
        set => Prefs.Set("EntanglementIsAlreadyTeached", value ? 1 : 0);
    }
}
