/*
 * Closes the game at six points between the run and its result, and checks that the player keeps
 * all the run has brought. The test fills in the gains of a run by hand, goes on with Escape until
 * the wanted screen is shown, and then disposes the run, which stands for closing the window.
 * Player and log are fetched beforehand, because they are read after that.
 */
namespace Tests;

public sealed class ClosingTests
{
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Gallery.Visit.Shown;

    /// <summary>The run has brought 300 coins, a new level, a record, and two kinds of chests with 7 keys each.</summary>
    [Theory]
    [InlineData("IngameUI")]
    [InlineData("PauseUI")]
    [InlineData("LevelUp_TaskPopup")]
    [InlineData("CelebrationPopup")]
    [InlineData("Box_Open")]
    [InlineData("GameoverUI")]
    public void WhoClosesTheWindowKeepsWhatTheRunHasBrought(string where)
    {
        // Without using, since disposing is the very step under test and has to come before the
        // last checks.
        var run = new TestRun();
        var player = PlayerInfo.Instance;
        var stats = GameStats.Instance;
        var log = run.World.Log;
        // Each kind of chest now holds exactly 7 keys, so the two chests below bring 14 whatever
        // chance decides.
        ChestsData.chests = ChestsData.chests.ToDictionary(
            static chest => chest.Key,
            static chest => chest.Value with { PrizeEntryses = [new PrizeEntryPool([new(PrizeEntryType.Key, 1, 7, 7)])] }
        );
        run.World.Run(.5f);
        player.numberOfRuns = 5;
        player.highestScore = 100;
        stats.score = 5000;
        stats.coins = 300;
        stats.chestPickups = 1;
        stats.superChestPickups = 1;
        player.hadLevelup = true;
        // Noted before anything is paid out. The exact sums at the end also show that nothing is
        // paid twice, even where a popup has already handed over its share.
        var coins = player.amountOfCoins;
        var keys = player.amountOfKeys;
        if (where != "IngameUI")
            Screens.PushScreen("PauseUI");
        run.World.Run(1);
        // For the later screens the run is left through the pause, and the screens that follow
        // show its gains.
        if (where is not ("IngameUI" or "PauseUI"))
            ((PauseScreen)Screens.GetScreenFromCache("PauseUI")!).LeavingOK();
        run.World.Run(1);
        // Each Escape closes one screen, with time for the next to appear. After 15 the loop gives
        // up, and the check below names the screen where it stopped.
        for (var taps = 0; Shown != where && taps < 15; taps++)
        {
            Keys.Press(Key.Escape);
            run.World.Run(1.5f);
        }
        Assert.Equal(where, Shown);
        run.Dispose();

        // The score may still have grown while the run went on, so the record is only compared
        // from below.
        Assert.Equal((coins + 300, keys + 14, true), (player.amountOfCoins, player.amountOfKeys, player.highestScore >= 5000));
        Assert.Empty(log.Errors);
    }
}
