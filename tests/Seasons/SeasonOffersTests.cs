/*
 * Taps through the offers around the season: token packs, double tokens, the greetings of the menu
 * and the holiday packs. xUnit builds a new instance for each case, so each begins with its own
 * Interface in a running season and disposes it at the end. A test sets the player's money, opens
 * a popup with Open or asks for the Greeting, taps a button by name, and compares money, tokens
 * and popup in one tuple.
 */
namespace Tests;

/// <summary>What helps along the season, as it is tapped.</summary>
public sealed class SeasonOffersTests : IDisposable
{
    readonly Interface game = new();

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static OffersDatas Offers => OffersDatas.Instance;
    static ChristmasPackSystem Packs => ChristmasPackSystem.Instance;

    public SeasonOffersTests() => game.BeginSeason();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Closes what an earlier step left and lets it settle, so that the popup is built anew from
    /// the present state.
    /// </summary>
    void Open(string popup)
    {
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.PushPopup(popup);
        game.Settle();
    }

    [Fact]
    public void TokensAreSoldOnceInThreeDays()
    {
        const string popup = "BattlePassTokensPopup";
        // The pack costs 15 keys: 14 are too few and nothing changes, while 40 leave 25 and bring
        // 10 tokens.
        Player.amountOfKeys = 14;
        Open(popup);
        Assert.True(game.Tap(popup, "Buy"));
        game.Settle();
        Assert.Equal(
            ("NotEnoughCurencyPopup", 14, 0),
            (game.Screens.GetCurrentPopupName(), Player.amountOfKeys, Stats.BattlePassCollectNum));

        Player.amountOfKeys = 40;
        Open(popup);
        Assert.True(game.Tap(popup, "Buy"));
        // The second tap is not expected to hit anything; it shows that the pack cannot be paid
        // twice.
        game.Tap(popup, "Buy");
        Assert.Equal((25, 10, false), (Player.amountOfKeys, Stats.BattlePassCollectNum, TokenPack.Instance.IsThere));
        // A little more than three days, so that the check does not hang on the exact end of the
        // wait.
        game.World.Clock.UtcNow = game.World.Clock.UtcNow.AddDays(3.1);
        Assert.True(TokenPack.Instance.IsThere);
    }

    [Fact]
    public void TheSecondCheerBringsTheTokens()
    {
        const string popup = "BattlePassTokensPopup";
        Open(popup);
        game.TapForCheer(popup, "Free");
        Assert.Contains(game.Of(popup).Node.AllBelow<Label>(), static label => label.Text == "1 / 2");
        Assert.Equal(0, Stats.BattlePassCollectNum);
        for (var more = 0; more < 2; more++)
        {
            Open(popup);
            game.TapForCheer(popup, "Free");
            // The second cheer pays 10 tokens and the popup goes. The third only begins a new
            // pair, so the tokens stay at 10 and the popup stays open.
            Assert.Equal((10, more > 0), (Stats.BattlePassCollectNum, game.Screens.PopupContains(popup)));
        }
    }

    [Theory]
    [InlineData(2499, "NotEnoughEventCoinsPopup", 2499, 0)]
    [InlineData(2600, "", 100, 24)]
    public void ADayOfDoubleTokensCostsEventCoins(int coins, string popup, int left, int hours)
    {
        Player.amountOfDaibi = coins;
        Open("BPX2PropPopup");
        Assert.True(game.Tap("BPX2PropPopup", "Buy"));
        game.Tap("BPX2PropPopup", "Buy");
        game.Settle();
        Assert.Equal((popup, left, hours > 0), (game.Screens.GetCurrentPopupName(), Player.amountOfDaibi, Offers.IsBPX2));
        if (hours > 0)
            Assert.Equal(hours, (Offers.freshTimeBPX2.NextFreeDTime - game.World.Clock.UtcNow).TotalHours, .1);
        // each cheer adds to what is left
        Open("BattlePassDouble");
        game.TapForCheer("BattlePassDouble", "Free");
        // A cheer is worth a quarter of an hour: 24.25 hours after a purchase, .25 without one.
        // The tolerance of .1 hour covers the time that the taps themselves take.
        Assert.Equal(hours + .25, (Offers.freshTimeBPX2.NextFreeDTime - game.World.Clock.UtcNow).TotalHours, .1);
        Assert.Equal("", game.Screens.GetCurrentPopupName());
    }

    /// <summary>What comes by itself with the menu: one offer a day, and the end of a season before those of the next.</summary>
    [Fact]
    public void TheMenuTellsOfTheSeasonInTurn()
    {
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfDaibi = 250;
        // From zero, the coins afterwards show exactly what the end of the season paid.
        Player.amountOfCoins = 0;
        ServerDate.Set(null);
        Player.firstInstallDate = game.World.Clock.UtcNow.AddDays(-8);
        Assert.Equal("HolidayADPopup", game.Greeting());
        Assert.DoesNotContain("HolidayADPopup", game.Greeting());
        Assert.Equal("", game.Greeting());

        game.World.Run(31);
        game.World.Clock.UtcNow = Season.Current.End.AddHours(2);
        Assert.Equal("SeasonOverTip", game.Greeting());
        Assert.True(game.Tap("SeasonOverTip", "Claim"));
        game.Settle();
        // The 250 event coins have become 250 coins, and the next pass is already running.
        Assert.Equal((250, 0, true), (Player.amountOfCoins, Player.amountOfDaibi, BattlePassManager.Instance.IsInBattlePass()));
        Assert.DoesNotContain("SeasonOverTip", game.Greeting());
    }

    /// <summary>A pack is paid as it is tapped, also when the game closes before it has left its place.</summary>
    [Fact]
    public void HolidayPacksAreTakenOneAfterAnother()
    {
        const string popup = "HolidayADPopup";
        _ = new Asked(); // no mission ends meanwhile
        Open(popup);
        // The rewards are looked up before the taps, while pack 1 is still the next. Both taps
        // fall within the measured action, so a second payment would be noticed.
        Purse.Gains(Packs.PackOf(1).Rewards, () =>
        {
            Assert.True(game.Tap(popup, "Free"));
            game.Tap(popup, "Free");
        });
        // Claimed moves with the tap, Seen only once the popup has been opened again and has run
        // for a while.
        Assert.Equal((1, 0), (Packs.Claimed, Packs.Seen));
        game.Settle();
        Open(popup);
        game.World.Run(2);
        Assert.Equal((1, 1), (Packs.Claimed, Packs.Seen));
        // the second one takes a cheer
        Assert.DoesNotContain(game.Of(popup).Node.AllBelow<HitBox>(), static box => box.Node.Name == "Free");
        Purse.Gains(Packs.PackOf(2).Rewards, () => game.TapForCheer(popup, "Cheer"));
    }

    [Theory]
    [InlineData(5, 4)]
    [InlineData(11, 10)]
    [InlineData(12, 5)]
    [InlineData(17, 10)]
    public void AfterFivePacksSixTakeTurns(int number, int place) => Assert.Same(Packs.ChristmasPackRewards[place], Packs.PackOf(number));
}
