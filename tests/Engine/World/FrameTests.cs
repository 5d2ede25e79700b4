/*
 * Guards two promises of the frame loop: a running game allocates no memory, and work posted from
 * elsewhere runs at the start of a later frame. The first test mixes moving, blinking and waiting
 * routines and measures after a warm-up; the second posts from a thread and again from inside the
 * posted work.
 */
namespace Tests;

public sealed class FrameTests
{
    [Fact]
    public void AFrameOfARunningGameAllocatesNothing()
    {
        using var world = new World();
        var blinking = new Node { new Doer(), new BoxCollider(), new HitBox() };
        var doer = new Doer { stepped = () => blinking.Position += Vector3.UnitX };
        world.Add(new Node { doer, Enumerable.Range(0, 50).Select(_ => new Node { new Doer() }), blinking });
        for (var i = 0; i < 50; i++)
            doer.StartRoutine(Wait3(i % 3));
        doer.StartRoutine(Blink());
        // The first second takes the allocations that happen once, so that the measured one shows
        // just the steady state.
        world.Run(1);
        Assert.Equal(0, Memory.TakenBy(() => world.Run(1)));
        // 50 waiting routines and Blink make 51; none may have ended or failed, or the measurement
        // would prove little.
        Assert.Equal((51, 0), (world.Routines.Count, world.Log.Errors.Count));

        static Steps Wait3(int kind)
        {
            while (true)
                yield return kind switch
                {
                    0 => Wait.Frame,
                    1 => Wait.Seconds(.05f),
                    _ => Wait.Until(static () => World.Current.Clock.Frame % 2 == 0),
                };
        }

        Steps Blink()
        {
            while (true)
            {
                blinking.Active = !blinking.Active;
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void WorkFromOtherThreadsWaitsForTheNextFrameAndSoDoesWhatItPosts()
    {
        using var world = new World();
        List<string> log = [];
        var thread = new Thread(() => world.Post(First));
        thread.Start();
        // Joining makes sure that the post has happened, so the empty log shows waiting and not a
        // slow thread.
        thread.Join();
        Assert.Empty(log);
        world.Step();
        Assert.Equal(["first"], log);
        world.Step();
        Assert.Equal(["first", "second"], log);
        Assert.Single(world.Log.Errors);

        void First()
        {
            log.Add("first");
            world.Post(() => log.Add("second"));
            throw new InvalidOperationException("the rest of the inbox is still read");
        }
    }
}
