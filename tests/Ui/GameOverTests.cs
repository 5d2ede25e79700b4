namespace Tests;

public sealed class GameOverTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>No new level and no lesson comes between.</summary>
    static Interface OfAnExpert()
    {
        var game = new Interface();
        Player.amountOfLevel = 20;
        Player.EntanglementIsAlreadyTeached = true;
        return game;
    }

    /// <summary>A run brings 700 coins; a video adds as many.</summary>
    [Theory]
    [InlineData("Claim", 700)]
    [InlineData("Claim Claim", 700)]
    [InlineData("Double", 1400)]
    [InlineData("Claim Double", 1400)]
    [InlineData("Double Double", 1400)]
    [InlineData("", 700)]
    public void TheCoinsOfARunArePaidOnceWhateverThePlayerDoes(string taps, int coins)
    {
        using var game = OfAnExpert();
        var before = Player.amountOfCoins;
        GameStats.Instance.coins = 700;
        GameStats.Instance.score = 5000;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(8);

        foreach (var tap in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (game.Of("GameoverUI").Node.AllBelow<HitBox>().Any(box => box.Node.Name == tap))
            {
                var isNew = tap == "Double" && Player.firstGameOverNoRemind;
                game.Tap("GameoverUI", tap);
                game.Settle();
                if (isNew)
                    Assert.True(game.Tap("GameOverDoubleConfirmPopup", "Watch"));
                game.World.Run(10); // a video takes its time
            }
        var purse = ((GameOverScreen)game.Of("GameoverUI")).purse.Node;
        Assert.Equal(Player.amountOfCoins.Grouped(), purse.AllBelow<Label>()[0].Text);
        game.Screens.SwitchScreen("FrontUI"); // leaving takes what is left
        game.Settle();
        Assert.Equal(coins, Player.amountOfCoins - before);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoLooksIntoTheShopWhileHisCoinsAreCountedLosesNothing(bool closesTheWindow)
    {
        using var game = OfAnExpert();
        var player = Player;
        var coins = Player.amountOfCoins;
        GameStats.Instance.coins = 700;
        game.Screens.SwitchScreen("GameoverUI");
        game.Screens.QueuePopup("NotEnoughCurencyPopup");
        game.World.Run(1);

        Assert.True(game.Tap("NotEnoughCurencyPopup", "Shop"));
        game.Settle();
        if (closesTheWindow)
        {
            game.Dispose();
            Assert.Equal(coins + 700, player.amountOfCoins);
            return;
        }
        Assert.True(game.Tap("CoinsUI_shop", "Back"));
        game.Settle();
        Assert.True(game.Tap("GameoverUI", "Claim"));
        game.World.Run(1);
        Assert.True(game.Tap("GameoverUI", "Home"));
    }

    [Fact]
    public void TheWayHomeCountsWhatWaitsInTheMenu()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        game.BeginSeason();
        game.Screens.SwitchScreen("GameoverUI");
        game.Settle();
        var screen = (GameOverScreen)game.Of("GameoverUI");
        var before = 0;
        foreach (var seen in (int[])[1, 0])
        {
            DailyWordsData.Instance.dailylettersShowYellowBtn = seen;
            Prefs.Set("CrazyRunnerScore", seen == 1 ? 0 : 1_000_000);
            screen.upgradeHomeTip();
            var count = screen.HomeTip.Active ? int.Parse(screen.HomeTipNum.Text) : 0;
            before = seen == 1 ? count : count - before;
        }
        Assert.Equal(2, before);
    }

    [Fact]
    public void ThreeKeysWaitAfterTheFirstRunOfTheDay()
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        var keys = Player.amountOfKeys;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        Assert.True(game.Tap("GameoverUI", "DailyKeys"));
        game.World.Run(8);
        Assert.Equal(keys + 3, Player.amountOfKeys);

        GameStats.Instance.isShown = false;
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        Assert.False(((GameOverScreen)game.Of("GameoverUI")).dailyKeys.Active);
    }

    /// <summary>A chest for nothing is called for until the first of a day was looked at; then the button leads to the offers.</summary>
    [Fact]
    public void TheWayToAFreeChestLeadsThereAndBack()
    {
        using var game = OfAnExpert();
        Player.tutorialStep = TutorialStep.Taught;
        for (var day = 0; day < 2; day++)
        {
            game.World.Clock.UtcNow += TimeSpan.FromDays(day);
            ShopManager.Instance.SetNewTime_Free();
            game.Greeting();
            game.CloseNews();
            GameStats.Instance.coins = 700;
            game.Screens.SwitchScreen("GameoverUI");
            game.World.Run(8);
            game.Tap("GameoverUI", "Claim");
            game.World.Run(3);
            foreach (var shop in (string[])["CoinsUI_shop", "OffersUI_shop"])
            {
                Assert.True(game.Tap("GameoverUI", "Chest"));
                game.Settle();
                Assert.Equal(
                    (shop, shop == "CoinsUI_shop" ? "BoxPreviewPopup" : ""),
                    (game.Screens.GetTopScreenName(), game.Screens.GetCurrentPopupName()));
                game.Screens.CloseAllPopups();
                game.Settle();
                Assert.True(game.Tap(shop, "Back"));
                game.Settle();
                Assert.Equal("GameoverUI", game.Screens.GetTopScreenName());
            }
        }
    }

    /// <summary>It waits behind the popup that leads to the shop, and opens there.</summary>
    [Fact]
    public void AChestThatOpensInTheShopDoesNotKeepTheResultFromGoingOn()
    {
        using var game = OfAnExpert();
        GameStats.Instance.coins = 700;
        GameStats.Instance.chestPickups = 1;
        // what else it may hold could bring somebody new
        ChestsData.chests = ChestsData.chests.ToDictionary(
            static chest => chest.Key,
            static chest => chest.Value with { PrizeEntryses = [new([new(PrizeEntryType.Key, 1, 7, 7)])] });
        game.Screens.PushPopup("NotEnoughCurencyPopup");
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(1);
        foreach (var (screen, button) in ((string, string)[])[
            ("NotEnoughCurencyPopup", "Shop"), ("Box_Open", "Skip"), ("Box_Open", "Close"), ("CoinsUI_shop", "Back"),
            ("GameoverUI", "Claim"), ("GameoverUI", "Home"),
        ])
        {
            Assert.True(game.Tap(screen, button), button);
            game.World.Run(5);
        }
        Assert.Equal("FrontUI", game.Screens.GetTopScreenName());
    }

    /// <summary>When the coins are counted; or at the next start, if the window is closed before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALevelOutOfTheChestOfARunIsCelebratedBeforeTheNextOne(bool closesTheWindow)
    {
        const string levelUp = "LevelUp_TaskPopup";
        var folder = new MemoryFolder();
        var game = new Interface(folder: folder);
        GameStats.Instance.coins = 700;
        GameStats.Instance.chestPickups = 1;
        Player.amountOfLevel = 2;
        ChestsData.chests = ChestsData.chests.ToDictionary(
            static chest => chest.Key,
            static chest => chest.Value with { PrizeEntryses = [new([new(PrizeEntryType.LEB, 1, 1, 1)])] });
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        game.Tap("Box_Open", "Skip");
        game.Settle();
        Assert.True(game.Tap("Box_Open", "Close"));
        game.Settle();
        Assert.Equal((3, ""), (Player.amountOfLevel, game.Screens.GetCurrentPopupName()));
        if (closesTheWindow)
        {
            game.Dispose();
            game = new(folder: folder);
            game.Screens.SwitchScreen("FrontUI");
        }
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == levelUp, 6));
        game.Settle();
        Assert.True(game.Tap(levelUp, "Close"));
        game.World.Run(1);
        Assert.False(game.Screens.PopupContains(levelUp));
        if (!closesTheWindow)
            Assert.True(game.Tap("GameoverUI", "Claim"));
        game.Dispose();
    }

    /// <summary>Whom he buys there, or a friend who is missing, may lead anywhere.</summary>
    [Theory]
    [InlineData("CharacterScreen")]
    [InlineData("HelmScreen")]
    [InlineData("EventScreen")]
    [InlineData("RankScreen")]
    [InlineData("FrontUI")]
    public void WhoGoesOnFromTheShopHasDoneWithTheResult(string screen)
    {
        using var game = new Interface();
        Player.tutorialStep = TutorialStep.Taught;
        var coins = Player.amountOfCoins;
        for (var run = 1; run <= 2; run++)
        {
            GameStats.Instance.coins = 700;
            GameStats.Instance.isShown = false;
            game.Screens.SwitchScreen("GameoverUI");
            game.Screens.QueuePopup("NotEnoughCurencyPopup");
            game.World.Run(1);
            Assert.Equal("GameoverUI NotEnoughCurencyPopup*", game.Shown);
            Assert.True(game.Tap("NotEnoughCurencyPopup", "Shop"));
            game.Settle();
            game.Screens.PushScreen(screen);
            game.World.Run(1);
            game.Screens.CloseAllPopups();
            game.Settle();
            Assert.Equal((screen + "*", coins + 700 * run), (game.Shown, Player.amountOfCoins));
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
            game.Screens.CloseAllPopups();
            game.Settle();
        }
    }

    [Fact]
    public void AfterAnEventThePlayerHasHisOwnRunnerBack()
    {
        using var run = new TestRun();
        var own = Player.currentCharacter;
        run.Game.dd();
        Assert.NotEqual(own, Player.currentCharacter);
        var screens = UIScreenController.Instance;
        screens.SwitchScreen("GameoverUI");
        run.World.Run(5);

        ((GameOverScreen)screens.GetScreenFromCache("GameoverUI")!).Menu();
        Assert.Equal((own, "CrazyRunnerLoading"), (Player.currentCharacter, screens.GetCurrentPopupName()));
    }

    /// <summary>The bonus of whoever was only tried goes with him.</summary>
    [Fact]
    public void TheResultNamesTheMultiplierOfThePlayersOwnRunner()
    {
        using var run = new TestRun();
        var own = "×" + Player.multiplier;
        var tried = Characters.characterData.First(static who => who.Value.ScoreMultiple(who.Key) > 0).Key;
        run.Game.TestCharacter((int)tried, 0);
        var screens = UIScreenController.Instance;
        screens.SwitchScreen("GameoverUI");
        run.World.Run(5);
        Assert.Equal(own, ((GameOverScreen)screens.GetScreenFromCache("GameoverUI")!).multipleNumber.Text);
    }

    [Theory]
    [InlineData(999_999, 1, false)]
    [InlineData(1_000_000, 128, true)]
    [InlineData(1_000_000, 129, false)]
    public void NobodyEarnsAMillionInAMoment(int score, float seconds, bool isCheating) =>
        Assert.Equal(isCheating, GameOverScreen.JudgeCheating(score, seconds));

    [Fact]
    public void ANewBestIsKeptAndCelebratedBeforeTheScreenGoesOn()
    {
        using var game = new Interface();
        Player.highestScore = 100;
        Player.numberOfRuns = 5;
        HighestScoreSystem.Instance.lastBeatenTopRun = HighestScoreSystem.Instance.InitNewTopRun();
        GameStats.Instance.score = 2900;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);

        Assert.Equal("CelebrationPopup* GameoverUI", game.Shown);
        var banner = ((CelebrationPopup)game.Of("CelebrationPopup"))._currentNewHighScoreHandler;
        Assert.Equal((2900, "2,900", "Sam"), (Player.highestScore, banner._highScoreLbl.Text, banner.rival.Text));
    }
}
