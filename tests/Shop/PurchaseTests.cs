/*
 * Calls the purchase logic directly, without screens, and checks that a price and the thing bought
 * change hands together or not at all. Each test gets a World and freshly loaded tables, sets the
 * player's purse, asks PurchaseHandler to buy and compares balances, possessions and mission
 * progress. Buy and Stock belong together: the first turns a row's name into a purchase, the
 * second counts what such purchases leave with the player.
 */
using static Laneway.Characters.CharacterType;
using static Laneway.Helmets.HelmType;

namespace Tests;

/// <summary>What is bought is paid and granted once, or neither.</summary>
public sealed class PurchaseTests : IDisposable
{
    readonly World world = new(Contents.Catalog);
    readonly PlayerInfo player = PlayerInfo.Instance;
    readonly PurchaseHandler shop = PurchaseHandler.Instance;

    /// <summary>
    /// The field initialisers have already built the world with its catalog when these tables are
    /// loaded. Without an Interface the tests must load the data for runners, boards, chests,
    /// upgrades and missions themselves.
    /// </summary>
    public PurchaseTests()
    {
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        Helmets.Load();
        ChestsData.LoadFile();
        Upgrades.LoadFile();
        TasksData.LoadFiles();
    }

    public void Dispose()
    {
        // An error that was only logged also fails the test, even when its own assertions held.
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Theory]
    [InlineData("character", "Coin 1500", TaskType.HaveCharacters)]
    [InlineData("outfit", "Coin 1200", TaskType.HaveCharacterThemes)]
    [InlineData("character for keys", "Key 40", TaskType.HaveCharacters)]
    [InlineData("character for event coins", "charge 8000", TaskType.HaveCharacters)]
    [InlineData("board", "Coin 1000", TaskType.GetHelmetAmount)]
    [InlineData("board for keys", "Key 30", TaskType.GetHelmetAmount)]
    [InlineData("tier", "Coin 800", TaskType.HaveUpgrades)]
    [InlineData("rides", "Coin 900")]
    [InlineData("head start", "Coin 1000")]
    [InlineData("chest", "Coin 1500")]
    [InlineData("silver chest", "Key 15")]
    public void APurchaseTakesItsPriceAndNothingElse(string thing, string cost, TaskType mission = TaskType.none)
    {
        // A row's cost is the enum name and the number, so "Key 40" gives DataType.Key and 40.
        var currency = Enum.Parse<InAppData.DataType>(cost.Split(' ')[0]);
        var price = int.Parse(cost.Split(' ')[1]);
        // The first mission counts spending, the second the thing itself. Event coins are paired
        // with SpendCoin too, to show that they don't count as coins.
        var asked = new Asked(currency == InAppData.DataType.Key ? TaskType.SpendKeys : TaskType.SpendCoin, mission);
        Own(price - 1);
        Assert.False(Buy(thing));
        // The refusal must leave both sides alone: the full balance and a stock of 0.
        Assert.Equal((price - 1, 0), (PurchaseHandler.BalanceOf(currency), Stock()));
        Assert.Equal((currency, 1), (InAppManager.Instance.PopupData.currency, InAppManager.Instance.PopupData.amount));

        Own(price);
        Assert.True(Buy(thing));
        Assert.Equal(0, PurchaseHandler.BalanceOf(currency));
        // Rides and chests are not among the things that Stock counts, so a successful purchase
        // leaves it at 0 there.
        Assert.Equal(thing is "rides" or "chest" or "silver chest" ? 0 : 1, Stock());
        // For "Key 40" this is [40, 1]. Event coins give [0, 1], and rows without a mission of
        // their own have 0 in the second place.
        Assert.Equal([currency == InAppData.DataType.charge ? 0 : price, mission == TaskType.none ? 0 : 1], asked.Progress);

        // All three purses get the same amount, so at one below the price no other currency can
        // pay for the thing either.
        void Own(int amount)
        {
            player.amountOfCoins = amount;
            player.amountOfKeys = amount;
            player.amountOfDaibi = amount;
        }
    }

    /// <summary>
    /// The last arm takes whatever is not named above, so "silver chest" goes there, and so would a
    /// misspelt row.
    /// </summary>
    bool Buy(string thing) =>
        thing switch
        {
            "character" => shop.PurchaseCharacter(frank, 0, false),
            "outfit" => shop.PurchaseCharacter(frank, 2, false),
            "character for keys" => shop.PurchaseCharacter(swimsuitLucy, 0, false),
            "character for event coins" => shop.PurchaseCharacter(chinaDoll, 0, false),
            "board" => shop.PurchaseHelmetTheme(bouncer),
            "board for keys" => shop.PurchaseHelmetTheme(monster),
            "tier" => shop.PurchaseUpgradeTiers(PropType.coinmagnet, false),
            "rides" => shop.PurchaseHelmet(3),
            "head start" => shop.PurchaseUpgrade(PropType.headstart2000, false),
            "chest" => shop.PurchaseChest(ChestType.Normal),
            _ => shop.PurchaseChest(ChestType.Sliver),
        };

    /// <summary>How many of the things above the player has.</summary>
    int Stock() =>
        new[] { frank, swimsuitLucy, chinaDoll }.Count(player.IsUnlockCharacterType)
        + (player.IsThemeUnlockedForCharacter(frank, 2) ? 1 : 0)
        + player.helmetUnlockStatus.Count(static board => board is { Key: bouncer or monster, Value: true })
        + player.GetCurrentTier(PropType.coinmagnet)
        + player.GetUpgradeAmount(PropType.headstart2000);

