namespace Laneway;

/// <summary>Offers that come by themselves: when nothing else is new, one a day, and in turn.</summary>
public sealed partial class MainScreen
{
    /// <summary>Players hear of none before this day of their own.</summary>
    const int FirstDayOfOffers = 8;
    const string OfferOfToday = "AutoShowOffer";
    const string LastOffer = "LastAutoShowOffer";
    const string LastVideoShop = "lastAutoShowWatchVideoPopupPlayerLevel";

    static readonly (string Popup, Func<bool> IsDue)[] offers =
    [
        ("InDayGiftPopup", static () => InDayGiftManager.Instance.IsOpen),
        ("VideoShopPopup", static () =>
            Player is { watchFreeVideoTime: > 0, amountOfLevel: >= LevelOfGames and var level } && level != Prefs.Get(LastVideoShop, 0)),
        ("HolidayADPopup", static () => ChristmasPackSystem.IsOpen),
        (BattlePassDouble.Name, static () => ChristmasPackSystem.IsOpen && BattlePassDouble.IsWanted),
    ];

    void ShowOffer()
    {
        if (autoShowPopup || Screens.isShowingPopup || DaysSinceInstall + 1 < FirstDayOfOffers || Prefs.Get(OfferOfToday, 0) == 1)
            return;
        var last = Prefs.Get(LastOffer, "");
        if (offers.Where(static offer => offer.IsDue()).OrderBy(offer => offer.Popup == last).FirstOrDefault().Popup is not { } next)
            return;
        autoShowPopup = true;
        Prefs.Set(OfferOfToday, 1);
        Prefs.Set(LastOffer, next);
        if (next == "VideoShopPopup")
            Prefs.Set(LastVideoShop, Player.amountOfLevel);
        Screens.QueuePopup(next);
    }
}
