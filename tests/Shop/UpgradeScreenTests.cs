/*
 * Plays the upgrades page of the shop in a simulated game: taps and clicks go through the pointer,
 * time is moved by running the world or setting its clock, and results are read from PlayerInfo,
 * the labels and the popups. The constructor opens the page with the tutorial done, so a test
 * starts there, and Dispose ends the game. While a free step is on offer a row can show "Free"
 * instead of "Buy", so the tests that buy steps first call UseFreeSteps.
 */
namespace Tests;

/// <summary>Power-ups and helpers as players buy them.</summary>
public sealed class UpgradeScreenTests : IDisposable
{
    const string Name = "UpgradesUI_shop";
    /// <summary>
    /// Fields are initialised in the order they stand, so the Interface is built before
    /// PlayerInfo.Instance is read for the next one.
    /// </summary>
    readonly Interface game = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    public UpgradeScreenTests()
    {
        player.tutorialStep = TutorialStep.Taught;
        game.Screens.SwitchScreen(Name);
        game.Settle();
    }

    public void Dispose() => game.Dispose();

    /// <summary>The helpers stand in the order board, head start, score booster.</summary>
    bool Tap<T>(int place, string button = "Buy")
        where T : Component =>
        game.World.Pointer.Tap(game.Of(Name).Node.AllBelow<T>()[place].Node.AllBelow<HitBox>().Single(box => box.Node.Name == button).Node);

    /// <summary>Three a day for a cheer each, and only for power-ups that have not come far.</summary>
    [Fact]
    public void NowAndThenAStepIsFree()
    {
        // 19 visits make four days: the clock jumps 24 hours at visits 4, 9 and 14 and 6 minutes
        // at the others. The days hold 4, 5, 5 and 5 visits, more than the three free steps of a
        // day, so the limit is reached on each of them.
        var free = 0;
        for (var visit = 0; visit < 19; visit++)
        {
            game.World.Clock.UtcNow += TimeSpan.FromHours(visit % 5 == 4 ? 24 : .1);
            // The page is left and opened again before the button is looked for, since a used step
            // is not followed by another while the page stays as it is.
            game.Screens.SwitchScreen("CoinsUI_shop");
            game.Settle();
            game.Screens.SwitchScreen(Name);
            game.Settle();
            // SingleOrDefault throws when there are two, so this also checks that no more than one
            // row offers a free step at a time.
            if (Free().SingleOrDefault() is not { } button)
                continue;
            free++;
            var steps = Steps();
            var coins = player.amountOfCoins;
            game.World.Pointer.Click(button); // the list may have to move first
            // The step comes after the cheer and not with the click, hence the wait for the sum of
            // tiers to rise.
            Assert.True(game.World.RunUntil(() => Steps() > steps, 10));
            game.World.Run(1);
            // One step up, no coin gone, and no other row takes over the offer at once.
            Assert.Equal((steps + 1, coins, 0), (Steps(), player.amountOfCoins, Free().Count()));
        }
        Assert.Equal(4 * 3, free);
        // Free steps lead no further than tier 3, even after twelve of them.
        Assert.All(Enum.GetValues<PropType>(), type => Assert.InRange(player.GetCurrentTier(type), 0, 3));

        // Summing over all types finds the step without knowing which row was offered.
        int Steps() => Enum.GetValues<PropType>().Sum(player.GetCurrentTier);
        IEnumerable<HitBox> Free() => game.Of(Name).Node.AllBelow<HitBox>().Where(static box => box.Node.Name == "Free");
    }

