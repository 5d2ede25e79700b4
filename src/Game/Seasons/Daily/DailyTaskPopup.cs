/*
 * Shows the daily challenges in one of three states. Show calls Begin, which gets the state from
 * Day.Renew, and showState turns on one of the nodes running, waiting and ranked. From then on the
 * Active flags of these nodes stand for the state, and ShowButtons and Hide read them. While the
 * day runs, ShowToday fills in friends, coins and ranks, and Upslider counts up the coins that
 * came since the last look.
 */
namespace Laneway;

/// <summary>The challenges of the day, or what yesterday's have brought.</summary>
public sealed partial class DailyTaskPopup : UIBaseScreen
{
    const float CoinSeconds = .7f;

    Node running = null!;

    /// <summary>What lies around the challenges: a frame, or in a wide window a page.</summary>
    Node window = null!;
    Node page = null!;
    EventHero hero = null!;
    Node ways = null!;
    LadderPage ladder = null!;
    Node foot = null!;
    Node play = null!;

    /// <summary>All that today has brought.</summary>
    Node take = null!;

    /// <summary>All that is left of yesterday.</summary>
    Node get = null!;
    bool isWide;
    Countdown time = null!;
    StepTrack track = null!;
    DayWay score = null!;
    DayWay coins = null!;
    DayWay ranks = null!;
    Node join = null!;
    InfoBubble info = null!;
    CoinBoxSizer purse = null!;
    CheckRewardVideo scoreVideo = null!;
    CheckRewardVideo coinVideo = null!;
    FriendsHeadSliderUpController friends = null!;

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static ScoreLadder Ladder => Day.Ladder;
    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        Prefs.Set("NewDailyChallenge", 0);
        Begin();
        // Has to come after Begin, which sets running.Active: the lesson is only for a day that
        // runs.
        if (DailyChallengeDatas.firstShowHowToPlay && running.Active)
            StartRoutine(HowToPlaypopup.Teach(this, HowToPlaypopup.Page.Day));
    }

    /// <summary>Who has seen what yesterday has brought runs for today, also when he has not pressed the button.</summary>
    public override void Hide()
    {
        // Read before base.Hide, and a popup that is not active leaves the day alone.
        if (isActive && !running.Active)
            Day.End();
        base.Hide();
    }

    /// <summary>A day may end before the player's eyes.</summary>
    void Begin() => showState(Day.Renew());

    void showState(DayState state)
    {
        info.Close();
        running.Active = state == DayState.Running;
        waiting.Active = state == DayState.Waiting;
        ranked.Active = state == DayState.Ranked;
        // A running day counts down to NextFreeDTime, a finished one to a day later: with midnight
        // of the 5th there, Running ends on the 5th, Waiting and Ranked on the 6th.
        time.End = Day.freshTime.NextFreeDTime.AddDays(state == DayState.Running ? 0 : 1);
        ShowButtons();
        Arrange(isWide);
        if (state == DayState.Waiting)
            ShowLastDay();
        else if (state == DayState.Ranked)
            SRank_FreshCells();
        else
            ShowToday();
    }

    void ShowToday()
    {
        Day.clickdaily = friends.freshFriendHeadItems(Day.clickdaily, Player.dailytaskFriendItems);
        // Draws the number seen last time, so that Upslider starts from what is on the bar.
        FreshCoins(Day.ChallengeCoinSliderNum);
        FRank_Fresh();
        track.Begin();
        if (Day.ChallengeCoinSliderNum < Day.ChallengeCoinNum)
            StartRoutine(Upslider());
    }

    void ShowButtons()
    {
        // At most one button shows. A running day with two waiting rewards has take, with none it
        // has play; a Ranked day has none of the three.
        get.Active = waiting.Active;
        take.Active = running.Active && Day.Waiting.Length > 0;
        play.Active = running.Active && !take.Active;
    }

    void ShowPoints(float points, float next)
    {
        score.Move(points, Ladder.RewardsScore);
        hero.Show(points, next);
    }

    /// <summary>The coins of the last runs are counted in.</summary>
    Steps Upslider()
    {
        var from = Day.ChallengeCoinSliderNum;
        var to = Day.ChallengeCoinNum;
        // Share grows with real time, so the count takes about .7 seconds at any frame rate; a
        // frame of .07 seconds adds a tenth. The loop ends without drawing the full share, which
        // the last FreshCoins does.
        for (var share = 0f; share < 1; share += Clock.RealDelta / CoinSeconds)
        {
            FreshCoins(float.Lerp(from, to, Ease.InOut(share)));
            yield return Wait.Frame;
        }
        // Written only after the loop: a count that is broken off starts from the old number at
        // the next ShowToday.
        Day.ChallengeCoinSliderNum = to;
        FreshCoins(to);
    }

    static RewardState StateOfCoins(int step) =>
        Day.IsClaimedCoins(step) ? RewardState.Taken : Day.CanClaimCoins(step) ? RewardState.Ready : RewardState.Coming;

    void ShowScore(int step, RewardState state) =>
        score.Show(
            step, Ladder.RewardsScore[step].Short(), state == RewardState.Locked ? RewardState.Coming : state,
            step == ScoreLadder.ForVideo, DailyChallengeDatas.ScoreRewards(step));

    void FreshCoins(float shown)
    {
        // The state of a tile comes from Day and not from the number shown, so it does not wait
        // for the bar.
        for (var step = 0; step < DailyChallengeDatas.CoinSteps; step++)
            ShowCoins(step);
        coins.Move(shown, coinNeeds);
    }

    void ShowCoins(int step) =>
        coins.Show(
            step, OneCoinChallengeReward.All[step].NeedCoin.Grouped(), StateOfCoins(step), step == ScoreLadder.ForVideo,
            DailyChallengeDatas.CoinRewards(step));
}
