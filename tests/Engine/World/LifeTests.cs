/*
 * Pins the order in which components hear of waking, switching on, stepping and ending, and what
 * holds when nodes change during those calls. Spies write to one log, which AssertLog compares and
 * empties. Adding and switching act at once, while the first call, step and late come with a frame
 * and destroyed nodes go at its end. The last test is about places in the world under a new
 * parent.
 */
namespace Tests;

public sealed class LifeTests
{
    readonly List<string> log = [];

    /// <summary>
    /// Emptying the log means that each check covers just what happened since the one before.
    /// </summary>
    void AssertLog(string expected)
    {
        Assert.Equal(expected, string.Join(",", log));
        log.Clear();
    }

    [Fact]
    public void AComponentHearsOfItsLifeInOrder()
    {
        using var world = new World();
        var child = new Node("c", active: false) { new Spy("c", log) };
        var root = world.Add(
            new Node("p")
            {
                child,
                new Node("d") { new Spy("d", log) },
                new Spy("p", log),
            }
        );
        // The whole tree wakes before any of it is told that it is on; c is hidden and hears
        // nothing yet.
        AssertLog("p wake,d wake,p on,d on");
        world.Step();
        AssertLog("p first,d first,p step,d step,p late,d late");

        child.Active = true;
        AssertLog("c wake,c on");
        root.Active = false;
        root.Active = true;
        // Going off and on again does not wake anybody a second time.
        AssertLog("p off,c off,d off,p on,c on,d on");
        world.Step();
        // c steps after d, although it stands before it in the tree and was switched on before it:
        // the steps follow the order of waking.
        AssertLog("c first,p step,d step,c step,p late,d late,c late");

        var extra = root.Add(new Spy("x", log));
        root.Remove(extra);
        // Removing a component acts at once and not at the end of a frame, so x never gets its
        // first call.
        AssertLog("x wake,x on,x off,x destroyed");
        Assert.False(extra.Exists());

        root.Destroy();
        // Destroy only marks the node. It lives through one more full frame, then goes off from
        // the top down and is destroyed from the children up.
        Assert.True(root.Exists());
        world.Step();
        AssertLog("p step,d step,c step,p late,d late,c late,p off,c off,d off,c destroyed,d destroyed,p destroyed");
        Assert.False(root.Exists() || child.Exists() || child.Get<Spy>().Exists());
    }

    [Fact]
    public void WhatChangesDuringAFrameCountsFromTheNextOne()
    {
        using var world = new World();
        var late = new Node("late", active: false) { new Spy("late", log) };
        var doer = new Doer { stepped = () => late.Active = true };
        world.Add(new Node { doer, late });
        world.Step();
        // Waking and switching on happen inside the doer's step, but first and step wait for the
        // next frame.
        AssertLog("late wake,late on");
        doer.stepped = () => late.Active = false;
        world.Step();
        AssertLog("late first,late off"); // switched off before its turn
    }

    [Fact]
    public void AnObjectMayHideMoveOrEndItselfAndOthersWhileItWakesOrDies()
    {
        using var world = new World();
        var sibling = new Node("sibling") { new Spy("sibling", log) };
        var shy = new Node("shy") { new Spy("shy", log) };
        var first = new Doer
        {
            woke = node =>
            {
                // The sibling is hidden before its turn to wake, so it must stay silent until it
                // is switched on below.
                sibling.Active = false;
                world.Scenes.Keep(shy);
                node.Add(new Node { new Spy("born", log) });
                node.Active = false;
            },
        };
        var scene = world.Add(new Node("scene") { new Node("first") { first }, sibling, shy });
        AssertLog("born wake,born on,born off,shy wake,shy on");
        Assert.Same(world.Root, shy.Parent);

        // Moving the sibling out while its scene is dying saves it, and it can still wake later.
        first.destroyed = () => sibling.SetParent(world.Root);
        scene.Destroy();
        shy.Destroy();
        world.Step();
        sibling.Active = true;
        AssertLog("shy first,shy step,shy late,born destroyed,shy off,shy destroyed,sibling wake,sibling on");

        // A destroyed node takes these calls without an error, but nothing under it wakes.
        scene.Active = true;
        scene.Add(new Node { new Spy("ghost", log) });
        Assert.Empty(log);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void DestroyedLaterAlsoWhenHiddenOrStopped()
    {
        using var world = new World();
        var hidden = world.Add(new Node(active: false));
        hidden.Destroy(after: .5f);
        // While this claim of 0 is held, a second of Run does not use up the half second of the
        // delay.
        world.Clock.Claim(this, 0);
        world.Run(1);
        Assert.True(hidden.Exists());
        world.Clock.Release(this);
        world.Run(.5f);
        Assert.False(hidden.Exists());
    }

    [Fact]
    public void AFailingComponentIsNamedAndSilencesNobody()
    {
        using var world = new World();
        // The failing Doer stands before the Spy, so the log shows that the rest of the node still
        // gets its frame.
        world.Add(new Node("Shop") { new Doer { stepped = () => throw new InvalidOperationException("sold out") }, new Spy("next", log) });
        world.Step();
        AssertLog("next wake,next on,next first,next step,next late");
        Assert.StartsWith("/Shop Doer: System.InvalidOperationException: sold out", Assert.Single(world.Log.Errors));
    }

    [Fact]
    public void ANewParentKeepsThePlaceInTheWorld()
    {
        using var world = new World();
        var board = world.Add(
            new Node("board", at: new(5, 0, 10)) { LocalRotation = Angles.ToQuaternion(new(0, 90, 0)), LocalScale = new(2) }
        );
        var foot = world.Add(new Node("foot", at: new(1, 2, 3)));
        // The foot keeps its place: its offset of (-4, 2, -7), turned back by 90 degrees and
        // halved, gives (3.5, 1, -2) under the board.
        foot.SetParent(board);
        Assert.True(Vector3.Distance(new(1, 2, 3), foot.Position) < 1e-5f);
        Assert.True(Vector3.Distance(Vector3.One, foot.Scale) < 1e-5f);
        board.Position += Vector3.UnitX;
        Assert.Equal(2, foot.Position.X, 1e-5f);
        board.LocalScale = default; // a closing popup
        // Under a scale of zero no local place can lead to (7, 7, 7). The foot has to end at the
        // board itself, and not at an infinite or undefined place.
        foot.Position = new(7, 7, 7);
        board.LocalScale = Vector3.One;
        Assert.Equal(board.Position, foot.Position);
    }
}
