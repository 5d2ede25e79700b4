/*
 * Checks the scoring challenge of a few days: when runs count, how they add up, and how a place is
 * paid once the next challenge has begun. Tell gives the game the server's time and Answer hands a
 * group's data straight to the listener, so no network is needed and a test decides which of them
 * comes first. Both work on ScoringChallengeData.Instance and PlayerInfo.Instance, which need a
 * World, Interface or TestRun to be made before them. A new challenge is recognised by its start,
 * usually Friday plus a multiple of seven days.
 */
using System.Text.Json.Nodes;

namespace Tests;

public sealed class ScoringChallengeTests
{
    /// <summary>
    /// Seconds since the Unix epoch: midnight UTC on 2 January 2026.
    /// </summary>
    const int Friday = 1767312000;
    /// <summary>
    /// Four days of 86400 seconds, so a challenge lasts until the end of Monday.
    /// </summary>
    const int Length = 345600;

    static ScoringChallengeData Data => ScoringChallengeData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    static void Tell(long time) => ServeTimeUpdate.Instance.GetServerTimeListener($"{time}");

    /// <summary>
    /// The flag is cleared first, as if a new request were under way. A and B have 300 points each
    /// to be beaten; C with -1 does not get into the list of runners.
    /// </summary>
    static void Answer(int start, int score = 0, int lastPlace = 0)
    {
        Data.GetServerData = false;
        Data.PullGlobalListListener(1, Group.Scoring(start, Length, ("me", score, lastPlace), ("A", 300, 1), ("B", 300, 3), ("C", -1, 4)));
    }

    /// <summary>
    /// With level and tutorial far enough, the age decides: 3 during the challenge, 0 at exactly
    /// 345600 seconds, 2 one second later, and 1 from 691201 on, after twice the length. Without an
    /// answer it is 1 as well.
    /// </summary>
    [Theory]
    [InlineData(5, TutorialStep.FirstTaskComplete, Friday, 0)]
    [InlineData(6, TutorialStep.AfterShopClick, Friday, 0)]
    [InlineData(6, TutorialStep.FirstTaskComplete, 0, 1)]
    [InlineData(6, TutorialStep.FirstTaskComplete, Friday, 3)]
    [InlineData(6, TutorialStep.FirstTaskComplete, Friday, 0, Length)]
    [InlineData(6, TutorialStep.FirstTaskComplete, Friday, 2, Length + 1)]
    [InlineData(6, TutorialStep.FirstTaskComplete, Friday, 1, 2 * Length + 1)]
    public void TheButtonKnowsWhetherRunsCount(int level, int step, int start, int status, int age = 100)
    {
        using var world = new World();
        Assert.Equal(0, Data.getCurStatus); // nobody has told the time
        Player.amountOfLevel = level;
        Player.tutorialStep = step;
        Tell(Friday + age);
        // A start of 0 means that the server has not answered yet.
        if (start > 0)
            Answer(start);
        Assert.Equal(status, Data.getCurStatus);
    }

    [Fact]
    public void RunsAddUpWhileTheChallengeIsOnAlsoWhenItsAnswerComesLate()
    {
        using var world = new World();
        world.Clock.UtcNow = DateTime.UnixEpoch.AddSeconds(Friday + 100);
        Tell(Friday + 100);
        Data.Submit(500);
        Assert.Equal(0, Player.MyScoringChallengeScore); // he has not looked at it yet
        // From here on runs are held back until the answer tells which challenge they belong to;
        // the 500 before it are lost.
        Data.pullDataInGameOver = true;
        Data.Submit(200);
        Data.Submit(70);
        Assert.Equal(0, Player.MyScoringChallengeScore);
        Answer(Friday);
        Data.Submit(100);
        ScoringChallengeData.Keep(5); // the window was closed in the middle of a run
        // 200 and 70 were waiting, 100 came after the answer and 5 from the broken run: 375, more
        // than the 300 of A and B.
        Assert.Equal((375, 1), (Player.MyScoringChallengeScore, Data.getMyRank()));
        Assert.Equal(["me", "B", "A"], Data.toprun.Select(static runner => runner.userId));

        // One second after the end a run adds nothing, and a late answer with 0 points does not
        // take away the 375 either.
        Tell(Friday + Length + 1);
        Data.Submit(100);
        Answer(Friday);
        Assert.Equal(375, Player.MyScoringChallengeScore);

        var next = Friday + 7 * 86400;
        world.Clock.UtcNow = DateTime.UnixEpoch.AddSeconds(next + 100);
        Tell(next + 100);
        Data.Submit(100);
        Answer(next);
        // The run came before the answer of the new challenge and still counts for it, while the
        // 375 stay with the old one.
        Assert.Equal(100, Player.MyScoringChallengeScore);
    }

    [Fact]
    public void ARunFromItsPageCountsAlsoWhenTheServerIsSilentUntilItEnds()
    {
        using var run = new TestRun(now: DateTime.UnixEpoch.AddSeconds(Friday + 100));
        run.Game.StartTopMenu();
        Web.Use(new PostOffice());
        // Level and tutorial have to be far enough, or the challenge would not be open to him.
        Player.amountOfLevel = ScoringChallengeScreen.LeastLevel;
        Player.tutorialStep = TutorialStep.Taught;
        Tell(Friday + 100);
        UIScreenController.Instance.PushPopup(ScoringChallengeScreen.Name);
        // the page gives up waiting
        run.World.Run(6);
        Assert.True(run.Tap(ScoringChallengeScreen.Name, "Play"));
        run.World.Run(4);
        run.Leave();
        Answer(Friday);
        // The first half makes sure that the run brought points at all; otherwise two zeros would
        // be equal.
        Assert.Equal((true, GameStats.Instance.score), (GameStats.Instance.score > 0, Player.MyScoringChallengeScore));
    }

