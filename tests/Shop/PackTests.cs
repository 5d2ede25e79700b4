/*
 * Plays the sale of packs, runners and seasonal gifts through the real screens and popups, with a
 * scripted clock and pointer. Most tests share one Interface and the PlayerInfo behind it: they
 * set the purse, move to a screen, tap by name, let the interface settle and then compare the
 * player's state with what was paid. Tests that need a scripted platform answer build a second
 * Interface and read PlayerInfo.Instance again after that. Time matters throughout, since
 * campaigns end by the clock and some changes on screen only come once the world has run.
 */
namespace Tests;

/// <summary>Each pack is bought once through its popup, for exactly its price.</summary>
public sealed class PackTests : IDisposable
{
    readonly Interface game = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so the player is read only after the interface
    /// has been built. Keep this order.
    /// </summary>
    readonly PlayerInfo player = PlayerInfo.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Only the popup's name goes into the theory data, and the test finds the pack by it again. A
    /// pack added to Pack.All thereby gets its own row, provided its popup name is unique.
    /// </summary>
    public static TheoryData<string> Popups => [.. Pack.All.Select(static pack => pack.Popup)];

    /// <summary>
    /// An empty title stands for a pack that needs no campaign: nothing is begun then, but the flag
    /// below is set all the same.
    /// </summary>
    void Begin(string title)
    {
        if (title != "")
            Campaign.Begin(title);
        player.nextBlackFive = true;
    }

    /// <summary>All that packs hold, in one line.</summary>
    string Stock(Pack pack, Characters.CharacterType who) =>
        string.Join(' ', [
            player.amountOfCoins,
            player.amountOfKeys,
            player.GetUpgradeAmount(PropType.helmet),
            player.GetUpgradeAmount(PropType.headstart2000),
            player.GetUpgradeAmount(PropType.scorebooster),
            who != Characters.CharacterType.none && player.IsUnlockCharacterType(who) ? 1 : 0,
            player.helmetUnlockStatus.GetValueOrDefault(pack.Board) ? 1 : 0,
        ]);

    [Theory]
    [MemberData(nameof(Popups))]
    public void APackIsSoldOnceForExactlyItsPrice(string popup)
    {
        // First takes the earliest match, so two packs with the same popup would test the same one
        // twice.
        var pack = Pack.All.First(one => one.Popup == popup);
        Begin(pack.Campaign);
        player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen("OffersUI_shop");
        game.Settle();
        // Kept from before the purchase, because pack.Who may name somebody else, or nobody,
        // afterwards. The later comparisons need the runner who was really sold.
        var who = pack.Who;
        // One short of the price: the purchase must be refused, and the shortage reported below is
        // price - (price - 1) = 1.
        Own(pack.Price.Amount - 1);
        var before = Stock(pack, who);
        game.Screens.PushPopup(popup);
        game.Settle();
        // True says only that the tap reached the button. That nothing was sold is shown by the
        // unchanged stock, which includes the purse.
        Assert.True(game.Tap(popup, "Buy"));
        game.Settle();
        Assert.Equal(before, Stock(pack, who));
        Assert.Contains("NotEnoughCurencyPopup*", game.Shown);
        Assert.Equal(1, InAppManager.Instance.PopupData.amount);
        game.Screens.ClosePopupplus("NotEnoughCurencyPopup");
        game.Settle();

        // With exactly the price in the purse, paying leaves 0, so the coins and keys found
        // afterwards are just those that the pack brings.
        Own(pack.Price.Amount);
        // A pack can list a type more than once or not at all. The sum covers both, giving 0 for a
        // missing type.
        int Amount(RewardType type) => pack.Rewards.Where(reward => reward.type == type).Sum(static reward => reward.amount);
        var boards = player.GetUpgradeAmount(PropType.helmet);
        var starts = player.GetUpgradeAmount(PropType.headstart2000);
        var boosters = player.GetUpgradeAmount(PropType.scorebooster);
        // Counted before the purchase, since only collections that it completes may count as
        // progress. The difference is taken below.
        var runners = Characters.characterData.Keys.Count(player.IsCollectionComplete);
        // The order of the two missions here is the order of the numbers in asked.Progress further
        // down.
        var asked = new Asked(TaskType.HaveCharacters, TaskType.GetHelmetAmount);
        Assert.True(game.Tap(popup, "Buy"));
        // The result is ignored, as the button may already be gone. If this tap bought again, the
        // stock compared below would be wrong. No settling happens between the taps, so the second
        // one comes as early as it can.
        game.Tap(popup, "Buy");
        // here the window may be closed: all is paid and granted
        Assert.Equal(
            string.Join(' ', [
                Amount(RewardType.coins),
                Amount(RewardType.keys),
                boards + Amount(RewardType.helmet),
                starts + Amount(RewardType.headstart2000),
                boosters + Amount(RewardType.scorebooster),
                who == Characters.CharacterType.none ? 0 : 1,
                pack.Board == Helmets.HelmType.notset ? 0 : 1,
            ]),
            Stock(pack, who));

        // A pack with a board also puts it on at once. A pack without one passes by the first
        // condition.
        Assert.True(pack.Board == Helmets.HelmType.notset || player.currentHelmet == pack.Board);
        Assert.Equal(
            [Characters.characterData.Keys.Count(player.IsCollectionComplete) - runners, pack.Board == Helmets.HelmType.notset ? 0 : 1],
            asked.Progress);

        game.World.Run(2);
        // Plenty of money again, so an empty purse can't be what keeps the pack from being
        // offered.
        Own(1_000_000);
        // The pack itself may still be on sale, but then for another runner than the one just
        // bought.
        Assert.False(pack.IsOnSale && pack.Who == who);
        game.CloseNews();
        // Checked only after the news is closed, unlike the board, which is already in use right
        // after the tap.
        Assert.True(who == Characters.CharacterType.none || player.currentCharacter == (int)who);

        // The other currency is set to 0, so a price taken from the wrong purse can't go
        // unnoticed.
        void Own(int amount)
        {
            var isForCoins = pack.Price.Currency == InAppData.DataType.Coin;
            player.amountOfCoins = isForCoins ? amount : 0;
            player.amountOfKeys = isForCoins ? 0 : amount;
        }
    }

