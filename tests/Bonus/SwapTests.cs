using static Laneway.Characters;

namespace Tests;

/// <summary>Finds of a collection are swapped one for one, and only when there are enough.</summary>
public sealed class SwapTests
{
    const string Popup = "ActiviteCollectionPopup";

    static PlayerInfo Player => PlayerInfo.Instance;
    static CollectUpgradeManager Campaigns => CollectUpgradeManager.Instance;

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
        Assert.True(game.Tap(Popup, button));
        // the window goes before anything was seen
        game.Screens.ClosePopupplus(Popup);
        game.Settle();
        Assert.Equal(left, Campaigns["008"]);
        Assert.Equal(gained, Gained());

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
