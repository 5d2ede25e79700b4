/*
 * Swaps the finds of campaign "008" in the collection window and compares what is left with what
 * was gained. Each test sets the finds, remembers the purse, opens the window and presses the
 * button named after the ware. One holds the pointer down for some time, the other taps once and
 * closes the window at once. Neither waits for a reward to be shown, since the swap has to be
 * complete without it.
 */
using static Laneway.Characters;

namespace Tests;

/// <summary>Finds of a collection are swapped one for one, and only when there are enough.</summary>
public sealed class SwapTests
{
    const string Popup = "ActiviteCollectionPopup";

    static PlayerInfo Player => PlayerInfo.Instance;
    static CollectUpgradeManager Campaigns => CollectUpgradeManager.Instance;

    /// <summary>All is taken and given in one, and never more than there is.</summary>
    [Theory]
    [InlineData(.2f, 95, 300, 85)]
    [InlineData(9, 95, 2700, 5)]
    [InlineData(9, 9, 0, 9)]
    public void TheLongerASwapIsHeldTheMoreItSwaps(float seconds, int finds, int gained, int left)
    {
        // A swap takes 10 finds for 300 coins. Held briefly, 95 finds give one swap and 85 are
        // left; held for 9 seconds they give nine, 2700 coins, and the last 5 are too few.
        using var game = new Interface();
        Campaign.Begin("008");
        Campaigns["008"] = finds;
        var coins = Player.amountOfCoins;
        game.Screens.PushPopup(Popup);
        game.Settle();
        var place = game.Of(Popup).Node.AllBelow<HitBox>().First(static box => box.Node.Name == "coins").Place.Center;
        game.World.Pointer.Set(Canvas.ToPixel(place), true);
        game.World.Run(seconds);
        // Nothing is paid while the pointer is down; the whole amount comes with the release.
        Assert.Equal(coins, Player.amountOfCoins);
        game.World.Pointer.Set(Canvas.ToPixel(place), false);
        game.World.Run(.1f);
        Assert.Equal((gained, left), (Player.amountOfCoins - coins, Campaigns["008"]));
    }

    /// <summary>
    /// The rows stand at the edges of the prices: 799 finds buy no character, 801 buy one and leave
    /// 1. A helmet takes exactly 650.
    /// </summary>
    [Theory]
    [InlineData("Character", 799, 799, "")]
    [InlineData("Character", 801, 1, "headset")]
    [InlineData("Helmet", 649, 649, "")]
    [InlineData("Helmet", 650, 0, "guitar")]
    [InlineData("SliverChest", 300, 0, "chest")]
    [InlineData("leeSymbol", 120, 0, "1 token")]
    [InlineData("keys", 35, 0, "1 key")]
    [InlineData("coins", 10, 0, "300 coins")]
    [InlineData("coins", 9, 9, "")]
    public void EachSwapTakesItsPriceOnce(string button, int finds, int left, string gained)
    {
        using var game = new Interface();
        ChestsData.LoadFile();
        Helmets.Load();
        Campaign.Begin("008");
        Campaigns["008"] = finds;
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        game.Screens.PushPopup(Popup);
        game.Settle();
        // The tap must reach the button even when there are too few finds; refusing is left to the
        // swap itself.
        Assert.True(game.Tap(Popup, button));
        // the window goes before anything was seen
        game.Screens.ClosePopupplus(Popup);
        game.Settle();
        Assert.Equal(left, Campaigns["008"]);
        Assert.Equal(gained, Gained());

        // The first match is the answer, from the rarest to the plainest. Headset and guitar count
        // only if they are also put on, and an empty text means that nothing came.
        string Gained() =>
            Player.IsCollectionComplete(CharacterType.headset) && Player.currentCharacter == (int)CharacterType.headset ? "headset"
            : HelmetManager.Instance.isHelmetUnlocked(Helmets.HelmType.guitar) && Player.currentHelmet == Helmets.HelmType.guitar ? "guitar"
            : game.Screens.PopupContains("Box_Open") ? "chest"
            : Player.GetCollectedSymbols(CharacterType.lee) == 1 ? "1 token"
            : Player.amountOfKeys > keys ? $"{Player.amountOfKeys - keys} key"
            : Player.amountOfCoins > coins ? $"{Player.amountOfCoins - coins} coins"
            : "";
    }
}