    [Fact]
    public void WhatIsOwnedOrNotForSaleCostsNothing()
    {
        player.amountOfCoins = 1_000_000;
        player.amountOfKeys = 1_000_000;
        Assert.True(shop.PurchaseCharacter(frank, 0, false));
        // Buys tiers until one is refused. With a million coins that happens at tier 5, and the
        // balance is noted only afterwards, so the refusals below must not change it.
        while (shop.PurchaseUpgradeTiers(PropType.coinmagnet, false)) { }
        var left = player.amountOfCoins;
        Assert.False(shop.PurchaseCharacter(frank, 0, false));
        Assert.False(shop.PurchaseCharacter(clown, 0, false)); // a gift
        Assert.False(shop.PurchaseCharacter(bracelet, 0, false)); // for finds of a campaign, and none is on
        Assert.False(shop.PurchaseHelmetTheme(normal));
        Assert.False(shop.PurchaseUpgrade(PropType.letters, false));
        Assert.False(shop.PurchaseChest(ChestType.None));
        Assert.Equal((left, 5), (player.amountOfCoins, player.GetCurrentTier(PropType.coinmagnet)));
    }

    [Fact]
    public void ASmallChestWaitsForItsCelebration()
    {
        player.amountOfCoins = 500;
        Assert.True(shop.PurchaseUpgrade(PropType.chest, false));
        // The first chest used up all 500 coins, so this one is refused and exactly one reward is
        // left waiting.
        Assert.False(shop.PurchaseUpgrade(PropType.chest, false));
        var chest = Assert.Single(player.pendingRewards);
        Assert.Equal((0, true, CelebrationRewardType.coins), (player.amountOfCoins, RewardManager.IsRewardChest(chest), chest.rewardType));
        // The content is drawn by lot, so only its range can be checked.
        Assert.InRange(chest.amount, 100, 50_000);
    }

    /// <summary>Ten tokens for Lee, with three keys. In the last row he is there, and more than his price is saved for an outfit.</summary>
    [Theory]
    [InlineData(100, 80, false, 3)]
    [InlineData(100, 95, true, 8)]
    [InlineData(15, 33, true, 13)]
    public void TokensThatNobodyNeedsComeAsKeys(int price, int owned, bool isThere, int keys)
    {
        // Ten tokens arrive each time. At price 100, 80 + 10 = 90 is too few, and only the 3 keys
        // come. 95 + 10 = 105 is 5 too many, so 3 + 5 = 8. With 33 owned at price 15 none of the
        // ten is needed: 3 + 10 = 13, and the older surplus stays out of it.
        Characters.characterData[lee] = Characters.characterData[lee] with { Price = price };
        player.CollectSymbol(lee, owned);
        player.amountOfKeys = 0;
        new InAppProfile(InAppData.DataType.Symbol) { amountOfLeeSymbols = 10, amountOfKeys = 3 }.CheckPay("test");
        Assert.Equal((isThere, keys), (player.IsUnlockCharacterType(lee), player.amountOfKeys));
    }

    /// <summary>No pack is free, and what it brings is there before anybody celebrates it.</summary>
    [Theory]
    [InlineData(1, 60, 7500)]
    [InlineData(7, 10, 3000)]
    public void CoinsAndKeysAreExchangedAtTheirPrice(int pack, int keys, int coins)
    {
        // Pack 1 sells coins for keys, pack 7 keys for coins. The flag decides which purse is
        // filled and which must grow.
        var sellsCoins = pack == 1;
        player.amountOfKeys = sellsCoins ? keys - 1 : 0;
        player.amountOfCoins = sellsCoins ? 0 : coins - 1;
        Assert.False(shop.PurchasePack(pack));
        player.amountOfKeys = sellsCoins ? keys : 0;
        player.amountOfCoins = sellsCoins ? 0 : coins;
        Assert.True(shop.PurchasePack(pack));
        // The currency that pays is down to 0 by now, and what the pack brought can't pay for
        // another.
        Assert.False(shop.PurchasePack(pack));
        Assert.Equal(sellsCoins ? (0, coins) : (keys, 0), (player.amountOfKeys, player.amountOfCoins));
        Assert.Equal((sellsCoins, !sellsCoins), (player.hadBuyCoin, player.hadBuyKeys));
    }

    [Theory]
    [InlineData(1, 6)]
    [InlineData(2999, 10)]
    [InlineData(3000, 10)]
    [InlineData(3001, 11)]
    [InlineData(29999, 459)]
    [InlineData(30170, 460)]
    public void EventCoinsGetDearerByTheNumber(int missing, int keys)
    {
        // The rows stand around a step: 2999 and 3000 coins cost 10 keys, 3001 cost 11. At 3000 a
        // key buys 300 coins, at 29999 for 459 keys only about 65.
        Assert.Equal(keys, NotEnoughEventCurencyPopup.PriceOf(missing));
        player.amountOfKeys = keys;
        // A balance above 0 shows that the coins are added and do not replace it: 1 missing coin
        // ends as 8.
        player.amountOfDaibi = 7;
        Assert.True(shop.PurchaseEventCoins(missing, keys, isPopup: false));
        Assert.Equal((0, missing + 7), (player.amountOfKeys, player.amountOfDaibi));
    }
}
