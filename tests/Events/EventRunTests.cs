/*
 * Plays whole visits in a simulated world: into an event, through its run, past the result and
 * home, also when the game is cut off on the way. Open loads the menu and sets `world`, which the
 * other helpers drive: Hub brings up an event's popup, Tap presses a button on what is shown, Race
 * waits until the run has begun, and Finish ends it on GameoverUI. From there Tap and Home lead
 * on. What outlives a world lies in `folder`, so a second Open meets what the first one has saved.
 */
using Gallery;
using static Laneway.Characters;

namespace Tests;

/// <summary>A player goes from the menu into the events, runs there, claims what he has reached and comes home.</summary>
public sealed partial class EventRunTests
{
    static readonly DateTime start = Season.At(new(2026, 6, 1)).Start;
    /// <summary>
    /// Shared by the worlds of one test: Open takes it unless it is handed another, and a kill is
    /// played by handing over a copy.
    /// </summary>
    readonly MemoryFolder folder = new();
    /// <summary>
    /// Null until Open has run. Open puts a new world here without disposing the old one, so Close
    /// or Dispose must come first.
    /// </summary>
    World world = null!;

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Visit.Shown;

    [Fact]
    public void TheWildRaceLeadsFromStageToStageToTheRunnerOfTheSeason()
    {
        Open(start.AddDays(1));
        var own = Player.currentCharacter;
        var runner = GlobalInit.Instance.SuperRunCharReward;
        for (var runs = 0; !CrazyRunner.Instance.IsDone; runs++)
        {
            // Ends a race that gets nowhere: once runs reaches 61 the test fails instead of
            // looping for ever.
            Assert.InRange(runs, 0, 60);
            // Longer than the racer's rest, which is over after two hours; during it the popup
            // offers Keys in place of Play.
            world.Clock.UtcNow += TimeSpan.FromHours(9);
            if (CrazyRunner.Instance.IsStageDone)
            {
                // No run in this round: the page is only opened, and the next round looks again
                // nine hours later.
                Hub("CrazyRunnerPopup");
                continue;
            }
            Hub("CrazyRunnerPreparePopup");
            Tap("Play");
            Race();
            Assert.Equal((int)runner, Player.currentCharacter);
            Finish(200_000);
            Assert.Equal("Paris", CharacterCamera.Instance.Node.Find("Silhouette")!.Children.Single(static skyline => skyline.Active).Name);
            Tap("Event");
            Until("CrazyRunnerPopup");
            Claim("CrazyRunnerPopup");
            Tap("Back");
            Home();
            // Lets two runners pass, his own and the one of the season; a third one fails, since
            // then his own is compared with whoever is current.
            Assert.Equal(own, runner == (CharacterType)Player.currentCharacter ? own : Player.currentCharacter);
        }
        Assert.True(Player.IsCollectionComplete(runner));
        Assert.True(HelmetManager.Instance.isHelmetUnlocked(GlobalInit.Instance.SuperRunHelmReward));
        Close();
    }