    [Fact]
    public void EachStepIsPaidOnceUpToTheLast()
    {
        UseFreeSteps();
        const PropType type = PropType.coinmagnet;
        // It has to exist before the first purchase, as its progress is compared with the tier
        // from the first step on.
        var asked = new Asked(TaskType.HaveUpgrades);
        var row = game.Of(Name).Node.AllBelow<UpgradeHelper>()[0].Node;
        var prices = Upgrades.upgrades[type].pricesRaw!;
        // prices[tier] is what the step up to that tier costs, so the loop starts at 1: tier 0 is
        // where the player begins.
        for (var tier = 1; tier < prices.Length; tier++)
        {
            // The coins pay for this step twice. With a price of 500 he has 1000, taps twice and
            // must keep 500 and be one tier up: the second tap comes too early to count.
            player.amountOfCoins = 2 * prices[tier];
            Tap<UpgradeHelper>(0);
            Tap<UpgradeHelper>(0);
            Assert.Equal((tier, prices[tier]), (player.GetCurrentTier(type), player.amountOfCoins));
            Assert.Equal((tier, tier), (asked.Progress[0], row.AllBelow<Sprite>().Count(static step => step.Name == "segment/full")));
            Assert.Contains(row.AllBelow<Label>(), label => label.Text == Upgrades.upgrades[type].durations![tier] + "s");
            // Gives the celebration time to end, or the first tap of the next round would be lost.
            game.World.Run(1);
        }
        Assert.DoesNotContain(row.AllBelow<HitBox>(), static box => box.Node.Name == "Buy");
    }

    /// <summary>Each step is celebrated for a moment, and the next click after that buys another.</summary>
    [Fact]
    public void WhoTapsOnRaisesStepAfterStep()
    {
        UseFreeSteps();
        player.amountOfCoins = 1_000_000;
        // Ten taps, .23 s apart, buy fewer than ten steps because those during a celebration are
        // lost. If every third tap counts, taps 1, 4, 7 and 10 make 4 steps; if every fourth does,
        // taps 1, 5 and 9 make 3.
        for (var tap = 0; tap < 10; tap++)
        {
            Tap<UpgradeHelper>(0);
            game.World.Run(.23f);
        }
        Assert.InRange(player.GetCurrentTier(PropType.coinmagnet), 3, 4);
    }

    void UseFreeSteps()
    {
        // Uses up the three free steps of the day without raising the coin magnet: the first paid
        // step still leads to tier 1. The page was open already, so it is opened once more to show
        // the new state.
        for (var i = 0; i < 3; i++)
            player.UseFreeUpgrade();
        game.Screens.SwitchScreen(Name);
        game.Settle();
    }

