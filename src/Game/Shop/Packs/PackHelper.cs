using static Laneway.Characters;

namespace Laneway;

/// <summary>A button of the menu for an offer: there as long as the offer is.</summary>
/// <param name="find">Asked once a second; what it sells may change.</param>
public sealed class PackHelper(Func<Pack?> find) : IFrontUiPosContoller
{
    Countdown timeLbl = null!;
    Sprite icon = null!;
    Pack? pack;

    public override bool getActive()
    {
        var before = pack;
        pack = find();
        if (pack is not null && (pack != before || pack.End != timeLbl.End))
        {
            icon.Name = IconOf(pack);
            timeLbl.End = pack.End!.Value;
        }
        return pack is not null;
    }

    /// <summary>Who brings several things is easier to tell apart than they are.</summary>
    static string IconOf(Pack pack) =>
        pack is { Who: CharacterType.none, Rewards: [var (only, _)] } ? OffersPropCell.PictureOf(only)
        : "face/" + characterData[pack.Who == CharacterType.none ? pack.Host : pack.Who].modelName;

    public void OnClick()
    {
        if (pack is { IsOnSale: true })
            UIScreenController.Instance.PushPopup(pack.Popup);
    }

    /// <summary>For the packs of a campaign, one after another.</summary>
    public static PackHelper Build(string campaign, Vector3 at) =>
        Build("Pack" + campaign, at, () => Pack.Of(campaign) is { IsInCampaign: true } pack ? pack : null);

    public static PackHelper Build(string name, Vector3 at, Func<Pack?> find)
    {
        var helper = new PackHelper(find);
        Kit.Pressable(out _, name, "square", "coral", at, new(104), Kit.Icon(out helper.icon, "gift", new(0, 4, 0), 62))
            .With(Countdown.OnEdge(out helper.timeLbl))
            .With(helper)
            .With(new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.None, onClick = helper.OnClick });
        return helper;
    }
}
