/*
 * Drives the runner through special ways of moving: speed strips, walls, spring and bound jumps
 * and the cart in the mine. Each test builds its own TestRun, brings him into the state by a
 * trigger, by Pass or by ChangeState, and then checks things such as place, speed, sound, score or
 * light. The steps within a test build on one another, since time passes only when the test lets
 * the world go on. The scene of the mine has to be added before Pass can lead there.
 */
using Gallery;

namespace Tests;

/// <summary>Ways to move that the track offers.</summary>
public sealed class SpecialWayTests
{
    [Fact]
    public void ArrowsMakeHimFasterButKeepHimOnTheGround()
    {
        using var run = new TestRun([TestRun.Box("strip", "Speedup", new(0, 2, 200), new(17, 10, 200), Layers.Default, trigger: true)]);
        Assert.True(run.World.RunUntil(() => SpeedUp.Instance.isActive));
        var from = run.Place.Z;
        run.Swipe(SwipeDir.Up);
        run.World.Run(.5f);
        Assert.Equal(0, run.Place.Y, .1f);
        // At 110 he would come about 55 far in half a second, so this range asks for roughly twice
        // the speed.
        Assert.InRange(run.Place.Z - from, 105, 125);

        run.Swipe(SwipeDir.Left);
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 5));
        run.World.Run(.1f);
        Assert.Equal(-20, run.Place.X, .01f);
        Assert.True(run.OnGround);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <param name="leap">The swipe that leads off the wall, if he does not run to its end.</param>
    [Theory]
    [InlineData("", 20)]
    [InlineData("Up", 20)]
    [InlineData("Down", 20)]
    [InlineData("Left", 0)]
    [InlineData("Right", 20)]
    public void OnAWallHeRunsToItsEndOrLeapsOff(string leap, float x)
    {
        // The wall node stands at z 150 and the box reaches from there to 550, which is where a
        // run along it ends.
        var box = new BoxCollider { Size = new(17, 20, 400), Center = new(0, 10, 200), Trigger = true };
        var wall = new Node("Wall", at: new(20, 0, 150))
        {
            new TrackObject(), box, new Wall { swipeDir = SwipeDir.Right, trackIndex = 2, height = 18 }
        };
        using var run = new TestRun([wall]);
        wall.Get<TrackObject>()!.Activate();
        // The first swipe brings him to the right lane; the second, beside the wall, takes him up.
        run.Swipe(SwipeDir.Right);
        Assert.True(run.World.RunUntil(() => run.Place.Z > 200));
        run.Swipe(SwipeDir.Right);
        run.World.Run(1);
        Assert.Equal(27.2f, run.Place.X, .01f);
        Assert.Equal(18, run.Place.Y, .2f);

        if (leap.Length > 0)
            run.Swipe(Enum.Parse<SwipeDir>(leap));
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running));
        // Without a swipe, or with one towards the wall, he stays on it up to its end at 550; the
        // others must bring him down earlier.
        Assert.Equal(leap is "" or "Right", run.Place.Z >= 550);
        run.World.Run(1.5f);
        Assert.Equal(x, run.Place.X, .01f);
        Assert.True(run.OnGround && !run.Runner.IsStumbling);
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData(nameof(WallWalking))]
    [InlineData(nameof(SpringJump))]
    [InlineData(nameof(BoundJump))]
    public void WhoComesOnAFastBoardStaysAsFast(string way)
    {
        using var run = new TestRun();
        var world = run.World;
        var game = run.Game;
        PlayerInfo.Instance.currentHelmet = Helmets.helmData.First(static board => board.Value.speed).Key;
        game.Attachment.Add(Helmet.Instance);
        world.Run(.5f);
        Assert.InRange(game.currentSpeed, 150, 220); // it does not jerk him forward
        world.Run(1);
        // The end lies 900 ahead, beyond the stretch that is measured.
        WallWalking.Instance.SetData(SwipeDir.Right, 18, run.Place.Z + 900);
        game.ChangeState(world.Root.AllBelow<CharacterState>().Single(state => state.GetType().Name == way));
        world.Run(.5f);
        var from = run.Place.Z;
        world.Run(1);
        Assert.Equal(game.superSpeed, run.Place.Z - from, 5f);
        // False means that the time ran out without his falling below -1.
        Assert.False(world.RunUntil(() => run.Place.Y < -1, 10), "he sinks into the street");
    }

    [Fact]
    public void APortalLeadsIntoTheMineAndItsExitOutAgain()
    {
        using var run = new TestRun();
        var world = run.World;
        var game = run.Game;
        var ride = MineCar.Instance;
        world.Catalog.Make("Scenes/Mine", world.Root);
        var asked = new Asked(TaskType.EnterPortalAmount);
        var score = run.Score;
        var loops = run.Loops;

        // He goes in while in the air, so the check of his height shows that he is brought down to
        // the ground.
        run.Swipe(SwipeDir.Up);
        Pass(3);
        Assert.True(world.RunUntil(() => ride.isActive, 2));
        Assert.Equal(0, run.Place.Y, .1f);
        Assert.Equal("Mine", TrackController.Instance.currentTrack!.cityName);
        Assert.Equal([1], asked.Progress);
        // Right after the portal a swipe does nothing; 1.5 seconds later the same swipe takes him
        // to the left lane.
        run.Swipe(SwipeDir.Left);
        Assert.Equal(0, run.Place.X);
        world.Run(1.5f);
        Assert.Empty(run.Loops.Intersect(loops));
        Assert.InRange(run.Score - score, 20, 40); // the ride counts, not the way that the portal has saved him
        run.Swipe(SwipeDir.Left);
        world.Run(.4f);
        Assert.Equal(-20, run.Place.X, .01f);

        // who goes on after a crash sits in his cart and can steer at once
        game.WillDie();
        world.Run(2);
        run.Continue();
        world.Step();
        Assert.Equal(run.Place.Z, run.Runner.characterModel.mineCar.Position.Z, 1f);
        run.Swipe(SwipeDir.Right);
        world.Run(.4f);
        Assert.Equal((true, 0), (ride.isActive, MathF.Round(run.Place.X)));

        // the city is laid behind the exit, while he is still on his way there
        var exit = Journey.Lay(world, "way out");
        // His place is held both in the node and in z, so both are moved; lane and height stay as
        // they are.
        run.Runner.Node.Position = run.Place with { Z = exit };
        run.Runner.z = exit;
        Assert.True(world.RunUntil(static () => TrackController.Instance.currentTrack!.cityName == "Street"));
        Assert.InRange(run.Place.Z - exit, 0, 20);
        // The street is the current track soon after the exit, but he stays in the cart for 740
        // units and gets out within the next half second.
        Assert.True(world.RunUntil(() => run.Place.Z > exit + 740));
        Assert.True(ride.isActive && game.CharacterState == ride);
        world.Run(.5f);
        Assert.False(ride.isActive || run.Runner.characterModel.mineCar.Active);
        Assert.IsType<Running>(game.CharacterState);
        Assert.Equal(loops, run.Loops);
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>His magnet and the double score end there in their time, and his board can be had again outside.</summary>
    [Fact]
    public void TheCartTakesNothingForEver()
    {
        using var run = new TestRun();
        _ = new Asked(); // no new level on his way
        var times = run.Multiplier;
        // Boards are put in stock because the double tap at the end needs one.
        PlayerInfo.Instance.IncreaseUpgradeAmount(PropType.helmet, 2);
        foreach (var thing in (ICharacterAttachment[])[CoinMagnet.Instance, DoubleScoreMultiplier.Instance, Helmet.Instance])
            run.Game.Attachment.Add(thing);
        run.World.Run(1);
        run.Game.ChangeState(MineCar.Instance);
        run.World.Run(1);
        Assert.Equal((true, 2 * times, false), (CoinMagnet.Instance.IsActive, run.Multiplier, Helmet.Instance.IsActive));
        Assert.True(run.World.RunUntil(() => !CoinMagnet.Instance.IsActive && run.Multiplier == times, 30));

        MineCar.Instance.EndMineCar(true);
        run.Game.ChangeState(Running.Instance);
        // Given straight to the state, without touches, so no time passes between its start and
        // the tap.
        Running.Instance.HandleDoubleTap();
        run.World.Run(.1f);
        Assert.True(Helmet.Instance.IsActive);
    }

    /// <summary>Out of the mine it grows light on the way. Who does not get so far must not meet that in his next run.</summary>
    [Fact]
    public void TheNextRunIsBrightAndOnFoot()
    {
        using var run = new TestRun();
        var world = run.World;
        var game = run.Game;
        world.Catalog.Make("Scenes/Mine", world.Root);
        Pass(3);
        world.Run(2);
        var exit = TrackController.Instance.currentTrack!.changeCity!.Node;
        // The exit is drawn near, so that the light already changes while he is still almost 250
        // before it.
        exit.Position = exit.Position with { Z = run.Place.Z + 250 };
        Pass(0);
        world.Run(.1f);
        Assert.NotEqual(Vector4.One, (Vector4)world.Globals["_SkyGradientTopColor"]);
        // The run is broken off while the light is changing, so full light a second later has to
        // come from the menu and not from the end of the way.
        game.StartTopMenu();
        world.Run(1);
        Assert.Equal(Vector4.One, (Vector4)world.Globals["_SkyGradientTopColor"]);
        game.StartGame();

        // StartGame is called directly, so the intro has to be waited for here.
        Assert.True(world.RunUntil(() => game.IsIntroEnd && run.Place.Z > exit.Position.Z - 300));
        Assert.Equal(Vector4.One, (Vector4)world.Globals["_SkyGradientTopColor"]);
        Assert.False(MineCar.Instance.isActive || run.Runner.characterModel.mineCar.Active);
    }

    /// <summary>
    /// Sets the city and the next track before the transition starts, so that both agree. 3 is the
    /// mine, which the portal test confirms by its name; 0 starts the way out of it.
    /// </summary>
    static void Pass(int city)
    {
        Game.Instance.SetCurrentCityType(city);
        TrackController.Instance.nextTrackOrder = city;
        Game.Instance.PickupTransition();
    }
}
