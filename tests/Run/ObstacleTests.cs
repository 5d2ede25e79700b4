using System.Globalization;

namespace Tests;

public sealed class ObstacleTests
{
    const float Start = 200;

    /// <param name="lane">Of the obstacle, from -1 to 1; the runner is in the middle.</param>
    /// <param name="from">Its foot above the ground, and its top.</param>
    /// <param name="swipe">And how far before the obstacle it is done.</param>
    [Theory]
    [InlineData("HitBarrier", 0, 0, 11, 2, "", "Center Middle, Barrier")]
    [InlineData("HitBarrier", 0, 0, 11, 2, "Up 40", "in lane 0")]
    [InlineData("HitBarrier", 0, 0, 11, 2, "Right 8", "Center Middle, Barrier")]
    [InlineData("HitBarrier", 0, 0, 11, 2, "Right 12", "RightCorner Middle, in lane 1")]
    [InlineData("HitBarrier", 1, 0, 11, 2, "Right 12", "in lane 1")]
    [InlineData("HitBarrier", 0, 7, 14, 2, "", "Center Upper, Barrier")]
    [InlineData("HitBarrier", 0, 7, 14, 2, "Down 20", "in lane 0")]
    [InlineData("HitBarrier", 0, 7, 14, 100, "Down 20", "in lane 0")] // he stands up below it
    [InlineData("HitFlowerBed", 0, 0, 8, 20, "", "Center Lower, in lane 0")] // a hop over a kerb
    [InlineData("HitCar", 0, 0, 12, 40, "", "Center Middle, Car")]
    [InlineData("HitCar", 0, 0, 12, 40, "Up 20", "in lane 0")] // over its roof
    [InlineData("HitTrain", 0, 0, 26, 140, "", "Center Middle, Train")]
    [InlineData("HitTrain", 0, 0, 26, 140, "Down 9", "Center Middle, Train")]
    [InlineData("HitTrain", 0, 0, 26, 140, "Left 25", "in lane -1")]
    [InlineData("HitTrain", 1, 0, 26, 140, "Right -40", "Left Middle, in lane 0")] // back from its side
    [InlineData("HitTrain", 1, 0, 26, 140, "Right 25", "LeftCorner Middle, in lane 0")]
    [InlineData("HitMovingTrain", 1, 0, 26, 140, "Right 25", "run over, MovingTrain, LeftCorner Middle")]
    [InlineData("HitMovingTrain", 0, 0, 26, 140, "", "run over, MovingTrain")]
    [InlineData("bounces", 1, 0, 26, 140, "Right 25", "Center Lower, LeftCorner Middle, in lane 0")] // one stumble, told twice
    [InlineData("bounces", 0, 0, 26, 140, "Right 12", "RightCorner Middle, in lane 1")] // away from it in time
    [InlineData("something", 0, 0, 26, 2, "", "Center Middle, None")]
    public void WhatBecomesOfTheRunner(string tag, int lane, float from, float to, float length, string swipe, string expected)
    {
        var place = new Vector3(20 * lane, (from + to) / 2, Start + length / 2);
        var layer = tag == "bounces" ? Layers.HitBounceOnly : Layers.Obstacle;
        Assert.Equal(expected, Play(TestRun.Box("thing", tag, place, new(17, to - from, length), layer), swipe));
    }

    [Theory]
    [InlineData("bush", "", "Center Lower, in lane 0")]
    [InlineData("water", "FallIntoWater", "FallIntoWater")]
    [InlineData("HitB1Wall", "HitB1Wall", "Center Middle, HitB1Wall")]
    public void SoftThingsGoByTheirName(string name, string tag, string expected) =>
        Assert.Equal(expected, Play(TestRun.Box(name, tag, new(0, 3, Start), new(17, 6, 6), trigger: true)));