    /// <summary>Without a campaign only the shop's own packs are there, and one that is over closes.</summary>
    [Fact]
    public void ACampaignBringsItsPackAndTakesItAway()
    {
        // Compares names and order: Pack.All must list these three in this sequence when no
        // campaign has begun.
        Assert.Equal(
            "NoviePackPopup MasterPackPopup SuperGisellePeacockPopup",
            string.Join(' ', Pack.All.Where(static one => one.IsOnSale).Select(static one => one.Popup)));
        player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        // The button is in the tree even while its campaign is off, so the test asks InShow and
        // not whether the node exists. Single fails if there are none or several of that name.
        var button = game.Of("FrontUI").Node.AllBelow<PackHelper>().Single(static one => one.Node.Name == "Pack005");
        Assert.False(button.InShow);
        Begin("005");
        // The menu was opened before the campaign began, so the world must run for the button to
        // appear without reopening the screen.
        game.World.Run(1.5f);
        Assert.True(game.Tap("FrontUI", "Pack005"));
        game.Settle();
        Assert.Equal("FrontUI SuperDiamondPopup*", game.Shown);
        // Three hours take the clock beyond the campaign. The open popup must then go by itself,
        // without a tap on anything.
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddHours(3);
        game.World.Run(1.5f);
        Assert.Equal("FrontUI*", game.Shown);
        Assert.False(button.InShow);
    }

    [Fact]
    public void EachRunningOfferHasItsPlaceInTheMenu()
    {
        player.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        foreach (var title in (string[])["014", "013", "005"])
            Begin(title);
        game.World.Run(2);
        var shown = game.Of("FrontUI").Node.AllBelow<PackHelper>().Where(static button => button.InShow).ToList();
        // The campaigns were begun as 014, 013, 005 but are expected as 014, 005, 013: the place
        // in the menu does not follow the order of beginning.
        Assert.Equal(["Pack014", "Pack005", "Pack013"], shown.Select(static button => button.Node.Name));
        // Being shown is not enough. The pointer must reach each button, so none may lie covered
        // by another.
        Assert.All(shown, button => Assert.True(game.World.Pointer.Reaches(button.Node)));
    }

