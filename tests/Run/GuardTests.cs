/*
 * Checks how the guard behind the runner comes near, falls back, jumps and catches. The first test
 * builds the world by hand and begins on the stage, while the others take a TestRun with the
 * runner already on his way. They push the runner by swipes and stumbles, let the clock run and
 * then read Boss.Instance, which is fetched after the world has been built. Distances are taken
 * along Z, the way he runs.
 */
namespace Tests;

public sealed class GuardTests
{
    /// <summary>
    /// The first string is the move that must have been played last for this set to fit; the
    /// catching test expects the clip "caught" with the numbers 2 and 1 from it.
    /// </summary>
    static readonly Boss.CatchAnimationSet tumble = new("roll", "caught", "catch", 50, 1);

    /// <summary>
    /// Positive while the guard is behind, since the runner goes towards greater Z.
    /// </summary>
    static float Distance(TestRun run) => run.Place.Z - Boss.Instance.Node.Position.Z;

    [Fact]
    public void HeFollowsFromTheStageOntoTheStreetAndLosesTheRunner()
    {
        using var world = new World(Contents.Catalog);
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        world.Catalog.Make("Scenes/Merge", world.Root);
        world.Catalog.Make("Scenes/Paris", world.Root);
        world.Run(3);
        // Set before the game starts, so that the lesson counts as done; it is the step a learner
        // reaches at the end of the tutorial track.
        PlayerInfo.Instance.tutorialStep = TutorialStep.EndTutorial;
        Game.Instance.StartGame();
        world.Run(.1f);
        var guard = Boss.Instance;
        var runner = Character.Instance;
        var legs = runner.characterModel.characterAnimation["run"];
        var fastest = 0f;
        // The last clause runs after the body, so before holds the guard's place at the end of the
        // previous frame and the checks see the way of one frame.
        for (var before = guard.Node.Position.Z; runner.Node.Position.Z < 60; before = guard.Node.Position.Z)
        {
            world.Step();
            fastest = Math.Max(fastest, legs.Speed);
            Assert.True(guard.isShowing);
            Assert.InRange(runner.Node.Position.Z - guard.Node.Position.Z, 6, 55);
            // At most 4 units in a frame and none backwards: he has to run there and may not leap
            // to his place.
            Assert.InRange(guard.Node.Position.Z - before, 0, 4);
        }
        // The legs must have gone faster than 1.4 while he caught up with his speed, and be back
        // at 1 once the runner is past 60.
        Assert.True(fastest > 1.4f && legs.Speed == 1, "his feet slide");
        Assert.True(world.RunUntil(() => !guard.isShowing && !guard.audioSource.IsPlaying, 4));
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void AStumbleBringsTheGuardAndHeFallsBackAgain()
    {
        using var run = new TestRun();
        var guard = Boss.Instance;
        run.World.Run(4);
        Assert.Equal(50, Distance(run), .1f);
        Assert.False(guard.isShowing);
        Assert.False(guard.enemies[0].Active);

        run.Runner.StartStumble();
        run.Swipe(SwipeDir.Left);
        run.World.Run(1);
        // One second brings the guard from 50 to 10 behind, and X -20 is the left lane, so he has
        // followed the swipe too.
        Assert.Equal(10, Distance(run), .1f);
        Assert.Equal(-20, guard.Node.Position.X, .1f);
        Assert.True(guard.enemies[0].Active && guard.audioSource is { IsPlaying: true, Volume: > .8f });

        run.World.Run(8);
        Assert.Equal(50, Distance(run), .1f);
        Assert.False(guard.isShowing || guard.audioSource.IsPlaying);

        // a fresh magnet or board shakes him off
        foreach (var powerup in (ICharacterAttachment[])[CoinMagnet.Instance, Helmet.Instance])
        {
            // Each round needs a stumble of its own: the first powerup has ended the one before,
            // and the last check would hold without the second powerup.
            run.Runner.StartStumble();
            run.World.Run(.5f);
            run.Game.Attachment.Add(powerup);
            run.World.Run(.1f);
            Assert.False(run.Runner.IsStumbling);
        }
        Assert.Empty(run.World.Log.Errors);
    }

    [Fact]
    public void WhoGoesOnOutOfHisHandsIsAsFastAsBeforeAndHasHimBehindAgainWhenHeStumbles()
    {
        using var run = new TestRun(speed: 220);
        var figure = Boss.Instance.enemies[0];
        // The second round shows that after a continued run one stumble is again survived and the
        // next is not.
        for (var falls = 0; falls < 2; falls++)
        {
            Stumble();
            Assert.Equal((false, true), (run.Game.isDead, figure.Active));
            Assert.Equal(10, run.Place.Z - figure.Position.Z, 1f);
            // It comes a second after the first, with the guard about 10 behind, and therefore
            // ends the run.
            Stumble();
            Assert.True(run.Game.isDead);
            run.Continue();
            Assert.False(figure.Active);
            var from = run.Place.Z;
            run.World.Run(1);
            // One second at speed 220 must cover about 220 units, so no slowness is left over from
            // the stumbles.
            Assert.Equal(220, run.Place.Z - from, 5f);
        }

        void Stumble()
        {
            var camera = CharacterCamera.Instance.Node;
            var x = camera.Position.X;
            run.Runner.HandleStumble(Character.StumbleType.Side, default, default, "side");
            run.World.Step();
            Assert.NotEqual(x, camera.Position.X); // a jolt
            run.World.Run(1);
        }
    }

    [Fact]
    public void TheGuardJumpsWhereTheRunnerHasJumped()
    {
        using var run = new TestRun();
        var asked = new Asked(TaskType.GuardJump);
        run.Runner.StartStumble();
        run.World.Run(1);
        run.Swipe(SwipeDir.Up);
        run.World.Run(.05f);
        Assert.True(run.Place.Y > 1);
        // At .05 seconds the runner is up and the guard still down; at .25 the guard is up as
        // well, as he reaches the place of the jump later.
        Assert.Equal(0, Boss.Instance.Node.Position.Y, .5f);
        run.World.Run(.2f);
        Assert.True(Boss.Instance.Node.Position.Y > 3);
        Assert.Equal([1], asked.Progress);

        // he gets away only from a guard who is close
        run.World.Run(8);
        // Eight seconds let him fall back to 50, as in the stumble test, so the list keeps its
        // single 1.
        run.Swipe(SwipeDir.Up);
        Assert.Equal([1], asked.Progress);
    }

    [Theory]
    [InlineData("roll", true)]
    [InlineData("jump", false)]
    public void TheGuardCatchesOnlyAsTheRunnerWentDown(string lastMove, bool isCaught)
    {
        using var run = new TestRun();
        var guard = Boss.Instance;
        // With this one set the last move alone decides: "roll" fits it and "jump" finds nothing.
        guard.caughtSets = [tumble];
        guard.ShowEnemies(true);
        var heard = new List<(string, float, float)>();
        guard.OnCatchPlayer += (clip, time, wait) => heard.Add((clip, time, wait));
        var runner = run.Game.CharacterRendering.characterAnimation;
        runner.Play(lastMove);

        guard.CatchPlayer(runner);

        // No frame is run after CatchPlayer, so the event must have been raised before it
        // returned.
        Assert.Equal(isCaught ? [("caught", 2f, 1f)] : [], heard);
        Assert.Equal(isCaught, guard.isShowing);
    }
}
