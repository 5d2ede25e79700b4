using static Laneway.Characters;

namespace Laneway;

/// <summary>A button of the menu for a pack of a campaign that is on.</summary>
/// <param name="place">It shows the first of them, or the second.</param>
public sealed class PackHelper(int place) : IFrontUiPosContoller
{
    Countdown timeLbl = null!;
    Sprite icon = null!;
    Pack? pack;

    public override bool getActive()
    {
        var before = pack;
        pack = Find();
        if (pack is not null && (pack != before || pack.End != timeLbl.End))
            (icon.Name, timeLbl.End) = (IconOf(pack.Who), pack.End!.Value);
        return pack is not null;
    }

    Pack? Find()
    {
        var (left, last) = (place, "");
        foreach (var one in Pack.All)
        {
            // of two packs of one campaign the second comes when the first is bought
            if (!one.IsInCampaign || one.Campaign == last)
                continue;
            last = one.Campaign;
            if (left-- == 0)
                return one;
        }
        return null;
    }

    static string IconOf(CharacterType who) => who == CharacterType.none ? "icon/gift" : "face/" + characterData[who].modelName;

    public void OnClick()
    {
        if (pack is { IsOnSale: true })
            UIScreenController.Instance.PushPopup(pack.Popup);
    }

    public static PackHelper Build(int place, Vector3 at)
    {
        var helper = new PackHelper(place);
        var time = Kit.Pill(out var label, new(0, -54, 0), 122, 22).With(helper.timeLbl = new(label));
        Kit.Pressable(out _, "Pack" + (place + 1), "square", "coral", at, new(104), Kit.Icon(out helper.icon, "gift", new(0, 4, 0), 62))
            .With(time)
            .With(helper)
            .With(new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.None, onClick = helper.OnClick });
        return helper;
    }
}
