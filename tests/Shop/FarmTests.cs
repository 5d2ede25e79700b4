/*
 * Plays each trade of the game many times and checks that it brings back less than it costs.
 * EveryTradeLoses first gives the player everything, then walks through Trades, which yields a
 * name, a price, a number of rounds and an action that hands out the goods. The purse is emptied
 * before each trade, so what lies in it afterwards is the return, valued in coins and divided by
 * rounds and price. Chance takes part, so the number of rounds decides how steady the result is.
 */
using static Laneway.Characters;

namespace Tests;

/// <summary>Nobody gets richer by buying the same thing again and again, and turning into money what he gets.</summary>
public sealed class FarmTests
{
    /// <summary>What chance brings evens out.</summary>
    const int Purchases = 1500;

    /// <summary>One in five hundred holds a fortune.</summary>
    const int Chests = 15_000;

    /// <summary>So many coins a key is worth, as the player is good and plays much. Offers give half a coin for an event coin.</summary>
    static readonly float[] keyWorths = [157, 200, 256];

    /// <summary>
    /// Written down here, while the prices of chests, offers and packs are read from the game's
    /// tables. If the wheel changes its price, this has to change too.
    /// </summary>
    static readonly Price spin = new(InAppData.DataType.Coin, 500);

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Whoever has everything gains most: tokens are keys for him, and experience is coins.</summary>
    [Fact]
    public void EveryTradeLoses()
    {
        using var game = new Interface();
        Player.amountOfLevel = 30;
        foreach (var (who, model) in characterData)
        {
            // Each runner gets as many tokens as his price. One without outfits of his own gives a
            // count of 0, and the inner loop does not run.
            Player.CollectSymbol(who, model.Price);
            for (var outfit = 1; outfit <= (CharacterThemes.TryGetCustomThemesForChar(who)?.Count ?? 0); outfit++)
                Player.UnlockTheme(who, outfit);
        }
        foreach (var board in Helmets.helmData.Keys)
            Player.UnlockHelmet(board);
        SlotDataManager.Instance.InitBigRewarData();
        Prefs.Set(SlotDataManager.IsTaught, 1);
        WheelSurfPopup.screenUI = ScreenUI.FrontUI;
        // Opened and settled before the first trade, as the wheel's trade calls
        // WheelSurfPopup.Instance directly.
        game.Screens.PushPopup("LotteryPopup");
        game.Settle();

        var best = 0f;
        foreach (var (name, price, times, get) in Trades())
        {
            Player.amountOfCoins = 0;
            Player.amountOfKeys = 0;
            Player.amountOfDaibi = 0;
            for (var i = 0; i < times; i++)
                get();
            // One purse is valued at three rates, since a dear key favours trades that bring keys
            // and a cheap one those that cost keys.
            foreach (var key in keyWorths)
            {
                // The switch binds tighter than the product, so it turns the price into coins. If
                // a turn for 500 coins brings 200 coins and one key on average, at 256 that is 456
                // / 500 = 0.912.
                var back = (Player.amountOfCoins + Player.amountOfKeys * key + Player.amountOfDaibi * .5f) / times
                    / (price.Amount * price.Currency switch { InAppData.DataType.Key => key, _ => 1 });
                Assert.True(back < 1, $"{name} brings back {back:P0} if a key is worth {key} coins");
                best = Math.Max(best, back);
            }
        }
        // The lower bound notices when the trades pay out nothing, which the check above would let
        // pass.
        Assert.InRange(best, .5f, 1);
    }

    static IEnumerable<(string Name, Price Price, int Times, Action Get)> Trades()
    {
        yield return ("a normal chest, doubled by a cheer", PriceOf(ChestType.Normal), Chests, static () => Open(ChestType.Normal, 2));
        yield return ("a silver chest", PriceOf(ChestType.Sliver), Purchases, static () => Open(ChestType.Sliver, 1));
        yield return ("a turn of the wheel", spin, Purchases, static () =>
        {
            // The prize has to be paid within this call: the routines are stopped at once, and no
            // time runs between turns.
            WheelSurfPopup.Instance.OnStartRoll();
            WheelSurfPopup.Instance.StopRoutines();
        });
        foreach (var offer in OffersDatas.rewardsPool.Where(static offer => offer.need is RewardType.coins or RewardType.keys))
            yield return ($"{offer.rewardnum} {offer.reward}", offer.Price, Purchases, () =>
            {
                // Tickets have no value in the purse, so they are drawn at once and their prizes
                // count instead.
                if (offer.reward == RewardType.slotTickt)
                    Draw(offer.rewardnum);
                else
                    FreeRewardManager.PayReward(offer.reward, offer.rewardnum);
            });
        // A pack holds fixed amounts, so one round is enough.
        foreach (var pack in InAppData.inAppData.Values.Where(static pack => pack.Price is not null))
            yield return ($"{pack.amountOfCoins} coins and {pack.amountOfKeys} keys", pack.Price!.Value, 1, () =>
            {
                Player.amountOfCoins += pack.amountOfCoins;
                Player.amountOfKeys += pack.amountOfKeys;
            });
    }

    /// <summary>
    /// A chest that is missing gets the price 0, and a return divided by 0 can never pass as less
    /// than 1.
    /// </summary>
    static Price PriceOf(ChestType type) =>
        ChestsData.GetChest(type) is { } chest
            ? new(chest.unlockType == Chest.UnlockType.key ? InAppData.DataType.Key : InAppData.DataType.Coin, chest.price)
            : default;

    static void Open(ChestType type, int times)
    {
        // Take pays each prize once by itself, so the inner loop starts at 1 and adds only the
        // extra rounds: none for 1, one for 2.
        foreach (var prize in new EarnedChest(type, 0, isForWord: false).Take())
            for (var i = 1; i < times; i++)
                prize.PayoutReward();
    }

    static void Draw(int tickets)
    {
        SlotDataManager.Instance.AddTicketCount(tickets);
        for (; tickets > 0; tickets--)
            SlotDataManager.Instance.StartTheDraw();
    }
}
