/*
 * Checks what depends on the date or the number of runs: login rewards, rationed offers and gifts
 * for runs. xUnit makes a new instance for each case, so each has its own world, and Dispose fails
 * the case if anything was logged as an error. Logins move the date through ServerDate, while the
 * rations move the clock of the world.
 */
using System.Globalization;

namespace Tests;

/// <summary>What comes with the days.</summary>
public sealed class CalendarTests : IDisposable
{
    /// <summary>
    /// Must stay above player: initialisers run in this order, and the profile is fetched once the
    /// new world exists.
    /// </summary>
    readonly World world = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Theory]
    [InlineData(true, "2026-03-01 0, 2026-03-01 -, 2026-03-02 1, 2026-03-06 2")] // the first seven rewards forgive a gap
    [InlineData(false, "2026-03-01 0, 2026-03-02 1, 2026-03-04 0, 2026-03-05 1, 2026-03-03 -, 2026-03-06 2")]
    [InlineData(false, "2026-12-30 0, 2026-12-31 1, 2027-01-01 2, 2028-01-02 0")]
    [InlineData(false, "2026-03-01 0, never -, 2026-03-02 1")]
    public void LoginsInARowClimbTheRewards(bool firstDays, string logins)
    {
        DailyLandingAward[] week = [.. Enumerable.Repeat(new DailyLandingAward { Amount = 100 }, 7)];
        DailyLandingAwards.Take(week, week);
        // Seven claimed days use up the first week, so the listed logins then start on the
        // ordinary rewards, where a gap sends the player back to place 0.
        for (var day = 22; day <= 28 && !firstDays; day++)
            Login($"2026-02-{day}");
        Assert.True(player.isFirst7DaysQuest); // also when their last reward was just taken
        // Plays the logins and writes them down in the form of the input, so that one comparison
        // shows the whole course.
        Assert.Equal(logins, string.Join(", ", logins.Split(", ").Select(login => Login(login.Split(' ')[0]))));
        Assert.Equal(firstDays, player.isFirst7DaysQuest);
    }

    /// <summary>Claims the reward of the day and tells its place in the list.</summary>
    string Login(string date)
    {
        // A text that is no date, such as "never", leaves the server date unknown. Nothing is paid
        // then, and the row goes on: the next day still gives place 1.
        ServerDate.Set(DateTime.TryParse(date, CultureInfo.InvariantCulture, out var time) ? time : null);
        var place = player.GetDailyLandingDaysInRow(out var isToday);
        var coins = player.amountOfCoins;
        player.ReceiveDailyLandingPayout(2, null);
        // The payout is requested even when already taken and must then add nothing; otherwise the
        // factor 2 turns 100 coins into 200.
        Assert.Equal(isToday ? 0 : 200, player.amountOfCoins - coins);
        return $"{date} {(isToday ? "-" : place)}";
    }

    /// <summary>"+" for one that can be had after so many hours, "-" for none.</summary>
    [Theory]
    [InlineData("upgrade", "0+ 0- .03- .04+ .04+ .04- 5- 24+")]
    [InlineData("upgrade", "11.99+ .05+ .04+ .04+ .04-")] // over midnight
    [InlineData("free turn", "0+ 0- 3.9- 4.1+ 0-")]
    [InlineData("video turn", "0+ 0+ 0- 11.9- 12.1+ 0+ 0-")]
    [InlineData("skipped mission", "0+ 0+ 0- 11.9- 12.1+ 0+ 0-")]
    public void SomeThingsAreRationed(string thing, string tries)
    {
        player.InitCurrentTaskSet(0, 3, resetProgress: true);
        foreach (var attempt in tries.Split(' '))
        {
            // The hours add up, also over refused tries: "11.9- 12.1+" means refused after 11.9
            // hours and granted after 24 in all.
            world.Clock.UtcNow += TimeSpan.FromHours(double.Parse(attempt[..^1], CultureInfo.InvariantCulture));
            Assert.Equal((attempt, attempt[^1] == '+'), (attempt, Take(thing)));
        }
    }

    /// <summary>
    /// Asks the game's own check first and uses the offer up only if that agrees, so each "+"
    /// counts towards the limit of the next try.
    /// </summary>
    bool Take(string thing)
    {
        switch (thing)
        {
            case "upgrade" when player.CheckIfFreeUpgrade():
                player.UseFreeUpgrade();
                return true;
            case "free turn" when player.CheckIfLotteryCanFree():
                player.UseLotteryFree();
                return true;
            case "video turn" when player.CheckIfLotteryCanWatchFreeView():
                player.UseLotteryWatchView();
                return true;
            case "skipped mission" when player.CheckTaskSkip():
                player.skipTaskVideoCount++;
                return true;
            default:
                return false;
        }
    }

    [Fact]
    public void TheFirstRunGivesBoostersAndTheFifthShowsTheCharacters()
    {
        for (var run = 1; run <= 5; run++)
        {
            player.RunCompleted();
            // The amounts stay at 1 through all five runs, so only the first may give anything.
            Assert.Equal((1, 1), (player.GetUpgradeAmount(PropType.scorebooster), player.GetUpgradeAmount(PropType.headstart2000)));
            Assert.Equal(run == 5, player.shouldShowPlayerMenuPopup);
        }
    }
}