    /// <summary>Its street ends before any screen that belongs to the cities, and whom the player has bought there runs in them.</summary>
    [Fact]
    public void FromTheShopBehindARaceEveryWayLeadsIntoTheCities()
    {
        Open(start.AddDays(1));
        Player.EntanglementIsAlreadyTeached = true;
        var own = Player.currentCharacter;
        var runner = (int)GlobalInit.Instance.SuperRunCharReward;
        // Each round races and buys anew, then leaves by another screen. The rounds share one
        // world, so the second starts with the runner bought in the first.
        foreach (var screen in (string[])["CharacterScreen", "HelmScreen", "EventScreen", "FrontUI", "IngameUI"])
        {
            world.Clock.UtcNow += TimeSpan.FromHours(9);
            // the plus of a page leads into the shop, and that back to where the page lay
            Hub("CrazyRunnerPopup");
            Tap("Plus");
            Until("CoinsUI_shop");
            Tap("Back");
            Until("EventScreen");
            Hub("CrazyRunnerPreparePopup");
            Tap("Play");
            Race();
            Finish(1000);
            Tap("Event");
            Until("CrazyRunnerPopup");
            Tap("Plus");
            Until("CoinsUI_shop");
            Tap("Back");
            Until("GameoverUI");
            Tap("Upgrades");
            Until("UpgradesUI_shop");
            Screens.SwitchScreen("OffersUI_shop");
            Until("OffersUI_shop");
            // Enough for whatever is on offer; it is taken away again after the purchase, so that
            // each round pays from the same sum.
            Player.amountOfDaibi = 1_000_000;
            Tap("Choose");
            Until("SeasoRoleOrBoardPopup");
            // Read before the second Choose, which buys: the checks below need the runner who was
            // on offer at that moment.
            var bought = (int)OffersDatas.Instance.A_characterType;
            Tap("Choose");
            Player.amountOfDaibi = 0;
            CloseNews();
            Assert.True(Player.IsCollectionComplete((CharacterType)bought));
            // The purchase changes Game.Own at once, while the event's runner stays the current
            // one until a screen of the cities is reached.
            Assert.Equal((runner, bought), (Player.currentCharacter, (int)Game.Own));
            // A run cannot be pushed like a page, so this way goes through the Play button of a
            // popup.
            if (screen == "IngameUI")
            {
                Screens.PushPopup("LettersCollectionPopup");
                Until("LettersCollectionPopup");
                Tap("Play");
            }
            else
                Screens.PushScreen(screen);
            Assert.True(world.RunUntil(() => Screens.GetTopScreenName() == screen, 20));
            CloseNews();
            Assert.Equal(
                (bought, false, screen),
                (Player.currentCharacter, CrazyRunner.Instance.InCrazyRunnerGame, Screens.GetTopScreenName()));
        }
        Close();
    }

    [Fact]
    public void WhoeverHasRunForTheTeamRestsWhileTheNextOneRuns()
    {
        Open(start.AddDays(1));
        // A second runner is needed, because slick rests after the first run and somebody must be
        // ready for the next.
        Player.Grant(CharacterType.spike, 0);
        Player.currentCharacter = (int)CharacterType.slick;
        CloseNews();
        Hub("TeamWorkPreparePopup");
        Tap("Choose");
        Race();
        Finish(30_000);
        var team = TeamWorkData.Instance;
        // The run's points go to the team's ladder, and only the one who ran is checked for rest.
        // The second run adds to them: 30,000 + 25,000 = 55,000.
        Assert.Equal((30_000f, false), (team.Ladder.Score, team.IsReady(CharacterType.slick)));

        // again, from the end of the run: the next one stands ready
        Tap("Again");
        Until("TeamWorkPreparePopup");
        Tap("Choose");
        Race();
        Assert.Equal((int)CharacterType.spike, Player.currentCharacter);
        Finish(25_000);
        Assert.Equal((55_000f, false), (team.Ladder.Score, team.IsReady(CharacterType.spike)));
        Tap("Event");
        Until("TeamWorkPopup");
        world.Run(6);
        var coins = Player.amountOfCoins;
        Claim("TeamWorkPopup");
        Assert.Equal(coins + 200, Player.amountOfCoins);
        // The reward field is read bit by bit: 0b101 has bits 0 and 2 set and bit 1 clear.
        Assert.Equal(0b101, GameStats.Instance.teamChallengeReward);

        // after three days everything begins anew, but not before his eyes
        world.Clock.UtcNow += TimeSpan.FromDays(3.1);
        // The three days are over, yet Renew must leave the ladder at 55,000 as long as he is
        // still at the result. The way home then brings the score, the rewards and the rests back
        // to their beginning.
        team.Renew();
        Assert.Equal(55_000f, team.Ladder.Score);
        Tap("Back");
        Home();
        Assert.Equal((0f, 0, true), (team.Ladder.Score, GameStats.Instance.teamChallengeReward, team.IsReady(CharacterType.slick)));
        Close();
    }

