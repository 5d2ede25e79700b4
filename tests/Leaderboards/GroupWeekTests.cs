/*
 * Follows one player over days in which both contests, the honour group and the scoring challenge,
 * change and pay out. Start opens a game on a folder at a given time, Run plays a result through
 * the screens, and Open pushes a popup. A test that opens several games hands them the same
 * folder, so each begins with what the last one saved. Time moves by starting a later game, by
 * setting the clock or by letting the world run across midnight.
 */
namespace Tests;

/// <summary>Weeks of a player whose game is its own server.</summary>
public sealed class GroupWeekTests
{
    static HornorScore Honour => HornorScore.Instance;
    static ScoringChallengeData Scoring => ScoringChallengeData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>From Saturday to Saturday: both contests have changed while the game was closed.</summary>
    [Fact]
    public void WhoComesBackAfterAWeekIsPaidForTheLastOne()
    {
        var saturday = new DateTime(2026, 7, 4, 12, 0, 0, DateTimeKind.Utc);
        var folder = new MemoryFolder();
        using (Start(folder, saturday, out var game))
        {
            Run(game, 40_000);
            Open(game, ScoringChallengeScreen.Name);
            Assert.True(Scoring.IsOn);
            Run(game, 70_000);
            Run(game, 30_000);
            // Honour keeps the best run, 70,000. The challenge adds them up, but only from the
            // first look at its page on: 70,000 + 30,000, without the 40,000 run before it.
            Assert.Equal(
                (20, 70_000, 40, 100_000),
                (Honour.toprun.Count, Honour.Me!.score, Scoring.toprun.Count, Player.MyScoringChallengeScore));
            // his rivals are his equals from the first look on
            Assert.InRange(Scoring.toprun.Max(static runner => runner.IsME ? 0 : runner.score), 20_000, 1_000_000);
            Assert.False(Honour.IsHasHornorRankReward() || Scoring.HasReward);
        }
        using (Start(folder, saturday.AddDays(7), out var game))
        {
            var before = Player.amountOfCoins + Player.amountOfKeys;
            game.Screens.SwitchScreen("FrontUI");
            game.World.Run(1);
            Assert.True(NotificationsObserver.Instance.GetValueByNotificationType(NotificationType.HonourReward));
            game.Screens.CloseAllPopups();
            // The first run of the new season: the old 70,000 moves to the last season, and the
            // group starts again with 1000 although that is far less.
            Run(game, 1000);
            Assert.Equal((70_000, 1000), (Player.LastSeasonSocre, Honour.Me!.score));
            Assert.True(Honour.IsHasHornorRankReward());
            // Read once for both pages, so the exact sum is checked only after the first of them;
            // the second adds its own prize.
            var coins = Player.amountOfCoins;
            foreach (var screen in (string[])["HornorRankPopup", ScoringChallengeScreen.Name])
            {
                Open(game, screen);
                Assert.Equal("HornorRewardPopup", game.Screens.GetCurrentPopupName());
                Assert.True(game.Tap("HornorRewardPopup", "Claim"));
                game.World.Run(1);
                // who has come to silver
                if (screen == "HornorRankPopup")
                    Assert.Equal(coins + 2000, Player.amountOfCoins);
                game.Screens.CloseAllPopups();
                game.Settle();
            }
            Assert.True(Player.amountOfCoins + Player.amountOfKeys > before);
            Assert.False(Honour.IsHasHornorRankReward() || Scoring.HasReward);
        }
    }

    /// <summary>The board of all pays by letter: on Monday, and once.</summary>
    [Fact]
    public void OnMondayALetterBringsThePrizeOfTheBoard()
    {
        var saturday = new DateTime(2026, 7, 4, 12, 0, 0, DateTimeKind.Utc);
        var folder = new MemoryFolder();
        using (Start(folder, saturday, out var game))
        {
            Run(game, 2_900_000);
            // the game stays open until then
            game.World.Clock.UtcNow = saturday.AddDays(2);
            // The clock has jumped by two days, so the server's time is asked for before the
            // letters are.
            ServeTimeUpdate.Instance.RequestServerTime();
            game.World.Run(1);
            EmailManager.Instance.Request();
            game.World.Run(1);
            Assert.Contains(EmailManager.Instance.All, static letter => letter.title.StartsWith("No.", StringComparison.Ordinal));
        }
        // The letter left unclaimed on Monday is still there when the game is opened again that
        // day; claimed, it is gone on Tuesday.
        foreach (var (day, pays) in ((int, bool)[])[(2, true), (3, false)])
            using (Start(folder, saturday.AddDays(day), out var game))
            {
                EmailManager.Instance.Request();
                game.World.Run(1);
                var letter = EmailManager.Instance.All.FirstOrDefault(
                    static letter => letter.title.StartsWith("No.", StringComparison.Ordinal));
                Assert.Equal(pays, letter is not null);
                if (letter is null)
                    continue;
                var prize = letter.goods.First(static good => good.type == RewardType.coins).amount;
                var coins = Player.amountOfCoins;
                Open(game, "EmailPopup");
                EmailManager.Instance.currentEmail = letter;
                Open(game, EmailLine.Name);
                // The second tap must bring nothing: the coins may grow by one prize only.
                for (var tap = 0; tap < 2; tap++)
                    game.Tap(EmailLine.Name, "Claim");
                game.World.Run(2);
                Assert.Equal(coins + prize, Player.amountOfCoins);
            }
    }

    [Fact]
    public void APageThatStaysOpenGoesOnWithTheNextSeason()
    {
        // Half a minute before midnight between Tuesday and Wednesday. The 40 seconds below cross
        // it with the page open, and the new season then has nearly a whole week left, at most
        // 604,800 seconds.
        using (Start(new(), new(2026, 7, 7, 23, 59, 30, DateTimeKind.Utc), out var game))
        {
            Run(game, 70_000);
            Open(game, "HornorRankPopup");
            game.World.Run(40);
            Assert.Equal("HornorRewardPopup", game.Screens.GetCurrentPopupName());
            Assert.InRange(Honour.left_seconds, 600_000, 7 * 24 * 60 * 60);
        }
    }

    /// <summary>
    /// Returns the same game that it hands out, so that a using statement at the call disposes it.
    /// The clock is set before time and user are requested, and the second run afterwards lets both
    /// answers arrive.
    /// </summary>
    static Interface Start(MemoryFolder folder, DateTime now, out Interface game)
    {
        game = new(folder: folder) { World = { Clock = { UtcNow = now } } };
        Player.amountOfLevel = 9;
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        // the lesson about bonds would lead away
        Player.EntanglementIsAlreadyTeached = true;
        ServeTimeUpdate.Instance.RequestServerTime();
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(1);
        return game;
    }

    static void Open(Interface game, string popup)
    {
        game.Screens.PushPopup(popup);
        game.World.Run(1);
    }

    /// <summary>
    /// Score and duration must stand before GameoverUI is shown, since the result is counted there.
    /// The duration grows with the score, so 70,000 points take 240 and 1000 take 102.
    /// </summary>
    static void Run(Interface game, int score)
    {
        game.Screens.CloseAllPopups();
        GameStats.Instance.score = score;
        GameStats.Instance.duration = 100 + score / 500;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(4);
        game.Screens.SwitchScreen("FrontUI");
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(1);
        game.Screens.CloseAllPopups();
    }
}
