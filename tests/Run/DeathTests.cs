/*
 * Covers how a run ends and how it goes on: crashes, the offer to continue, the return to the menu
 * and the guard. Crash brings the runner to the front of a train and makes him swipe right before
 * it, so that he dies in the middle of a move. The tests then continue or decline, and check that
 * neither the old move nor the time spent dead leaves a trace in the new run.
 */
namespace Tests;

public sealed class DeathTests
{
    /// <summary>
    /// Where the front of the train stands: its centre lies 70 further on and it is 140 long, so it
    /// fills 200 to 340.
    /// </summary>
    const float Start = 200;

    static Node Train(int lane = 0) => TestRun.Box("train", "HitTrain", new(20 * lane, 13, Start + 70), new(17, 26, 140));

    /// <param name="swipe">Just before the crash: he dies between two lanes, in the air or low.</param>
    [Theory]
    [InlineData(SwipeDir.Left)]
    [InlineData(SwipeDir.Right)]
    [InlineData(SwipeDir.Up)]
    [InlineData(SwipeDir.Down)]
    public void WhoGoesOnCanSteerAgain(SwipeDir swipe)
    {
        var train = Train();
        using var run = new TestRun([train]);
        run.Game.Attachment.Add(CoinMagnet.Instance);
        GameStats.Instance.score = 9000;
        GameStats.Instance.coins = 90;
        Crash(run, swipe);
        var magnet = GameStats.Instance.GetActivePowerups().Single();
        // Noted at the moment of death. The two seconds he lies there must not be charged, so one
        // second of running later exactly one second is gone.
        var left = magnet.timeLeft;
        run.World.Run(2);
        // He goes on from where he died, and the train would still stand there.
        train.Active = false;
        run.Continue();

        Assert.False(run.Game.isDead || run.Runner.IsStumbling);
        run.World.Run(1);
        Assert.Equal(left - 1, magnet.timeLeft, .1f);
        Assert.True(GameStats.Instance is { score: > 9000, coins: 90 });
        Assert.True(run.OnGround && !run.Runner.IsRolling && run.Place.Z > Start + 50);
        // The lanes lie 20 apart, so no remainder means that he stands on one and not between two.
        Assert.Equal(0, MathF.Abs(run.Place.X) % 20, 3);
        // First towards the side with room, then back. From -20 he goes to 0 and returns, and from
        // 0 or 20 he goes left first. Neither swipe may meet the edge.
        foreach (var side in run.Place.X < 0 ? new[] { 1, -1 } : [-1, 1])
        {
            var from = run.Place.X;
            run.Swipe(side < 0 ? SwipeDir.Left : SwipeDir.Right);
            run.World.Run(.5f);
            Assert.Equal(20 * side, run.Place.X - from, .01f);
        }
        Assert.Empty(run.World.Log.Errors);
    }

