/*
 * Checks week keys, the countdown to Saturday, timestamps, stored dates, and delays and tweens.
 * Tests that need a clock or Prefs open a World and set or run its time, so none waits for real
 * time to pass.
 */
using System.Globalization;

namespace Tests;

public sealed class TimeTests
{
    /// <summary>
    /// Reads the date as UTC, so results do not depend on the time zone of the computer.
    /// </summary>
    static DateTime At(string date) =>
        DateTime.Parse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);

    /// <summary>Every player of one leaderboard must name its week alike.</summary>
    [Theory]
    [InlineData("2026-01-01", "202601")] // a Thursday
    [InlineData("2026-01-04", "202601")]
    [InlineData("2026-01-05", "202602")]
    [InlineData("2026-12-27", "202652")] // 31 December is a Thursday
    [InlineData("2026-12-27 00:00:01", "202701")]
    [InlineData("2026-12-28 10:00", "202701")]
    [InlineData("2023-12-31 23:00", "202353")] // a Sunday: no broken week
    public void WeekKeys(string date, string key) => Assert.Equal(key, DateManager.CalcWeekRankString(At(date)));

    /// <summary>
    /// 10 January 2026 is a Saturday. At 11:59 there are 31 minutes left to 12:30, but at 12:10 the
    /// count already runs to 12:30 a week later: seven days and 20 minutes.
    /// </summary>
    [Theory]
    [InlineData("2026-01-10 11:59", 31)]
    [InlineData("2026-01-10 12:10", 7 * 24 * 60 + 20)]
    [InlineData("2026-01-11 12:30", 6 * 24 * 60)]
    public void MinutesToSaturday(string now, int minutes)
    {
        using var world = new World();
        world.Clock.UtcNow = At(now);
        Assert.Equal(minutes * 60, DateManager.NextSaturday());
    }

    /// <summary>
    /// The year 1 is held at the lowest int, 1.9 seconds are cut to 1, and the last date, one
    /// second past what an int can hold, stays at the highest.
    /// </summary>
    [Fact]
    public void StampsStayInTheirRange() =>
        Assert.Equal(
            [int.MinValue, 1, int.MaxValue],
            new[] { default, DateTime.UnixEpoch.AddSeconds(1.9), At("2038-01-19 03:14:08") }
                .Select(DateManager.TranslateDateTimeToTimeStamp));

    [Fact]
    public void ACooldownOutlivesTheGame()
    {
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
        {
            // With nothing stored a cooldown is over, unless immediatly starts it on creation.
            Assert.True(new TimeCoolDown("Chest", 3600).IsCoolingDownOver());
            Assert.False(new TimeCoolDown("Offer", 3600, immediatly: true).IsCoolingDownOver());
            // Set through another object: the name is what ties cooldowns together, here and in
            // the next world.
            new TimeCoolDown("Chest", 3600).SetFreeTime();
            Prefs.Set("Old", "01/05/2030 12:00:00");
            Prefs.Set("Broken_New", "soon");
        }
        using (var world = new World(folder: folder))
        {
            var chest = new TimeCoolDown("Chest", 3600);
            Assert.False(chest.IsCoolingDownOver());
            // Neither a date under the bare name nor unreadable text under the _New name keeps a
            // cooldown closed.
            Assert.True(new TimeCoolDown("Old", 3600).IsCoolingDownOver());
            Assert.True(new TimeCoolDown("Broken", 3600).IsCoolingDownOver());
            world.Clock.UtcNow = world.Clock.UtcNow.AddSeconds(3601);
            Assert.True(chest.IsCoolingDownOver());
        }
    }

    [Fact]
    public void ASavedDateReadsOldGamesAndForgivesNonsense()
    {
        using var world = new World();
        Prefs.Set("Old", "01/05/2030 12:00:00");
        Prefs.Set("Broken_New", "soon");
        var fallback = At("2026-02-03");
        // With nothing stored the year is 1901, not the fallback, which serves only for text that
        // cannot be read. The old date is read month first, as 5 January.
        Assert.Equal(1901, new DateTimeS("New", fallback).NextFreeDTime.Year);
        Assert.Equal(At("2030-01-05 12:00"), new DateTimeS("Old", fallback).NextFreeDTime);
        Assert.Equal(fallback, new DateTimeS("Broken", fallback).NextFreeDTime);
    }

    [Fact]
    public void DelaysAndTweensKeepTheirClocks()
    {
        using var world = new World();
        List<string> log = [];
        // Scale 0 halts game time, so in the first second only the delay that ignores the scale
        // fires. The other one fires after Release, which needs the same owner.
        world.Clock.Claim(this, 0);
        // A delay of zero runs within the call, before the world takes a step.
        DelayInvoke.delayDo(() => log.Add("now"), 0, ignoreTimeScale: true);
        Assert.Equal(["now"], log);
        DelayInvoke.delayDo(() => log.Add("real"), .5f, ignoreTimeScale: true);
        DelayInvoke.delayDo(() => log.Add("game"), .5f);
        DelayInvoke.stopDelay(DelayInvoke.delayDo(() => log.Add("never"), .1f));
        DelayInvoke.stopDelay(null);
        world.Run(1);
        Assert.Equal(["now", "real"], log);
        world.Clock.Release(this);
        world.Run(1);
        Assert.Equal(["now", "real", "game"], log);

        List<float> way = [];
        // The first value arrives at once and the last is exactly 20. With a duration of zero, as
        // below, only the end value is given.
        world.StartRoutine(myTween.To(.04f, 10, 20, way.Add));
        Assert.Equal([10], way);
        world.Run(.2f);
        Assert.Equal((4, 20), (way.Count, way[^1]));
        way.Clear();
        world.StartRoutine(myTween.To(0, 10, 20, way.Add));
        Assert.Equal([20], way);
    }
}
