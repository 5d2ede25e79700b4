/*
 * Carries out the steps of the purchase test that differ from thing to thing. A thing is a phrase
 * such as "runner Paddy": its first word picks the screen, the button and the count to check, its
 * last word names the item. The test sets the means with Bring, reaches the page with Open, finds
 * what to tap with Button, and compares Stock and Left with what Worth promises. Bring and Win
 * leave days and isWon behind for Open and Button, so a runner that is won needs Bring before
 * Open.
 */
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
        // A thing of one word, such as "pack", gives that word both as kind and as name.
        var kind = thing.Split(' ')[0];
        var name = thing.Split(' ')[^1];
        if (kind is "runner" or "outfit")
        {
            // Set before the switch, so that the screen comes up with this runner and its select
            // button is his.
            CharacterScreen.forceCenterOnCurrentlyBondSystemCharacter = true;
            CharacterScreen.bondtype = Who(name);
        }
        ShopManager.Instance.barIndex = kind == "coins" ? 1 : 0;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // the calendar may open by itself
        game.CloseNews();
        game.Screens.SwitchScreen(
            kind switch { "runner" or "outfit" => Runners, "board" => Boards, "offer" => "OffersUI_shop", _ => Shop });
        game.Settle();
        // Coins, and a runner that is not yet won, match no case: their button is on the page
        // already.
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
                // Fixes what slot 4 sells, so that the offer is the one that Stock, Worth and the
                // table of ways count on: ten of PropType.helmet for 10 keys. Slot 4 is cell 3, as
                // cells count from zero.
                Prefs.Set("__TodaySixReward_4__", "8,0");
                Assert.True(game.World.Pointer.Tap(((OffersUI_Screen)game.Of("OffersUI_shop")).offersPropCells[3].button.Node));
                break;
            case "runner" when isWon:
                Assert.True(game.Tap(Runners, "Choose"));
                game.World.Run(12); // what he has reached opens before his eyes
                break;
        }
        game.Settle();
    }

    /// <summary>What is tapped to have it.</summary>
    Node Button(string thing) =>
        thing.Split(' ')[0] switch
        {
            "runner" when isWon && days == 7 => Find(Calendar, "Get"),
            "runner" when isWon => Find(game.Screens.GetCurrentPopupName(), "Claim"),
            "runner" or "outfit" => ((CharacterScreen)game.Of(Runners))._characterSelectButton.face.press,
            "board" => ((HelmScreen)game.Of(Boards)).selectBtn.face.press,
            "pack" => Find(Pack, "Buy"),
            "offer" => Find(Offer, "Buy"),
            _ => game.Of(Shop).Node.AllBelow<CoinButtonHelper>().Single(static pack => pack.index_android == 1).card.Buy.Node,
        };

    /// <summary>
    /// Throws if the screen has no such button, so a wrong page fails here and not as a tap that
    /// misses.
    /// </summary>
    Node Find(string screen, string button) => game.Of(screen).Node.AllBelow<HitBox>().First(box => box.Node.Name == button).Node;

    /// <summary>He has earned so much, and nothing else.</summary>
    void Bring(string means, int amount)
    {
        // The way by level costs 1500 coins as well: with them he is refused at level 1, and at
        // level 2 he gets the runner and Left finds 0.
        Player.amountOfCoins = means == "coins" ? amount : means == "level" ? 1500 : 0;
        Player.amountOfKeys = means == "keys" ? amount : 0;
        Player.amountOfDaibi = means == "event coins" ? amount : 0;
        if (means == "level")
            Player.amountOfLevel = amount;
        if (means == "finds")
            BringFinds(amount);
        if (means.Contains(" of the "))
            Win(means, amount);
        // CollectSymbol adds, so only the difference is given: 14 tokens for the first try, then 1
        // more to reach 15.
        if (means == "tokens")
            Player.CollectSymbol(CharacterType.lee, amount - Player.GetCollectedSymbols(CharacterType.lee));
        if (means != "days")
            return;
        // The server's date does not follow the clock by itself, so it is set here and again after
        // each day that is added.
        ServerDate.Set(game.World.Clock.UtcNow);
        // the last gift is still in the calendar
        for (; days < amount; days++)
        {
            // The field days goes on from the last call. Asked for 6, the loop takes six gifts;
            // asked for 7, it only counts on, and the test taps the last gift itself.
            if (days == 6)
                continue;
            game.Screens.QueuePopup(Calendar);
            game.Settle();
            Assert.True(game.Tap(Calendar, "Get"));
            game.World.Run(6);
            game.CloseNews();
            game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddDays(1);
            ServerDate.Set(game.World.Clock.UtcNow);
        }
        // Still false after six gifts, so the first try goes to the select button and is refused.
        isWon = days == 7;
    }

    void BringFinds(int amount)
    {
        var campaigns = CollectUpgradeManager.Instance;
        if (campaigns.GetActivePack(CollectUpgradeManager.role1Title) is null)
        {
            campaigns.RequestCampaignInfo();
            game.World.Run(1); // the answer must not come later
            campaigns.packs.RemoveAll(static pack => CollectUpgradeManager.IsRole(pack.title));
            Campaign.Begin(CollectUpgradeManager.role1Title);
        }
        // The number is set and not added, so a second call with 800 after 799 leaves 800.
        campaigns[CollectUpgradeManager.role1Title] = amount;
    }

    /// <summary>He has taken all that comes before the runner.</summary>
    void Win(string means, int amount)
    {
        if (!BattlePassManager.Instance.campaignInfoFromServer)
            game.BeginSeason();
        game.World.Clock.UtcNow = Season.Current.Start.AddDays(27);
        var day = game.World.Clock.UtcNow;
        var run = GameStats.Instance;
        Player.amountOfLevel = Math.Max(Player.amountOfLevel, 5);
        // True only for the full price: 306 tokens of the season are in the table, 305 are not.
        // Open and Button then use the page of the reward.
        isWon = Array.Exists(ways, way => (way.means, way.price) == (means, amount));
        switch (means.Split(' ')[^1])
        {
            case "season":
                run.BattlePassCollectNum = amount;
                run.BattlePassRewardIdx = 29;
                break;
            case "race":
                Prefs.Set("CrazyRunnerLevel", CrazyRunner.Stages - 1);
                // The inner minus binds tighter than the shift. With 4 targets it would be (1 <<
                // 3) - 1 = 7, the bits of the first three, which leaves just the last target to
                // take.
                Prefs.Set("CrazyRunnerReward", (1 << CrazyRunner.Targets - 1) - 1);
                Prefs.Set("CrazyRunnerScore", amount);
                break;
            default:
                // The parameter hides the field days. It counts from the present day, so the
                // marathon began five days ago and ends in five.
                long Stamp(int days) => new DateTimeOffset(day.AddDays(days)).ToUnixTimeMilliseconds();
                MarathonChallengeDatas.Instance.Take(
                    $$"""{"status":1,"data":[{"key":"sydney","start_time":{{Stamp(-5)}},"end_time":"{{Stamp(5)}}"}]}""");
                // Sets the bits of the steps below RunnerStep and leaves its own bit clear.
                run.marathonChallengeReward = (1 << MarathonChallengeDatas.RunnerStep) - 1;
                Prefs.Set("__MarathonChallengeTotalScore__", amount);
                break;
        }
        CrazyRunner.firstShowHowToPlay = false;
        MarathonChallengeDatas.firstShowHowToPlay = false;
    }

    /// <summary>
    /// The runners of season and race are looked up in GlobalInit. Other names must be spelled as
    /// in CharacterType, or Enum.Parse throws.
    /// </summary>
    static CharacterType Who(string name) =>
        name switch
        {
            "season" => GlobalInit.Instance.BattlePassCharReward,
            "race" => GlobalInit.Instance.SuperRunCharReward,
            "marathon" => CharacterType.RunnerSydney,
            _ => Enum.Parse<CharacterType>(name),
        };

    /// <summary>
    /// Level is paid in coins. Days and points are not spent, so they give 0 before and after,
    /// which fits the 0 in Worth.
    /// </summary>
    static int Left(string means) =>
        means switch
        {
            "coins" or "level" => Player.amountOfCoins,
            "keys" => Player.amountOfKeys,
            "event coins" => Player.amountOfDaibi,
            "tokens" => Player.GetCollectedSymbols(CharacterType.lee),
            "finds" => CollectUpgradeManager.Instance[CollectUpgradeManager.role1Title],
            _ => 0,
        };

    /// <summary>
    /// What is owned or not counts as 1 or 0; pack and coins fall to the last arm, because they
    /// fill the purse.
    /// </summary>
    static int Stock(string thing) =>
        thing.Split(' ') switch
        {
            ["runner", var who] => Player.IsCollectionComplete(Who(who)) ? 1 : 0,
            ["outfit", var who] => Player.IsThemeUnlockedForCharacter(Enum.Parse<CharacterType>(who), 1) ? 1 : 0,
            ["board", var board] => HelmetManager.Instance.isHelmetUnlocked(Enum.Parse<HelmType>(board)) ? 1 : 0,
            ["offer"] => Player.GetUpgradeAmount(PropType.helmet),
            _ => Player.amountOfCoins,
        };

    /// <summary>How much more he has of it then, and what is left of his means: the pack brings some keys as well.</summary>
    static (int goods, int change) Worth(string thing) =>
        thing switch { "pack" => (10_000, 10), "coins" => (7500, 0), "offer" => (10, 0), _ => (1, 0) };
}
