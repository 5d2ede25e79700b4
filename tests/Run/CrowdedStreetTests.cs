/*
 * Sends a runner who swipes at random down a street of random obstacles and makes sure that he
 * either dies or gets on. The seed fixes street, pace of drawing and swipes alike, so a case that
 * once held him can be played again. Thing builds each obstacle from the table, the test swipes
 * four times a second, and GoOn clears the way after each death until he has passed the whole
 * street.
 */
namespace Tests;

public sealed class CrowdedStreetTests
{
    /// <summary>
    /// From and To are the heights of the lower and upper edge, and Length runs along the track.
    /// The second barrier begins at 7 and leaves room below.
    /// </summary>
    static readonly (string Tag, float From, float To, float Length)[] things =
    [
        ("HitBarrier", 0, 11, 2),
        ("HitBarrier", 7, 14, 2),
        ("HitFlowerBed", 0, 8, 20),
        ("HitCar", 0, 12, 40),
        ("HitTrain", 0, 26, 140),
        ("HitMovingTrain", 0, 26, 140),
        ("HitBus", 0, 26, 60),
    ];

    /// <summary>These streets held him in corners and between two trains.</summary>
    [Theory]
    [InlineData(23)]
    [InlineData(192)]
    [InlineData(268)]
    [InlineData(297)]
    public void WhoSwipesBlindlyCrashesOrRunsOnButNeverHangs(int seed)
    {
        // Street and swipes draw from this one source. One draw more or fewer, or in another
        // order, turns each seed below into another street.
        var random = new Random(seed);
        var street = new List<Node>();
        // Counts from front to front, 30 to 119 apart. A train is 140 long, so things stand beside
        // and inside each other, which makes the corners this is about.
        for (var z = 150f; z < 1500; z += random.Next(30, 120))
            street.Add(Thing(random, z));
        using var run = new TestRun(street, random.Next(110, 221));
        while (run.Place.Z < 1700)
        {
            var from = run.Place.Z;
            run.Swipe((SwipeDir)random.Next(4));
            run.World.Run(.25f);
            // Ends the stumble after each swipe, so that a second bump does not cost him the run
            // and he goes on into tighter places.
            run.Runner.StopStumble();
            // A bump may slow him for a moment. Only if he is still within 3 of the same place
            // after one more second, and alive, does he hang.
            if (run.Place.Z < from + 3)
                run.World.Run(1);
            Assert.True(run.Game.isDead || run.Place.Z >= from + 3, $"he hangs at {run.Place}");
            if (run.Game.isDead)
                GoOn(run, street);
        }
        Assert.Empty(run.World.Log.Errors);
    }

    static Node Thing(Random random, float z)
    {
        var (tag, from, to, length) = things[random.Next(things.Length)];
        // Box takes the centre. A bus with its front at 150 lies at a height of 13 and at 180
        // along the track, in one of the lanes at -20, 0 or 20.
        var place = new Vector3(20 * random.Next(-1, 2), (from + to) / 2, z + length / 2);
        return TestRun.Box("thing", tag, place, new(17, to - from, length), random.Next(8) == 0 ? Layers.HitBounceOnly : Layers.Obstacle);
    }

    static void GoOn(TestRun run, List<Node> street)
    {
        // Takes away all that lies up to 350 ahead, so that he does not crash again at once. What
        // is off stays off, even if it lies further ahead.
        foreach (var thing in street)
            thing.Active &= thing.Position.Z > run.Place.Z + 350;
        run.Continue();
    }
}
