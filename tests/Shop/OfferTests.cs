/*
 * Buys and collects the daily offers by tapping their cells and popups. xUnit makes a new object
 * for each case, so each begins with its own game and season. Open shows the screen and TapSlot
 * taps one cell. The tests fix the offer of a slot through its preference or move the clock past
 * midnight, then compare the purse and the screens shown.
 */
namespace Tests;

/// <summary>The offers of the day, as they are tapped on their screen.</summary>
public sealed class OfferTests : IDisposable
{
    /// <summary>
    /// Has to stay above the next field: initializers run in this order, and the player is to be
    /// fetched from the started game.
    /// </summary>
    readonly Interface game = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    static OffersDatas Offers => OffersDatas.Instance;

    public OfferTests() => game.BeginSeason();

    public void Dispose() => game.Dispose();

    void Open()
    {
        game.Screens.SwitchScreen("OffersUI_shop");
        game.Settle();
    }

    /// <summary>
    /// Slots count from 1 and cells from 0. The result tells whether the tap hit something; callers
    /// ignore it where the slot may be empty by then.
    /// </summary>
    bool TapSlot(int slot)
    {
        var cell = ((OffersUI_Screen)game.Of("OffersUI_shop")).offersPropCells[slot - 1];
        return game.World.Pointer.Tap(cell.button.Node);
    }

    [Fact]
    public void TheGiftOfTheDayIsGivenOnceAndComesBackAtMidnight()
    {
        Open();
        for (var day = 0; day < 2; day++)
        {
            var before = player.amountOfCoins;
            // Two taps without a pause, and still just one gift of 500 coins.
            Assert.True(TapSlot(1));
            TapSlot(1);
            game.Settle();
            Assert.Equal(before + 500, player.amountOfCoins);
            Assert.Equal("OffersPropPopup* OffersUI_shop", game.Shown); // the second tap met the next offer, for a cheer
            game.TapForCheer("OffersPropPopup", "Free");
            TapSlot(1);
            game.Settle();
            Assert.Equal("OffersUI_shop*", game.Shown);
            game.TapForCheer("OffersUI_shop", "Refresh"); // no second gift
            Assert.False(Offers.IsFree(1));
            game.World.Clock.UtcNow = OffersDatas.GetTomorrowZeroTime(game.World.Clock.UtcNow).AddSeconds(1);
            game.World.Run(1.5f); // the screen is open at midnight
        }
        Assert.True(TapSlot(1));
        // The clock alone does not renew the gift: it is still taken at this very moment, and free
        // again once the screen has been opened.
        game.World.Clock.UtcNow = Offers.freshTime.NextFreeDTime;
        Assert.False(Offers.IsFree(1));
        game.Screens.SwitchScreen("OffersUI_shop"); // at midnight to the tick
        Assert.True(Offers.IsFree(1));
    }

    [Theory]
    [InlineData(8)]
    [InlineData(15)]
    [InlineData(25)]
    [InlineData(23)]
    [InlineData(29)]
    public void AnOfferIsSoldOnceForExactlyItsPrice(int index)
    {
        Open();
        // Puts the chosen offer into slot 4 before Offers[4] is read, so that price, reward and
        // popup belong to the same one.
        Prefs.Set("__TodaySixReward_4__", $"{index},0");
        var offer = Offers[4];
        // All three currencies are one short, so the case holds whichever of them the offer asks
        // for.
        player.amountOfCoins = offer.neednum - 1;
        player.amountOfKeys = offer.neednum - 1;
        player.amountOfDaibi = offer.neednum - 1;
        var before = Purse.Of(offer.reward);
        Assert.True(TapSlot(4));
        game.Settle();
        game.Tap("OffersPropPopup", "Buy");
        game.Settle();
        // Part of the name is enough, because coins and keys lead to another popup than event
        // coins.
        Assert.Contains("NotEnough", game.Shown);
        Assert.Equal(before, Purse.Of(offer.reward));
        game.Screens.CloseAllPopups();
        game.Settle();

        player.amountOfCoins = offer.neednum;
        player.amountOfKeys = offer.neednum;
        player.amountOfDaibi = offer.neednum;
        // Read again, as the reward may be one of the currencies that were just set.
        before = Purse.Of(offer.reward);
        TapSlot(4);
        game.Settle();
        Assert.True(game.Tap("OffersPropPopup", "Buy"));
        // The second tap comes before the popup can settle, and must neither pay nor charge again:
        // the goods grow by rewardnum once and the balance is exactly 0.
        game.Tap("OffersPropPopup", "Buy");
        Assert.Equal((before + offer.rewardnum, 0), (Purse.Of(offer.reward), PurchaseHandler.BalanceOf(offer.Price.Currency)));
        game.Settle();
        TapSlot(4);
        game.Settle();
        Assert.Equal("OffersUI_shop*", game.Shown);

        // a cheer brings the next ones
        game.TapForCheer("OffersUI_shop", "Refresh");
        Assert.True(TapSlot(4));
        game.Settle();
        Assert.Equal("OffersPropPopup* OffersUI_shop", game.Shown);
    }

    /// <summary>The day ends while somebody dances for the offer: he gets what he was shown, and the new offer stays.</summary>
    [Fact]
    public void ACheerPaysWhatWasShown()
    {
        Open();
        // Slot 1 holds an offer of three helmets here and not the gift of the day, so the payment
        // can be told from the new gift.
        Prefs.Set("__TodaySixReward_1__", "7,0");
        GlobalInit.IsFlashDealsAdFreeToday = false;
        var boards = player.GetUpgradeAmount(PropType.helmet);
        TapSlot(1);
        game.Settle();
        // A plain Tap and not TapForCheer, since the test has to step in while the cheer still
        // runs.
        Assert.True(game.Tap("OffersPropPopup", "Free"));
        game.World.Run(1);
        game.World.Clock.UtcNow = OffersDatas.GetTomorrowZeroTime(game.World.Clock.UtcNow).AddSeconds(1);
        // Renews the offers in the middle of the cheer. The payment that follows must bring the
        // three of before, and must not mark the new gift in the same slot as taken.
        Offers.FreshOffersPoolTime();
        game.World.Run(8);
        Assert.Equal((boards + 3, true), (player.GetUpgradeAmount(PropType.helmet), Offers.IsFree(1)));
        Assert.Equal("OffersUI_shop*", game.Shown);
    }
}
