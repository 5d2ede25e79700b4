namespace Laneway;

/// <summary>The challenges of the day, or what yesterday's have brought.</summary>
public sealed partial class DailyTaskPopup : UIBaseScreen
{
    const float FillSeconds = .8f;
    const float CoinSeconds = .7f;
    const float PopSeconds = .4f;

    Node running = null!;

    /// <summary>What lies around the challenges: a frame, or in a wide window a page.</summary>
    Node window = null!;
    Node page = null!;
    EventHero hero = null!;
    Node ways = null!;
    Node foot = null!;
    bool isWide;
    Countdown time = null!;
    DayWay score = null!;
    DayWay coins = null!;
    DayWay ranks = null!;
    Node join = null!;
    DayTip tip = null!;
    CoinBoxSizer purse = null!;
    CheckRewardVideo scoreVideo = null!;
    CheckRewardVideo coinVideo = null!;
    FriendsHeadSliderUpController friends = null!;

    /// <summary>The bar of points still moves.</summary>
    public bool isinAni { get; private set; }

    /// <summary>Steps were reached that cannot be claimed yet.</summary>
    bool isRewardComing;

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static ScoreLadder Ladder => Day.Ladder;
    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        isinAni = isRewardComing = false;
        Prefs.Set("NewDailyChallenge", 0);
        showState(Day.Renew());
        if (DailyChallengeDatas.firstShowHowToPlay)
            StartRoutine(HowToPlaypopup.Teach(this, HowToPlaypopup.Page.Day));
    }

    protected override void Step()
    {
        if (isRewardComing)
            World.Choice.Wait();
    }

    void showState(DayState state)
    {
        tip.Close();
        (running.Active, waiting.Active, ranked.Active) = (state == DayState.Running, state == DayState.Waiting, state == DayState.Ranked);
        time.End = Day.freshTime.NextFreeDTime.AddDays(state == DayState.Running ? 0 : 1);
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
        Day.clickdaily = friends.Show(Day.clickdaily, Player.dailytaskFriendItems);
        Ladder.currentRewardAni = Ladder.currentRewardAni with { X = Ladder.GetHighestLevel() };
        chan_Refresh();
        FreshCoins(Day.ChallengeCoinSliderNum);
        FRank_Fresh();
        if (Ladder.currentRewardAni is var seen && (seen.X != seen.Y || seen.Z != Ladder.Score))
            StartRoutine(GoAni());
        if (Day.ChallengeCoinSliderNum < Day.ChallengeCoinNum)
            StartRoutine(Upslider());
    }

    /// <summary>Counts up to each step that was reached meanwhile: from then on it can be claimed.</summary>
    Steps GoAni()
    {
        isinAni = true;
        isRewardComing = Ladder.currentRewardAni is var news && news.X != news.Y;
        yield return Wait.RealSeconds(PopSeconds);
        var needs = Ladder.RewardsScore;
        var seconds = FillSeconds / Math.Max(1, Ladder.currentRewardAni.X - Ladder.currentRewardAni.Y);
        while (Ladder.currentRewardAni is var seen && seen.Y < seen.X)
        {
            var step = (int)seen.Y;
            yield return Wait.For(upSlider(Math.Max(needs[step], seen.Z), seconds));
            Ladder.currentRewardAni = Ladder.currentRewardAni with { Y = step + 1 };
            ShowScore(step);
            AudioPlayer.Found?.PlaySound("Get_reward_sfx");
            yield return Wait.For(score[step].Node.Beat(.1f, PopSeconds));
        }
        isRewardComing = false;
        yield return Wait.For(upSlider(Ladder.Score, seconds));
        isinAni = false;
        chan_Refresh();
    }

    Steps upSlider(float to, float seconds)
    {
        var from = Ladder.currentRewardAni.Z;
        for (var share = 0f; share < 1 && from < to; share += Clock.RealDelta / seconds)
        {
            ShowPoints(float.Lerp(from, to, Ease.InOut(share)));
            yield return Wait.Frame;
        }
        Ladder.currentRewardAni = Ladder.currentRewardAni with { Z = to };
        ShowPoints(to);
    }

    void ShowPoints(float points)
    {
        var needs = Ladder.RewardsScore;
        score.Move(points, needs);
        hero.Show(points, needs.Find(need => need > points) is > 0 and var next ? next : needs[^1]);
    }

    /// <summary>The coins of the last runs are counted in.</summary>
    Steps Upslider()
    {
        var (from, to) = (Day.ChallengeCoinSliderNum, Day.ChallengeCoinNum);
        for (var share = 0f; share < 1; share += Clock.RealDelta / CoinSeconds)
        {
            FreshCoins(float.Lerp(from, to, Ease.InOut(share)));
            yield return Wait.Frame;
        }
        Day.ChallengeCoinSliderNum = to;
        FreshCoins(to);
    }

    void chan_Refresh()
    {
        for (var step = 0; step < Ladder.RewardsScore.Count; step++)
            ShowScore(step);
        ShowPoints(Ladder.currentRewardAni.Z);
    }

    RewardState StateOfScore(int step) =>
        Ladder.IsClaimed(step) ? RewardState.Taken : step < Ladder.currentRewardAni.Y ? RewardState.Ready : RewardState.Coming;

    static RewardState StateOfCoins(int step) =>
        Day.IsClaimedCoins(step) ? RewardState.Taken : Day.CanClaimCoins(step) ? RewardState.Ready : RewardState.Coming;

    void ShowScore(int step) =>
        score.Show(
            step, Ladder.RewardsScore[step].Short(), StateOfScore(step), step == ScoreLadder.ForVideo, DailyChallengeDatas.ScoreRewards(step));

    void FreshCoins(float shown)
    {
        for (var step = 0; step < DailyChallengeDatas.CoinSteps; step++)
            ShowCoins(step);
        coins.Move(shown, coinNeeds);
    }

    void ShowCoins(int step) =>
        coins.Show(
            step, OneCoinChallengeReward.All[step].NeedCoin.Grouped(), StateOfCoins(step), step == ScoreLadder.ForVideo,
            DailyChallengeDatas.CoinRewards(step));

    static void Go()
    {
        // the menu must not be seen in between: it would show its news
        Game.Instance.StartGame();
        UIScreenController.Instance.ClosePopup();
    }
}
