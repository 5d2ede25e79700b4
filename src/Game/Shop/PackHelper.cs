namespace Laneway;

/// <summary>A button of the menu for a pack of a campaign that is on.</summary>
/// <param name="place">It shows the first of them, or the second.</param>
public sealed class PackHelper(int place) : IFrontUiPosContoller
{
    Countdown timeLbl = null!;
    Pack? pack;
    double next;

    /// <summary>Once a second is enough.</summary>
    public override bool check()
    {
        if (Clock.RealNow < next)
            return false;
        next = Clock.RealNow + 1;
        return true;
    }

    public override bool getActive()
    {
        var before = pack;
        pack = Find();
        if (pack is not null && pack != before)
            timeLbl.End = pack.Campaign == ValueRole.Campaign ? ValueRole.End : pack.Running!.endPackTime;
        return pack is not null;
    }

    Pack? Find()
    {
        var left = place;
        foreach (var one in Pack.All)
            if (one.Running is not null && one.IsOnSale && left-- == 0)
                return one;
        return null;
    }

    public void OnClick()
    {
        if (pack is { IsOnSale: true })
            UIScreenController.Instance.PushPopup(pack.Popup);
    }

    public static PackHelper Build(int place, Vector3 at)
    {
        var helper = new PackHelper(place);
        var time = Kit.Pill(out var label, new(0, -54, 0), 122, 22).With(helper.timeLbl = new(label));
        Kit.Square(out _, "Pack" + (place + 1), "coral", "gift", at, 104)
            .With(time)
            .With(helper)
            .With(new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.None, onClick = helper.OnClick });
        return helper;
    }
}
