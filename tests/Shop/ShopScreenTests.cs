/*
 * Drives the coin shop with taps as a player would: packs, chests, lasting perks, gifts and
 * cheers. The constructor ends the tutorial and opens the shop, and Open goes there again at a
 * chosen section. Tests find buttons through Pack and Chest, set the purse, tap, and compare what
 * was paid with what came. Several depend on the free chest's waiting time, which they start or
 * outlast by moving the clock.
 */
using static Laneway.InAppData;

namespace Tests;

/// <summary>The shop as players use it: what is paid, what comes for it, and that one tap buys one thing.</summary>
public sealed class ShopScreenTests : IDisposable
{
    const string Name = "CoinsUI_shop";
    readonly Interface game = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    public ShopScreenTests()
    {
        player.tutorialStep = TutorialStep.Taught;
        Open();
    }

    public void Dispose() => game.Dispose();

    UIShopScreen Shop => (UIShopScreen)game.Of(Name);

    /// <summary>
    /// The section is chosen before the switch, so that the shop opens there.
    /// </summary>
    void Open(int section = 0)
    {
        ShopManager.Instance.barIndex = section;
        game.Screens.SwitchScreen(Name);
        game.Settle();
    }

    Node Pack(int number) => Shop.Node.AllBelow<CoinButtonHelper>().Single(pack => pack.index_android == number).card.Buy.Node;

    /// <summary>
    /// A chest has two buttons: the one on its card, and another that gives it for a cheer.
    /// </summary>
    Node Chest(int i, bool forCheer = false) => forCheer ? Shop.uiChestButtons[i].viewGo : Shop.uiChestButtons[i].card.Buy.Node;

    bool Tap(Node button) => game.World.Pointer.Tap(button);

    [Theory]
    [InlineData(1, 1, 7500)]
    [InlineData(2, 7, 10)]
    public void APackIsSoldOnceForExactlyItsPrice(int section, int number, int amount)
    {
        More();
        var price = inAppData[number].Price!.Value.Amount;
        // Packs numbered below 7 sell coins for keys, the others keys for coins.
        var sellsCoins = number < 7;
        player.amountOfKeys = sellsCoins ? price - 1 : 0;
        player.amountOfCoins = sellsCoins ? 0 : price - 1;
        Assert.True(Tap(Pack(number)));
        game.Settle();
        // The popup's Shop button leads to packs of the missing currency: short of keys, pack 7
        // must be in reach, and short of coins, pack 1.
        Assert.True(game.Tap("NotEnoughCurencyPopup", "Shop"));
        game.World.Run(1);
        Assert.True(game.World.Pointer.Reaches(Pack(sellsCoins ? 7 : 1))); // what is missing
        // That jump has moved the view away from the pack under test, so its section is opened
        // again.
        More();

        // enough for two, but the second tap of a double one buys nothing
        player.amountOfKeys = sellsCoins ? 2 * price : 0;
        player.amountOfCoins = sellsCoins ? 0 : 2 * price;
        // Looked up once, so both taps go to the same node, even if the shop changes after the
        // first.
        var button = Pack(number);
        Tap(button);
        Tap(button);
        Assert.Equal(sellsCoins ? (price, amount) : (amount, price), (player.amountOfKeys, player.amountOfCoins));
        Assert.Equal("GetFreeRewardPopup", game.Screens.GetCurrentPopupName());

        void More()
        {
            Assert.True(Tap(Shop.Node.AllBelow<HitBox>().FindAll(static box => box.Node.Name == "Plus")[section - 1].Node));
            game.World.Run(1);
        }
    }

    [Fact]
    public void TheFreeChestComesBackAfterThreeHoursAlsoForWhoStartsAnew()
    {
        Assert.True(Tap(Chest(0)));
        Assert.Equal("Box_Open", game.Screens.GetCurrentPopupName());
        Assert.Equal((1, ChestType.View), (player.openFreeChestCount, ShopManager.Instance.chestType));
        // The free button gives way to the one for a cheer while the chest is waiting.
        Assert.False(Chest(0).Active);
        Assert.True(Chest(0, forCheer: true).Active);
        // Built with the same key and length as the shop's own pause, 10,800 seconds, so it reads
        // when that one ends.
        var pause = new TimeCoolDown("FreeChestCoolingDown", 3 * 60 * 60);
        Assert.False(pause.IsCoolingDownOver());
        var left = pause.NextFreeDTime - game.World.Clock.UtcNow;
        Assert.InRange(left.TotalHours, 2.9, 3);
        // One second past the end, so that the pause is surely over when the world runs next.
        game.World.Clock.UtcNow += left + TimeSpan.FromSeconds(1);
        game.World.Run(1);
        Assert.True(Chest(0).Active);
    }

