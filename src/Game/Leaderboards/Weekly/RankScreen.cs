namespace Laneway;

/// <summary>The best runners of the week, and the player's place among them.</summary>
public sealed partial class RankScreen : UIBaseScreen
{
    public required GlobalScrollView highScore;
    public required MyRankCell myRankCell;
    public required Countdown timeLeft;

    public override void Show()
    {
        base.Show();
        Prefs.Set("IsHighScore", 0);
        TutorialController.GoToTutorialStep(5, 6, ElseCondiction: Prefs.Get(MainScreen.RankHint, 0) == 1);
        if (GlobalInit.Found is { CheckNetwork: false })
            UIScreenController.Instance.PushPopup("NoNetworkPopup");
        ShowTimeLeft();
        highScore.Show();
        myRankCell.Show();
    }

    public override void Hide()
    {
        if (UIScreenController.Instance.isShowingPopup)
            UIScreenController.Instance.CloseAllPopupsEX(VideoLoadingPopup.Name);
        highScore.Hide();
        base.Hide();
    }

    /// <summary>A week ends for everybody at the same moment.</summary>
    void ShowTimeLeft()
    {
        var time = ServeTimeUpdate.Instance;
        timeLeft.Node.Active = time.ServerTimeValid();
        if (time.ServerTimeValid())
            timeLeft.End = Clock.UtcNow + DateManager.CalcRemainTimeToWeekend(time.ServerTime, time.time);
    }
}
