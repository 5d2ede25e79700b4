/*
 * Shows the score steps of the day with their rewards and pays those that need no video. Show
 * brings the day up to date, draws the steps and starts the moving bar; ClaimAll pays and then
 * draws the steps again. The states of the steps are not kept here but read from Ladder each time,
 * so a redraw must follow every claim.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>After a run: how far its points have brought the day.</summary>
public sealed class DailyChallengePopup : UIBaseScreen
{
    const string Name = "DailyChallengePopup";
    const float Seconds = 1;
    DayWay DailyChallengeCells = null!;
    Countdown timeset = null!;
    InfoBubble info = null!;
    CoinBoxSizer purse = null!;
    Node take = null!;
    Node close = null!;

    static DailyChallengeDatas Day => DailyChallengeDatas.Instance;
    static ScoreLadder Ladder => Day.Ladder;

    /// <summary>From the first challenges on.</summary>
    public static void Open()
    {
        if (PlayerInfo.Instance.amountOfLevel >= DailyChallengeDatas.LeastLevel)
            UIScreenController.Instance.PushPopup(Name);
    }

    public override void Show()
    {
        base.Show();
        // Comes before the reading below: Renew may begin a new day, which moves freshTime, sets
        // the best score to 0 and draws up the steps anew.
        Day.Renew();
        timeset.End = Day.freshTime.NextFreeDTime;
        ShowSteps();
        StartRoutine(CountUpSliderValue());
    }

    void ShowSteps()
    {
        for (var step = 0; step < Ladder.RewardsScore.Count; step++)
            DailyChallengeCells.Show(
                step, Ladder.RewardsScore[step].Short(), StateOf(step), step == ScoreLadder.ForVideo,
                DailyChallengeDatas.ScoreRewards(step));
        // With false the video step does not count, just as ClaimAllScore skips it. If it is the
        // only one left to claim, it stands as Ready, yet the player gets the close button. Both
        // buttons lie in one place, so one hides the other.
        take.Active = Ladder.Has_chan_RewardToGet_InTask(false);
        close.Active = !take.Active;
    }

    void ClaimAll()
    {
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        // ClaimAllScore marks and pays the rewards before purse gets the list of them. ShowSteps
        // has to come later, or it would still find them Ready.
        purse.Collect(take.Position, Day.ClaimAllScore());
        ShowSteps();
    }

    /// <summary>From what the player has seen before; where the rewards are claimed he sees it again.</summary>
    Steps CountUpSliderValue() =>
        myTween.RealtimeTo(
            Seconds, Ladder.currentRewardAni.Z, Ladder.Score, points => DailyChallengeCells.Move(points, Ladder.RewardsScore));

    /// <summary>
    /// Claimed is asked first, since a claimed step can also lie below GetHighestLevel. If that
    /// gives 3 and step 0 is claimed, step 0 is Taken, 1 and 2 are Ready and 3 is Coming.
    /// </summary>
    static RewardState StateOf(int step) =>
        Ladder.IsClaimed(step) ? RewardState.Taken : step < Ladder.GetHighestLevel() ? RewardState.Ready : RewardState.Coming;

    void Explain(int step) =>
        info.Show(
            DailyChallengeCells[step].Node,
            Strings.Fill(LanguageKey.DAILY_TASK_SCORE_TIP_DES01, ((int)Ladder.RewardsScore[step]).Grouped()));

    /// <summary>The template "Prefabs/popups/DailyChallengePopup".</summary>
    public static Node Build()
    {
        var popup = new DailyChallengePopup();
        var help = Kit.Square(out var ask, "Help", "sky", "info", At(228, 485), 44).NotForEnter();
        var how = DailyChallengeTip.Build(out var tip, At(360, 640));
        ask.Click = _ => tip.Open();
        popup.take = Kit.Button(out var claim, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Take", "leaf", At(360, 870), new(360, 96), 42)
            .ForEnter();
        popup.close = Kit.Button(out _, LanguageKey.BP_CLOSE, "Ok", "sun", At(360, 870), new(360, 96), 42)
            .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        claim.Click = _ => popup.ClaimAll();
        var wallet = CoinBoxSizer.Build(out popup.purse);
        return Kit.Popup(
            Name,
            popup,
            Kit.Panel(Kit.In(24, 400, 672, 556), new(672, 556), 56),
            Kit.Ribbon(LanguageKey.DAILY_CHALLENGE_NAME, At(360, 404), new(470, 90), 46),
            Countdown.Build(out popup.timeset, At(360, 485)),
            help,
            DayWay.Build(
                out popup.DailyChallengeCells, LanguageKey.DAILY_CHALLENGE_HIGHSCORE, "star", 6, true, At(360, 666), popup.Explain),
            popup.take,
            popup.close,
            how,
            InfoBubble.Build(out popup.info),
            Kit.Close(out _, At(676, 416)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(wallet);
    }
}
