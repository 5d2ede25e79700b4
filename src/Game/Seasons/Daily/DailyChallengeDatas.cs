namespace Laneway;

/// <summary>
/// The challenges of a day: the best run, the coins of all runs, and a rank among rivals. It is midnight when it is so in UTC; what
/// was not claimed by then can be had on the next day, before the new challenges begin, and is paid to whoever comes later.
/// </summary>
public sealed partial class DailyChallengeDatas : IService
{
    public const int LeastLevel = 4;
    public const int CoinSteps = 7;
    public const int Ranks = 4;

    /// <summary>Thousands of points by which a rival may be better or worse than he is said to be.</summary>
    public const int Spread = 200;

    /// <summary>So long after its end a day waits for the player.</summary>
    static readonly TimeSpan grace = TimeSpan.FromDays(1);

    public ScoreLadder Ladder { get; } =
        new("Daily", static () => Player.dailyTaskScore, static () => Stats.dailyHistoryScore, static () => Stats.dilyChallengeReward);

    /// <summary>When the day ends.</summary>
    public DateTimeS freshTime { get; } = new("DailyChallengeFreshTime", Now);

    /// <summary>The player has not been told yet how it goes.</summary>
    public static bool firstShowHowToPlay => Prefs.Get("dailyFirstShowHowToPlay", 1) == 1;

    /// <summary>Coins of all runs of the day.</summary>
    public int ChallengeCoinNum { get => Prefs.Get("ChallengeCoinNum", 0); private set => Keep("ChallengeCoinNum", value); }

    /// <summary>The coins up to which the player has seen the bar move.</summary>
    public int ChallengeCoinSliderNum { get => Prefs.Get("ChallengeCoinSliderNum", 0); set => Keep("ChallengeCoinSliderNum", value); }

    /// <summary>How often the challenges were looked at on this day.</summary>
    public int clickdaily { get => Prefs.Get("DailyChallengeClick", 0); set => Keep("DailyChallengeClick", value); }

    /// <summary>The player takes part in the ranks of the day.</summary>
    public bool InHighestScoreChallenge
    {
        get => Prefs.Get("InHighestScoreChallenge", 0) == 1;
        set => Prefs.Set("InHighestScoreChallenge", value ? 1 : 0);
    }

    /// <summary>The best run has reached the highest step: its runner may take part in the ranks.</summary>
    public bool isGetHighestScore => Ladder.RewardsScore is [.., var top] && Stats.dailyHistoryScore >= top;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static BattlePassManager Pass => BattlePassManager.Instance;
    static DateTime Now => World.Current.Clock.UtcNow;

    bool IsOver => freshTime.NextFreeDTime <= Now;
    bool IsInGrace => IsOver && Now < freshTime.NextFreeDTime + grace;

    /// <summary>Where the day stands. When it is over and nothing waits, the next one begins.</summary>
    public DayState Renew()
    {
        // a new profile beside old preferences
        if (Player.dailyTaskScore.Count == 0)
            freshDailyScoreLevel();
        if (!IsOver)
            return DayState.Running;
        if (Has_rank_RewardToGet_InTask())
            return DayState.Ranked;
        if (IsInGrace && (Has_chan_RewardToGet_InTask(false) || Has_coin_RewardToGet_InTask(false)))
            return DayState.Waiting;
        End();
        return DayState.Running;
    }

    /// <summary>Nobody claims any more: what is left of a day that is over is paid, and the new one begins.</summary>
    public void End()
    {
        if (!IsOver)
            return;
        Unclaimed.Pay(LanguageKey.DAILY_CHALLENGE_NAME, Waiting);
        SetDailyChallenge();
    }

    /// <summary>Runs are for the challenges of today.</summary>
    public bool canUnLockDailyTask() => Player.amountOfLevel >= LeastLevel && Renew() == DayState.Running;

    public bool Has_chan_RewardToGet_InTask(bool InsideVideoReward) => Ladder.Has_chan_RewardToGet_InTask(InsideVideoReward);

    public bool Has_coin_RewardToGet_InTask(bool InsideVideoReward)
    {
        for (var step = 0; step < CoinSteps; step++)
            if ((InsideVideoReward || step != ScoreLadder.ForVideo) && CanClaimCoins(step))
                return true;
        return false;
    }

    /// <summary>Something can be claimed without a cheer, of today or of yesterday.</summary>
    public bool HasReward => Renew() != DayState.Running || Has_chan_RewardToGet_InTask(false) || Has_coin_RewardToGet_InTask(false);

    /// <summary>The day has ended, and the rank that the player has reached waits to be claimed.</summary>
    public bool Has_rank_RewardToGet_InTask() => InHighestScoreChallenge && IsInGrace;

    public bool Has_rank_ToJoin_InTask() => !InHighestScoreChallenge && isGetHighestScore;

    /// <summary>Points that a single run needs for each step that is not reached yet.</summary>
    public IEnumerable<float> Targets => Ladder.RewardsScore.Where(static need => need > Stats.dailyHistoryScore);

    /// <summary>A run has ended.</summary>
    public void Ran(int score, int coins)
    {
        Stats.dailyHistoryScore = Math.Max(Stats.dailyHistoryScore, score);
        ChallengeCoinNum += coins;
    }

    /// <summary>A new day: everything is counted from nothing, and there are other rivals.</summary>
    void SetDailyChallenge()
    {
        freshTime.SetFreeTime(DailyWordsData.GetTomorrowZeroTime(Now));
        clickdaily = 0;
        ChallengeCoinNum = 0;
        ChallengeCoinSliderNum = 0;
        Stats.dailyHistoryScore = 0;
        Stats.dilyChallengeReward = 0;
        Stats.coinChallengeReward = 0;
        InHighestScoreChallenge = false;
        Ladder.currentRewardAni = default;
        freshDailyScoreLevel();
        var ranks = OneRankChallengeReward.All;
        Stats.rankChallengeRandomScore = new(ranks[0].NeedAvgScore, Rival(ranks[1]), Rival(ranks[2]), Rival(ranks[3]));
        Player.SaveIfImmediatelyDirty();
    }

    /// <summary>What the steps ask of a player of this level, until the day is over.</summary>
    static void freshDailyScoreLevel()
    {
        Player.dailyTaskScore.Clear();
        Player.dailyTaskScore.AddRange(OneDailyChallengeReward.Of(StepWay.day).Select(static step => step.Need(Player.amountOfLevel)));
    }

    static int Rival(OneRankChallengeReward rank) =>
        World.Current.Random.Next((rank.NeedAvgScore - Spread) * 1000, (rank.NeedAvgScore + Spread) * 1000);

    static void Keep(string key, int value)
    {
        if (value >= 0)
            Prefs.Set(key, value);
    }
}
