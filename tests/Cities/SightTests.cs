/*
 * Lays a chosen piece of street before a runner and checks what becomes of him, of the light and
 * of the coins there. A test makes its own world and begins a run through Journey before it takes
 * hold of the runner, since the game is reached through static instances. Journey.Lay then gives
 * the place where the piece begins, and later limits are counted from it along Z while the world
 * is stepped.
 */
using Gallery;

namespace Tests;

public sealed class SightTests
{
    [Theory]
    [InlineData("Paris", "tunnel", nameof(Running))]
    [InlineData("Paris", "wall run", nameof(WallWalking))]
    [InlineData("Paris", "tram crossing", nameof(Running))]
    [InlineData("Paris", "platform", nameof(Running))]
    [InlineData("Paris", "sewer", nameof(Running))]
    [InlineData("NewYork", "stairs", nameof(Running))]
    [InlineData("NewYork", "speed strips", nameof(SpeedUp))]
    [InlineData("NewYork", "one way", nameof(Running))]
    [InlineData("Candy", "trampoline", nameof(SpringJump))]
    [InlineData("Candy", "bound", nameof(BoundJump))]
    [InlineData("Candy", "coin bags", nameof(Running))]
    public void EachSightWorksAtTheLowestAndTheHighestSpeed(string city, string piece, string state)
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, city);
        var runner = Character.Instance;
        var cost = new StageCost(world);
        // Both speeds are tried in one run, so the second begins where the first has ended.
        foreach (var later in new[] { 0, 200 })
        {
            Game.Instance.ChangeCurrentSpeed(later);
            var states = new HashSet<string>();
            // If he flew and missed the wanted state, the piece is laid once more. Flypack is
            // taken out of the set as it is asked for, so a further round needs a further flight;
            // without one the loop ends and the assertion below tells what he did instead.
            do
            {
                var end = Journey.Lay(world, piece) + 1500;
                // A crash must end the loop too: a runner who no longer moves would never reach
                // the end.
                while (runner.z < end && robot.Crashes == 0)
                {
                    world.Step();
                    states.Add(Game.Instance.CharacterState!.GetType().Name);
                    // States are noted in each frame, as a short one could slip through, but the
                    // picture is measured only in every eighth.
                    if (world.Clock.Frame % 8 > 0)
                        continue;
                    cost.Look();
                    Assert.True(cost.IsFair, cost.Tell());
                }
            } while (states.Remove(nameof(Flypack)) && !states.Contains(state)); // he may have flown over it
            Assert.True(states.Contains(state) && robot.Mishaps.Count == 0, string.Join('\n', [.. states, .. robot.Mishaps]));
        }
        Assert.Empty(world.Log.Errors);
    }

    /// <summary>From its stairs down, from the bottom, and from the stairs up.</summary>
    /// <param name="way">How far he is on the piece as the flight begins.</param>
    /// <param name="breaks">The ceiling bursts, if he has not left it behind by then.</param>
    [Theory]
    [InlineData(120, true)]
    [InlineData(240, true)]
    [InlineData(420, true)]
    [InlineData(520, false)]
    public void AFlightOutOfTheSewerLeadsIntoTheDaylight(float way, bool breaks)
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Paris");
        var runner = Character.Instance;
        var bricks = Flypack.Instance.ceilingBrickExpolsion;
        var start = Journey.Lay(world, "sewer");
        Assert.True(world.RunUntil(() => runner.z > start + way, 60));
        Game.Instance.StartFlypack();
        // Gathered over all hundred frames, because the burst may be over by the last. For the row
        // without a burst it means that none of them may show one.
        var hasBurst = false;
        for (var frame = 0; frame < 100; frame++)
        {
            world.Step();
            hasBurst |= bricks.IsPlaying;
        }
        Assert.Equal((breaks, 1f), (hasBurst, InitAssets.Instance.SkyFogRate));
        Assert.True(CharacterCamera.Instance.Node.Find("Silhouette/Paris")!.Active);
        world.Run(3);
        // The rate has to stay at 1, not just pass through it at the end of the hundred frames.
        Assert.Equal(1, InitAssets.Instance.SkyFogRate);
    }

    [Fact]
    public void WhoRunsAgainstAGrateGoesOnBehindIt()
    {
        using var world = new World(Contents.Catalog);
        var robot = Journey.Begin(world, "Paris");
        var runner = Character.Instance;
        var grate = Journey.Lay(world, "sewer") + 300;
        Assert.True(world.RunUntil(() => runner.z > grate - 90, 60));
        // The robot would steer around the grate, so it is switched off shortly before and the
        // lanes are changed by hand.
        robot.Enabled = false;
        // it may be on either side
        var wall = world.Root.AllBelow<Collider>().First(thing => thing.Node.Name == "HitB1Wall" && thing.Node.Position.Z == grate);
        // The sign of X is -1, 0 or 1 and the lanes count from 0, so a grate on the negative side
        // stands in lane 0, and one on the positive side in lane 2.
        var lane = 1 + MathF.Sign(wall.Node.Position.X);
        // One lane at a time: a change takes .2 seconds and the world runs .25 before the target
        // is compared again. From lane 0 to lane 2 that makes two rounds.
        for (; runner.TrackIndexTarget != lane; world.Run(.25f))
            runner.ChangeTrack(lane > runner.TrackIndexTarget ? 1 : -1, .2f);
        Assert.True(world.RunUntil(static () => Game.Instance.isDead, 2));
        Assert.Equal(Character.CriticalHitType.HitB1Wall, Game.Instance.HitType);
        Revive.Instance.SendRevive();
        Assert.True(world.RunUntil(static () => !Game.Instance.isDead, 1));
        // Whichever side the grate was on, he comes back at X 0, 12 behind it and still down at
        // -20, with less than 4 of tolerance.
        Assert.Equal(new(0, -20, grate + 12), runner.Node.Position, (one, other) => Vector3.Distance(one, other) < 4);
        world.Run(.5f);
        // In daylight the rate is 1, so a low one shows that he is still treated as being below.
        Assert.True(runner.characterController.Grounded && InitAssets.Instance.SkyFogRate < .3f);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void ItGrowsLightSlowlyAtTheEndOfTheMine()
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world);
        Journey.Enter(world, 3);
        var exit = Journey.Lay(world, "way out");
        var first = Brightness();
        var last = Brightness();
        while (Character.Instance.z < exit + 800)
        {
            world.Step();
            var now = Brightness();
            // No frame may differ from the last by more than .08. The rise of more than 2 asked
            // for below therefore has to spread over more than 25 frames and cannot be a jump.
            Assert.Equal(last, now, .08f);
            last = now;
        }
        Assert.True(last > first + 2 && !MineCar.Instance.isActive, $"{first} has become {last}");

        // The product with One adds up the three channels, so one number stands for the horizon,
        // the sun and the ground together.
        float Brightness() => Vector3.Dot(world.Light.Horizon + world.Light.SunColor + world.Light.GroundLight, Vector3.One);
    }

    [Theory]
    [InlineData("bound")]
    [InlineData("trampoline")]
    public void WhoFollowsTheCoinsThroughTheAirComesToAChest(string piece)
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Candy");
        // Up to twelve pieces are tried and the first chest ends the search, so a single miss does
        // not fail the test.
        for (var i = 0; i < 12 && GameStats.Instance.superChestPickups == 0; i++)
        {
            var end = Journey.Lay(world, piece) + 1300;
            Assert.True(world.RunUntil(() => Character.Instance.z > end, 60));
        }
        Assert.NotEqual(0, GameStats.Instance.superChestPickups);
    }

    [Fact]
    public void OnlyWhoTakesTheTrampolineFindsCoinsUpThere()
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Candy");
        var start = Journey.Lay(world, "trampoline");
        Assert.True(world.RunUntil(() => Character.Instance.z > start));
        // He is at the trampoline but has not jumped yet. The coins may show only once the jump is
        // active, or those who run past below would see them.
        Assert.Empty(HighUp());
        Assert.True(world.RunUntil(static () => SpringJump.Instance.isActive));
        Assert.Equal(21, HighUp().Count);
        // Coins from the street before are already counted, so only the difference tells what he
        // caught in the air.
        var coins = GameStats.Instance.coins;
        Assert.True(world.RunUntil(static () => !SpringJump.Instance.isActive));
        Assert.InRange(GameStats.Instance.coins - coins, 7, 21);

        // The renderer has to be asked as well, since a coin may hang in the tree without being
        // seen.
        List<Coin> HighUp() => world.Root.AllBelow<Coin>().FindAll(static coin => coin.Node.Position.Y > 90 && coin.meshRenderer!.Enabled);
    }

    [Fact]
    public void CoinsLieWhereObstaclesWereClearedAway()
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Paris");
        var bars = Journey.Lay(world, "big hop") + 90;
        Game.Instance.Attachment.Add(Helmet.Instance);
        Assert.True(world.RunUntil(() => Character.Instance.z > bars - 150));
        Assert.Equal((3, 0), Seen());
        // The hit is reported by hand while he is still well short of the bars, so what changes
        // lies ahead of him and not where he stands.
        Character.Instance.NotifyOnCriticalHit(Character.CriticalHitType.Barrier);
        world.Run(.1f);
        // The three bars have given way to three coins on the same stretch.
        Assert.Equal((0, 3), Seen());
        Assert.Empty(world.Log.Errors);

        (int Bars, int Coins) Seen() =>
            (world.Root.AllBelow<FlagObject>().Count(thing => IsThere(thing.Node)),
                world.Root.AllBelow<Coin>().Count(coin => IsThere(coin.Node)));

        // Only what lies at street level within 40 of the first bar counts, the far end excluded;
        // coins higher up or further on would spoil the numbers.
        bool IsThere(Node thing) => thing.Position is { Y: > -1 and < 1 } at && at.Z >= bars && at.Z < bars + 40;
    }

    /// <summary>The second flight is laid behind the first, which he has not left yet.</summary>
    [Fact]
    public void AHeadStartInFlightLeavesTheStreetBelow()
    {
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Paris");
        var runner = Character.Instance;
        Game.Instance.StartFlypack();
        world.Run(3);
        Game.Instance.Megaheadstart();
        // The floor is looked for after every step until he has left the flight, so a gap between
        // the streets of the two flights would be found wherever it is.
        while (Game.Instance.IsInFlypackMode)
        {
            world.Step();
            Assert.True(world.Physics.RayCast(runner.Node.Position, -Vector3.UnitY, 200, out _, runner.Node), $"{runner.z}");
        }
        Assert.Empty(world.Log.Errors);
    }
}
