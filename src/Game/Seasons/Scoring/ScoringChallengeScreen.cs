namespace Laneway;

/// <summary>The weekend on which every run counts: the player's place, what it wins, and who is ahead of him.</summary>
public sealed partial class ScoringChallengeScreen : UIBaseScreen
{
    public const int LeastLevel = 6;
    const float Patience = 5;
    const float Silence = .4f;

    public required HonourTable table;
    public required Node NonetTip;
    public required LadderPage page;

    /// <summary>Where the player's runner stands.</summary>
    public required Node stand;
    public required Countdown timeLbl;
    public required Label placeLabel;
    public required Label scoreLabel;
    public required Label ruleLabel;
    public required Sprite[] prizeIcons;
    public required Label[] prizeAmounts;

    /// <summary>Starts a run that counts.</summary>
    public required Node play;

    /// <summary>Runs counted when the player last saw whether they do.</summary>
    bool wasOn;

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static ScoringChallengeData Data => ScoringChallengeData.Instance;

    public PullListResult result { get; private set; } = PullListResult.None;

    public override void Show()
    {
        base.Show();
        Prefs.Set("HadShowScoringChallengePopup", 1);
        Player.istodayshowchallenge = 1;
        ServeTimeUpdate.Instance.RequestServerTime();
        NonetTip.Active = false;
        stand.Put(Kit.Player(21, "proud"));
        FillTable();
        if (Player.amountOfLevel >= LeastLevel && (!Data.GetServerData || Data.NeedPullData))
            StartRoutine(Pull());
    }

    public override void Hide()
    {
        CloseLoading();
        base.Hide();
    }

    /// <summary>The challenge may end before the player's eyes, and the next one begin.</summary>
    protected override void Step()
    {
        if (Clock.Frame % 30 != 0)
            return;
        Data.LookForNext();
        if (wasOn == Data.IsOn)
            return;
        wasOn = Data.IsOn;
        StartRoutine(Pull());
    }

    /// <summary>
    /// Whether runs still count follows from the server's time. Clocks that agree by the second may still differ by parts of one.
    /// </summary>
    static Steps AskForTime()
    {
        yield return Wait.RealSeconds(2);
        ServeTimeUpdate.Instance.RequestServerTime();
    }

    Steps Pull()
    {
        var start = RealTimeTracker.time;
        var isAnnounced = false;
        result = PullListResult.None;
        NonetTip.Active = false;
        Data.GetScore();
        while (!Data.GetServerData && RealTimeTracker.time - start < Patience)
        {
            if (!isAnnounced && Data.toprun.Count == 0 && RealTimeTracker.time - start > Silence)
            {
                isAnnounced = true;
                Screens.PushPopup("RankLoadingPopup");
            }
            yield return Wait.Frame;
        }
        CloseLoading();
        result = Data.GetServerData ? PullListResult.Success : PullListResult.TimeOut;
        NonetTip.Active = result == PullListResult.TimeOut;
        FillTable();
    }

    static void CloseLoading()
    {
        if (Screens.PopupContains("RankLoadingPopup"))
            Screens.ClosePopupplus("RankLoadingPopup");
    }

    void FillTable()
    {
        wasOn = Data.IsOn;
        var place = Data.getMyRank();
        var isOpen = Player.amountOfLevel >= LeastLevel;
        var gains = place > 0 ? Data.PrizeOf(place) : [];
        ruleLabel.Text =
            !isOpen ? Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, LeastLevel)
            : Data.toprun.Count == 0 || Data.IsOn ? Strings.Fill(LanguageKey.CHALLENGE_RULE, Data.Days.First, Data.Days.Last)
            : gains.Length > 0 ? Strings.Fill(LanguageKey.CHALLENGE_PRIZE_DAY, Data.Days.First)
            : Strings.Get(LanguageKey.RANK_FINISHED);
        timeLbl.Node.Active = Data.End > World.Clock.UtcNow;
        play.Active = isOpen && (Data.IsOn || Data.getCurStatus == 1);
        timeLbl.End = Data.End;
        placeLabel.Text = place > 0
            ? Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, place)
            : Strings.Get(LanguageKey.SCORE_CHALLENGE_NO_PLACE);
        scoreLabel.Text = Player.MyScoringChallengeScore.Grouped();
        ShowPrizes(gains);
        page.Fit();
        table.Fill(Data.toprun, []);
        HornorRewardPopup.Check(HornorRewardPopup.Subject.Scoring);
    }

    /// <summary>What the player wins if it stays like this.</summary>
    void ShowPrizes((RewardType Type, int Amount)[] gains)
    {
        for (var i = 0; i < prizeIcons.Length; i++)
        {
            var isThere = i < gains.Length;
            prizeIcons[i].Enabled = isThere;
            prizeAmounts[i].Enabled = isThere;
            if (!isThere)
                continue;
            var x = 110 + (i - (gains.Length - 1) / 2f) * 128;
            prizeIcons[i].Node.LocalPosition = new(x - 34, -54, 0);
            prizeAmounts[i].Node.LocalPosition = new(x - 6, -54, 0);
            prizeIcons[i].Name = RewardIcons.GetIconByRewardType(gains[i].Type);
            prizeAmounts[i].Text = gains[i].Amount.Grouped();
        }
    }

    /// <summary>Who does not know whether it is on asks when his run is over.</summary>
    void onClickPlay()
    {
        Data.pullDataInGameOver = !Data.IsOn;
        Game.Instance.StartFromPage();
    }
}
