/*
 * Brings a player to the menu day after day and records which popup opens by itself. Both tests
 * set clock and server date together, switch to FrontUI and let Greeting close and name what came.
 * One starts the game anew for each visit and keeps progress in a shared folder; the other leaves
 * a single game open over four days.
 */
namespace Tests;

/// <summary>What comes by itself with the menu, in the first weeks of a player and of a season.</summary>
public sealed class GreetingTests
{
    /// <summary>
    /// Popups that want to sell or advertise; none may come in the first seven days, and at most
    /// one a day later.
    /// </summary>
    static readonly string[] offers = ["InDayGiftPopup", "VideoShopPopup", "HolidayADPopup", "BattlePassDouble"];
    /// <summary>
    /// A Monday, which matters because some greetings follow the weekday.
    /// </summary>
    static readonly DateTime start = new(2026, 2, 2, 17, 0, 0, DateTimeKind.Utc);

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Somebody comes to the menu four times a day, twice after a new start of the game.</summary>
    [Fact]
    public void OneThingComesAtATimeAndOffersOnlyToThoseWhoKnowTheirWay()
    {
        var folder = new MemoryFolder();
        List<string> seen = [];
        for (var day = 1; day <= 16; day++)
        {
            List<string> today = [];
            for (var visit = 0; visit < 2; visit++)
            {
                using var game = new Interface(folder: folder, now: start.AddDays(day - 1).AddHours(visit));
                // The Interface has cleared the server date, and without one the daily gift does
                // not open.
                ServerDate.Set(game.World.Clock.UtcNow);
                Player.tutorialStep = TutorialStep.Taught;
                Player.numberOfRuns = 5 * day;
                // Whole-number division: level 4 up to day 7, 5 from day 8 and 6 on day 16.
                Player.amountOfLevel = 4 + day / 8;
                game.BeginSeason();
                for (var time = 0; time < 2; time++)
                {
                    game.Screens.SwitchScreen(time == 0 ? "FrontUI" : "UpgradesUI_shop");
                    game.Settle();
                    game.Screens.SwitchScreen("FrontUI");
                    game.Settle();
                    today.Add(Greeting(game));
                }
                // Saves before this game is disposed, since the next visit knows only what the
                // folder holds.
                Player.SaveIfDirty();
                game.World.Run(2);
            }
            seen.AddRange(today);
            // today has four entries, one for each time in the menu, and an empty one where
            // nothing came.
            Assert.True(today.Count(offers.Contains) <= (day < 8 ? 0 : 1), $"{day}: {string.Join(", ", today)}");
            Assert.Equal(day == 1 ? "ActivityDailyPopup" : "DailyRewardsPopup", today[0]);
        }
        // The named popups must each have come at least once in the 16 days; others may come as
        // well.
        Assert.Subset(
            seen.ToHashSet(),
            new HashSet<string>(["VideoShopPopup", "HolidayADPopup", "BattlePassDouble", "SlotsPopup", "TeamWorkStartPopup"]));
        Assert.InRange(seen.Count(static popup => popup == "SlotsPopup"), 2, 16); // each day has its tickets
    }

    [Fact]
    public void AGameThatStandsOpenGreetsOnEveryDay()
    {
        using var game = new Interface(now: start);
        Player.tutorialStep = TutorialStep.Taught;
        Player.numberOfRuns = 5;
        Player.amountOfLevel = 4;
        for (var day = 1; day <= 4; day++)
        {
            // Counted from start, not from the current time, so the seconds spent in the menu do
            // not add up.
            game.World.Clock.UtcNow = start.AddDays(day - 1);
            ServerDate.Set(game.World.Clock.UtcNow);
            game.Screens.SwitchScreen("EventScreen");
            game.Settle();
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
            Assert.Equal(day == 1 ? "ActivityDailyPopup" : "DailyRewardsPopup", Greeting(game));
            Assert.Contains("Events !", MenuCallTests.Dots(game));
        }
    }

    /// <summary>
    /// Closes all that shows. Tickets belong to the slots, a celebration to a gift, and that of the first day follows the weekday.
    /// </summary>
    static string Greeting(Interface game)
    {
        List<string> popups = [];
        // Closing one popup may bring the next, so it asks again each time; the limit of 9 ends an
        // endless chain.
        while (game.Screens.GetCurrentPopupName() is var popup and not "" && popups.Count < 9)
        {
            popups.Add(popup);
            if (popup == "DailyRewardsPopup")
                game.Tap(popup, "Get");
            if (popup == "SlotsTicketPopup")
                Assert.InRange(SlotDataManager.Instance.GetTicketCount(), SlotsTicketPopup.Tickets, int.MaxValue);
            game.Screens.ClosePopupplus(popup);
            game.Settle();
        }
        popups.RemoveAll(static popup => popup is "SlotsTicketPopup" or "GetFreeRewardPopup" or "CelebrationPopup");
        // Two may come together only if the daily gift is second; the first then gives its name,
        // as ActivityDailyPopup does on day 1.
        if (popups is [var first, "DailyRewardsPopup"])
            return first;
        Assert.True(popups.Count <= 1, string.Join(", ", popups));
        // Empty when nothing came, or only what was removed above.
        return popups is [var only] ? only : "";
    }
}
