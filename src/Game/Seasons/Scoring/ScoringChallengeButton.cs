namespace Laneway;

/// <summary>The menu's way to the scoring challenge: whether it is on, how long, and where the player stands.</summary>
public sealed class ScoringChallengeButton : IFrontUiPosContoller
{
    const float Pause = .75f;

    /// <summary>A reward waits, or the player has not looked today.</summary>
    public required Node tip;
    public required Label timeLbl;
    public required Label rankLbl;
    int status;

    /// <summary>The finger has pointed here; once in a start is enough.</summary>
    bool close;

    static ScoringChallengeData Data => ScoringChallengeData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    public override bool getActive()
    {
        Data.LookForNext();
        show(Data.getCurStatus);
        return status > 0;
    }

    protected override void TurnedOn()
    {
        next = 0;
        if (Data.IsBetween && Data.NeedPullData)
            Data.GetScore();
        if (!close && Data.getCurStatus == 1 && Player.tutorialStep >= TutorialStep.Taught && !Prefs.Has("HadShowScoringChallengePopup"))
            StartRoutine(Teach());
    }

    void show(int now)
    {
        status = now;
        var place = now == 3 ? Data.getMyRank() : 0;
        tip.Active = now == 2 ? Data.HasReward : now == 3 && Player.istodayshowchallenge == 0;
        rankLbl.Node.Parent!.Active = place > 0;
        rankLbl.Text = place.Grouped();
        // the cup says enough when there is no time to tell
        timeLbl.Node.Parent!.Active = now > 1;
        timeLbl.Text = now switch
        {
            2 when !Data.HasReward => Data.Days.First,
            // the last places win nothing that could be claimed
            2 when Data.GetMyLastSeasonRank() is var last && Data.PrizeOf(last) is [] => Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, last),
            2 => Strings.Get(LanguageKey.UI_POPUP_DAILY_BUTTON_GET),
            3 => TimeCoolDown.Text(Data.End - Clock.UtcNow),
            _ => "",
        };
    }

    /// <summary>Whoever has never been there is led there, when nothing else wants to be seen.</summary>
    Steps Teach()
    {
        yield return Wait.Seconds(Pause);
        if (Screens.isShowingPopup || Screens.GetTopScreenName() != "FrontUI")
            yield break;
        close = true;
        var place = UIPosScalesAndAtlas.Instance.mainScreenChallenge;
        Screens.ReadyTutorial();
        Screens.ShowTutorial(Node, place.FingerOffset * 2 / Node.GetAbove<Canvas>()!.ActiveHeight, place.FingerRotZ);
    }

    public static ScoringChallengeButton Build(Vector3 at)
    {
        var rank = Kit.Pill(out var place, new(-34, 44, 0), 56, 22);
        var dot = Kit.Box("badge", new(44, 44, 0), new(30));
        var button = new ScoringChallengeButton { tip = dot, timeLbl = null!, rankLbl = place };
        Kit.Square(out _, "Scoring", "orange", "trophy", at, 104)
            .With([Kit.Pill(out button.timeLbl, new(0, -54, 0), 120, 22), rank, dot])
            .With(button)
            .With(new MyAniButton
            {
                screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup,
                ScreenNameToOpen = ScoringChallengeScreen.Name,
            });
        return button;
    }
}
