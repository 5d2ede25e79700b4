/*
 * Checks things that move along a lane, trains and animals, whose place is reckoned from the
 * runner's. The anchor stands at the spot where both shall meet, and the mover shifts the Body
 * below it, so the local Z of Body is the way still to go. Activating the TrackObject starts a
 * mover, and deactivating it puts the body back. The tests run the world to a place and compare
 * that local Z with the distance left.
 */
namespace Tests;

public sealed class MovingTests
{
    /// <summary>A mover of a lane that meets the runner at some place of the street.</summary>
    static (Node Anchor, Node Body) Thing(MovingO mover, float z, float wait = 0)
    {
        // The local Z from which the body starts, for a mover that waits there.
        var body = new Node("Body", at: new(0, 0, wait));
        var box = new BoxCollider { Size = new(17, 28, 100), Center = new(0, 14, 50) };
        // At X 20 the anchor is in the right lane, so the runner in the middle passes without a
        // crash.
        return (new("Thing", at: new(20, 0, z)) { new TrackObject(), mover, box, body }, body);
    }

    static void Lay(Node thing) => thing.Get<TrackObject>()!.Activate();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ATrainMeetsTheRunnerAtItsPlace(float speed)
    {
        var (anchor, body) = Thing(new MovingTrain { speed = speed }, 400);
        using var run = new TestRun([anchor]);
        Lay(anchor);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 300));

        // With speed 2 and the runner at 300 the train is still 200 away, and it reaches 0 as he
        // reaches 400.
        Assert.Equal((400 - run.Place.Z) * speed, body.LocalPosition.Z, .1f);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 400));
        // Wider downwards, because the train has moved on in the frame in which he passes 400.
        Assert.InRange(body.Position.Z, 390, 402);

        // who runs on passes the end of the train where the solid box ends
        var end = anchor.Get<BoxCollider>()!.Bounds.Max.Z;
        Assert.True(run.World.RunUntil(() => run.Place.Z > end));
        // The train is 100 long and goes on towards him: at speed 1 they pass its end near 450, at
        // speed 2 near 433, and there the box must end too.
        Assert.Equal(body.Position.Z + 100, run.Place.Z, 8f);
        Assert.Empty(run.World.Log.Errors);
    }

    [Fact]
    public void AStoppingTrainHaltsInFrontOfTheRunner()
    {
        var (anchor, body) = Thing(new MovingTrain { willStop = true, distanceWhenStop = 100 }, 900);
        using var run = new TestRun([anchor]);
        Lay(anchor);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 550));
        // It will stand when he is 100 before the anchor, at 800. At 550 that leaves 250, and it
        // comes half as fast as he does: 125.
        Assert.Equal(250 * .5f, body.LocalPosition.Z, 3f);

        Assert.True(run.World.RunUntil(() => run.Place.Z > 802));
        Assert.Equal(0, body.LocalPosition.Z, .1f);
        // He runs on for half a second, and the train must not start again or roll past its place.
        run.World.Run(.5f);
        Assert.Equal(0, body.LocalPosition.Z, .1f);
    }

    /// <summary>
    /// Makes new movers whenever it is read, so a row does not get one that another test has used.
    /// </summary>
    public static TheoryData<MovingO, string> Voices => new()
    {
        { new MovingTrain(), "train_horn" },
        { new MovingTrain { willStop = true, distanceWhenStop = 100 }, "train_bell" },
        { new MovingOCrocodile(), "crocodile_snap" },
    };

    /// <summary>It warns whom it will meet, and nobody else.</summary>
    [Theory]
    [MemberData(nameof(Voices), DisableDiscoveryEnumeration = true)]
    public void OnlyWhatIsStillToComeIsHeard(MovingO mover, string sound)
    {
        var (anchor, _) = Thing(mover, 300);
        // Moves it from the right lane into the runner's own, and makes it stand at 300 within the
        // piece.
        anchor.LocalPosition = new(0, 0, 300);
        var piece = new TrackPiece();
        anchor.Add(new FlagObject());
        using var run = new TestRun([new Node("Piece") { piece, anchor }]);
        // Lays the thing anew, so that one mover can be asked three times, and listens for 2.4
        // seconds.
        bool IsHeard()
        {
            Lay(anchor);
            return run.World.RunUntil(() => AudioPlayer.Instance.IsPlaying(sound), 2.4f);
        }

        // Hidden obstacles must keep still even when they are laid, and be heard again after they
        // are restored.
        piece.DeactivateObstacles(1000);
        Assert.False(IsHeard());
        piece.RestoreHiddenObstacles();
        // Taken from his place at this moment, as he has run on while the test listened: 50 behind
        // is silent, 200 ahead is heard.
        anchor.Position = run.Place - new Vector3(0, 0, 50);
        Assert.False(IsHeard());
        anchor.Position = run.Place + new Vector3(0, 0, 200);
        Assert.True(IsHeard());
    }

    [Fact]
    public void WhatIsNearStopsWhenTheRunnerDies()
    {
        var (near, nearBody) = Thing(new MovingTrain(), 150);
        var (far, farBody) = Thing(new MovingTrain(), 350);
        using var run = new TestRun([near, far]);
        Lay(near);
        Lay(far);
        // One frame first, so that both movers have taken their places before they are compared.
        run.World.Step();
        MovingO.ActivateAutoPilot();
        var stopped = nearBody.LocalPosition;
        var moving = farBody.LocalPosition;
        run.World.Run(.2f);

        Assert.Equal(stopped, nearBody.LocalPosition);
        // The far train must go on, so the call may not simply stop whatever moves.
        Assert.True(farBody.LocalPosition.Z < moving.Z - 10);
    }

    [Fact]
    public void AnAnimalWaitsUntilTheRunnerIsAsFarFromThePlace()
    {
        var (anchor, body) = Thing(new MovingAnimal(), 400, wait: 120);
        using var run = new TestRun([anchor]);
        Lay(anchor);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 270));
        // At 270 he is still 130 from the anchor, more than the 120 at which the animal stands, so
        // it has not stirred.
        Assert.Equal(120, body.LocalPosition.Z);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 340));
        // From 280 on it keeps the same distance from the place as he does: at 340 both have 60 to
        // go.
        Assert.Equal(400 - run.Place.Z, body.LocalPosition.Z, .1f);

        anchor.Get<TrackObject>()!.Deactivate();
        // Back at its waiting place, ready for the next time the piece is laid.
        Assert.Equal(120, body.LocalPosition.Z);
    }
}
