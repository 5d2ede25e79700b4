using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The player's group in the season of honours: who runs in it, and how his best run of the season gets there.</summary>
public sealed partial class HornorScore : IService
{
    /// <summary>Seconds for which a group is as good as new.</summary>
    const float Fresh = 60;

    Routine? pulling;
    float takenAt;

    /// <summary>The best run since the last answer, as long as it may belong to a season that the game does not know yet.</summary>
    int unassigned;

    /// <summary>Runs out with the season, in UTC.</summary>
    DateTime end;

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

    /// <summary>Takes the first good answer; one that lacks anything changes nothing.</summary>
    public void PullGlobalListListener(int code, JsonNode? data)
    {
        if (code != 1 || GetServerData)
            return;
        try
        {
            Take(data as JsonObject ?? throw new FormatException("The answer is no record."));
            (GetServerData, takenAt) = (true, RealTimeTracker.time);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            World.Current.Log.Warn("No group of this season: " + fault.Message);
        }
    }

    void Take(JsonObject data)
    {
        var (runners, rewards) = (GroupReply.Runners(data, leastScore: 1), GroupReply.List(data, "reward").Select(Reward).ToList());
        var (seconds, season) = (GroupReply.Needed(data, "left_seconds"), GroupReply.Needed(data, "current_season"));
        end = seconds > 0 ? Now.AddSeconds(seconds) : default;
        current_season = season;
        unassigned = 0;
        if (runners.Count > 0)
            toprun = runners;
        if (rewards.Count > 0)
            topreward = rewards;
        if (runners.Count > 0 && Me is { } me)
            Compare(me);
    }

    static RankReward Reward(JsonObject band)
    {
        var (min, max) = (GroupReply.Number(band, "rs_lower"), GroupReply.Number(band, "rs_ceil"));
        if (band["goods"] is not JsonArray { Count: > 0 } goods || goods[0] is not JsonObject first || !first.ContainsKey("goods_num"))
            return new(min, max, 0, 0);
        var amount = GroupReply.Number(first, "goods_num");
        return GroupReply.Number(first, "goods_type", missing: 1) == 1 ? new(min, max, amount, -1) : new(min, max, -1, amount);
    }

    /// <summary>The better of two results holds: a push may have been lost on its way, or come from another computer.</summary>
    void Compare(HornorRankInfo me)
    {
        Player.LastSeasonSocre = me.last_season_score;
        if (me.score < Player.CurHornorScore)
            Push(Player.CurHornorScore);
        else
            Player.CurHornorScore = me.score;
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
        if (!NeedPullData)
            return;
        GetServerData = false;
        GetScore();
    }

    void Push(int score)
    {
        ScoreRankRequest.Instance.UploadHornorScore(score, null);
        SetMyRankScore(score);
        ServerManager.Instance.OnScoreChange();
    }

    public void SetMyRankScore(int score) => Me?.score = score;

    /// <summary>The whole group, the best first.</summary>
    public void OrderTopRun()
    {
        SetMyRankScore(Player.CurHornorScore);
        GroupReply.Order(toprun);
    }
}