    /// <summary>Things that stand one behind the other in the next lane.</summary>
    [Theory]
    [InlineData(220, "2", "Right 28", "LeftCorner Middle, in lane 0")] // on his way back he touches it again
    [InlineData(150, "40 120", "Right -22", "LeftCorner Middle, in lane 0")] // he touches both
    [InlineData(185, "120", "Right -88", "LeftCorner Middle, in lane 1")] // round its end, which he touches with his back
    public void OneWrongStepIsOneStumble(float speed, string lengths, string swipe, string expected)
    {
        var row = new Node("Row");
        var z = Start;
        foreach (var length in lengths.Split(' ').Select(float.Parse))
        {
            row.Add(TestRun.Box("thing", "HitTrain", new(20, 16, z + length / 2), new(17, 18, length)));
            z += length;
        }
        Assert.Equal(expected, Play(row, swipe, speed));
    }

    /// <param name="hurry">What he does at once after a bump against the train beside him, in the lane at the edge.</param>
    [Theory]
    [InlineData(SwipeDir.Right)] // back to where he is thrown anyway
    [InlineData(SwipeDir.Up, SwipeDir.Left)]
    public void HasteAfterABumpIsNotItsEnd(params SwipeDir[] hurry)
    {
        using var run = new TestRun([TestRun.Box("thing", "HitTrain", new(0, 20, Start + 150), new(17, 40, 300))]);
        var stumbles = 0;
        run.Runner.OnStumble += (_, _, _, _) => stumbles++;
        run.Swipe(SwipeDir.Right);
        run.World.RunUntil(() => run.Place.Z > Start + 50);
        run.Swipe(SwipeDir.Left);
        run.World.RunUntil(() => stumbles > 0);
        foreach (var swipe in hurry)
            run.Swipe(swipe);
        run.World.Run(1);

        Assert.Equal((1, 20, false), (stumbles, run.Place.X, run.Game.isDead));
    }

    /// <summary>Too late for a way round the one, he is thrown back from the other.</summary>
    [Fact]
    public void WhereTwoThingsStandSideBySideHeRunsIntoOne()
    {
        var row = new Node("Row")
        {
            new[] { 0, 20 }.Select(static x => TestRun.Box("thing", "HitBarrier", new(x, 20, Start), new(17, 40, 2)))
        };
        Assert.Equal("RightCorner Middle, Center Middle, Barrier", Play(row, "Right 12", 120));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)] // he runs into it, and it is cleared away
    public void OnlyWhoIsPastABarHasDodgedIt(bool jumps, int dodged)
    {
        var bar = TestRun.Box("bar", "HitBarrier", new(0, 5, Start), new(17, 10, 2));
        bar.Add(TestRun.Box("counter", "JumpBarrier", default, new(17, 60, 2), Layers.Default, trigger: true));
        using var run = new TestRun([bar]);
        run.World.RunUntil(() => run.Place.Z > Start - 25);
        if (jumps)
            run.Swipe(SwipeDir.Up);
        run.World.Run(1);
        bar.Active = false;
        run.World.Run(.1f);

        Assert.Equal((!jumps, dodged), (run.Game.isDead, GameStats.Instance.jumpBarrier));
    }

    static string Play(Node obstacle, string swipe = "", float speed = 110)
    {
        using var run = new TestRun([obstacle], speed);
        var crashed = false;
        List<string> heard = [];
        run.Runner.OnStumble += (_, across, height, _) => heard.Add($"{across} {height}");
        run.Runner.OnHitByTrain += () => heard.Add("run over");
        run.Runner.OnCriticalHit += type =>
        {
            heard.Add(type.ToString());
            crashed = true;
        };
        if (swipe.Split(' ') is [var direction, var distance])
        {
            Assert.True(run.World.RunUntil(() => run.Place.Z >= Start - float.Parse(distance, CultureInfo.InvariantCulture)));
            run.Swipe(Enum.Parse<SwipeDir>(direction));
        }

        Assert.True(run.World.RunUntil(() => run.Game.isDead || run.Place.Z > Start + 200));

        Assert.Empty(run.World.Log.Errors);
        Assert.Equal(crashed, run.Game.isDead);
        if (!run.Game.isDead)
            heard.Add(FormattableString.Invariant($"in lane {run.Place.X / 20:0}"));
        return string.Join(", ", heard);
    }
}
