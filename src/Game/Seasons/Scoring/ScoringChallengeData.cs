using System.Text.Json.Nodes;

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
    bool isAsking;

    public List<HornorRankInfo> toprun { get; private set; } = [];

    /// <summary>The best places first.</summary>
    public List<RankReward2> topreward { get; private set; } = [];

    /// <summary>An answer was taken; who asks anew clears it.</summary>
    public bool GetServerData { get; set; }

    /// <summary>The player takes part from the next run on: first the game asks for the challenge that is on.</summary>
    public bool pullDataInGameOver { get; set; }
    public float pullLastTime { get; private set; } = float.MinValue;

    public HornorRankInfo? Me => toprun.Find(static runner => runner.IsME);

    /// <summary>The list may have changed.</summary>
    public bool NeedPullData => getCurStatus() == 2 || RealTimeTracker.time - pullLastTime >= Fresh;

    static PlayerInfo Player => PlayerInfo.Instance;
    static ServeTimeUpdate ServerClock => ServeTimeUpdate.Instance;

    public void GetScore()
    {
        (GetServerData, pullLastTime) = (false, RealTimeTracker.time);
        ScoreRankRequest.Instance.RequestScoringChallengeData(PullGlobalListListener);
    }

    /// <summary>Takes one answer for each question; one that lacks anything changes nothing.</summary>
    public void PullGlobalListListener(int code, JsonNode? data)
    {
        if (code != 1 || GetServerData)
            return;
        try
        {
            Take(data as JsonObject ?? throw new FormatException("The answer is no record."));
            GetServerData = true;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            World.Current.Log.Warn("No scoring challenge: " + fault.Message);
        }
    }

    void Take(JsonObject data)
    {
        var (runners, rewards) = (GroupReply.Runners(data, leastScore: 0), GroupReply.List(data, "reward").Select(Reward).ToList());
        var (start, length) = (GroupReply.Needed(data, "start_timestamp"), GroupReply.Needed(data, "activity_time"));
        var multiple = GroupReply.Number(data, "multiple", missing: 2);
        GroupReply.Needed(data, "left_seconds");
        (current_season, activityTimeAC, RewardTimeMultiple) = (start, length, multiple);
        if (runners.Count > 0)
            toprun = runners;
        if (rewards.Count > 0)
            topreward = [.. rewards.OrderBy(static band => band.max)];
        // a push may have been lost on its way
        if (Me is { } me && me.score > Player.MyScoringChallengeScore)
            Player.MyScoringChallengeScore = me.score;
        else if (Me is { } behind && behind.score < Player.MyScoringChallengeScore)
            Push();
        AddWaiting();
        OrderTopRun();
        if (toprun.Count > Most)
            toprun = [.. toprun.Where((runner, place) => place < Most || runner.IsME)];
    }

    static RankReward2 Reward(JsonObject band)
    {
        var goods = band["goods"] is JsonArray { Count: > 0 } ? GroupReply.List(band, "goods") : [];
        return new(
            band["name"]?.ToString() ?? "",
            GroupReply.Number(band, "rs_ceil"),
            GroupReply.Number(band, "rs_lower"),
            [
                .. goods
                    .Where(static good => good.ContainsKey("goods_type") && good.ContainsKey("goods_num"))
                    .Select(static good => (KindOf(GroupReply.Number(good, "goods_type")), GroupReply.Number(good, "goods_num"))),
            ]);
    }

    static RewardType KindOf(int goods) =>
        goods switch
        {
            1 => RewardType.coins,
            2 => RewardType.keys,
            3 => RewardType.headstart2000,
            4 => RewardType.helmet,
            5 => RewardType.scorebooster,
            _ => throw new FormatException($"Nobody knows the prize {goods}."),
        };

    /// <summary>A run is over: it counts while the challenge is on. Its score waits until the game knows of one.</summary>
    public void Submit(int score)
    {
        if (score == 0 || current_season == 0 && !pullDataInGameOver && waiting == 0)
            return;
        ServerClock.RequestServerTime();
        if (pullDataInGameOver)
        {
            waiting += score;
            pullDataInGameOver = false;
            GetScore();
        }
        else if (waiting > 0)
            waiting += score;
        else if (IsOn)
            Add(score);
    }

    void AddWaiting()
    {
        if (waiting > 0 && IsOn)
            Add(waiting);
        waiting = 0;
    }

    void Add(int score)
    {
        Player.MyScoringChallengeScore += score;
        Push();
    }

    void Push() => ScoreRankRequest.Instance.UploadScoringChallengeScore(Player.MyScoringChallengeScore, null);

    /// <summary>The player's place, from 1 on; 0 without one. The last one known is shown while the list is on its way.</summary>
    public int getMyRank()
    {
        if (toprun.Count == 0)
        {
            if (!Prefs.Has("scoringMyRank"))
                return 0;
            if (!isAsking)
                GetScore();
            isAsking = true;
            return Prefs.Get("scoringMyRank", 0);
        }
        OrderTopRun();
        var place = toprun.FindIndex(static runner => runner.IsME) + 1;
        if (place > 0)
            Prefs.Set("scoringMyRank", place);
        return place;
    }

    void OrderTopRun()
    {
        Me?.score = Player.MyScoringChallengeScore;
        GroupReply.Order(toprun);
    }
}