    /// <summary>The shop's own pack outlives its campaign, also for who has looked at it before.</summary>
    [Fact]
    public void APackOpensAgainAfterItsCampaign()
    {
        Begin("014");
        game.Screens.SwitchScreen("FrontUI");
        // The first round adds 0 hours and opens the pack during the campaign, the second opens it
        // three hours later. Both must give a popup that can be closed.
        foreach (var hours in (int[])[0, 3])
        {
            game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddHours(hours);
            game.Screens.PushPopup("NoviePackPopup");
            game.Settle();
            Assert.True(game.Tap("NoviePackPopup", "Close"));
            game.Settle();
        }
        game.Screens.QueuePopup("EmailPopup");
        game.Settle();
        // The queued popup comes up directly over the menu, so neither round has left the pack's
        // popup open or the queue blocked.
        Assert.Equal("EmailPopup* FrontUI", game.Shown);
    }

    [Fact]
    public void EachDayHasARunnerWhomThePlayerDoesNotHave()
    {
        Begin("002");
        // With brazil owned, the choice must pass over him and come to america.
        player.Grant(Characters.CharacterType.brazil, 0);
        Assert.Equal(Characters.CharacterType.america, ValueRole.Current);
        // Begin has set this flag before, yet the answer above was america. It is set again here
        // to get blackfive.
        player.nextBlackFive = true;
        Assert.Equal(Characters.CharacterType.blackfive, ValueRole.Current);
        // 3.1 hours end the campaign, and without one there is no runner of the day.
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddHours(3.1);
        Assert.Equal(Characters.CharacterType.none, ValueRole.Current);
    }

    /// <summary>Only a sale that makes sense is one: nobody is given away.</summary>
    [Theory]
    [InlineData("""{"role":"frank","type":"keys","price":"99","off":"0.5","start_date":"2020-01-01","end_date":"2099-01-01"}""", 49)]
    [InlineData("""{"role":"frank","type":"coins","price":"-99","off":"0.5","start_date":"2020-01-01","end_date":"2099-01-01"}""", 0)]
    [InlineData("""{"role":"frank","type":"coins","price":"99","off":"0","start_date":"2020-01-01","end_date":"2099-01-01"}""", 0)]
    [InlineData("""{"role":"frank","type":"coins","price":"99","off":"0.5","start_date":"2020-01-01","end_date":"2020-02-01"}""", 0)]
    public void ARunnerIsSoldForLessWhileTheSaleLasts(string config, int price)
    {
        // In the first row 99 keys at 0.5 make 49.5, sold for 49. The others expect 0, meaning no
        // sale: a negative price, a factor of 0 that would make the runner free, and dates that
        // have passed.
        using var shop = new Interface(new ScriptedPlatform { Answers = { ["role_sale"] = config } });
        var buyer = PlayerInfo.Instance;
        buyer.amountOfLevel = 30;
        CharacterScreen.Open(Characters.CharacterType.frank);
        shop.Settle();
        shop.Tap("CharacterScreen", "Choose");
        shop.Settle();
        // Both the sale and its popup must agree with the row. Comparing with true also covers a
        // Sale that is null.
        Assert.Equal((price > 0, price > 0), (Pack.Sale?.IsOnSale == true, shop.Screens.GetCurrentPopupName() == "CharSpecialsPopup"));
        if (price == 0)
            return;
        buyer.amountOfKeys = price;
        buyer.amountOfCoins = 0;
        Assert.True(shop.Tap("CharSpecialsPopup", "Buy"));
        shop.Tap("CharSpecialsPopup", "Buy");
        // The purse held exactly the price, so 0 keys, the unlocked runner and the ended sale show
        // one complete purchase despite two taps.
        Assert.Equal(
            (0, true, false),
            (buyer.amountOfKeys, buyer.IsUnlockCharacterType(Characters.CharacterType.frank), Pack.Sale!.IsOnSale));
        // Another popup may follow the one just closed, so running and closing are repeated before
        // the list is examined.
        for (var i = 0; i < 3; i++)
        {
            shop.World.Run(1);
            shop.Screens.CloseAllPopups();
        }
        // the list behind the popup knows it, too
        var place = CharacterScreenManager.Instance.GetCharacterList().IndexOf(Characters.CharacterType.frank);
        // The tiles stand in the order of the character list, so the runner's index there finds
        // his tile.
        Assert.Equal("icon/tick", ((CharacterScreen)shop.Of("CharacterScreen")).wardrobe.Tiles.ElementAt(place).mark.Name);
    }

