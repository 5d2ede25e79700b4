/*
 * Moves the world's clock and taps through the interface to check gifts that come with time or
 * with an update. Time gifts hang on the seconds PlayerInfo has counted, so the tests ask for that
 * count first, then advance the clock and let the game settle before they tap. Update gifts go
 * through Start, which scripts the published and the installed version, and through a Version node
 * that compares them once the world runs.
 */
namespace Tests;

public sealed class TimeGiftTests
{
    [Fact]
    public void GiftsForTimeArePaidOnceAndInTurn()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        // Asked before the clock moves, so that the 900 seconds below fall between this call and
        // later ones.
        player.GetOnlineTime();
        var asked = new Asked(TaskType.EarnCoin);
        var purse = new Purse();
        game.Screens.PushPopup("OnlineRewardsPopup");
        game.Settle();
        Assert.False(game.Tap("OnlineRewardsPopup", "Get")); // nothing waits yet

        game.World.Clock.UtcNow += TimeSpan.FromSeconds(900);
        game.Settle();
        var popup = (OnlineRewardsPopup)game.Of("OnlineRewardsPopup");
        Assert.Equal(.625f, popup.slider.Value, .001f);
        // After 900 seconds two gifts are due. The first is in the purse right at the tap, the
        // second can be taken meanwhile, and a third tap finds none.
        Assert.True(game.Tap("OnlineRewardsPopup", "Get"));
        Assert.Equal("coins 500, keys 1", purse.Gained);
        Assert.True(game.Tap("OnlineRewardsPopup", "Get")); // while the first still flies
        Assert.False(game.Tap("OnlineRewardsPopup", "Get"));
        game.World.Run(3);
        Assert.Equal(
            ("coins 500, keys 1, headstart2000 1, scorebooster 1", 500, 0),
            (purse.Gained, asked.Progress[0], OnlineRewardManager.Instance.PayedOut));
        Assert.True(popup.timer.Active);
        game.World.Clock.UtcNow += TimeSpan.FromDays(38);
        game.Settle();
        Assert.False(popup.timer.Active); // nothing is left to wait for
        // The two gifts that remain are both due by now; the second tap is made only if the first
        // one worked.
        Assert.True(game.Tap("OnlineRewardsPopup", "Get") && game.Tap("OnlineRewardsPopup", "Get"));
        game.World.Run(3);
        Assert.Equal(player.amountOfCoins.Grouped(), popup.purse.Node.AllBelow<Label>()[0].Text);
        player.tutorialStep = TutorialStep.Taught;
        game.Greeting();
        game.CloseNews();
        Assert.False(game.Tap("FrontUI", "Time")); // all are taken
    }

    /// <summary>The menu counts all the while.</summary>
    [Fact]
    public void TimeThatGoesByIsNoReasonToWriteToTheDisk()
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        game.Settle();
        var saves = 0;
        var start = player.GetOnlineTime();
        // What is still unsaved has to be written before the sink begins to count, or it would
        // pass for a save caused by time.
        player.SaveIfDirty();
        game.World.Run(.1f);
        game.World.Log.Sink = line => saves += line == "Save" ? 1 : 0;
        for (var i = 0; i < 5; i++)
        {
            game.World.Run(2);
            player.GetOnlineTime();
            player.SaveIfDirty();
        }
        // Five rounds of 2 seconds: the count has grown by 10 and no save was logged.
        Assert.Equal((0, 10), (saves, player.GetOnlineTime() - start));
        // A change of keys does count as something to save, and it leads to a single save.
        player.amountOfKeys++;
        player.SaveIfDirty();
        game.Settle();
        Assert.Equal(1, saves);
    }

    /// <summary>
    /// The hour gets its own place only above 3600 seconds, so a full hour still reads 60:00.
    /// </summary>
    [Theory]
    [InlineData(3599, "59:59")]
    [InlineData(3600, "60:00")]
    [InlineData(3601, "01:00:01")]
    public void HoursAreShownBeyondTheFirst(int seconds, string text) => Assert.Equal(text, OnlineRewardsPopup.RefreshTime(seconds));

    /// <summary>A newer version is promised a gift; it is there for whoever has it, until he takes it.</summary>
    [Theory]
    [InlineData("1.3", "1.2.9", false, true)]
    [InlineData("1.2.9", "1.3.0", false, false)]
    [InlineData("1.3.0", "1.3.0", false, false)]
    [InlineData("1.3.0", "1.3", true, true)]
    [InlineData("new", "1.3", true, true)]
    [InlineData("1.2.3.4.5", "1.1", false, false)]
    public void AVersionIsComparedPartByPart(string published, string installed, bool wasPromised, bool isPromised)
    {
        // Parts compare as numbers from the left, and equal versions promise nothing. What cannot
        // be read changes nothing: "new" leaves an old promise standing, and the five parts of
        // "1.2.3.4.5" make no promise although 1.2 is above 1.1.
        using var game = Start(published, installed);
        PlayerInfo.Instance.updateFromLastApp = wasPromised;
        game.World.Add(new Node("Version") { new Laneway.Version() });
        game.World.Run(4);
        Assert.Equal(isPromised, PlayerInfo.Instance.updateFromLastApp);
        // The popup needs a promise from before and a published version that can be read; a
        // promise made just now does not open it.
        Assert.Equal(wasPromised && published != "new" ? "NewUpdatePopup" : "", game.Screens.GetCurrentPopupName());
    }

    [Fact]
    public void TheGiftForAnUpdateIsPaidAtTheTapAndOnce()
    {
        using var game = Start("2.0", "2.0");
        var player = PlayerInfo.Instance;
        var coins = player.amountOfCoins;
        var keys = player.amountOfKeys;
        player.updateFromLastApp = true;
        game.World.Add(new Node("Version") { new Laneway.Version() });
        game.World.Run(4);
        Assert.True(game.Tap("NewUpdatePopup", "Get"));
        // The result of this tap is left open; the sums below, read before the game settles, show
        // that only one tap has paid.
        game.Tap("NewUpdatePopup", "Get");
        Assert.Equal(
            (coins + 1500, keys + 5, 1, false),
            (player.amountOfCoins, player.amountOfKeys, player.updateRewardIndex, player.updateFromLastApp));
        game.Settle();
        Assert.Equal("GetFreeRewardPopup", game.Screens.GetCurrentPopupName());
    }

    static Interface Start(string published, string installed) =>
        new(new ScriptedPlatform { Answers = { ["data"] = published, ["getConfig"] = installed } });
}