    [Theory]
    [InlineData(1, 5000, 10, 3, 0)]
    [InlineData(3, 3000, 5, 0, 0)]
    [InlineData(30, 500, 0, 0, 2)]
    [InlineData(31, 0, 0, 0, 0)]
    [InlineData(0, 0, 0, 0, 0)]
    public void APlaceIsPaidOnceWhenTheNextChallengeBegins(int place, int coins, int keys, int headStarts, int boards)
    {
        using var game = new Interface();
        Player.amountOfLevel = 6;
        Tell(Friday + 100);
        Answer(Friday, 700, place);
        // A last place in the very first answer is no reason to pay: the game knows of no earlier
        // challenge.
        Assert.False(Data.HasReward);
        var next = Friday + 7 * 86400;
        Player.amountOfCoins = 0;
        Player.amountOfKeys = 0;
        // The player may own some of these already, so the prize is measured as a difference.
        var headStartsBefore = Player.GetUpgradeAmount(PropType.headstart2000);
        var boardsBefore = Player.GetUpgradeAmount(PropType.helmet);
        Tell(next + 100);
        Answer(next, 0, place);
        // Any place above 0 raises the flag, even the 31st, which brings nothing. The 700 points
        // do not carry over.
        Assert.Equal((place > 0, 0), (Data.HasReward, Player.MyScoringChallengeScore));
        // The second visit shows that the prize is not paid again.
        for (var i = 0; i < 2; i++)
        {
            game.Screens.PushPopup(ScoringChallengeScreen.Name);
            game.Settle();
            if (game.Screens.GetCurrentPopupName() == "HornorRewardPopup")
                Assert.True(game.Tap("HornorRewardPopup", "Claim"));
            game.World.Run(1);
            game.Screens.CloseAllPopups();
            game.World.Run(1);
        }
        Assert.Equal((coins, keys, false), (Player.amountOfCoins, Player.amountOfKeys, Data.HasReward));
        Assert.Equal(headStartsBefore + headStarts, Player.GetUpgradeAmount(PropType.headstart2000));
        Assert.Equal(boardsBefore + boards, Player.GetUpgradeAmount(PropType.helmet));
        // an older game has written the profile, and was killed before the mark
        Prefs.Set($"HasReward_SC{Friday}", 1);
        // The mark says that a prize is due, but the profile knows better, so nothing is paid a
        // second time.
        Assert.Empty(Data.Pay());
    }

    /// <summary>The clock may be ahead for one week, and then right again.</summary>
    [Theory]
    [InlineData("0 1 2 3")]
    [InlineData("0 1 0 1")]
    public void APrizeThatNobodyTakesIsPaidWhenTheNextChallengeComes(string weeks)
    {
        using var game = new Interface();
        Player.amountOfLevel = 6;
        var coins = Player.amountOfCoins;
        foreach (var (turn, week) in weeks.Split(' ').Index())
        {
            var start = Friday + int.Parse(week) * 7 * 86400;
            Tell(start + 100);
            Answer(start, lastPlace: turn == 1 ? 3 : 0);
            // The same answer twice must neither pay the waiting prize nor drop it.
            Answer(start, lastPlace: turn == 1 ? 3 : 0);
            // In the second turn the third place is only promised. The third turn brings another
            // challenge and with it the 3000 coins; the fourth adds nothing, even where it returns
            // to a week already seen.
            Assert.Equal((turn == 1, turn > 1 ? 3000 : 0), (Data.HasReward, Player.amountOfCoins - coins));
        }
    }

    [Fact]
    public void APlaceOfTheLastChallengeIsNoneInTheNextOneWhereNobodyHasRunYet()
    {
        var folder = new MemoryFolder();
        using (new World(folder: folder))
        {
            Answer(Friday, 700);
            Assert.Equal(1, Data.getMyRank());
            // Only what is saved to the shared folder reaches the second world.
            Prefs.Save();
        }
        using (new World(folder: folder))
        {
            Assert.Equal(1, Data.getMyRank()); // until the list comes
            Data.PullGlobalListListener(1, Group.Scoring(Friday + 7 * 86400, Length));
            Assert.Equal(0, Data.getMyRank());
        }
    }

    [Fact]
    public void HalfAnAnswerTakesNothingFromThePlayer()
    {
        using var world = new World();
        Tell(Friday + 100);
        Answer(Friday, 700);
        foreach (var part in (string[])["rank_data", "reward", "left_seconds", "start_timestamp", "activity_time"])
        {
            var data = Group.Scoring(Friday + 7 * 86400, Length, ("me", 0, 0));
            data.Remove(part);
            // Cleared so that false afterwards can only mean that the listener refused the answer.
            Data.GetServerData = false;
            Data.PullGlobalListListener(1, data);
            // An answer with a part missing is refused as a whole: had it been half applied, the
            // season would be a week later or the 700 points gone.
            Assert.Equal((false, Friday, 700), (Data.GetServerData, Data.current_season, Player.MyScoringChallengeScore));
        }
    }
}
