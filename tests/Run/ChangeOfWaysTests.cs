/*
 * Cuts one special way of moving short with another and checks that runner, camera and board are
 * as in a plain run afterwards. The ways are kept by name, Pairs crosses the names, and the theory
 * starts both by name in the middle of a jump. Two more tests look at the camera alone, behind a
 * low ceiling and in a window that changes its shape during a pause.
 */
namespace Tests;

public sealed class ChangeOfWaysTests
{
    /// <summary>
    /// Kept by name so that a failing pair can be read in the test's title. A way added here is at
    /// once tried with all the others.
    /// </summary>
    static readonly Dictionary<string, Action<Game>> ways = new()
    {
        ["flypack"] = static game => game.PickupFlypack(),
        ["bound"] = static game => game.PickupBound(70, 400, 400, 0),
        ["spring"] = static game => game.PickupPogostick(willShowPickup: false),
        ["strip"] = static game => game.StartSpeedUp(),
        ["wall"] = static game =>
        {
            // The wall has to be known before the state begins. It lies to the right and ends 400
            // ahead of the runner.
            WallWalking.Instance.SetData(SwipeDir.Right, 18, game.Character.z + 400);
            game.ChangeState(WallWalking.Instance);
        },
    };

    /// <summary>
    /// Five ways give 25 pairs, each way followed by itself among them.
    /// </summary>
    public static IEnumerable<object[]> Pairs =>
        from first in ways.Keys
        from second in ways.Keys
        select new object[] { first, second };

    /// <summary>He jumps and rides a board when the first begins.</summary>
    [Theory]
    [MemberData(nameof(Pairs))]
    public void WhatCutsAnotherWayToMoveShortLeavesNothingOfIt(string first, string second)
    {
        using var run = new TestRun();
        var world = run.World;
        var game = run.Game;
        var runner = run.Runner;
        var model = run.Runner.characterModel;
        game.Attachment.Add(Helmet.Instance);
        world.Run(.5f);
        // A tenth of a second after the swipe he is still in the air when the first way begins.
        // The second follows after .6 seconds, while the first would still go on.
        run.Swipe(SwipeDir.Up);
        world.Run(.1f);
        ways[first](game);
        world.Run(.6f);
        ways[second](game);
        Assert.True(world.RunUntil(() => game.CharacterState is Running, 30));
        // The height at which he is running again. If he rises more than 1 above it in the next
        // two seconds without a swipe, some upward speed was left over.
        var end = run.Place.Y;
        Assert.False(world.RunUntil(() => run.Place.Y > end + 1, 2), "he leaps by himself");

        Assert.True(run.OnGround && !runner.IsJumping && !runner.IsFalling);
        // He was never swiped sideways, so he must be back in the middle lane even after a wall at
        // the right.
        Assert.Equal(0, run.Place.X, .01f);
        Assert.Equal(71.1f, CharacterCamera.Instance.Camera.FieldOfView, .1f);
        // The board was taken before both ways and has to be there still, shown and with its time
        // running.
        Assert.True(model.helmetRoot.Active && !Helmet.Instance.Paused, "the board is gone");
        Assert.True(model.meshBlobShadow.Active, "no shadow");
        Assert.False(model.meshFlypack.Active || runner.Node.GetBelow<CharacterRenderingEffects>()!.speedup.Active, "fire and wind go on");
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>Below a ceiling the camera keeps low.</summary>
    [Fact]
    public void BehindATunnelTheCameraFollowsAHighJumpAgain()
    {
        // The vault reaches from 50 to 150 along the track, so at 200 he has left it.
        using var run = new TestRun([TestRun.Box("vault", "Quorvel", new(0, 5, 100), new(60, 20, 100), Layers.Default, trigger: true)]);
        run.Game.Attachment.Add(SuperShoes.Instance);
        Assert.True(run.World.RunUntil(() => run.Runner.IsInsideQuorvel));
        Assert.True(run.World.RunUntil(() => run.Place.Z > 200));
        // Puts him at a height of 30 and makes that his last ground too. A camera that still kept
        // low would not rise above 45.
        run.Runner.Node.Position = run.Place with { Y = 30 };
        run.Runner.lastGroundedY = 30;
        run.World.Run(.5f);
        Assert.True(CharacterCamera.Instance.Node.Position.Y > 45);
    }

    [Fact]
    public void APausedRunIsFramedAnewForAWindowOfAnotherShape()
    {
        using var run = new TestRun();
        run.World.Run(1);
        run.Game.TriggerPause(true);
        var camera = CharacterCamera.Instance.Camera;
        var place = camera.Node.Position;
        var view = camera.FieldOfView;
        // No frame is run after this, so the change of size itself must move the camera: 13
        // further back and with a narrower view.
        Device.Resize(1600, 900);
        Assert.Equal(place.Z - 13, camera.Node.Position.Z, .1f);
        Assert.Equal(44, camera.FieldOfView, 1f);
        // An upright window must bring back the first framing, so the shift may not add up from
        // one change to the next.
        Device.Resize(540, 960);
        Assert.Equal(place.Z, camera.Node.Position.Z, .1f);
        Assert.Equal(view, camera.FieldOfView, .1f);
    }
}
