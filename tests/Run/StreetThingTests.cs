/*
 * Puts one obstacle into the runner's way, lets him crash, bump, jump or roll, and compares the
 * counts of the missions with the row of the table. Meet builds the thing from its sign and the
 * run around it; the test then waits for the chosen distance, swipes, and watches how it ends. The
 * progress text serves twice, as the list of missions to ask for and as the expected result.
 */
namespace Tests;

/// <summary>Missions count what the runner does with the things of the street.</summary>
public sealed class StreetThingTests
{
    /// <summary>
    /// The thing takes up z 250 to 290, and the distances in the table are measured back from 250:
    /// Up 40 swipes at 210.
    /// </summary>
    const float Place = 250;
    const float Length = 40;

    /// <param name="move">What he does, and how far before the thing.</param>
    /// <param name="progress">How far the missions come; the first one tells how it ends.</param>
    [Theory]
    [InlineData('h', "", "CrashBarriers 1, DodgeBarriers 0")]
    [InlineData('#', "", "CrashBarriers 1")]
    [InlineData('a', "", "CrashBarriers 1")]
    [InlineData('T', "", "CrashTrains 1")]
    [InlineData('M', "", "CrashTrains 1")]
    [InlineData('B', "", "CrashBuses 1")]
    [InlineData('D', "", "CrashBuses 1")]
    [InlineData('c', "", "CrashCars 1")]
    [InlineData('C', "", "CrashCars 1")]
    [InlineData('f', "", "CrashFlowerBeds 1")]
    [InlineData('j', "Up 20", "JumpBarriers 1, DodgeBarriers 1, RollUnderBarriers 0")]
    [InlineData('h', "Up 40", "JumpBarriers 1, DodgeBarriers 1")]
    [InlineData('r', "Down 20", "RollUnderBarriers 1, DodgeBarriers 1, JumpBarriers 0")]
    [InlineData('T', "Up 40 in shoes", "JumpTrain 1")]
    [InlineData('M', "Up 40 in shoes", "JumpTrain 1")]
    [InlineData('B', "Up 40 in shoes", "JumpBus 1")]
    [InlineData('D', "Up 40 in shoes", "JumpBus 1")]
    [InlineData('c', "Up 40", "JumpCar 1")]
    [InlineData('C', "Up 40", "JumpCar 1")]
    [InlineData('T', "Up 100 in shoes", "LandOnTrainInRow 1, JumpTrain 0")]
    [InlineData('b', "", "BumpBush 1")]
    [InlineData('p', "", "BumpBush 1")]
    [InlineData('l', "", "BumpLightSignal 1")]
    [InlineData('e', "Right 12", "BumpBarrier 1, CrashBarriers 0")]
    [InlineData('j', "Right 12", "BumpBarrier 1, JumpBarriers 0")]
    [InlineData('r', "Right 12", "BumpBarrier 1")]
    [InlineData('T', "Right 12", "BumpTrain 1, CrashTrains 0")]
    [InlineData('M', "Right 12", "BumpTrain 1, CrashTrains 0")]
    public void WhatHappensWithAThingIsCounted(char sign, string move, string progress)
    {
        using var run = Meet(sign);
        // Missions named with 0 are asked for as well, so that a wrong count shows up in the text.
        var asked = Asked.For(progress);
        if (move.EndsWith("shoes"))
            run.Game.Attachment.Add(SuperShoes.Instance);
        // An empty move splits into a single empty part and does not match, so nothing is swiped;
        // words after the second are ignored here.
        if (move.Split(' ') is [var swipe, var before, ..])
        {
            Assert.True(run.World.RunUntil(() => run.Place.Z > Place - int.Parse(before)));
            run.Swipe(Enum.Parse<SwipeDir>(swipe));
        }
        // The && binds before the ||: either he stands on something more than 5 beyond the front
        // of the thing, or he is dead.
        Assert.True(run.World.RunUntil(() => run.OnGround && run.Place.Z > Place + 5 || run.Game.isDead));
        run.World.Run(.1f);
        // over nothing, or off a roof: that is for no mission
        run.Swipe(SwipeDir.Up);
        run.World.Run(2);
        Assert.Equal(progress, $"{asked}");
        Assert.Equal(progress.StartsWith("Crash"), run.Game.isDead);
        // Stumbling counts only while he is alive, so a crash that also makes him stumble does not
        // pass for a bump.
        Assert.Equal(progress.StartsWith("Bump"), run.Runner.IsStumbling && !run.Game.isDead);
        Assert.Empty(run.World.Log.Errors);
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
        var thing = Obstacles.Build(new(sign, 1, Place, Place + Length), Dress.Of("Paris"));
        var run = new TestRun([thing]);
        // A thing may have several parts, and each is activated once the run has begun.
        foreach (var part in thing.AllBelow<TrackObject>())
            part.Activate();
        return run;
    }
}
