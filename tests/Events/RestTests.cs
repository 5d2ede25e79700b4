/*
 * Checks how long a runner rests after an event, what ends the rest early and how it counts on
 * while the game is closed. The tests start the rest directly, through CDandAddScore, SetFreeTime
 * or the settling of a lost run, instead of playing one. They then look at which buttons the popup
 * offers: Keys while he rests, Play or Choose when he is ready. The race rests for two hours, a
 * friend of the team for half an hour.
 */
namespace Tests;

/// <summary>Whoever has run takes a rest, and nobody pays for one that is over.</summary>
public sealed class RestTests
{
    [Theory]
    [InlineData("CrazyRunnerPreparePopup", "Keys", "Play")]
    [InlineData("TeamWorkPreparePopup", "Keys", "Choose")]
    public void ARestEndsBeforeThePlayersEyes(string popup, string pay, string run)
    {
        using var game = new Interface(now: Season.At(new(2026, 6, 1)).Start.AddDays(1));
        game.BeginSeason();
        PlayerInfo.Instance.amountOfLevel = 5;
        GameStats.Instance.score = 1000;
        CrazyRunner.Instance.CDandAddScore();
        TeamWorkData.Instance.CDandAddScore();
        game.Screens.PushPopup(popup);
        game.Settle();
        Assert.Equal((true, false), (game.Has(popup, pay), game.Has(popup, run)));

        // Three seconds short of the end: 120 minutes for the race, whose popup begins with C, and
        // 30 for the team. The four seconds run below carry the open popup past it, and it must
        // change its buttons without being opened again.
        game.World.Clock.UtcNow += popup[0] == 'C' ? TimeSpan.FromMinutes(119.95) : TimeSpan.FromMinutes(29.95);
        Assert.True(game.Has(popup, pay));
        game.World.Run(4);
        Assert.Equal((false, true), (game.Has(popup, pay), game.Has(popup, run)));
    }

    /// <summary>The racer takes twice as many keys as the last time; a cheer takes none.</summary>
    [Theory]
    [InlineData("CrazyRunnerPreparePopup", "Play", new[] { 8, 4, 4 })]
    [InlineData("TeamWorkPreparePopup", "Choose", new[] { 6, 2, 2 })]
    public void KeysOrACheerEndARestAtOnce(string popup, string run, int[] left)
    {
        // From 10 keys the race takes 2, then 4, which leaves 8 and 4; the team takes 4 each time,
        // which leaves 6 and 2. The third round is ended by a cheer and leaves the keys as they
        // are.
        using var game = new Interface(now: Season.At(new(2026, 6, 1)).Start.AddDays(1));
        game.BeginSeason();
        PlayerInfo.Instance.amountOfLevel = 5;
        PlayerInfo.Instance.amountOfKeys = 10;
        foreach (var (time, keys) in left.Index())
        {
            // Both rests are begun anew in each round, whichever popup is tested. SetFreeTime
            // starts the racer's rest, whatever its name suggests.
            TeamWorkData.Instance.isclime = false;
            CrazyRunner.Instance.timeCoolDown.SetFreeTime();
            TeamWorkData.Instance.CDandAddScore();
            game.Screens.PushPopup(popup);
            game.Settle();
            if (time == 2)
                game.TapForCheer(popup, "Cheer");
            else
                Assert.True(game.Tap(popup, "Keys"));
            Assert.Equal(keys, PlayerInfo.Instance.amountOfKeys);
            Assert.True(game.Has(popup, run));
            game.Screens.CloseAllPopups();
            game.Settle();
        }
    }

    /// <summary>He has just been cheered for something else; only the second time he waits like everybody.</summary>
    [Fact]
    public void TheRacerIsCheeredUpAtOnce()
    {
        using var game = new Interface(now: Season.At(new(2026, 6, 1)).Start.AddDays(1));
        game.BeginSeason();
        PlayerInfo.Instance.amountOfLevel = 5;
        // Uses up the cheer that was ready, so that none is left when the racer asks; the check
        // below holds the test to that.
        Cheer.Begin("15");
        game.World.Run(4);
        Assert.False(VantuSdk.Instance.HasRewardedAd());
        foreach (var isFirst in (bool[])[true, false])
        {
            CrazyRunner.Instance.timeCoolDown.SetFreeTime();
            game.Screens.PushPopup("CrazyRunnerPreparePopup");
            game.Settle();
            var cheer = game.Of("CrazyRunnerPreparePopup").Node.AllBelow<CheckRewardVideo>().Single();
            game.World.Pointer.Tap(cheer.Node);
            game.World.Run(8);
            // The first time the rest is over although no cheer was ready; the second time, with
            // the same wait of eight seconds, it still lasts.
            Assert.Equal(isFirst, CrazyRunner.Instance.timeCoolDown.IsCoolingDownOver());
            game.Screens.CloseAllPopups();
            game.Settle();
        }
    }

    /// <summary>The game was killed in an event, and started again so many hours later.</summary>
    [Theory]
    [InlineData(0.2f, false, false)]
    [InlineData(1, false, true)]
    [InlineData(3, true, true)]
    public void WhoWasCutOffInAnEventRestsMeanwhile(float hours, bool isRacerReady, bool isFriendReady)
    {
        using var game = new Interface(now: Season.At(new(2026, 6, 1)).Start.AddDays(1));
        game.BeginSeason();
        TeamWorkData.Instance.Renew();
        foreach (var mode in (EventMode[])[EventMode.Race, EventMode.Team])
        {
            var run = new OpenRun(1000, 0, 60, mode, false, false, "", game.World.Clock.UtcNow.AddHours(-hours));
            // Written out and parsed again, as a run left behind by a killed game would be.
            GameOverScreen.Settle(OpenRun.Parse(run.ToString())!);
        }
        // The rest counts from the time in the run: after 0.2 hours, 12 minutes, both still rest;
        // after one hour only the friend is ready; after three the racer is too.
        Assert.Equal(
            (isRacerReady, isFriendReady),
            (CrazyRunner.Instance.timeCoolDown.IsCoolingDownOver(), TeamWorkData.Instance.IsReady(TeamWorkData.Instance.LastSelectCharacter)));
    }
}
