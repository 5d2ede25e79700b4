/*
 * Shows one slot of the day's offers on a card and handles a tap on it. The state lives in
 * OffersDatas, which fresh reads by curid; a tap either takes today's gift through Take or opens a
 * popup for the slot.
 */
namespace Laneway;

/// <summary>One of the six offers of the day.</summary>
public sealed class OffersPropCell : Component
{
    /// <summary>From 1 to 6.</summary>
    public required int curid;
    public required WareCard card;
    public required ButtonFace button;

    static OffersDatas Offers => OffersDatas.Instance;

    public void fresh()
    {
        var offer = Offers[curid];
        // The first match wins: sold hides any price, and today's gift comes before a cheer. For a
        // price, the prefix is cut off, so "icon/key" becomes "key".
        var (money, price) =
            Offers.IsSold(curid) ? ("tick", "")
            : Offers.IsFree(curid) ? ("gift", Strings.Get(LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE))
            : offer.isVideo ? ("cheer", Strings.Get(LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE))
            : (RewardIcons.GetIconByRewardType(offer.need)["icon/".Length..], offer.neednum.Grouped());
        var bonus = offer.reward == RewardType.scorebooster
            ? "+" + ((int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)).Grouped()
            : "";
        card.Show(ToneOf(offer), PictureOf(offer.reward), offer.Amount, money, price, bonus);
        button.Off = Offers.IsSold(curid);
    }

    /// <summary>Today's gift is given at once; the others show first what they are.</summary>
    public void OnClickGoToPop(Node tapped)
    {
        if (Offers.IsSold(curid))
            return;
        // The popup is not told the slot, so it is noted here before the popup opens.
        Offers.B_prop = curid;
        if (!Offers.IsFree(curid))
        {
            UIScreenController.Instance.PushPopup("OffersPropPopup");
            return;
        }
        // Kept before Take, which draws another offer into the slot; what flies is then what was
        // given.
        var gift = Offers[curid];
        Offers.Take(curid, gift);
        OffersUI_Screen.Instance.Fly(gift, Node.Position);
    }

    public static string PictureOf(RewardType type) => type == RewardType.coins ? "icon/coins" : RewardIcons.GetIconByRewardType(type);

    /// <summary>
    /// The order matters: coins for a cheer are leaf, not orange.
    /// </summary>
    static string ToneOf(OneOffersRewardPool offer) =>
        offer switch
        {
            { isVideo: true } => "leaf",
            { reward: RewardType.coins } => "orange",
            { reward: RewardType.daibi or RewardType.slotTickt } => "grape",
            _ => "sky",
        };

    public static Node Build(out OffersPropCell cell, int slot, Vector3 at)
    {
        var node = WareCard.Build(out var card, at);
        // Relies on the card having a child named Buy that carries both a ButtonFace and a HitBox.
        var buy = node.Find("Buy")!;
        cell = new() { curid = slot, card = card, button = buy.Get<ButtonFace>()! };
        buy.Get<HitBox>()!.Click = cell.OnClickGoToPop;
        return node.With(cell);
    }
}
