namespace Laneway;

/// <summary>
/// The best runners of the week, and the player's place among them; other tabs have those with a gem beside their name, and the runners
/// whom he meets.
/// </summary>
public sealed partial class RankScreen : UIBaseScreen
{
    public enum RankPopupType
    {
        HighScore,
        VIP,
        Friends,
        None,
    }

    public required GlobalScrollView highScore;
    public required VipScrollView vip;
    public required FriendsScrollView friends;
    public required TabRow toggles;
    public required MyRankCell myRankCell;
    public required Countdown timeLeft;

    /// <summary>The tab that opens.</summary>
    public required RankPopupType first;

    public RankPopupType currentType { get; private set; } = RankPopupType.None;

    /// <summary>The one that shows; none among friends.</summary>
    GlobalScrollView? board;

    public override void Init()
    {
        base.Init();
        highScore.FillTableCompeleted = ShowTimeLeft;
        vip.FillTableCompeleted = ShowTimeLeft;
        timeLeft.Over = () => StartRoutine(BeginWeek());
    }

    public override void Show()
    {
        base.Show();
        Prefs.Set("IsHighScore", 0);
        TutorialController.GoToTutorialStep(
            TutorialStep.AfterLookOverTheTaskScreen,
            TutorialStep.AfterLookOverTheRankPop,
            ElseCondiction: Prefs.Get(MainScreen.RankHint, 0) == 1);
        if (first == RankPopupType.HighScore && GlobalInit.Found is { CheckNetwork: false })
            UIScreenController.Instance.PushPopup("NoNetworkPopup");
        ChangeState(first);
        myRankCell.Show();
    }

    public override void Hide()
    {
        if (UIScreenController.Instance.isShowingPopup)
            UIScreenController.Instance.CloseAllPopupsEX(VideoLoadingPopup.Name);
        currentType = RankPopupType.None;
        board?.Hide();
        base.Hide();
    }

    public void ChangeState(RankPopupType type)
    {
        if (currentType == type)
            return;
        currentType = type;
        toggles.Choose((int)type);
        board?.Hide();
        board = type switch { RankPopupType.HighScore => highScore, RankPopupType.VIP => vip, _ => null };
        if (board is null)
            friends.Show();
        else
            board.Show();
        ShowTimeLeft();
        myRankCell.UpdateUI(type);
    }

    /// <summary>Clocks that agree by the second may still differ by parts of one.</summary>
    Steps BeginWeek()
    {
        yield return Wait.RealSeconds(2);
        AskAgain();
    }

    void AskAgain()
    {
        board?.Hide();
        board?.Show();
    }

    /// <summary>A week ends for everybody at the same moment.</summary>
    void ShowTimeLeft()
    {
        var time = ServeTimeUpdate.Instance;
        timeLeft.Node.Active = board is not null && time.ServerTimeValid();
        if (timeLeft.Node.Active)
            timeLeft.End = Clock.UtcNow + DateManager.CalcRemainTimeToWeekend(time.ServerTime, time.time);
    }
}
