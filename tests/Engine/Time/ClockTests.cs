/*
 * Checks a world's Clock, which settles claims on the speed of time and keeps date and zone, and
 * its Random. Time moves as Run steps the world, so results do not depend on the machine's clock.
 */
namespace Tests;

public sealed class ClockTests
{
    [Fact]
    public void TheNewestClaimRulesUntilItsOwnerReleasesIt()
    {
        using var world = new World();
        var clock = world.Clock;
        object pause = new();
        object reward = new();
        clock.Claim(pause, 0);
        clock.Claim(reward, 4);
        clock.Release(pause);
        world.Run(1);
        Assert.Equal((4, 1), (clock.Now, clock.RealNow), (a, b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 1e-9);
        clock.Claim(pause, 0);
        // The pause was claimed again after the reward and is now the newest, so this release
        // changes nothing.
        clock.Release(reward);
        Assert.Equal(0, clock.Scale);
        clock.Release(pause);
        Assert.Equal(1, clock.Scale);
    }

    [Fact]
    public void ATestSetsDateAndZone()
    {
        using var world = new World();
        var clock = world.Clock;
        clock.Zone = TimeSpan.FromHours(-8);
        clock.UtcNow = new(2026, 3, 1, 7, 59, 50);
        // At -8 hours 07:59:50 is 23:59:50 of the day before, and 15 seconds later it is 00:00:05.
        Assert.Equal(new(2026, 2, 28), clock.LocalNow.Date);
        world.Run(15);
        Assert.Equal(new(2026, 3, 1, 0, 0, 5), clock.LocalNow);
        clock.LocalNow = new(2026, 6, 1);
        Assert.Equal(new(2026, 6, 1, 8, 0, 0), clock.UtcNow);
    }

    [Fact]
    public void ChanceRepeatsItselfInTestsAndKeepsItsEnds()
    {
        using var world = new World();
        using var twin = new World();
        var random = world.Random;
        // ToList rolls once; without it each look at the rolls would draw new numbers. Next leaves
        // out its upper end, Range with whole numbers includes it.
        var rolls = Enumerable.Range(0, 200).Select(_ => (random.Next(1, 4), random.Range(1, 4), random.Range(1f, 4f))).ToList();
        Assert.Equal([1, 2, 3], rolls.Select(roll => roll.Item1).Distinct().Order());
        Assert.Equal([1, 2, 3, 4], rolls.Select(roll => roll.Item2).Distinct().Order());
        Assert.All(rolls, roll => Assert.InRange(roll.Item3, 1, 4));
        // Next comes first in the tuple, so this is the first number the world drew, and its twin
        // must begin with the same.
        Assert.Equal(rolls[0].Item1, twin.Random.Next(1, 4));
    }
}