    [Fact]
    public void TheGiftOfTheSeasonBringsWhatThePlayerHasChosen()
    {
        using var shop = new Interface(
            new ScriptedPlatform { Answers = { ["Special_gift_config"] = """{"start_date":"2020-01-01","end_date":"2099-01-01"}""" } });
        var buyer = PlayerInfo.Instance;
        buyer.tutorialStep = TutorialStep.Taught;
        CharacterScreen.Open(Characters.CharacterType.Swaraj);
        shop.Settle();
        // Swaraj belongs to the gift, and while it runs his button carries the text for viewing.
        var way = ((CharacterScreen)shop.Of("CharacterScreen"))._characterSelectButton.face.text.Text;
        Assert.Equal(Strings.Get(LanguageKey.UI_ROLE_VIEW), way);
        shop.Screens.SwitchScreen("FrontUI");
        // Gives a popup that comes by itself time to appear, so that it can be closed before the
        // gift is opened from the menu.
        shop.World.Run(2);
        shop.Screens.CloseAllPopups();
        shop.Settle();
        // who has closed it to earn the keys finds it again
        Assert.True(shop.Tap("FrontUI", "InDayGift"));
        shop.Settle();
        Assert.True(shop.Tap("InDayGiftPopup", "Choice2"));
        buyer.amountOfKeys = 80;
        Assert.True(shop.Tap("InDayGiftPopup", "Buy"));
        shop.Tap("InDayGiftPopup", "Buy");
        Characters.CharacterType[] brought =
            [Characters.CharacterType.Swaraj, Characters.CharacterType.airlineIndia, Characters.CharacterType.cricket];
        Assert.All(brought, who => Assert.True(buyer.IsUnlockCharacterType(who)));
        // The second choice costs 80 keys and brings the three runners but not the Elephant board.
        // The gift is closed after that.
        Assert.Equal(
            (0, false, false),
            (buyer.amountOfKeys, buyer.helmetUnlockStatus.GetValueOrDefault(Helmets.HelmType.Elephant), InDayGiftManager.Instance.IsOpen));
    }

    /// <summary>The shop's own packs follow one another, until the player has them all.</summary>
    [Fact]
    public void TheShopShowsThePacksInTurn()
    {
        List<string> seen = [];
        for (var i = 0; i < 3; i++)
        {
            game.Screens.SwitchScreen("CoinsUI_shop");
            game.Settle();
            player.amountOfKeys = 1000;
            Assert.True(game.Tap("CoinsUI_shop", "Pack"));
            game.Settle();
            seen.Add(game.Screens.GetCurrentPopupName());
            // Read before buying, to be compared with the end of the next pack's time.
            var end = ShopManager.Instance.PayEnd;
            Assert.True(game.Tap(seen[^1], "Buy"));
            for (var j = 0; j < 9; j++)
            {
                game.World.Run(1);
                game.Screens.CloseAllPopups();
            }
            // the next one does not come for the rest of its time only
            Assert.True(i == 2 || ShopManager.Instance.PayEnd > end);
            // after the last one the rest of the shop moves up
            Assert.Equal(i < 2, game.Of("CoinsUI_shop").Node.GetBelow<PromotionManager>() is not null);
            // Leaving for the other shop makes the next round enter CoinsUI_shop anew.
            game.Screens.SwitchScreen("OffersUI_shop");
            game.Settle();
        }
        Assert.Equal("NoviePackPopup MasterPackPopup SuperGisellePeacockPopup", string.Join(' ', seen));
        game.Screens.SwitchScreen("CoinsUI_shop");
        game.Settle();
        Assert.DoesNotContain(game.Of("CoinsUI_shop").Node.AllBelow<HitBox>(), static box => box.Node.Name == "Pack");
    }

    [Fact]
    public void TheFirstVisitOfThePageIsPaid()
    {
        using var shop = new Interface(new ScriptedPlatform { Answers = { ["page_url"] = "https://page.example" } });
        shop.Screens.SwitchScreen("CoinsUI_shop");
        shop.Settle();
        var coins = PlayerInfo.Instance.amountOfCoins;
        // The section must be set before the scroll view is reset to it, or the Page button may
        // lie out of the pointer's reach.
        ShopManager.Instance.barIndex = 2;
        ((UIShopScreen)shop.Of("CoinsUI_shop")).ResetScrollViewImmediately();
        Assert.True(shop.Tap("CoinsUI_shop", "Page"));
        shop.Settle();
        shop.CloseNews();
        // The button still works on the second visit, but the 500 coins have come only once.
        Assert.True(shop.Tap("CoinsUI_shop", "Page"));
        Assert.Equal(coins + 500, PlayerInfo.Instance.amountOfCoins);
    }
}
