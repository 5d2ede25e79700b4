/*
 * Checks routines: methods that yield waits and are resumed as the world steps. The host is a Doer
 * on a node of the world; Count and Say write to the log before they yield. AssertLog compares the
 * log and empties it, so each check sees just what is new since the last.
 */
namespace Tests;

public sealed class RoutineTests : IDisposable
{
    readonly World world = new();
    readonly List<string> log = [];
    readonly Doer host = new();

    public RoutineTests() => world.Add(new Node("host") { host });

    public void Dispose() => world.Dispose();

    void AssertLog(string expected)
    {
        Assert.Equal(expected, string.Join(",", log));
        log.Clear();
    }

    Steps Count(string name)
    {
        for (var count = 0; ; count++)
        {
            log.Add(name + count);
            yield return Wait.Frame;
        }
    }

    Steps Say(string first, string last)
    {
        log.Add(first);
        yield return Wait.Frame;
        log.Add(last);
    }

    [Fact]
    public void ARoutineRunsAtOnceAndThenOnceAFrameInOrderOfStart()
    {
        host.StartRoutine(Count("a"));
        AssertLog("a0");
        host.stepped = () =>
        {
            host.stepped = null;
            host.StartRoutine(Count("b"));
        };
        // b starts inside the host's step and writes b0 before the waiting a goes on; its own next
        // turn comes with the next step.
        world.Step();
        AssertLog("b0,a1");
        world.Step();
        AssertLog("a2,b1");
        // Disabling the component does not stop its routines, unlike hiding or destroying its
        // object.
        host.Enabled = false;
        world.Step();
        AssertLog("a3,b2");
    }

    [Fact]
    public void ItEndsForGoodWithItsObjectAndDoesNotStartOnAHiddenOne()
    {
        var routine = host.StartRoutine(Count("a"));
        host.Node.Active = false;
        Assert.True(routine.Done);
        // On a hidden object a routine is done before its first line runs, so b0 is missing from
        // the log.
        Assert.True(host.StartRoutine(Count("b")).Done);
        host.Node.Active = true;
        world.Step();
        AssertLog("a0");
        // A routine started on the world hangs on no object and outlives the host.
        world.StartRoutine(Count("free"));
        host.Node.Destroy();
        world.Step();
        AssertLog("free0,free1");
    }

    [Fact]
    public void WhoWaitsForAnotherGoesOnInTheFrameInWhichItEnds()
    {
        host.StartRoutine(Nested());
        AssertLog("a,b");
        world.Step();
        AssertLog("c,d");

        var later = host.StartRoutine(Outer());
        AssertLog("a,b");
        world.Step();
        // Say ends with c and the one waiting writes d in the same step, here for a started
        // routine as above for bare steps.
        AssertLog("c,d");
        Assert.True(later.Done);

        Steps Nested()
        {
            log.Add("a");
            yield return Wait.For(Say("b", "c"));
            log.Add("d");
        }

        Steps Outer()
        {
            log.Add("a");
            yield return Wait.For(host.StartRoutine(Say("b", "c")));
            log.Add("d");
        }
    }

    [Fact]
    public void ItMayStopAllItselfIncludedAndStartANewOne()
    {
        host.StartRoutine(Count("old"));
        host.StartRoutine(Restart());
        log.Clear();
        world.Step();
        AssertLog("old1,new0,end");
        world.Step();
        AssertLog("new1");

        Steps Restart()
        {
            yield return Wait.Frame;
            // This ends the calling routine too, but its code runs on to the next yield: new0 and
            // end are written, never is not.
            host.StopRoutines();
            host.StartRoutine(Count("new"));
            log.Add("end");
            yield return Wait.Frame;
            log.Add("never");
        }
    }

    [Fact]
    public void StoppedByTheNameOfItsMethod()
    {
        host.StartRoutine(Count("a"));
        var kept = Say("b", "c");
        host.StartRoutine(kept);
        host.StartRoutine(Local());
        // Routines are found by the name of their method, a local function's included. Say is not
        // named and still writes its c.
        host.StopRoutines(nameof(Count));
        host.StopRoutines(nameof(Local));
        world.Step();
        AssertLog("a0,b,local,c");

        Steps Local()
        {
            log.Add("local");
            yield return Wait.Frame;
            log.Add("never");
        }
    }

    /// <summary>
    /// A second has 60 frames: .11 * 60 = 6.6 becomes 7, and 0 seconds still take one frame. Game
    /// seconds end sooner at a higher speed, while real ones pass even at speed 0.
    /// </summary>
    [Theory]
    [InlineData(.5f, 1, false, 30)]
    [InlineData(.5f, 2, false, 15)]
    [InlineData(.5f, 2, true, 30)]
    [InlineData(.5f, 0, true, 30)]
    [InlineData(.11f, 1, false, 7)]
    [InlineData(100.1f, 1, false, 6006)]
    [InlineData(0, 1, false, 1)]
    public void SecondsEndWithTheFirstFrameAtOrAfterThem(float seconds, float speed, bool real, int frames)
    {
        // The wait begins away from time zero, where added steps are no longer exact; 100.1
        // seconds must still end at frame 6006 and not one later.
        world.Run(10);
        world.Clock.Claim(this, speed);
        var start = world.Clock.Frame;
        var routine = host.StartRoutine(Timed());
        Assert.True(world.RunUntil(() => routine.Done, seconds: 200));
        Assert.Equal(frames, world.Clock.Frame - start);

        Steps Timed()
        {
            yield return real ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
        }
    }

    [Fact]
    public void AtTheEndOfTheFrameAllOthersHaveMoved()
    {
        world.Add(new Node { new Spy("spy", log) });
        host.StartRoutine(End());
        world.Step();
        log.Clear();
        world.Step();
        AssertLog("spy step,spy late,end");

        Steps End()
        {
            while (true)
            {
                yield return Wait.FrameEnd;
                log.Add("end");
            }
        }
    }

    [Fact]
    public void AFailingRoutineOrConditionEndsAloneAndIsNamed()
    {
        host.StartRoutine(Waiting());
        host.StartRoutine(Count("a"));
        world.Step();
        world.Step();
        AssertLog("a0,a1,a2");
        // Two steps give one error, so a failed condition is not asked again. The entry holds the
        // object's path, the method and the message.
        Assert.Matches("/host .*Waiting.*no server", Assert.Single(world.Log.Errors));

        static Steps Waiting()
        {
            yield return Wait.Until(() => throw new InvalidOperationException("no server"));
        }
    }
}