    [Fact]
    public void TheRunEndsWhenThePlayerDeclinesAndTheNextOneBeginsAnew()
    {
        using var run = new TestRun([Train()]);
        Assert.True(run.World.InAction);
        var loops = run.Loops;
        Crash(run, SwipeDir.Up);
        run.World.Run(10);
        // Pressing and letting go in the middle of the screen must neither revive him nor end the
        // run.
        run.World.Pointer.Set(new(360, 640), true);
        run.World.Pointer.Set(new(360, 640), false);
        run.World.Run(10);
        Assert.True(run.Game.isDead, "a tap is no answer");

        run.World.StartRoutine(run.Game.SkipRevive());
        Assert.True(run.World.RunUntil(() => run.Game.IsInTopMenu.Value, 2));
        Assert.False(run.World.InAction);
        // None of the sounds that loop during a run may go on in the menu. The same ones must be
        // back when the next run begins.
        Assert.Empty(run.Loops.Intersect(loops));
        Assert.Equal(1, GameStats.Instance.jumps);
        var asked = new Asked(TaskType.TimeDeath);
        run.Begin();
        // A new run starts at the beginning of the track and not where the last one ended.
        Assert.InRange(run.Place.Z, 0, 5);
        Assert.Equal(loops, run.Loops);
        run.Game.Attachment.Add(CoinMagnet.Instance);
        run.World.Run(1);
        Assert.False(run.Game.isDead);
        Assert.InRange(run.Place.Z, 100, 120);
        Assert.InRange(asked.Progress[0], 3, 4);
        var whole = PlayerInfo.Instance.GetPowerupDuration(PropType.coinmagnet);
        Assert.Equal(whole - 1, GameStats.Instance.GetActivePowerups().Single().timeLeft, .1f);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>He jumps over it, into the train behind it, and falls back onto it; then another train rolls over him.</summary>
    [Fact]
    public void NothingPicksUpWhoIsDead()
    {
        var pickup = new FlypackPickup { canPickup = true };
        // Fills 188 to 198 in front of the train and is 4 high, so he jumps over it and then falls
        // back into it.
        var flypack = TestRun.Box("flypack", "Untagged", new(0, 2, Start - 7), new(8, 4, 10), trigger: true);
        flypack.Add(pickup);
        var rolling = TestRun.Box("rolling", "HitMovingTrain", new(0, 13, Start + 900), new(17, 26, 140));
        using var run = new TestRun([Train(), flypack, rolling]);
        var ends = 0;
        run.Game.OnGameEnded += () => ends++;
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start - 30));
        run.Swipe(SwipeDir.Up);
        Assert.True(run.World.RunUntil(() => run.Game.isDead, 1));
        Assert.True(run.Place.Y > 5);
        run.World.Run(1);
        Assert.True(run.OnGround);

        // Moves the train by hand, 5 a frame, from far ahead to behind him, so that it is sure to
        // pass over the place where he lies.
        for (; rolling.Position.Z > 0; run.World.Step())
            rolling.Position -= new Vector3(0, 0, 5);
        // The pickup is still there to be taken, the end was told once, the second train was not
        // counted, and the first crash remains the cause.
        Assert.Equal(
            (true, 1, 0, Character.CriticalHitType.Train),
            (run.Game.isDead && pickup.canPickup, ends, GameStats.Instance.movingTrainHit, run.Game.HitType));
        run.Continue();
        // Continuing must make him run, not fly with what he fell into.
        Assert.IsType<Running>(run.Game.CharacterState);
    }

    /// <param name="between">Seconds between two bumps at the edge of the track.</param>
    [Theory]
    [InlineData(2, true)]
    [InlineData(6, false)]
    public void TheGuardHasWhoStumblesTwice(float between, bool dies)
    {
        using var run = new TestRun();
        // The first swipe takes him to the left lane, the second into the edge, where he stumbles.
        run.Swipe(SwipeDir.Left);
        run.World.Run(1);
        run.Swipe(SwipeDir.Left);
        Assert.True(run.Runner.IsStumbling);
        run.World.Run(between);
        // Two swipes lead to the right lane and the third into the edge. They take two seconds
        // more, so the bumps lie 4 or 8 seconds apart, and only the shorter gap is deadly.
        run.Swipe(SwipeDir.Right);
        run.World.Run(1);
        run.Swipe(SwipeDir.Right);
        run.World.Run(1);
        Assert.False(run.Game.isDead);
        run.Swipe(SwipeDir.Right);
        // Being caught is no crash, so HitType stays None whether he dies or not.
        Assert.Equal((dies, Character.CriticalHitType.None), (run.Game.isDead, run.Game.HitType));
    }

    /// <summary>
    /// Swipes 9 before the front of the train, too late to get clear, and expects him dead within a
    /// second. The sound shows that the death was played and not only noted.
    /// </summary>
    static void Crash(TestRun run, SwipeDir swipe)
    {
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start - 9));
        run.Swipe(swipe);
        Assert.True(run.World.RunUntil(() => run.Game.isDead, 1));
        Assert.True(AudioPlayer.Instance.IsPlaying("pavno_Hr_death"));
    }
}
