using static Laneway.Characters;
using static Laneway.Helmets;

namespace Tests;

// how he finds his way to each thing, and what he owns
public sealed partial class BuyerTests
{
    const string Runners = "CharacterScreen";
    const string Boards = "HelmScreen";
    const string Shop = "CoinsUI_shop";
    const string Pack = "NoviePackPopup";
    const string Offer = "OffersPropPopup";

    void Open(string thing)
    {
        var (kind, name) = (thing.Split(' ')[0], thing.Split(' ')[^1]);
        if (kind is "runner" or "outfit")
            (CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter, CharacterScreen.bondtype) = (true, Enum.Parse<CharacterType>(name));
        ShopManager.Instance.barIndex = kind == "coins" ? 1 : 0;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // the calendar may open by itself
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.SwitchScreen(kind switch { "runner" or "outfit" => Runners, "board" => Boards, "offer" => "OffersUI_shop", _ => Shop });
        game.Settle();
        switch (kind)
        {
            case "outfit":
                Assert.True(game.Tap(Runners, "CharThemeBtn1"));
                break;
            case "board":
                ((HelmScreen)game.Of(Boards)).CenterScrollOnCharacterType(Enum.Parse<HelmType>(name));
                break;
            case "pack":
                // the free chest draws the shelf down to it
                game.World.Pointer.Swipe(((UIShopScreen)game.Of(Shop)).uiChestButtons[0].card.Buy.Node, new(0, -600));
                game.Settle();
                Assert.True(game.Tap(Shop, "Pack"));
                break;
            case "offer":
                Prefs.Set("__TodaySixReward_4__", "8,0");
                Assert.True(game.World.Pointer.Tap(((OffersUI_Screen)game.Of("OffersUI_shop")).offersPropCells[3].button.Node));
                break;
            case "runner" when days == 7:
                Assert.True(game.Tap(Runners, "Choose"));
                break;
        }
        game.Settle();
    }

    /// <summary>What is tapped to have it.</summary>
    Node Button(string thing) =>
        thing.Split(' ')[0] switch
        {
            "runner" when days == 7 => Find(Calendar, "Get"),
            "runner" or "outfit" => ((CharacterScreen)game.Of(Runners))._characterSelectButton.face.press,
            "board" => ((HelmScreen)game.Of(Boards)).selectBtn.face.press,
            "pack" => Find(Pack, "Buy"),
            "offer" => Find(Offer, "Buy"),
            _ => game.Of(Shop).Node.AllBelow<CoinButtonHelper>().Single(static pack => pack.index_android == 1).card.Buy.Node,
        };

    Node Find(string screen, string button) => game.Of(screen).Node.AllBelow<HitBox>().First(box => box.Node.Name == button).Node;

    /// <summary>He has earned so much, and nothing else.</summary>
    void Bring(string means, int amount)
    {
        (Player.amountOfCoins, Player.amountOfKeys, Player.amountOfDaibi) =
            (means == "coins" ? amount : means == "level" ? 1500 : 0, means == "keys" ? amount : 0, means == "event coins" ? amount : 0);
        if (means == "level")
            Player.amountOfLevel = amount;
        if (means == "tokens")
            Player.CollectSymbol(CharacterType.lee, amount - Player.GetCollectedSymbols(CharacterType.lee));
        if (means != "days")
            return;
        ServerDate.Set(game.World.Clock.UtcNow);
        // the last gift is still in the calendar
        for (; days < amount; days++)
        {
            if (days == 6)
                continue;
            game.Screens.QueuePopup(Calendar);
            game.Settle();
            Assert.True(game.Tap(Calendar, "Get"));
            game.World.Run(6);
            game.Screens.CloseAllPopups();
            game.Settle();
            ServerDate.Set(game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddDays(1));
        }
    }

    static int Left(string means) =>
        means switch
        {
            "coins" or "level" => Player.amountOfCoins,
            "keys" => Player.amountOfKeys,
            "event coins" => Player.amountOfDaibi,
            "tokens" => Player.GetCollectedSymbols(CharacterType.lee),
            _ => 0,
        };

    static int Stock(string thing) =>
        thing.Split(' ') switch
        {
            ["runner", var who] => Player.IsCollectionComplete(Enum.Parse<CharacterType>(who)) ? 1 : 0,
            ["outfit", var who] => Player.IsThemeUnlockedForCharacter(Enum.Parse<CharacterType>(who), 1) ? 1 : 0,
            ["board", var board] => HelmetManager.Instance.isHelmetUnlocked(Enum.Parse<HelmType>(board)) ? 1 : 0,
            ["offer"] => Player.GetUpgradeAmount(PropType.helmet),
            _ => Player.amountOfCoins,
        };

    /// <summary>How much more he has of it then, and what is left of his means: the pack brings some keys as well.</summary>
    static (int goods, int change) Worth(string thing) =>
        thing switch { "pack" => (10_000, 10), "coins" => (7500, 0), "offer" => (10, 0), _ => (1, 0) };
}
