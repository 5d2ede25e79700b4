namespace Laneway;

/// <summary>The button of the menu for what the player keeps for good; a new player has other things to see first.</summary>
public sealed class DailyLimitHelper : IFrontUiPosContoller
{
    const string Pause = "RemoveAdPackPopup";
    const int Seconds = 3 * 24 * 60 * 60;
    const int FirstDay = 7;

    Countdown timeLbl = null!;

    public override bool getActive() =>
        !DailyLimitPackPopup.IsSoldOut && (Clock.UtcNow - PlayerInfo.Instance.firstInstallDate).TotalDays >= FirstDay;

    /// <summary>Every three days it begins anew.</summary>
    void Restart()
    {
        var pause = new TimeCoolDown(Pause, Seconds);
        if (pause.IsCoolingDownOver())
            pause.SetFreeTime();
        timeLbl.End = pause.NextFreeDTime;
    }

    protected override void TurnedOn() => Restart();

    public static DailyLimitHelper Build(Vector3 at)
    {
        var helper = new DailyLimitHelper();
        Kit.Square(out _, "Perks", "grape", "burst", at, 104)
            .With(Countdown.OnEdge(out helper.timeLbl, over: helper.Restart))
            .With(helper)
            .With(new MyAniButton
            {
                screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup,
                ScreenNameToOpen = "DoubleAndScorePackPopup",
            });
        return helper;
    }
}
