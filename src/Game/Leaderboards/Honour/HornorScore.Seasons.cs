namespace Laneway;

/// <summary>What a season leaves behind: a level of honour, and a reward that is paid once.</summary>
public sealed partial class HornorScore
{
    const string Due = "HasHornorRankReward";

    /// <summary>The level whose reward can be taken until the next season is known; 0 for none.</summary>
    const string Waiting = "HornorRankWaiting";

    /// <summary>0 before the first one.</summary>
    public int current_season
    {
        get => Prefs.Get("current_season", 0);
        set
        {
            var old = current_season;
            if (value <= 0 || value == old)
                return;
            // a clock that is set back brings no reward
            if (old != 0 && value > old)
            {
                last_season = old;
                Prefs.Set(Due + value, 1);
            }
            if (old != 0)
            {
                Player.CurHornorScore = unassigned;
                Prefs.Set("UpRankPersonCount", 0);
            }
            Prefs.Set("current_season", value);
        }
    }

    /// <summary>-1 during the first one.</summary>
    public int last_season
    {
        get => Prefs.Get("last_season", -1);
        private set
        {
            Prefs.Set("last_season", value);
            Prefs.Set(Due + current_season, 1);
        }
    }

    /// <summary>The last season still owes the player something.</summary>
    public bool IsHasHornorRankReward() =>
        last_season != -1
        && Player.LastSeasonSocre > 0
        && GetLastSeasonReward() is not null
        && Prefs.Get(Due + current_season, 0) == 1
        && Player.PaidHonourSeason != current_season;

    void SetHornorRankReward()
    {
        Prefs.Set(Due + last_season, 0);
        Prefs.Set(Due + current_season, 0);
    }

    /// <summary>The level for a score of the last season, -1 for none. The champion is named by the server, not by his score.</summary>
    public int GetLastSeasonHornor(int score)
    {
        for (var band = 1; band < topreward.Count - 1; band++)
            if (topreward[band].min <= score)
                return band + 1;
        return -1;
    }

    public int GetLastSeasonHornor(HornorRankInfo runner) => runner.IsChampion ? 1 : GetLastSeasonHornor(runner.last_season_score);

    /// <summary>The player's own, -1 for none.</summary>
    public int GetMyLastSeasonHornor() => Me is { } me ? GetLastSeasonHornor(me) : -1;

    public RankReward? GetLastSeasonReward() =>
        GetMyLastSeasonHornor() is > 0 and var level ? topreward.ElementAtOrDefault(level - 1) : null;

    /// <summary>Another season comes, and nobody has taken the reward that could be taken in this one.</summary>
    void PayReached()
    {
        var level = Prefs.Get(Waiting, 0);
        if (level <= 0 || topreward.ElementAtOrDefault(level - 1) is not { } band)
            return;
        Player.PaidHonourSeason = current_season;
        Honour(level);
        Unclaimed.Pay(LanguageKey.UI_LAB_RANK_CAPITAL, [band.Gain]);
    }

    /// <summary>Pays the last season with its medal; null when it owes nothing.</summary>
    public (RewardType Type, int Amount)? Pay()
    {
        if (!IsHasHornorRankReward())
            return null;
        var level = GetMyLastSeasonHornor();
        var gain = GetLastSeasonReward()!.Gain;
        Player.PaidHonourSeason = current_season;
        SetHornorRankReward();
        Prefs.Set(Waiting, 0);
        Honour(level);
        FreeRewardManager.PayReward(gain.Type, gain.Amount, "rank");
        Player.SaveIfDirty();
        return gain;
    }

    static void Honour(int level)
    {
        Player.AddMedal(level);
        var deed = level switch
        {
            1 => TaskTarget.ChampionRankCount,
            2 => TaskTarget.DiamondRankCount,
            3 => TaskTarget.GoldenRankCount,
            _ => TaskTarget.none,
        };
        if (deed != TaskTarget.none)
            TasksManager.Instance.PlayerDidThis(deed, 1);
    }
}