    [Fact]
    public void TheMarathonAddsEveryRunUpToItsBoardAndItsRunner()
    {
        // Day 12 lies inside the marathon announced next, which goes from day 11 to day 22.
        Open(start.AddDays(12));
        Announce(lastDay: 22);
        var prizes = MarathonChallengeDatas.Instance.Prizes!;
        Hub("MarethonPopup");
        Tap("Play");
        for (var run = 1; run <= 4; run++)
        {
            Race();
            // The second run is given up through the pause page and must count like the others, so
            // the total after it is 1,600,000 and after the fourth 3,200,000.
            Finish(800_000, isLeft: run == 2);
            Assert.Equal(800_000 * run, MarathonChallengeDatas.TotalScore);
            Tap("Again");
            Until("MarethonPopup");
            world.Run(12);
            Claim("MarethonPopup");
            if (run < 4)
                Tap("Play");
        }
        Assert.True(HelmetManager.Instance.isHelmetUnlocked(prizes.board));
        Assert.True(Player.IsCollectionComplete(prizes.runner));

        // The same key and start with another end count as a new marathon: total and claimed
        // rewards fall back to 0.
        Announce(lastDay: 25);
        Assert.Equal((0, 0), (MarathonChallengeDatas.TotalScore, GameStats.Instance.marathonChallengeReward));
        Close();

        // Hands over an answer as a server would write it. The start is a bare number and the end
        // a quoted one, so Take has to read both forms.
        void Announce(int lastDay) =>
            MarathonChallengeDatas.Instance.Take(
                $$"""{"status":1,"data":[{"key":"sydney","start_time":{{Stamp(11)}},"end_time":"{{Stamp(lastDay)}}"}]}""");

        long Stamp(int day) => new DateTimeOffset(start.AddDays(day)).ToUnixTimeMilliseconds();
    }

    /// <summary>The window closes, or the game is killed, in the street of an event.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALostRaceGivesThePlayerHisOwnRunnerBack(bool isKilled)
    {
        Open(start.AddDays(1));
        Player.Grant(CharacterType.spike, 0);
        CloseNews();
        var own = Player.currentCharacter;
        Hub("CrazyRunnerPreparePopup");
        Tap("Play");
        Race();
        GameStats.Instance.score = 9000;
        if (isKilled)
        {
            // Save first, then copy, then dispose: the copy holds what a killed game leaves
            // behind, without anything that disposing the world may still write.
            Player.SaveIfDirty();
            var left = folder.Copy();
            world.Dispose();
            Open(start.AddDays(1).AddHours(1), left);
        }
        else
        {
            Close();
            Open(start.AddDays(1).AddHours(1));
        }
        // The lost run is settled by the next start, once in each of the four places where its
        // score is kept.
        Assert.Equal(
            (9000, 9000, 9000, 9000),
            (CrazyRunner.Instance.Score, Player.highestScore, Player.CurHornorScore, ServerManager.Instance.Score_Vip.Value));
        Assert.Equal((own, false), (Player.currentCharacter, CrazyRunner.Instance.InCrazyRunnerGame));
        Close();
    }

    /// <summary>The game is killed while the street of an event loads, or in it.</summary>
    [Theory]
    [InlineData("TeamWorkPreparePopup", "Choose", true)]
    [InlineData("TeamWorkPreparePopup", "Choose", false)]
    [InlineData("CrazyRunnerPreparePopup", "Play", true)]
    public void WhoIsCutOffOnTheWayToAnEventKeepsHisOwnRunner(string popup, string button, bool isLoading)
    {
        Open(start.AddDays(1));
        Player.Grant(CharacterType.spike, 0);
        CloseNews();
        Player.currentCharacter = (int)CharacterType.spike;
        Hub(popup);
        Tap(button);
        if (!isLoading)
            Race();
        // Makes sure that the cut comes where it is meant to: false while the street still loads,
        // true once the run has begun. In spite of its name the flag is also true in a run for the
        // team.
        Assert.Equal(!isLoading, CrazyRunner.Instance.InCrazyRunnerGame);
        Player.SaveIfDirty();
        var left = folder.Copy();
        world.Dispose();
        Open(start.AddDays(1).AddHours(1), left);
        Assert.Equal((int)CharacterType.spike, Player.currentCharacter);
        Close();
    }
}
