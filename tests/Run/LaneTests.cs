/*
 * Checks how swipes move the runner between the three lanes and what walls and passages do to
 * that. Lanes are 20 apart with the middle one at X 0, and TrackIndex counts them from 0 on the
 * left. The tests listen to OnChangeTrack and OnStumble, swipe at chosen times or places, and
 * compare what was heard with where he ends. Boxes set into the street either push him back or, as
 * triggers named "OneWay", hold him in his lane.
 */
namespace Tests;

public sealed class LaneTests
{
    /// <param name="swipes">A dot is a quarter of a second, in which a change of lanes ends.</param>
    /// <param name="heard">What the runner tells; ! is a bump at the edge of the track.</param>
    [Theory]
    [InlineData("L", "L", -1)]
    [InlineData("L..L", "L!", -1)]
    [InlineData("L..LLL..R", "L!R", 0)] // who pushes against the edge stumbles once
    [InlineData("L..RR", "LRR", 1)] // the second waits for the first
    [InlineData("L..RRRR....", "LRR", 1)] // one waits, not more
    [InlineData("LR", "LR", 0)] // back at once
    [InlineData("RLL", "RLL", -1)]
    public void SwipesLeadThroughTheLanes(string swipes, string heard, int lane)
    {
        using var run = new TestRun();
        var log = "";
        // The first letter of the direction makes L or R, so log can be compared with the expected
        // text.
        run.Runner.OnChangeTrack += direction => log += direction.ToString()[0];
        run.Runner.OnStumble += (_, _, _, _) => log += '!';

        foreach (var swipe in swipes)
            if (swipe == '.')
                run.World.Run(.25f);
            else
                run.Swipe(swipe == 'L' ? SwipeDir.Left : SwipeDir.Right);
        // Time for a change under way, and for one that waits behind it, to end before the place
        // is compared exactly.
        run.World.Run(1);

        Assert.Equal((heard, 20 * lane), (log, run.Place.X));
        // Lane -1 is index 0. Index and target must agree, or a change would still be under way.
        Assert.Equal((lane + 1, lane + 1), (run.Runner.TrackIndex, run.Runner.TrackIndexTarget));
        // He turns while he changes lanes, and must look straight ahead again.
        Assert.Equal(Quaternion.Identity, run.Runner.characterModel.Node.LocalRotation);
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData(110, .27f)]
    [InlineData(220, .14f)]
    public void AChangeOfLanesShowsAtOnceAndTakesTheSameWay(float speed, float seconds)
    {
        using var run = new TestRun(speed: speed);
        run.Swipe(SwipeDir.Right);
        // The frame within the swipe already moves him, but no more than 4 of the 20 units.
        Assert.InRange(run.Place.X, .5f, 4);
        var start = run.World.Clock.Now;
        run.World.RunUntil(() => run.Place.X >= 20);
        // .27 seconds at 110 and .14 at 220 are both about 30 units of street, so the time shrinks
        // as the speed grows.
        Assert.Equal(seconds, run.World.Clock.Now - start, .02);
    }

    /// <param name="hasPassage">Or it was cleared away by a crash.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABoundPushesHimIntoThePassageThatHeCannotLeave(bool hasPassage)
    {
        var bound = TestRun.Box("bound", "HitRightBoundSide", new(20, 15, 205), new(17, 30, 10));
        // It reaches from 208 to 452 and so begins within the bound, which ends at 210; he is held
        // before he is past it.
        var passage = TestRun.Box("passage", "OneWay", new(0, 15, 330), new(50, 30, 244), Layers.Default, trigger: true);
        using var run = new TestRun([new("Gate") { hasPassage ? [bound, passage] : new[] { bound } }]);
        run.Swipe(SwipeDir.Right);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 240));
        // He had gone to the right lane, and the bound at 200 has pushed him back to the middle.
        Assert.Equal(0, run.Place.X, .01f);

        run.Swipe(SwipeDir.Left);
        run.World.Run(.5f);
        Assert.Equal(hasPassage ? 0 : -20, run.Place.X, .01f);
        // Past the end of the passage at 452, where swipes count again.
        Assert.True(run.World.RunUntil(() => run.Place.Z > 460));
        run.Swipe(SwipeDir.Right);
        run.World.Run(.5f);
        // One lane to the right of where he was: from 0 to 20 if he was held, from -20 to 0 if he
        // was free.
        Assert.Equal(hasPassage ? 20 : 0, run.Place.X, .01f);
        Assert.False(run.Game.isDead || run.Runner.IsStumbling);
        Assert.Empty(run.World.Log.Errors);
    }

    [Fact]
    public void WhoSlipsOutOfAPassageAsItBeginsBumpsOnceAndIsBackInIt()
    {
        var wall = TestRun.Box("wall", "HitBarrier", new(-20, 15, 330), new(17, 30, 260));
        var passage = TestRun.Box("passage", "OneWay", new(0, 15, 335), new(17, 30, 250), Layers.Default, trigger: true);
        using var run = new TestRun([wall, passage]);
        var stumbles = 0;
        run.Runner.OnStumble += (_, _, _, _) => stumbles++;
        // 5 before the wall and 15 before the passage, so the swipe is accepted and he bumps into
        // the side of the wall.
        run.World.RunUntil(() => run.Place.Z > 195);
        run.Swipe(SwipeDir.Left);
        run.World.RunUntil(() => stumbles > 0);
        run.Swipe(SwipeDir.Right);
        run.World.Run(.5f);

        // The way back must be open though the passage has begun, and must not cost a second
        // stumble.
        Assert.Equal((0, 1, false), (run.Place.X, stumbles, run.Game.isDead));
        Assert.Equal(Quaternion.Identity, run.Runner.characterModel.Node.LocalRotation);
    }
}
