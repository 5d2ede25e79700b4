using static Laneway.Characters;

namespace Laneway;

/// <summary>A button of the menu for a campaign that is on, as long as there is one.</summary>
/// <param name="find">What the button offers now.</param>
public sealed class PackHelper(Func<PackHelper.Offer?> find) : IFrontUiPosContoller
{
    Countdown timeLbl = null!;
    Sprite icon = null!;
    Offer? offer;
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
        if (find() is var now && now != offer)
            (offer, icon.Name, timeLbl.End) = (now, now?.Icon ?? "", now?.End ?? default);
        return offer is not null;
    }

    public void OnClick()
    {
        if (find() is { } now)
            UIScreenController.Instance.PushPopup(now.Popup);
    }

    /// <summary>For packs.</summary>
    /// <param name="place">It shows the first of them, or the second.</param>
    public static PackHelper Build(int place, Vector3 at) => Build("Pack" + (place + 1), "coral", at, () => Find(place));

    /// <summary>For what lies on the track these weeks.</summary>
    public static PackHelper BuildCollection(Vector3 at) =>
        Build("Collection", "sky", at, static () =>
            CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack
                ? new("ActiviteCollectionPopup", RewardIcons.Of(RewardType.collect), pack.endPackTime)
                : null);

    static Offer? Find(int place)
    {
        var last = "";
        foreach (var pack in Pack.All)
        {
            // of two packs of one campaign the second comes when the first is bought
            if (!pack.IsInCampaign || pack.Campaign == last)
                continue;
            last = pack.Campaign;
            if (place-- == 0)
                return new(pack.Popup, IconOf(pack.Who), pack.End!.Value);
        }
        return null;
    }

    static string IconOf(CharacterType who) => who == CharacterType.none ? "icon/gift" : "face/" + characterData[who].modelName;

    static PackHelper Build(string name, string tone, Vector3 at, Func<Offer?> find)
    {
        var helper = new PackHelper(find);
        var time = Kit.Pill(out var label, new(0, -54, 0), 122, 22).With(helper.timeLbl = new(label));
        var face = Kit.Icon(out helper.icon, "gift", new(0, 4, 0), 62);
        Kit.Pressable(out _, name, "square", tone, at, new(104), face)
            .With(time)
            .With(helper)
            .With(new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.None, onClick = helper.OnClick });
        return helper;
    }

    /// <param name="End">In UTC.</param>
    public sealed record Offer(string Popup, string Icon, DateTime End);
}
