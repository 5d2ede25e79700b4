namespace Tests;

/// <summary>Missions count what the runner does with the things of the street.</summary>
public sealed class StreetThingTests
{
    const float Place = 250;

    [Theory]
    [InlineData('B', TaskType.CrashBuses)]
    [InlineData('D', TaskType.CrashBuses)]
    [InlineData('C', TaskType.CrashCars)]
    [InlineData('f', TaskType.CrashFlowerBeds)]
    [InlineData('h', TaskType.CrashBarriers)]
    [InlineData('h', TaskType.JumpBarriers, 20)]
    [InlineData('C', TaskType.JumpCar, 40)]
    [InlineData('B', TaskType.JumpBus, 40, true)]
    public void WhatHappensWithAThingIsCounted(char sign, TaskType mission, float jumpsBefore = 0, bool hasShoes = false)
    {
        using var run = Meet(sign);
        var asked = new Asked(mission);
        if (hasShoes)
            run.Game.Attachment.Add(SuperShoes.Instance);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Place - jumpsBefore || run.Game.isDead));
        if (jumpsBefore > 0)
            run.Swipe(SwipeDir.Up);
        run.World.Run(2);
        Assert.Equal(jumpsBefore == 0, run.Game.isDead);
        Assert.Equal([1], asked.Progress);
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
