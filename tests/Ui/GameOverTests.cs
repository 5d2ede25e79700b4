/*
 * Opens the result screen after a run with chosen coins and score, and checks what is paid, what
 * is shown and where its buttons lead. A test sets GameStats and the player first, then switches
 * to GameoverUI and lets the world run, because the screen counts and reacts over time. Taps go
 * through Interface, which finds buttons by screen and node name. Player and GameStats are reached
 * through static instances, so values must be set after the Interface or TestRun is built and
 * before the screen opens.
 */
namespace Tests;

public sealed class GameOverTests
{
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>No new level and no lesson comes between.</summary>
    static Interface OfAnExpert()
    {
        // The Interface comes first, as Player is set up for the world it builds.
        var game = new Interface();
        Player.amountOfLevel = 20;
        Player.EntanglementIsAlreadyTeached = true;
        return game;
    }

    /// <summary>A cheer adds as many as the run has brought, to a poor run 500.</summary>
    [Theory]
    [InlineData("Claim", 700, 0)]
    [InlineData("Claim Claim", 700, 0)]
    [InlineData("Double", 700, 700)]
    [InlineData("Claim Double", 700, 700)]
    [InlineData("Double Double", 700, 700)]
    [InlineData("Double", 30, 500)]
    [InlineData("", 700, 0)]
    [InlineData("", 0, 0)]
    public void TheCoinsOfARunArePaidOnceWhateverThePlayerDoes(string taps, int coins, int bonus)
    {
        using var game = OfAnExpert();
        // Read before the screen opens, so the last assert covers whatever is paid at any moment
        // from here on.
        var before = Player.amountOfCoins;
        Player.highestScore = 9000;
        GameStats.Instance.coins = coins;
        GameStats.Instance.score = 5000;
        var asked = new Asked(coins, TaskType.GetExactlyAmountOfCoins);
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(8);
        Assert.Equal([coins], asked.Progress);
        // Begun before the first tap, this one follows the earned coins; at the end its first
        // entry must hold coins and bonus in one sum.
        asked = new(TaskType.EarnCoin);

        var screen = (GameOverScreen)game.Of("GameoverUI");
        // A button that has gone is passed over: in "Claim Claim" the second tap finds nothing to
        // press and must not pay again.
        foreach (var tap in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (game.Has("GameoverUI", tap))
            {
                // after a poor run nobody is asked: the bonus is more than double
                var isNew = tap == "Double" && Player.firstGameOverNoRemind && bonus == coins;
                // The label promises the bonus before the tap: +700 after a run of 700, but +500
                // after one of 30.
                if (tap == "Double")
                    Assert.Equal("+" + bonus.Grouped(), screen.selectUI.doubleLbl.Text);
                game.Tap("GameoverUI", tap);
                game.Settle();
                // Decided before the tap, since firstGameOverNoRemind is read there; only then
                // does a question have to be answered with Watch.
                if (isNew)
                    Assert.True(game.Tap("GameOverDoubleConfirmPopup", "Watch"));
                game.World.Run(10); // a video takes its time
            }
        // Claim stays only while nothing was tapped and there are coins, Double as long as no
        // bonus was taken. After "Claim" with 700 the pair is false and true, with 0 coins both
        // are false.
        Assert.Equal(
            (taps == "" && coins > 0, bonus == 0 && coins > 0),
            (game.Has("GameoverUI", "Claim"), game.Has("GameoverUI", "Double")));
        // The coin label includes the bonus: 700 doubled reads 1,400, and a poor run of 30 reads
        // 530.
        Assert.Equal(("5,000", (coins + bonus).Grouped()), (screen.scoreLabel.Text, screen.collectedCoinLabel.Text));
        Assert.Equal(Player.amountOfCoins.Grouped(), screen.purse.Node.AllBelow<Label>()[0].Text);
        if (taps == "")
            game.Screens.SwitchScreen("FrontUI"); // leaving takes what is left
        else
            Assert.True(game.Tap("GameoverUI", "Home"));
        game.Settle();
        // Paid and reported must agree however the screen was left, also when nobody tapped Claim.
        Assert.Equal((coins + bonus, coins + bonus), (Player.amountOfCoins - before, asked.Progress[0]));
    }

    [Fact]
    public void WhatFriendsAddToScoreAndCoinsIsNamedAndCounted()
    {
        using var game = OfAnExpert();
        CharactersEntanglementController.SetOneEntanglement(EntanglementAbility.ScoreBoost);
        CharactersEntanglementController.SetOneEntanglement(EntanglementAbility.CoinBoost);
        GameStats.Instance.coins = 700;
        GameStats.Instance.score = 5000;
        game.Screens.SwitchScreen("GameoverUI");
        // Gives the counting time to end, because the labels are compared with their final
        // numbers.
        game.World.Run(8);
        var screen = (GameOverScreen)game.Of("GameoverUI");
        foreach (var (number, of, bonus) in ((Label, int, Label)[])[
            (screen.scoreLabel, 5000, screen.ScoreAddLab), (screen.collectedCoinLabel, 700, screen.CoinAddLab),
        ])
        {
            // Takes the percentage from the digits of the label, so the test does not depend on
            // how large the boost is.
            var percent = int.Parse(string.Concat(bonus.Text.Where(char.IsDigit)));
            Assert.True(bonus.Node.ActiveInTree && percent > 0);
            // Whole-number arithmetic, rounded down: a boost of 10 percent would make 5,500 of
            // 5,000 and 770 of 700.
            Assert.Equal((of * (100 + percent) / 100).Grouped(), number.Text);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoLooksIntoTheShopWhileHisCoinsAreCountedLosesNothing(bool closesTheWindow)
    {
        using var game = OfAnExpert();
        // Keeps hold of the player himself, to read his coins after the game has been disposed.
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
            // The using statement disposes once more on return, so Interface.Dispose has to bear a
            // second call.
            game.Dispose();
            Assert.Equal(coins + 700, player.amountOfCoins);
            return;
        }
        // Back from the shop the result must still be usable: Claim and then Home have to be
        // within reach.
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
        Player.tutorialStep = TutorialStep.EndTutorial;
        game.BeginSeason();
        game.Screens.SwitchScreen("GameoverUI");
        game.Settle();
        var screen = (GameOverScreen)game.Of("GameoverUI");
        Assert.True(screen.selectUI.finger.Active); // after a first run
        Player.tutorialStep = TutorialStep.Taught;
        var before = 0;
        // Counts twice, first with the letters seen and a score of 0, then with the letters unseen
        // and a score of 1,000,000.
        foreach (var seen in (int[])[1, 0])
        {
            DailyWordsData.Instance.dailylettersShowYellowBtn = seen;
            Prefs.Set("CrazyRunnerScore", seen == 1 ? 0 : 1_000_000);
            screen.upgradeHomeTip();
            var count = screen.HomeTip.Active ? int.Parse(screen.HomeTipNum.Text) : 0;
            // The second round leaves the difference of both counts in before, so anything else
            // waiting in the menu cancels out.
            before = seen == 1 ? count : count - before;
        }
        // One more for the letters and one more for the score, hence 2.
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
        // Waits for the cheer to be handed over, so the three keys are there when the next line
        // reads them.
        game.TapForCheer("GameoverUI", "DailyKeys");
        Assert.Equal((keys + 3, false), (Player.amountOfKeys, ((GameOverScreen)game.Of("GameoverUI")).dailyKeys.Active));

        // Prepares a second result without moving the clock to another day: isShown is set back
        // and the menu visited in between.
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
            // Adds 0 days in the first round and 1 in the second, so the free chest is tried on
            // two days in a row.
            game.World.Clock.UtcNow += TimeSpan.FromDays(day);
            ShopManager.Instance.SetNewTime_Free();
            game.Greeting();
            game.CloseNews();
            GameStats.Instance.coins = 700;
            game.Screens.SwitchScreen("GameoverUI");
            game.World.Run(8);
            game.Tap("GameoverUI", "Claim");
            game.World.Run(3);
            // The order matters: the same Chest button leads first to the coins with a chest
            // preview, and after that look to the offers without one.
            foreach (var shop in (string[])["CoinsUI_shop", "OffersUI_shop"])
            {
                Assert.True(game.Tap("GameoverUI", "Chest"));
                game.Settle();
                Assert.Equal(
                    (shop, shop == "CoinsUI_shop" ? "BoxPreviewPopup" : ""),
                    (game.Screens.GetTopScreenName(), game.Screens.GetCurrentPopupName()));
                // The preview has to go before Back in the shop is tapped.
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
        // Pushed before the result screen, so this popup is already there when the chest of the
        // run wants to open.
        game.Screens.PushPopup("NotEnoughCurencyPopup");
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(1);
        // Each step needs the one before: the shop lets the chest open, Skip and Close finish it,
        // Back returns to the result, and only then can Claim and Home be tapped.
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
        // Not in a using statement, because the variable may take a second game; each one is
        // disposed by hand.
        var game = new Interface(folder: folder);
        GameStats.Instance.coins = 700;
        GameStats.Instance.chestPickups = 1;
        // The chest then holds a single LEB entry, which lifts the level from 2 to 3.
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
        // The level has already risen, but no celebration may show yet.
        Assert.Equal((3, ""), (Player.amountOfLevel, game.Screens.GetCurrentPopupName()));
        if (closesTheWindow)
        {
            game.Dispose();
            // The same folder carries the pending celebration into the new game, which opens it
            // from the menu instead of the result.
            game = new(folder: folder);
            game.Screens.SwitchScreen("FrontUI");
        }
        Assert.True(game.World.RunUntil(() => game.Screens.GetCurrentPopupName() == levelUp, 6));
        game.Settle();
        Assert.True(game.Tap(levelUp, "Close"));
        game.World.Run(1);
        Assert.False(game.Screens.PopupContains(levelUp));
        // After a new start there is no result screen left, so Claim is only tried when the game
        // went on.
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
        // Two runs show that the payment happens for each of them: 700 more after the first, 1,400
        // after the second.
        for (var run = 1; run <= 2; run++)
        {
            GameStats.Instance.coins = 700;
            GameStats.Instance.isShown = false;
            game.Screens.SwitchScreen("GameoverUI");
            game.Screens.QueuePopup("NotEnoughCurencyPopup");
            game.World.Run(1);
            // Only the popup has the star, as the result beneath it does not hear the pointer.
            Assert.Equal("GameoverUI NotEnoughCurencyPopup*", game.Shown);
            Assert.True(game.Tap("NotEnoughCurencyPopup", "Shop"));
            game.Settle();
            game.Screens.PushScreen(screen);
            game.World.Run(1);
            game.Screens.CloseAllPopups();
            game.Settle();
            // The chosen screen stands alone and hears the pointer, with no result behind it, and
            // the coins are paid though Claim was never tapped.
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
        // Makes sure the runner has really changed; otherwise the last assert would prove nothing.
        Assert.NotEqual(own, Player.currentCharacter);
        var screens = UIScreenController.Instance;
        screens.SwitchScreen("GameoverUI");
        run.World.Run(5);

        ((GameOverScreen)screens.GetScreenFromCache("GameoverUI")!).Menu();
        // Checked without another step of the world, so Menu has to give the runner back at once,
        // with the loading popup already up.
        Assert.Equal((own, "CrazyRunnerLoading"), (Player.currentCharacter, screens.GetCurrentPopupName()));
    }

    /// <summary>The bonus of whoever was only tried goes with him.</summary>
    [Fact]
    public void TheResultNamesTheMultiplierOfThePlayersOwnRunner()
    {
        using var run = new TestRun();
        Player.amountOfLevel = 7;
        // Written down before somebody else is tried, so it holds the player's own multiplier
        // alone.
        var own = "×" + Player.multiplier;
        // Needs a runner with a bonus above 0, or a wrongly added one would go unnoticed.
        var tried = Characters.characterData.First(static who => who.Value.ScoreMultiple(who.Key) > 0).Key;
        run.Game.TestCharacter((int)tried, 0);
        var screens = UIScreenController.Instance;
        screens.SwitchScreen("GameoverUI");
        run.World.Run(5);
        Assert.Equal(own, ((GameOverScreen)screens.GetScreenFromCache("GameoverUI")!).multipleNumber.Text);
    }

    /// <summary>
    /// Both score and time count: one point below a million passes even after 1 second, while a
    /// full million is judged cheating at 128 seconds but not at 129.
    /// </summary>
    [Theory]
    [InlineData(999_999, 1, false)]
    [InlineData(1_000_000, 128, true)]
    [InlineData(1_000_000, 129, false)]
    public void NobodyEarnsAMillionInAMoment(int score, float seconds, bool isCheating) =>
        Assert.Equal(isCheating, GameOverScreen.JudgeCheating(score, seconds));

    /// <summary>After a first run there is nothing yet to be beaten.</summary>
    [Theory]
    [InlineData(5, 100, LanguageKey.OLD_HIGHSCORE, 100)]
    [InlineData(5, 9000, LanguageKey.DAILY_TASK_RANK_END_DES, 9000)]
    [InlineData(1, 0, LanguageKey.DAILY_TASK_RANK_END_DES, 2900)]
    public void TheBestIsNamedAndANewOneKeptAndCelebratedBeforeTheScreenGoesOn(int runs, int best, LanguageKey words, int named)
    {
        using var game = new Interface();
        Player.highestScore = best;
        Player.numberOfRuns = runs;
        // Renewed after best score and number of runs are set, before the screen can compare the
        // new score.
        HighestScoreSystem.Instance.lastBeatenTopRun = HighestScoreSystem.Instance.InitNewTopRun();
        GameStats.Instance.score = 2900;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);

        // With an old best of 100 the label still names 100, although 2,900 is stored; in a first
        // run it names the 2,900 just made.
        Assert.Equal(Strings.Fill(words, named.Grouped()), ((GameOverScreen)game.Of("GameoverUI")).bestLabel.Text);
        Assert.Equal(Math.Max(best, 2900), Player.highestScore);
        // The celebration lies over the result and takes the pointer; without an old best to beat,
        // the result hears it directly.
        Assert.Equal(words == LanguageKey.OLD_HIGHSCORE ? "CelebrationPopup* GameoverUI" : "GameoverUI*", game.Shown);
        if (words != LanguageKey.OLD_HIGHSCORE)
            return;
        var banner = ((CelebrationPopup)game.Of("CelebrationPopup"))._currentNewHighScoreHandler;
        Assert.Equal(("2,900", "Sam"), (banner._highScoreLbl.Text, banner.rival.Text));
    }
}
