/*
 * Checks when AdManager shows a full-screen advert, by counting the calls that reach a scripted
 * platform. Start leaves a finished tutorial in the folder, sets the switches and hands the
 * platform to VantuSdk; the tests then move the clock, report visits or a lost focus, and compare
 * Shown. Platform and folder outlive a single world, so one world can go on from what another has
 * saved.
 */
namespace Tests;

public sealed class AdManagerTests
{
    readonly ScriptedPlatform platform = new();

    readonly MemoryFolder folder = new();

    /// <summary>
    /// Uses two worlds in turn over one folder: the first saves the finished tutorial, the second
    /// starts from it. The switches are set before Init, and the caller disposes the world that is
    /// returned.
    /// </summary>
    World Start(string switches = "")
    {
        using (new World(folder: folder))
        {
            PlayerInfo.Instance.tutorialCompleted = true; // nobody is shown ads in his first game
            PlayerInfo.Instance.SaveIfDirty();
        }
        var world = new World(Contents.Catalog, folder);
        platform.Answers["Inter_old"] = switches;
        VantuSdk.Instance.Init(platform);
        return world;
    }

    /// <summary>
    /// A running total, so the tests compare sums and not the adverts of a single step.
    /// </summary>
    int Shown => platform.Count("showInterstitialAd");

    static void VisitScreens(int excursions)
    {
        for (var i = 0; i < excursions; i++)
        {
            AdManager.Instance.AddChangeScreenTimes();
            AdManager.Instance.AddChangeScreenTimes();
            AdManager.Instance.AddChangeScreenTimes(); // the third of an excursion does not count
            AdManager.Instance.AddChangeScreenTimes("MainScreen");
        }
    }

    [Fact]
    public void TheWayBackToTheMenuShowsAnAdOnlyNowAndThen()
    {
        using var world = Start();
        var ads = AdManager.Instance;
        ads.ShowBackHomeFullAd(true);
        Assert.Equal(0, Shown); // the game has hardly begun
        world.Run(21);
        ads.ShowBackHomeFullAd(false);
        Assert.Equal(1, Shown);

        VisitScreens(4);
        ads.ShowBackHomeFullAd(true);
        Assert.Equal(1, Shown); // too soon after the last
        world.Run(21);
        // Time and visits suffice by now; this call and the next differ in nothing but the
        // argument, and the one with false shows nothing.
        ads.ShowBackHomeFullAd(false);
        Assert.Equal(1, Shown);
        ads.ShowBackHomeFullAd(true);
        Assert.Equal(2, Shown);
        world.Run(21);
        // The pause is long enough again, but two excursions are too few where four were enough.
        VisitScreens(2);
        ads.ShowBackHomeFullAd(true);
        Assert.Equal(2, Shown);
    }

    /// <summary>The first advert needs no visits.</summary>
    [Theory]
    [InlineData("CharacterScreen")]
    [InlineData("CoinsUI_shop")]
    public void EachWayFromTheMenuCountsTowardsTheNextAd(string screen)
    {
        // Run just for the folder it leaves behind; Interface then builds its own world upon it.
        Start().Dispose();
        using var game = new Interface(platform, folder);
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
        game.World.Run(21);
        for (var visit = 0; visit < 11; visit++)
        {
            game.Screens.SwitchScreen("FrontUI");
            game.World.Run(3);
            game.CloseNews();
            var button = game.Of("FrontUI").Node.AllBelow<UIButtonChangeScreen>().First(one => one.ScreenNameToOpen == screen);
            Assert.True(game.World.Pointer.Tap(button.Node));
            game.Settle();
            Assert.Equal(screen, game.Screens.GetTopScreenName());
        }
        // Eleven visits bring the first advert and exactly one more, so a change in the number of
        // visits needed can move this sum.
        Assert.Equal(2, Shown);
    }

    [Theory]
    [InlineData(20, 0, 0)]
    [InlineData(31, 0, 1)]
    [InlineData(31, 20, 0)]
    [InlineData(31, 61, 1)]
    public void ComingBackToTheWindowShowsAnAdUnlessAVideoWasJustSeen(int away, int sinceVideo, int shown)
    {
        using var world = Start();
        if (sinceVideo > 0)
        {
            world.Run(1);
            AdManager.Instance.ShowRewardedAd("default", "7");
            world.Run(sinceVideo);
        }
        AdManager.Instance.OnApplicationFocus(false);
        // Moves the clock without playing any frames, as the window is out of sight meanwhile.
        world.Clock.UtcNow += TimeSpan.FromSeconds(away);
        AdManager.Instance.OnApplicationFocus(true);
        Assert.Equal(shown, Shown);
    }

    /// <summary>
    /// The numbers are adverts added at each step. In the fourth row the run adds 0, the exit 1 and
    /// the slots 1, so Shown goes 0, 1, 2; the unknown new_switch does not disturb its neighbours.
    /// </summary>
    [Theory]
    [InlineData("", 1, 1, 1)]
    [InlineData("""{"main_switch":true}""", 1, 0, 1)]
    [InlineData("""{"main_switch":false}""", 0, 0, 0)]
    [InlineData("""{"settlement":false,"exit":true,"new_switch":3}""", 0, 1, 1)]
    [InlineData("no record", 1, 0, 1)]
    public void TheMakersSwitchAdsOff(string switches, int afterRun, int onExit, int afterSlots)
    {
        using var world = Start(switches);
        AdManager.Instance.ShowGameOverFullAd();
        Assert.Equal(afterRun, Shown);
        AdManager.Instance.ExitAppShowAd();
        Assert.Equal(afterRun + onExit, Shown);
        // Three closings together bring one advert at most.
        for (var closing = 0; closing < 3; closing++)
            AdManager.Instance.CloseSlotShowInterAd();
        Assert.Equal(afterRun + onExit + afterSlots, Shown);
        // The advert after the slots is left out of the day's count: in the fourth row two are
        // shown and one is counted.
        Assert.Equal(afterRun + onExit, AdManager.Instance.allShowInterTimesInToday);
    }

    [Fact]
    public void TheDayStartsAnewWithTheFirstStartOfANewDate()
    {
        // Hides the field of the same name and carries the count from world to world: 1 and 2 on
        // the first day, then 1 again on the second.
        var folder = new MemoryFolder();
        foreach (var (day, counted) in ((int, int)[])[(1, 1), (1, 2), (2, 1)])
        {
            using var world = new World(folder: folder);
            world.Clock.UtcNow = new(2026, 3, day, 10, 0, 0);
            AdManager.Instance.ShowGameOverFullAd();
            Assert.Equal(counted, AdManager.Instance.allShowInterTimesInToday);
        }
    }
}
