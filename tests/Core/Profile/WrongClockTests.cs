using System.Globalization;

namespace Tests;

/// <summary>The computer's clock was wrong for a while, and the player took all there was.</summary>
public sealed class WrongClockTests : IDisposable
{
    const int ChestPause = 3 * 60 * 60;
    readonly World world = new();
    readonly PlayerInfo player = PlayerInfo.Instance;

    public WrongClockTests()
    {
        DailyLandingAward[] week = [.. Enumerable.Repeat(new DailyLandingAward { Amount = 100 }, 7)];
        DailyLandingAwards.Take(week, week);
        player.InitCurrentTaskSet(0, 3, resetProgress: true);
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    /// <summary>On 10 March he has come ten days in a row: the first week, then the gifts 0 to 2 of the list that comes round.</summary>
    [Theory]
    [InlineData("2026-03-11", 4)]
    [InlineData("2026-03-12", 3)]
    [InlineData("2027-03-10", 3)]
    [InlineData("2027-03-10 2027-03-11 2027-03-12", 3)]
    [InlineData("2027-03-10 9999-12-30", 3)]
    [InlineData("1970-01-01", 3)]
    public void AClockThatWasWrongClosesNothingAndBreaksNoStreak(string wrong, int next)
    {
        for (var day = 1; day <= 10; day++)
            Assert.Equal((day - 1) % 7, Take($"2026-03-{day:D2}"));
        foreach (var date in wrong.Split(' '))
            Take(date);

        Assert.Equal(-1, Take("2026-03-10 12:00")); // the gift of that day is paid
        Assert.Equal(next, Take("2026-03-11 12:01"));
        Assert.Equal(next + 1, Take("2026-03-12 12:02"));
        Assert.Equal(0, Take("2026-03-20"));
    }

    /// <summary>The time server is away for two days: the computer's own clock counts, and goes on where the server's ended.</summary>
    [Fact]
    public void AServerThatIsAwayBreaksNoStreak()
    {
        for (var day = 1; day <= 10; day++)
            Take($"2026-03-{day:D2}");
        foreach (var (day, place) in ((int, int)[])[(11, 3), (12, 4)])
        {
            world.Clock.UtcNow = new(2026, 3, day, 12, 0, 0, DateTimeKind.Utc);
            ServerDate.Set(null);
            player.GetDailyLandingDaysInRow(out var isTaken);
            Assert.True(isTaken); // an answer may still come
            ServeTimeUpdate.Instance.GetServerTimeListener("");
            Assert.Equal((place, false), (player.GetDailyLandingDaysInRow(out isTaken), isTaken));
            player.ReceiveDailyLandingPayout(1, null);
            Assert.False(player.DailyLandingPayOut);
        }
        Assert.Equal(5, Take("2026-03-13"));
    }

    /// <summary>Takes whatever is open, and tells the place of the day's gift or -1. Longer than a day nothing may be closed.</summary>
    int Take(string date)
    {
        var now = DateTime.Parse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
        var isNextDay = now - world.Clock.UtcNow is { TotalHours: >= 24 };
        world.Clock.UtcNow = now;
        ServerDate.Set(now);
        var chest = new TimeCoolDown("Chest", ChestPause);
        var news = new DateTimeS("News", now);
        bool[] open =
        [
            player.CheckIfFreeUpgrade(), player.CheckIfLotteryCanFree(), player.CheckIfLotteryCanWatchFreeView(), player.CheckTaskSkip(),
            chest.IsCoolingDownOver(), news.NextFreeDTime <= now,
        ];
        if (isNextDay)
            Assert.DoesNotContain(false, open);
        for (var turn = 0; turn < 3; turn++)
            player.UseFreeUpgrade();
        player.UseLotteryFree();
        player.UseLotteryWatchView();
        player.UseLotteryWatchView();
        player.skipTaskVideoCount = 2;
        if (chest.IsCoolingDownOver())
            chest.SetFreeTime();
        news.SetFreeTime(now.AddDays(1));

        var place = player.GetDailyLandingDaysInRow(out var isTaken);
        var coins = player.amountOfCoins;
        player.ReceiveDailyLandingPayout(1, null);
        Assert.Equal(isTaken ? 0 : 100, player.amountOfCoins - coins);
        return isTaken ? -1 : place;
    }
}
