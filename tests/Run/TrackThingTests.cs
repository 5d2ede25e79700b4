/*
 * Lets the runner meet things that answer to him: stairs that change the light, a trigger placed
 * by speed, a can that is kicked and a board that carries him. Each test builds its thing from
 * plain nodes and compares what happens with values worked out from the layout. Two tests share
 * Stairs, and Sky reads the light from the current world, so it needs a run.
 */
using static Tests.TestRun;

namespace Tests;

/// <summary>What reacts to the runner as he comes by.</summary>
public sealed class TrackThingTests
{
    static float Sky => World.Current.Globals["_SkyGradientTopColor"];

    /// <summary>
    /// The trigger spans z 100 to 250, exactly from start to end, and the rise is the height of the
    /// end above the start; a negative one leads down.
    /// </summary>
    static Node Stairs(Tunnel.TunnelType type, float rise)
    {
        var start = new Node("Start", at: new(0, 0, 100));
        var end = new Node("End", at: new(0, rise, 250));
        var dark = new Node("Dark", at: new(0, 0, 150));
        return new("Stairs")
        {
            new BoxCollider { Size = new(60, 60, 150), Center = new(0, 10, 175), Trigger = true },
            new Tunnel { type = type, start = start, end = end, fadeInOut = dark },
            start,
            dark,
            end,
        };
    }

    [Fact]
    public void OnTheWayUpItGrowsBrightAndTheRunnerKnowsTheSlope()
    {
        using var run = new TestRun([Stairs(Tunnel.TunnelType.Upstair, 30)]);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 120));
        Assert.True(run.Runner.isStairing);
        // 30 up over 150 units is .2 per unit, so 100 units farther on the stairs are 20 higher.
        Assert.Equal(20, Running.Instance.GetStairYAtZ(run.Place.Z + 100) - Running.Instance.GetStairYAtZ(run.Place.Z), .01f);

        Assert.True(run.World.RunUntil(() => run.Place.Z > 200));
        // 200 lies halfway between the dark node at 150 and the end at 250.
        Assert.Equal(.75f, Sky, .02f);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 265));
        Assert.Equal(1, Sky);
        Assert.False(run.Runner.isStairing);
        Assert.Empty(run.World.Log.Errors);
    }

    [Fact]
    public void ANewRunBeginsInFullLight()
    {
        using var run = new TestRun([Stairs(Tunnel.TunnelType.Downstair, -30)]);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 130));
        Assert.InRange(Sky, .5f, .95f);
        run.Game.StartTopMenu();
        run.World.Step();
        run.Game.StartGame();
        run.World.Run(1);
        Assert.Equal(1, Sky);
    }

    [Fact]
    public void ATriggerLiesAsFarAheadAsItsTimeNeeds()
    {
        var relay = new OnTriggerObject();
        var player = new ClipPlayer { { "idle", new Clip(1, Wrap.Loop) }, { "fall", new Clip(1) } };
        var thing = new Node("Thing", at: new(0, 0, 400))
        {
            new TrackObject(),
            new TriggerOAnimation { onTrigger = relay, anim = player, idleClip = "idle", triggerClip = "fall", interval = .5f },
            player,
            new Node("Trigger") { relay, new BoxCollider { Size = new(60, 60, 2), Trigger = true } },
        };
        using var run = new TestRun([thing], speed: 200);
        run.World.Step();
        thing.Get<TrackObject>()!.Activate();
        run.World.Run(.5f);
        Assert.True(player.IsPlaying("idle") && !player.IsPlaying("fall"));

        Assert.True(run.World.RunUntil(() => player.IsPlaying("fall")));
        // At 200 a second, half a second is 100 units, so the clip starts near z 300; the
        // tolerance leaves room for the depth of the box and a few frames.
        Assert.Equal(400 - .5f * run.Game.currentSpeed, run.Place.Z, 8f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5000)]
    public void AKickedThingFliesAheadWhereverItStood(float far)
    {
        using var run = new TestRun();
        var can = Box("can", "", new(20, 0, far), Vector3.One, trigger: true);
        can.Add(new TrackObject());
        can.Add(new KickedInFly());
        run.World.Add(can);
        can.Get<KickedInFly>()!.BeTouched();
        run.World.Run(.8f);
        // Measured from where the can stood: with 5000 it has to be near 5500, so the flight
        // cannot start from a fixed place.
        Assert.Equal(far + 500, can.Position.Z, 15f);
        Assert.Equal(150, can.Position.Y, 10f);

        can.Get<TrackObject>()!.Activate();
        Assert.Equal(new Vector3(20, 0, far), can.Position);
        // The flight must be over as well, or the can would drift off again after being put back.
        run.World.Run(1);
        Assert.Equal(new Vector3(20, 0, far), can.Position);
    }

    [Fact]
    public void AWaterBoardCarriesTheRunnerToItsEnd()
    {
        var board = new Node("Board", at: new(0, 0, 20));
        var ride = new Node("Ride", layer: Layers.Obstacle)
        {
            new TrackObject(),
            new BoxCollider { Size = new(17, 20, 40), Trigger = true },
            new WaterBoard { target = board, MoveZ = 200 },
            board,
        };
        using var run = new TestRun([new Node("Place", at: new(20, 0, 100)) { ride }]);
        var calls = new List<int>();
        // Getting off is noted with a negative lane, so one list keeps both kinds and their order.
        WaterBoard.GetOnWaterBoard += lane => calls.Add(lane);
        WaterBoard.GetOffWaterBoard += lane => calls.Add(-lane);
        ride.Get<TrackObject>()!.Activate();
        var start = board.Position.Z;
        run.Swipe(SwipeDir.Right);
        Assert.True(run.World.RunUntil(() => calls.Count > 0));
        run.World.Step();
        // Taken one step after he got on; from then on the gap may not change, so the board has to
        // move as fast as he does.
        var ahead = board.Position.Z - run.Place.Z;
        run.World.Run(.5f);

        Assert.Equal(2, calls[0]);
        Assert.Equal(ahead, board.Position.Z - run.Place.Z, .01f);
        Assert.True(run.World.RunUntil(() => run.Place.Z > start + 250));
        Assert.Equal(start + 200, board.Position.Z, 4f);
        // Getting off may be reported any number of times here, but he must not get on again.
        Assert.All(calls.Skip(1), lane => Assert.Equal(-2, lane));
        Assert.Empty(run.World.Log.Errors);
    }
}