    [Theory]
    [InlineData(1, 1500, 0)]
    [InlineData(2, 0, 15)]
    public void AChestIsPaidBeforeItOpens(int chest, int coins, int keys)
    {
        // Stops the currency that the chest doesn't cost from becoming -1.
        player.amountOfCoins = Math.Max(0, coins - 1);
        player.amountOfKeys = Math.Max(0, keys - 1);
        Tap(Chest(chest));
        Assert.Equal("NotEnoughCurencyPopup", game.Screens.GetCurrentPopupName());
        game.Screens.ClosePopupplus("NotEnoughCurencyPopup");
        game.Settle();
        // what is in it comes on top
        var lowest = (coins, keys);
        // The chest's own coins or keys may hide that it was paid, so the lowest balance is
        // recorded at each change. Reaching (0, 0) shows that the whole price was gone at some
        // moment, whatever came after.
        player.onCoinsChanged += () => lowest.coins = Math.Min(lowest.coins, player.amountOfCoins);
        player.onKeysChanged += () => lowest.keys = Math.Min(lowest.keys, player.amountOfKeys);
        player.amountOfCoins = coins;
        player.amountOfKeys = keys;
        Tap(Chest(chest));
        Assert.Equal(("Box_Open", (0, 0)), (game.Screens.GetCurrentPopupName(), lowest));
        Assert.Equal(keys > 0 ? ChestType.Sliver : ChestType.Normal, ShopManager.Instance.chestType);
    }

    [Fact]
    public void WhatIsForGoodIsSoldOnceAndPaidAtOnce()
    {
        var pack = PerkPack.HigherScore;
        // left over from a profile that was lost
        Prefs.Set(pack.Owned, 1);
        player.amountOfKeys = pack.Keys - 1;
        player.amountOfCoins = 0;
        Assert.False(pack.Buy());
        player.amountOfKeys = 2 * pack.Keys;
        // Succeeds although the leftover mark is set: the mark alone does not make the player an
        // owner. The next call is refused although one more price is left.
        Assert.True(pack.Buy());
        Assert.False(pack.Buy());
        pack.AddCheer();
        // all is there, although the reward has not been taken yet
        Assert.Equal((true, pack.Keys + 20, 50_000), (player.hasScoreAdd, player.amountOfKeys, player.amountOfCoins));

        // Gives 98 cheers when 100 are needed. The two cheers below make 99, still without the
        // perk, and then 100.
        for (var i = 2; i < PerkPack.CheersNeeded; i++)
            PerkPack.DoubleCoins.AddCheer();
        game.CloseNews();
        ShopManager.Instance.SetNewTime_Free();
        Open();
        game.TapForCheer(Name, "Cheer");
        Assert.Contains(Shop.Node.AllBelow<Label>(), static label => label.Text == "99 / 100");
        Assert.False(player.hasDoubleCoins);
        game.TapForCheer(Name, "Cheer");
        Assert.True(player.hasDoubleCoins);
    }

    [Fact]
    public void TheGiftForACheerIsCoinsOrKeysByLot()
    {
        _ = new Asked(); // no mission ends meanwhile
        Open(1);
        // Select is lazy, so the ten rounds are played only when the assertion reads them. Each
        // takes a new purse first, so Gained covers that round alone.
        var gifts = Enumerable.Range(0, 10).Select(_ =>
        {
            var purse = new Purse();
            game.TapForCheer(Name, "Gift");
            game.CloseNews();
            return purse.Gained;
        });
        Assert.Equal(["coins 400", "keys 2"], gifts.Distinct().Order());
    }

    [Fact]
    public void ACheerPaysTheOneWhoAskedForIt()
    {
        ShopManager.Instance.SetNewTime_Free();
        Open(3);
        player.amountOfCoins = 0;
        player.amountOfKeys = 0;
        Assert.True(Tap(Chest(0, forCheer: true)));
        // The cheer takes time, so the world runs until the box opens, for 10 at most.
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == "Box_Open", 10));
        game.World.Run(2);
        Assert.Equal(ChestType.View, ShopManager.Instance.chestType);
        // The cheer counts for the chest only, and neither perk gains one by it.
        Assert.Equal((1, 0, 0), (player.openFreeViewChestCountPerDay, PerkPack.DoubleCoins.Cheers, PerkPack.HigherScore.Cheers));
    }

    [Fact]
    public void ANewPlayerIsLedToTheFreeChest()
    {
        ShopManager.Instance.SetNewTime_Free();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // Set after leaving the shop and before entering it again, because the constructor has
        // already opened it with the tutorial done. Here the chest's plain button must work
        // although SetNewTime_Free was called.
        player.tutorialStep = TutorialStep.AfterUnlockCharacterSkin;
        Open();
        Assert.True(Tap(Chest(0)));
        Assert.Equal(("Box_Open", TutorialStep.AfterShopClick), (game.Screens.GetCurrentPopupName(), player.tutorialStep));
    }
}
