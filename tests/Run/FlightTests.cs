/*
 * Checks what carries the runner through the air: that he rises and lands smoothly, flies as long
 * as promised and finds coins and pickups on the way. The starts table gives each kind of flight a
 * name, under which the theories call it. A flight counts as over when the state of the character
 * is Running again or he is back on the ground. Heights, ways and times are measured from outside,
 * step by step, so changed flight values must be carried over into the test data.
 */
namespace Tests;

public sealed class FlightTests
{
    static readonly Dictionary<string, Action<Game>> starts = new()
    {
        ["flypack"] = static game => game.PickupFlypack(),
        ["head start"] = static game => game.Megaheadstart(),
        ["bound"] = static game => game.PickupBound(70, 400, 400, 0),
        ["spring"] = static game => game.PickupPogostick(willShowPickup: true),
        ["cart"] = static game => game.PickupMineBound(70, 400, 400, 0, true, 150, game.World.Add(new Node("End", at: new(0, 0, 400)))),
    };

    /// <param name="way">At least so far and at most a second more.</param>
    [Theory]
    [InlineData("flypack", 95, 1500)]
    [InlineData("head start", 95, 1900)]
    [InlineData("bound", 71, 400)]
    [InlineData("spring", 95, 800)]
    [InlineData("cart", 71, 350)]
    public void HeIsCarriedSmoothlyAndRunsOn(string start, float height, float way)
    {
        // The train reaches from z 130 to 270 and is 60 wide, so it blocks all three lanes and
        // cannot be passed by a swipe.
        using var run = new TestRun([TestRun.Box("train", "HitTrain", new(0, 13, 200), new(60, 26, 140))]);
        var world = run.World;
        var game = run.Game;
        // The flight begins in the worst state, stumbling and in the middle of a jump, and must
        // leave nothing of it behind.
        run.Runner.StartStumble();
        run.Swipe(SwipeDir.Up);
        world.Run(.3f);
        starts[start](game);
        run.Swipe(SwipeDir.Right);

        var camera = CharacterCamera.Instance.Node;
        var from = run.Place;
        var top = 0f;
        var last = run.Place;
        var view = camera.Position.Y;
        var lastRise = 0f;
        // The check below compares with the step before and wants more than 1 forward, so one step
        // must lie behind him first.
        world.Step();
        Assert.True(world.RunUntil(() =>
        {
            var step = run.Place - last;
            var rise = camera.Position.Y - view;
            Assert.True(Math.Abs(step.Y) < 6 && step.Z is > 1 and < 9, $"a jerk of {step} at {run.Place}");
            // What counts is the change of the rise: a steady 5 in each step passes, while 0
            // followed by 5 is a jump.
            Assert.True(Math.Abs(rise - lastRise) < 4, $"the camera jumps by {rise} at {run.Place}");
            last = run.Place;
            top = Math.Max(top, run.Place.Y);
            view = camera.Position.Y;
            lastRise = rise;
            return last.Z > from.Z + way && run.OnGround;
        }, 30));

        Assert.Equal(height, top, 1f);
        Assert.IsType<Running>(game.CharacterState);
        Assert.InRange(last.Z - from.Z, way, way + 700);
        Assert.False(game.isDead || run.Runner.IsStumbling);
        Assert.True(run.Runner.characterModel.meshBlobShadow.Active);
        // The swipe to the right, made just after the start, must have worked in flight or, in the
        // cart, been ignored.
        Assert.Equal(start == "cart" ? 0 : 20, run.Place.X, .01f); // only the cart is not steered up there
        run.Swipe(SwipeDir.Left);
        world.Run(.5f);
        Assert.Equal(start == "cart" ? -20 : 0, run.Place.X, .01f);
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>And on to the next piece on which he can land.</summary>
    [Theory]
    [InlineData("flypack", PropType.flypack)]
    [InlineData("head start", PropType.headstart2000)]
    public void HeFliesAsLongAsTheLastStepPromises(string start, PropType type)
    {
        using var run = new TestRun();
        var durations = Upgrades.upgrades[type].durations!;
        // Starts at 1 because the first duration holds without an upgrade: six durations would
        // need five upgrades to reach the last.
        for (var step = 1; step < durations.Length; step++)
            PlayerInfo.Instance.IncreasePowerupTier(type);
        var asked = new Asked(TaskType.Powerups);
        run.Game.Attachment.Add(Helmet.Instance);
        run.World.Run(.1f);
        starts[start](run.Game);
        run.World.Run(durations[^1] - .5f);
        // Half a second before the end he still flies. The distance leaves one second for getting
        // up to speed.
        Assert.True(run.Game.IsInFlypackMode && run.Place.Z > Upgrades.upgrades[type].speed * (durations[^1] - 1));
        Assert.Equal([start == "flypack" ? 1 : 0], asked.Progress); // the other he has not found on his way

        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 6));
        var board = GameStats.Instance.GetActivePowerups().Find(static powerup => powerup.type == PropType.helmet)!;
        // Only the flight was upgraded, so the board has its first duration. Nearly all of it must
        // be left: its time stands still while he flies.
        Assert.Equal(Upgrades.upgrades[PropType.helmet].durations![0], board.timeLeft, .2f);
    }

    [Fact]
    public void CoinsShowTheWholeWayOfAFlight()
    {
        using var run = new TestRun();
        var free = CoinPool.Instance.NumberOfFreeCoins;
        // The magnet draws coins from the other lanes, so each one reports his place as he passes,
        // wherever it hangs.
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.Game.PickupFlypack();
        // The first coin may be as far as 450 to 550 from the start. His place at the landing
        // closes the list, so that the end of the flight is checked for a gap, too.
        List<float> places = [run.Place.Z + 450];
        GameStats.Instance.OnCoinsChanged += () => places.Add(run.Place.Z);
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 30));
        places.Add(run.Place.Z);
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.InRange(pair.Second - pair.First, 0, 100));
        run.World.Run(1);
        // Coins he took and coins he missed must both be back in the pool, or it would run dry
        // after some flights.
        Assert.Equal(free, CoinPool.Instance.NumberOfFreeCoins);
    }

    [Fact]
    public void ThreeDifferentPickupsWaitWhereAHeadStartEnds()
    {
        using var run = new TestRun();
        run.Game.Megaheadstart();
        run.World.Run(1);
        var pickups = Flypack.Instance.HeadstartPickups;
        // Single throws unless exactly one child is active, so this also proves that no pickup
        // shows two things or none.
        var shown = pickups.Select(static pickup => pickup.Children.Single(static child => child.Active).Name);
        Assert.Equal(3, shown.Distinct().Count());
        Assert.Equal([-20, 0, 20], pickups.Select(static pickup => pickup.Position.X));

        Assert.True(
            run.World.RunUntil(() => IsHolding(PropType.supershoes, PropType.coinmagnet, PropType.doubleMultiplier), 20),
            "he flies through one of them");
        run.World.Run(2);
        Assert.InRange(run.Game.currentSpeed, 122, 130); // farther on the speed curve
    }

    static bool IsHolding(params PropType[] types) =>
        GameStats.Instance.GetActivePowerups().Exists(powerup => types.Contains(powerup.type));

    [Fact]
    public void LinesRushPastInAHeadStart()
    {
        using var run = new TestRun();
        run.Game.Megaheadstart();
        run.World.Run(1);
        var lines = CharacterCamera.Instance.Node.Find("SpeedStripes/Moving/Lines")!;
        var before = lines.LocalPosition;
        run.World.Step();
        Assert.True(lines.ActiveInTree && lines.LocalPosition != before);

        // downhill in the cart, too, until he crashes
        Assert.True(run.World.RunUntil(() => !run.Game.IsInFlypackMode, 30));
        // Called directly, without a cart, since only the stripes matter here.
        SpeedStripes.Instance.MineStartSpeedUp();
        Assert.True(lines.ActiveInTree);
        run.Game.WillDie();
        Assert.False(lines.ActiveInTree);
    }

    [Fact]
    public void ASwipeDownEndsASpringJump()
    {
        using var run = new TestRun();
        run.Game.PickupPogostick(willShowPickup: true);
        run.World.Run(3);
        Assert.Single(SpringJump.Instance.mysteryBoxPrefab.Children, static pickup => pickup.ActiveInTree); // waits where he would land
        run.Swipe(SwipeDir.Down);
        // No step lies between the swipe and this, so the state must change at once; only the fall
        // takes time.
        Assert.IsType<Running>(run.Game.CharacterState);
        run.World.Run(.8f);
        Assert.True(run.OnGround && !SpringJump.Instance.isActive);
        Assert.Empty(run.World.Log.Errors);
    }
}
