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
        var time = Kit.Pill(out var label, new(0, -54, 0), 130).With(helper.timeLbl = new(label) { Over = helper.Restart });
        Kit.Square(out _, "Perks", "grape", "burst", at, 104)
            .With(time)
            .With(helper)
            .With(new MyAniButton
            {
                screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup,
                ScreenNameToOpen = "DoubleAndScorePackPopup",
            });
        return helper;
    }
}
