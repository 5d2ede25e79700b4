namespace Laneway;

/// <summary>A button of the menu for an offer of the season, there as long as the offer is.</summary>
/// <param name="isThere">Asked once a second.</param>
/// <param name="end">When the offer goes, in UTC; none for one that stays.</param>
public sealed class SeasonOfferButton(Func<bool> isThere, Func<DateTime>? end) : IFrontUiPosContoller
{
    Countdown timeLbl = null!;

    public override bool getActive()
    {
        var active = isThere();
        if (active && end is not null)
            timeLbl.End = end();
        return active;
    }

    public static SeasonOfferButton Build(
        string popup, string tone, string icon, string mark, Vector3 at, Func<bool> isThere, Func<DateTime>? end = null)
    {
        var button = new SeasonOfferButton(isThere, end);
        var time = Countdown.OnEdge(out button.timeLbl, -46);
        time.Active = end is not null;
        var words = Kit.Text(out var text, new(24, -16, 0), 30, TextStyle.Gold);
        text.Text = mark;
        Kit.Square(out _, popup, tone, icon, at, 92)
            .With([words, time])
            .With(button)
            .With(new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup, ScreenNameToOpen = popup });
        return button;
    }
}
