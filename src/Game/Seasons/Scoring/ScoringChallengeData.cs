using Service;

namespace Laneway;

/// <summary>The weekend on which every run counts: who takes part, what the places win, and how far the player has come.</summary>
public sealed partial class ScoringChallengeData : IService
{
    /// <summary>Places that are shown.</summary>
    const int Most = 50;

    /// <summary>Seconds for which a list is as good as new.</summary>
    const float Fresh = 60;

    /// <summary>What runs have brought before the game knew of the challenge in which they count.</summary>
    int waiting;
    DateTime waitingSince;
    bool isAsking;
    DateTime end;

    /// <summary>On which the list was asked for last.</summary>
    DateTime day;

    public List<HornorRankInfo> toprun { get; private set; } = [];

    /// <summary>The best places first.</summary>
    public List<RankReward2> topreward { get; private set; } = [];

    /// <summary>An answer was taken; who asks anew clears it.</summary>
    public bool GetServerData { get; set; }

    /// <summary>The player takes part from the next run on: first the game asks for the challenge that is on.</summary>
    public bool pullDataInGameOver { get; set; }
    public float pullLastTime { get; private set; } = float.MinValue;

    /// <summary>What the server counts down to, in UTC: the end of the challenge, or the next one.</summary>
    public DateTime End => end == default ? DateTime.UnixEpoch.AddSeconds((long)current_season + activityTimeAC) : end;

    /// <summary>On which days of the week runs count. Before the first challenge that is known the calendar tells.</summary>
    public (string First, string Last) Days
    {
        get
        {
            var plan = Calendar.Current.Contests[Contest.Kind.scoring];
            var isKnown = current_season != 0;
            var first = isKnown ? DateTime.UnixEpoch.AddSeconds(current_season).DayOfWeek : plan.weekday;
            var days = isKnown ? (int)Math.Ceiling(TimeSpan.FromSeconds(activityTimeAC).TotalDays) : plan.days;
            var last = NameOf((int)first + days - 1);
            // inside a sentence many languages write them small
            var isSmall = char.IsLower(Strings.Culture.DateTimeFormat.DayNames[0][0]);
            return (NameOf((int)first), isSmall ? last.ToLower(Strings.Culture) : last);

            // the names begin with Monday
            static string NameOf(int day) => Strings.Get(LanguageKey.UI_POPUP_ACTIVITY_MONDAY + (day + 6) % 7);
        }
    }

    public HornorRankInfo? Me => toprun.Find(static runner => runner.IsME);

    /// <summary>The list may have changed.</summary>
    public bool NeedPullData => getCurStatus == 2 || RealTimeTracker.time - pullLastTime >= Fresh;

    static PlayerInfo Player => PlayerInfo.Instance;
    static ServeTimeUpdate ServerClock => ServeTimeUpdate.Instance;

    public void GetScore()
    {
        GetServerData = false;
        pullLastTime = RealTimeTracker.time;
        day = World.Current.Clock.UtcNow.Date;
        ScoreRankRequest.Instance.RequestScoringChallengeData(PullGlobalListListener);
    }

    /// <summary>Asks once a day while the next one may have begun.</summary>
    public void LookForNext()
    {
        if (IsBetween && day != World.Current.Clock.UtcNow.Date)
            GetScore();
    }

    /// <summary>A run is over: it counts while the challenge is on. Its score waits until the game knows of one.</summary>
    public void Submit(int score)
    {
        if (score == 0 || current_season == 0 && !pullDataInGameOver && waiting == 0)
            return;
        ServerClock.RequestServerTime();
        if (waiting == 0 && IsOn && !pullDataInGameOver)
        {
            Add(score);
            return;
        }
        // who took part once does so again, as soon as the next one has begun
        if (waiting == 0)
            waitingSince = World.Current.Clock.UtcNow;
        waiting += score;
        pullDataInGameOver = false;
        GetScore();
    }

    /// <summary>A run was cut off while the challenge was on: its points go up with those of the next one.</summary>
    public static void Keep(int score) => Player.MyScoringChallengeScore += score;

    void AddWaiting()
    {
        if (waiting > 0 && IsOn && waitingSince >= DateTime.UnixEpoch.AddSeconds(current_season))
            Add(waiting);
        waiting = 0;
    }

    /// <summary>His rivals have run on meanwhile, too.</summary>
    void Add(int score)
    {
        Player.MyScoringChallengeScore += score;
        Push(GetScore);
    }

    void Push(Action? then = null) =>
        ScoreRankRequest.Instance.UploadScoringChallengeScore(Player.MyScoringChallengeScore, (code, _) =>
        {
            if (code == 1)
                then?.Invoke();
        });

    /// <summary>The player's place, from 1 on; 0 without one. The last one known is shown while the list is on its way.</summary>
    public int getMyRank()
    {
        if (toprun.Count == 0)
        {
            if (!Prefs.Has(Place))
                return 0;
            if (!isAsking)
                GetScore();
            isAsking = true;
            return Prefs.Get(Place, 0);
        }
        OrderTopRun();
        var place = toprun.FindIndex(static runner => runner.IsME) + 1;
        if (place > 0)
            Prefs.Set(Place, place);
        return place;
    }

    void OrderTopRun()
    {
        Me?.score = Player.MyScoringChallengeScore;
        GroupReply.Order(toprun);
    }
}
