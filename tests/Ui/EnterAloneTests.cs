/*
 * Plays through menu, popups and runs with the Enter key and checks after each press that neither
 * coins nor keys have become fewer. Open builds a world at a chosen day of the season and gives
 * the player something to lose, Enter does the pressing and checking, and GoHome returns to the
 * menu by Escape. Close has to come last, because it reads the log before the world is disposed.
 * The tests share world and last, so nothing works before Open.
 */
namespace Tests;

/// <summary>Somebody taps Enter and nothing else. Whatever shows on that day of the season, he keeps what he has saved.</summary>
public sealed class EnterAloneTests
{
    const float Pause = .7f;
    World world = null!;
    /// <summary>
    /// Where the previous Enter was pressed; failure messages name it to show the way that led to a
    /// loss.
    /// </summary>
    string last = "";

    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Gallery.Visit.Shown;

    [Theory]
    [InlineData(1, 2)]
    [InlineData(12, 8)]
    [InlineData(20, 12)]
    [InlineData(28, 20)]
    public void NothingIsSpentInTheMenuInRunsAndBehindThem(int day, int level)
    {
        Open(day, level);
        for (var evening = 0; evening < 4; evening++)
        {
            for (var taps = 0; taps < 60; taps++)
            {
                Enter();
                // Eight of the 60 taps, at 0, 8 and so on to 56, try to end a run; elsewhere Crash
                // does nothing.
                if (taps % 8 == 0)
                    Crash();
            }
            // later that day other things come by themselves
            world.Clock.UtcNow += TimeSpan.FromHours(4);
            GoHome();
        }
        Close();
    }

    [Fact]
    public void NoPopupBeginsOnItsPrice()
    {
        Open(28, 20);
        foreach (var path in Contents.Catalog.Labelled("popup"))
        {
            // The catalog gives paths, while PushPopup wants the bare name after the last slash.
            var page = path[(path.LastIndexOf('/') + 1)..];
            Screens.PushPopup(page);
            world.Run(1);
            // Stops as soon as another page shows, since the test is about the button this popup
            // begins on.
            for (var taps = 0; taps < 4 && Shown == page; taps++)
                Enter();
            Screens.CloseAllPopups();
            GoHome();
        }
        Close();
    }

    /// <summary>Gifts are taken and cheers asked for; what only shows more must not hold him for ever.</summary>
    [Theory]
    [InlineData("OffersUI_shop")]
    [InlineData("VideoShopPopup")]
    public void EnterLeadsHomeInTheEnd(string page)
    {
        Open(13, 20);
        if (page == "VideoShopPopup")
            Screens.PushPopup(page);
        else
            Screens.PushScreen(page);
        world.Run(1);
        // news may wait in the menu
        for (var taps = 0; Screens.GetTopScreenName() != "FrontUI" || Screens.PopupContains(page); taps++)
        {
            // Without this limit a page that Enter cannot leave would keep the loop running for
            // ever.
            Assert.True(taps < 60, last);
            Enter();
        }
        Close();
    }

    void Open(int day, int level)
    {
        world = new(Contents.Catalog, new MemoryFolder());
        var start = Season.At(new(2026, 6, 1)).Start;
        // Day 1 is the first day of the season itself, so day 28 lies 27 days after its start, at
        // ten hours past.
        world.Clock.UtcNow = start.AddDays(day - 1).AddHours(10);
        world.Scenes.Load("Scenes/Start").Release();
        // The player is only filled in once the menu stands, after the start scene has done its
        // loading.
        Assert.True(world.RunUntil(static () => UIScreenController.Found?.GetTopScreenName() == "FrontUI", 60));
        Player.amountOfLevel = level;
        Player.firstInstallDate = start;
        Player.tutorialStep = TutorialStep.Taught;
        Player.tutorialCompleted = true;
        Player.hasHeadStartTutorial = true;
        Player.hasScoreboosterTutorial = true;
        Player.amountOfCoins = 20_000;
        Player.amountOfKeys = 900;
    }

    void Enter()
    {
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        var place = Shown;
        Keys.Press(Key.Enter);
        world.Run(Pause);
        Assert.True(Player.amountOfCoins >= coins && Player.amountOfKeys >= keys, $"{last} > {place}");
        last = place;
    }

    static void Crash()
    {
        if (Shown == "IngameUI" && Game.Instance.IsIntroEnd)
            Game.Instance.WillDie();
    }

    void GoHome()
    {
        for (var taps = 0; Shown != "FrontUI"; taps++)
        {
            Assert.True(taps < 60, Shown);
            Crash();
            // Escape is kept from a run; there Crash ends it as soon as the intro is over, and the
            // loop waits until then.
            if (Shown != "IngameUI")
                Keys.Press(Key.Escape);
            world.Run(Pause);
        }
    }

    void Close()
    {
        Assert.True(!world.Log.Errors.Any(), string.Join("\n", world.Log.Errors));
        world.Dispose();
    }
}
