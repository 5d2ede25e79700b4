namespace Tests;

/// <summary>Missions count what the runner does with the things of the street.</summary>
public sealed class StreetThingTests
{
    const float Place = 250;

    [Theory]
    [InlineData('B', nameof(GameStats.busHit))]
    [InlineData('D', nameof(GameStats.movingBusHit))]
    [InlineData('C', nameof(GameStats.movingCarHit))]
    [InlineData('f', nameof(GameStats.flowerBedHit))]
    [InlineData('h', nameof(GameStats.barrierHit))]
    [InlineData('h', nameof(GameStats.jumpHighBarrier), 20)]
    [InlineData('C', nameof(GameStats.jumpsOverCars), 40)]
    [InlineData('B', nameof(GameStats.jumpsOverBuses), 40, true)]
    public void WhatHappensWithAThingIsCounted(char sign, string counter, float jumpsBefore = 0, bool hasShoes = false)
    {
        using var run = Meet(sign);
        if (hasShoes)
            run.Game.Attachment.Add(SuperShoes.Instance);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Place - jumpsBefore || run.Game.isDead));
        if (jumpsBefore > 0)
            run.Swipe(SwipeDir.Up);
        run.World.Run(2);
        Assert.Equal((1, jumpsBefore == 0), (typeof(GameStats).GetProperty(counter)!.GetValue(GameStats.Instance), run.Game.isDead));
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData('p', "powerbox")]
    [InlineData('l', "lightSignal")]
    public void SoftThingsCostAStumble(char sign, string name)
    {
        using var run = Meet(sign);
        List<string> stumbles = [];
        run.Runner.OnStumble += (_, _, _, what) => stumbles.Add(what);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Place + 50));
        Assert.Equal((name, false), (Assert.Single(stumbles), run.Game.isDead));
    }

    /// <summary>Nobody can do a mission whose thing stands nowhere.</summary>
    [Fact]
    public void TheTablesKnowWhatStandsInTheStreets()
    {
        Assert.All(Enum.GetValues<TaskTarget>(), static target => Assert.True(StreetTasks.CanBeDone(target), target.ToString()));
        Assert.False(StreetTasks.CanBeDone(TaskTarget.JumpBus, "Mine"));
    }

    static TestRun Meet(char sign)
    {
        var thing = Obstacles.Build(new(sign, 1, Place, Place), Dress.Of("Paris"));
        var run = new TestRun([thing]);
        foreach (var part in thing.AllBelow<TrackObject>())
            part.Activate();
        return run;
    }
}
