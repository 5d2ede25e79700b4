/*
 * Shows one daily offer in a PackWindow and gives it either for its price or for a watched video.
 * Build makes the popup and wires its buttons; each Show refreshes the pool and pins the slot and
 * its offer in two fields. Both ways to pay use Take, which hands slot and offer to OffersDatas,
 * and Celebrate, which closes the popup and lets the prize fly on the offers page.
 */
namespace Laneway;

/// <summary>Sells one of the offers of the day, or gives it for a cheer.</summary>
public sealed class OffersPropPopup : UIBaseScreen
{
    const string Name = "OffersPropPopup";
    PackWindow window = null!;
    Sprite sprite = null!;
    Node cheer = null!;

    /// <summary>What the player looks at; the day may end meanwhile.</summary>
    OneOffersRewardPool one = null!;
    int slot;

    static OffersDatas Offers => OffersDatas.Instance;

    public override void Show()
    {
        Offers.FreshOffersPoolTime();
        // B_prop must hold the chosen slot before the popup is shown. Slot and offer are kept from
        // here on, so a pool that changes while the popup is open cannot swap what is being paid
        // for.
        slot = Offers.B_prop;
        one = Offers[slot];
        base.Show();
        sprite.Name = OffersPropCell.PictureOf(one.reward);
        window.Show(TitleOf(one.reward), one.isVideo ? "day" : "candy", (RewardIcons.GetIconByRewardType(one.reward), one.Amount));
        window.time.End = Offers.freshTime.NextFreeDTime;
        window.seasonTime.End = BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime);
        window.Buy.Active = !one.isVideo;
        cheer.Active = one.isVideo;
        // A video offer needs notset, which Price would turn into a charge of 0, so no price is
        // drawn for it.
        if (!one.isVideo)
            window.Show(one.Price);
    }

    static string TitleOf(RewardType type) =>
        type switch
        {
            RewardType.headstart2000 => Strings.Get(Upgrades.upgrades[PropType.headstart2000].name),
            RewardType.scorebooster => Strings.Fill(
                Upgrades.upgrades[PropType.scorebooster].name, (int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)),
            RewardType.helmet => Strings.Get(Upgrades.upgrades[PropType.helmet].name),
            RewardType.daibi => Strings.Get(LanguageKey.NEW_SEASON_TITLE02),
            RewardType.slotTickt => Strings.Get(LanguageKey.SLOTS_TICKET_TITLE),
            _ => Strings.Get(LanguageKey.ListTitle_label_03),
        };

    public void OnClickBuy(Node button)
    {
        // A sold slot does nothing, and the popup stays. If PurchasePack returns false it is
        // closed here; otherwise that is left to Celebrate.
        if (!Offers.IsSold(slot) && !PurchaseHandler.Instance.PurchasePack(one.Price, "flashdeals", Take, Celebrate))
            OnClick(button);
    }

    public void OnClick(Node button) => UIScreenController.Instance.ClosePopupplus(Name);

    void Take() => Offers.Take(slot, one);

    void Celebrate()
    {
        OnClick(Node);
        OffersUI_Screen.Found?.Fly(one, window.Place);
    }

    /// <summary>The template "Prefabs/popups/OffersPropPopup".</summary>
    public static Node Build()
    {
        var popup = new OffersPropPopup();
        popup.cheer = Kit.Button(
            out _, LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE, "Free", "sun", Canvas.At(360, 958), new(400, 108), 50, "cheer")
            .With(new CheckRewardVideo("21", "flashdeals")
            {
                Rewarded = () =>
                {
                    popup.Take();
                    popup.Celebrate();
                },
            });
        var node = PackWindow.Build(out popup.window, Name, popup, popup.OnClickBuy, popup.OnClick, popup.cheer);
        popup.window.Put(Kit.Box("halo", new(0, 10, 0), new(380, 380)), Kit.Icon(out popup.sprite, "gift", new(0, 0, 0), 230));
        return node;
    }
}
