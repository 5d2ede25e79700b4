using System.Globalization;

namespace Laneway;

/// <summary>The player's group in the season of honours: who runs in it, and how his best run of the season gets there.</summary>
public sealed partial class HornorScore : IService
{
    /// <summary>Seconds for which a group is as good as new.</summary>
    const float Fresh = 60;
    const string EndKey = "season_end";

    Routine? pulling;
    float takenAt;

    /// <summary>The best run since the last answer, as long as it may belong to a season that the game does not know yet.</summary>
    int unassigned;

    /// <summary>Runs out with the season, in UTC. A new game knows by it that there is another one.</summary>
    DateTime end =
        DateTime.TryParse(Prefs.Get(EndKey, ""), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var known)
            ? known
            : default;

    /// <summary>The group, in the order of the answer until a list sorts it. It stays when a later answer fails.</summary>
    public List<HornorRankInfo> toprun { get; private set; } = [];

    /// <summary>What each level takes and pays, the champion's first.</summary>
    public List<RankReward> topreward { get; private set; } = [];

    /// <summary>An answer was taken; who asks anew clears it.</summary>
    public bool GetServerData { get; set; }

    /// <summary>The first run of this start is over: from now on the game asks for the group by itself, once.</summary>
    public bool IsGameovered
    {
        get;
        set
        {
            if (value && !field)
                pulling = World.Current.StartRoutine(PullByItself());
            field = value;
        }
    }

    /// <summary>Seconds until the season ends; 0 when nobody has told.</summary>
    public int left_seconds => end == default ? 0 : (int)Math.Max(0, (end - Now).TotalSeconds);

    /// <summary>The season has ended: there are other rivals, and perhaps a reward.</summary>
    public bool NeedPullData => end != default && end <= Now;

    /// <summary>There is no need to ask again.</summary>
    public bool IsFresh => GetServerData && !NeedPullData && RealTimeTracker.time - takenAt <= Fresh;

    /// <summary>The player in his group.</summary>
    public HornorRankInfo? Me => toprun.Find(static runner => runner.IsME);

    static DateTime Now => World.Current.Clock.UtcNow;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The screen does it from now on.</summary>
    public void StopPulling() => pulling?.Stop();

    Steps PullByItself()
    {
        for (var MaxInterval = 5f; !GetServerData; MaxInterval *= 2)
        {
            var age = MaxInterval;
            yield return Wait.Until(() => RealTimeTracker.time > age);
            if (SecondManager.Instance.localuuid == "")
                continue;
            GetScore();
            yield break;
        }
    }

    /// <summary>Asks for the group.</summary>
    public void GetScore() => ScoreRankRequest.Instance.RequestGroupCompeteData(PullGlobalListListener);

    /// <summary>
    /// Asks when the season that was known is over, and in a new game while a reward waits: the menu tells of it when the group is known.
    /// </summary>
    public void LookForReward()
    {
        if (!NeedPullData && (toprun.Count > 0 || Prefs.Get(Waiting, 0) == 0))
            return;
        GetServerData = false;
        GetScore();
    }

    /// <summary>A run is over. The best one of a season counts.</summary>
    public void Submit(int score)
    {
        if (left_seconds == 0)
            unassigned = Math.Max(unassigned, score);
        if (Player.CurHornorScore < score)
        {
            Player.CurHornorScore = score;
            Push(score);
        }
        LookForReward();
    }

    void Push(int score)
    {
        ScoreRankRequest.Instance.UploadHornorScore(score, null);
        SetMyRankScore(score);
        ServerManager.Instance.OnScoreChange();
    }

    public void SetMyRankScore(int score) => Me?.score = score;

    /// <summary>The player's place in the list, from 0 on; -1 when he is not in it.</summary>
    public int GetMeIndex() => toprun.FindIndex(static runner => runner.IsME);

    /// <summary>The whole group, the best first.</summary>
    public void OrderTopRun()
    {
        SetMyRankScore(Player.CurHornorScore);
        GroupReply.Order(toprun);
    }
}
