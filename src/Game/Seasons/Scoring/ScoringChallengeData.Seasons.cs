namespace Laneway;

/// <summary>Each challenge is called by its start, in seconds since 1970. What it has brought is paid when the next one begins.</summary>
public sealed partial class ScoringChallengeData
{
    const string Due = "HasReward_SC";

    /// <summary>The place whose prize can be taken until the next challenge is known; 0 for none.</summary>
    const string Waiting = "RewardWaiting_SC";

    /// <summary>The last one known in this challenge.</summary>
    const string Place = "scoringMyRank";

    /// <summary>0 before the first one.</summary>
    public int current_season
    {
        get => Prefs.Get("current_season_SC", 0);
        private set
        {
            var old = current_season;
            if (value <= 0 || value == old)
                return;
            // a clock that is set back brings no reward
            if (old != 0 && value > old)
            {
                last_season = old;
                Prefs.Set(Due + value, 2);
            }
            Player.MyScoringChallengeScore = 0;
            Prefs.Delete(Place);
            Prefs.Set("current_season_SC", value);
            // or points of the last one would count in this one
            Player.SaveIfDirty();
        }
    }

    /// <summary>-1 during the first one.</summary>
    public int last_season
    {
        get => Prefs.Get("last_season_SC", -1);
        private set
        {
            Prefs.Set("last_season_SC", value);
            Prefs.Set(Due + value, 1);
        }
    }

    /// <summary>For so many seconds runs count.</summary>
    public int activityTimeAC { get => Prefs.Get("activityTimeAC", -1); private set => Prefs.Set("activityTimeAC", value); }

    /// <summary>After so many times that time it is over for good.</summary>
    public int RewardTimeMultiple { get => Prefs.Get("RewardTimeMultiple", 2); private set => Prefs.Set("RewardTimeMultiple", value); }

    /// <summary>Seconds since its start; below 0 when the server's time is not known.</summary>
    long Age => ServerClock.ServerTimeValid() ? ServerClock.ServerTime - current_season : -1;

    public bool IsOn => current_season != 0 && Age is >= 0 and var age && age <= activityTimeAC;

    /// <summary>The last one that is known is over: the next one may have begun.</summary>
    public bool IsBetween => current_season != 0 && !IsOn && getCurStatus != 0;

    /// <summary>0: nothing to show. 1: nothing known that runs. 2: it is over, or a reward waits. 3: runs count.</summary>
    public int getCurStatus
    {
        get
        {
            if (!ServerClock.ServerTimeValid()
                || Player.amountOfLevel < ScoringChallengeScreen.LeastLevel
                || Player.tutorialStep < TutorialStep.FirstTaskComplete)
                return 0;
            var age = Age;
            var length = (long)activityTimeAC;
            return current_season == 0 || age > length * RewardTimeMultiple ? 1
                : age > length && age < length * RewardTimeMultiple ? 2
                : age >= length || age <= 0 ? 0
                : HasReward ? 2
                : 3;
        }
    }

    /// <summary>A new challenge may have begun, or the last one is to be looked at.</summary>
    public bool IsWorthALook => getCurStatus is 1 or 2;

    /// <summary>The last challenge still owes the player something.</summary>
    public bool HasReward =>
        last_season != -1 && current_season != 0 && Prefs.Get(Due + last_season, -1) == 1 && Player.PaidScoringSeason != last_season
        && GetMyLastSeasonRank() > 0;

    /// <summary>-1 for none.</summary>
    public int GetMyLastSeasonRank() => Me?.last_season_rank ?? -1;

    public int GetMyLastSeasonScore() => Me?.last_season_score ?? -1;

    /// <summary>What a place wins; nothing is possible, too.</summary>
    public (RewardType Type, int Amount)[] PrizeOf(int place) =>
        topreward.Find(band => band.max <= place && place <= band.min)?.rewardcells ?? [];

    /// <summary>Another challenge comes, and nobody has taken the prize that could be taken in this one.</summary>
    void PayReached()
    {
        if (Prefs.Get(Waiting, 0) is not (> 0 and var place))
            return;
        Player.PaidScoringSeason = last_season;
        Unclaimed.Pay(LanguageKey.CHALLENGE_TITLE, PrizeOf(place));
    }

    /// <summary>Pays the last challenge, once; empty when its place wins nothing.</summary>
    public (RewardType Type, int Amount)[] Pay()
    {
        if (!HasReward)
            return [];
        var prize = PrizeOf(GetMyLastSeasonRank());
        Player.PaidScoringSeason = last_season;
        Prefs.Set(Due + last_season, 0);
        Prefs.Set(Waiting, 0);
        FreeRewardManager.GetAwards("challenge", prize);
        Player.SaveIfDirty();
        return prize;
    }
}
