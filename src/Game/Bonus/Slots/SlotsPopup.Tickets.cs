/*
 * Sells tickets in the shop sheet and shows them flying to the counter. Both ways, a purchase
 * through Buy and a cheer through OnFreeReward, add the tickets to the data and use ShowTicketFly
 * for the show, which refreshes the labels at its end. GlobalInit.IsSlotAdExtraToday decides the
 * size of the cheer's gift, and _isClickShopVideo decides what happens on closing.
 */
namespace Laneway;

/// <summary>Tickets for coins, for keys or for a cheer.</summary>
public sealed partial class SlotsPopup
{
    const int VideoTickets = 5;
    const int ExtraTickets = 3;

    /// <summary>A cheer has paid since the shop was opened.</summary>
    bool _isClickShopVideo;

    void OnBuyTicketBtn()
    {
        ticketShop.Active = true;
        RefreshTicketLabel();
        ShowVideoTickets();
    }

    /// <summary>The first cheer of the day brings more.</summary>
    void ShowVideoTickets() =>
        videoCard.Show(
            "leaf", "icon/ticket", VideoTickets.Grouped() + (GlobalInit.IsSlotAdExtraToday ? $" + {ExtraTickets.Grouped()}" : ""), "cheer",
            Strings.Get(LanguageKey.UI_SCREEN_HELM_SELECT_BUTTON_FREE));

    /// <summary>
    /// The first callback books the tickets and the second shows them, so the count does not hang
    /// on the animation.
    /// </summary>
    void Buy(Node button, int tickets, Price price) =>
        PurchaseHandler.Instance.PurchasePack(price, "slots", () => Data.AddTicketCount(tickets), () => ShowTicketFly(button, tickets));

    /// <summary>The cheer that was asked for here has come.</summary>
    void OnFreeReward()
    {
        // Reckoned before the flag is cleared: the first cheer gives 5 + 3 = 8, the next one 5.
        // The card is redrawn after the clearing, so it already offers the plain 5.
        var tickets = VideoTickets + (GlobalInit.IsSlotAdExtraToday ? ExtraTickets : 0);
        Data.AddTicketCount(tickets);
        GlobalInit.IsSlotAdExtraToday = false;
        _isClickShopVideo = true;
        ShowVideoTickets();
        ShowTicketFly(videoCard.Node, tickets);
    }

    void ShowTicketFly(Node from, int tickets)
    {
        AudioPlayer.Found?.PlaySound("reward_fly", restart: true);
        Screens.SpawnCollectText(from.Position, "+" + tickets.Grouped());
        FlyUIControl.Instance.FlyIconNew(RewardType.slotTickt, from.Position, TicketTopLabel.Node.Position, tickets, () =>
        {
            RefreshTicketLabel();
            StartRoutine(TicketTopLabel.Node.Beat(.4f));
        });
    }

    void OnTicketShopCloseClick()
    {
        ticketShop.Active = false;
        RefreshTicketLabel();
        if (!_isClickShopVideo)
            AdManager.Instance.CloseSlotShowInterAd();
        // Cleared on the way out, so a cheer spares the player the closing ad for this visit and
        // not for the next.
        _isClickShopVideo = false;
    }
}