    [Theory]
    [InlineData(0, PropType.helmet, 300, 3)]
    [InlineData(1, PropType.headstart2000, 1000, 1)]
    [InlineData(2, PropType.scorebooster, 1200, 1)]
    public void AHelperIsSoldOrComesForACheer(int place, PropType type, int price, int gift)
    {
        var owned = player.GetUpgradeAmount(type);
        // One coin short brings the popup and the exact price is enough: a helmet is refused at
        // 299 and leaves 0 coins at 300. The popup has to be closed before the card can be tapped
        // again.
        player.amountOfCoins = price - 1;
        Tap<UIUpgradeButton>(place);
        Assert.Equal("NotEnoughCurencyPopup", game.Screens.GetCurrentPopupName());
        game.Screens.ClosePopupplus("NotEnoughCurencyPopup");
        game.Settle();
        player.amountOfCoins = price;
        Tap<UIUpgradeButton>(place);
        Assert.Equal((0, owned + 1), (player.amountOfCoins, player.GetUpgradeAmount(type)));
        var card = game.Of(Name).Node.AllBelow<UIUpgradeButton>()[place].Node;
        Assert.Contains(card.AllBelow<Label>(), label => label.Text == $"× {owned + 1}");

        Assert.True(Tap<UIUpgradeButton>(place, "Cheer"));
        // The reward comes some time after the tap, so the test waits for its popup. A helmet then
        // adds 3 to the one that was bought, and no reward may be left waiting.
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == "GetFreeRewardPopup", 10));
        game.World.Run(2);
        Assert.Equal(owned + 1 + gift, player.GetUpgradeAmount(type));
        Assert.Equal(0, FreeRewardManager.WaitingRewards);
    }

    /// <summary>In a run there is no way to the shop, so the shop comes to the player.</summary>
    [Theory]
    [InlineData(2999, false)]
    [InlineData(3000, true)]
    public void WhoCannotLeaveBuysKeysOnTheSpot(int coins, bool isOffered)
    {
        player.isGameOverToUpLevel = true;
        player.amountOfCoins = coins;
        player.amountOfKeys = 1;
        InAppManager.Instance.SetupNativePopup(4, true, InAppData.DataType.Key);
        game.Settle();
        // Searching hidden nodes too finds the button in both cases; ActiveInTree then tells
        // whether the player sees it.
        var shop = game.Of("NotEnoughCurencyPopup").Node.AllBelow<HitBox>(hidden: true).Single(static box => box.Node.Name == "Shop").Node;
        Assert.Equal(isOffered, shop.ActiveInTree);
        if (!isOffered)
            return;
        game.World.Pointer.Tap(shop);
        game.Settle();
        Assert.True(game.Tap("BuyPopup", "Buy"));
        // A second tap on a popup that may be closing already. It must not buy again: 3000 coins
        // become 0 and 1 key becomes 11, once.
        game.Tap("BuyPopup", "Buy");
        game.Settle();
        Assert.Equal((0, 11, "GetFreeRewardPopup"), (player.amountOfCoins, player.amountOfKeys, game.Screens.GetCurrentPopupName()));
        Assert.False(game.Screens.PopupContains("BuyPopup"));
    }

    /// <summary>The result points at it only when it is there, and the open page counts down to it.</summary>
    [Fact]
    public void AFreeStepWaitsUntilSomebodyCanCheerAgain()
    {
        // Without coins the answer hangs on the free step: it is yes now and no once a cheer has
        // begun.
        player.amountOfCoins = 0;
        Assert.True(player.CanIncreasePowerup());
        Cheer.Begin("15");
        game.World.Run(4);
        Assert.False(player.CanIncreasePowerup());
        game.Screens.SwitchScreen("CoinsUI_shop");
        game.Settle();
        game.Screens.SwitchScreen(Name);
        game.Settle();
        Assert.Equal(Globals.RewardVideoState.Loading, Free().CurRewardVideoState);
        // The page stays open while the clock moves on, so the button has to notice by itself that
        // the rest is over.
        game.World.Clock.UtcNow += TimeSpan.FromSeconds(Cheer.Rest);
        game.World.Run(1);
        Assert.Equal(Globals.RewardVideoState.Hasvideo, Free().CurRewardVideoState);

        // the next one comes before his eyes
        game.World.Pointer.Click(Free().Node.Get<HitBox>()!);
        game.World.Run(8);
        Assert.DoesNotContain(game.Of(Name).Node.AllBelow<CheckRewardVideo>(), static cheer => cheer.Node.Name == "Free");
        // Two minutes later a button is back without the page being opened again, though it still
        // has to wait.
        game.World.Clock.UtcNow += TimeSpan.FromMinutes(2);
        game.World.Run(1);
        Assert.Equal(Globals.RewardVideoState.Loading, Free().CurRewardVideoState);

        CheckRewardVideo Free() => game.Of(Name).Node.AllBelow<CheckRewardVideo>().Single(static cheer => cheer.Node.Name == "Free");
    }

    [Fact]
    public void TheRedPointKnowsTheStepThatWasJustBought()
    {
        UseFreeSteps();
        player.amountOfLevel = 3;
        var prices = Upgrades.upgrades[PropType.scorebooster].pricesRaw!;
        // Enough for the first step and one coin short of the second after it. With prices of 500
        // and 1000 he would have 1499 and keep 999, so the red point has to go out.
        player.amountOfCoins = prices[1] + prices[2] - 1;
        var point = ((UpgradeScreen)game.Of(Name)).footer.upgradeTip;
        Assert.True(point.Active);
        // Bought past the button, so the open page must learn of the purchase by itself.
        Assert.True(PurchaseHandler.Instance.PurchaseUpgradeTiers(PropType.scorebooster, isPopup: false));
        Assert.False(point.Active);

        // so do the card, the row and its steps
        var more = "+" + Upgrades.upgrades[PropType.scorebooster].durations![1];
        Assert.Equal(3, game.Of(Name).Node.AllBelow<Label>().Count(label => label.Text.EndsWith(more)));
    }
}
