/*
 * Checks which animation clip leads on the runner while he moves, rides, crashes and recovers. The
 * test framework makes a new object for each case, so each has its own TestRun, which Dispose
 * ends. A test causes something by a swipe, an attachment, a change of state or a hit, lets the
 * world run for a while and then compares Playing. That name comes from the enabled clips of layer
 * 0, by weight, so during a blend it is the stronger clip. The run times are chosen to fall inside
 * or just after a clip and must be changed together with it.
 */
namespace Tests;

public sealed class RunnerClipTests : IDisposable
{
    readonly TestRun run = new();

    ClipPlayer Clips => run.Runner.characterModel.characterAnimation;

    /// <summary>The clip on the legs that counts most.</summary>
    string Playing => ClipSets.AllClips.Where(name => Clips[name] is { Enabled: true, Layer: 0 }).MaxBy(name => Clips[name].Weight) ?? "";

    [Fact]
    public void AJumpARollAndALaneChangeLeadBackToTheRun()
    {
        run.World.Run(.5f);
        Assert.Equal("run", Playing);

        run.Swipe(SwipeDir.Up);
        run.World.Run(.25f);
        Assert.StartsWith("jump", Playing);
        run.World.Run(.5f);
        Assert.StartsWith("hangtime", Playing);

        // The runner has to land first, so that the times below are counted from a roll begun on
        // the ground.
        Assert.True(run.World.RunUntil(() => run.Runner.characterController.Grounded));
        run.Swipe(SwipeDir.Down);
        run.World.Run(.3f);
        Assert.Equal("roll", Playing);
        Assert.True(run.Runner.IsRolling);
        // The roll still plays after .3 seconds and must be over after 1.
        run.World.Run(.7f);
        Assert.False(run.Runner.IsRolling);
        Assert.Equal("run", Playing);

        run.Swipe(SwipeDir.Left);
        run.World.Run(.1f);
        Assert.Equal("dodgeLeft", Playing);
        run.World.Run(.6f);
        Assert.Equal("run", Playing);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>A manta flaps its wings, and faster when it leaps.</summary>
    [Fact]
    public void ABoardThatLivesMovesWithItsRider()
    {
        // The board is chosen before the attachment is added, because the model and its joint are
        // read from what is then being ridden.
        PlayerInfo.Instance.currentHelmet = Helmets.HelmType.ocean;
        run.Game.Attachment.Add(Helmet.Instance);
        run.World.Run(1.5f);
        var board = run.Runner.characterModel.currentHelmet!;
        var wing = board.Find("LeftJoint")!;
        var moves = board.Get<ClipPlayer>()!;
        // Comparing the joint's rotation shows that the wing really turns. IsPlaying alone would
        // also hold for a clip that moves nothing.
        var before = wing.LocalRotation;
        run.World.Run(.3f);
        Assert.NotEqual(before, wing.LocalRotation);
        Assert.True(moves.IsPlaying("cruise"));
        run.Swipe(SwipeDir.Up);
        run.World.Run(.3f);
        Assert.True(moves.IsPlaying("leap") && !moves.IsPlaying("cruise"));
        Assert.True(run.World.RunUntil(() => run.OnGround));
        // The glide need not be back at the moment of landing; it gets half a second more.
        run.World.Run(.5f);
        Assert.True(moves.IsPlaying("cruise"));
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData("flypack", "fly")]
    [InlineData("spring", "spring")]
    [InlineData("board", "ride")]
    [InlineData("raft", "raft")]
    [InlineData("speed", "superRun")]
    [InlineData("cart", "cart")]
    public void WhateverCarriesHimHasClipsOfItsOwnAndLeavesNoneBehind(string what, string clip)
    {
        // Start begins the ride. End is null for flypack, spring and speed, which run out while
        // the test waits for the run to return.
        var game = run.Game;
        // what has no end here ends by itself
        (Action Start, Action? End) ride = what switch
        {
            "flypack" => (game.StartFlypack, null),
            "spring" => (() => game.StartSpringJump(false), null),
            "speed" => (game.StartSpeedUp, null),
            "board" => (() => game.Attachment.Add(Helmet.Instance), () => Helmet.Instance.Stop = StopFlag.STOP),
            "raft" => (() => game.Attachment.Add(Raft.Instance), () => Raft.Instance.Stop = StopFlag.STOP),
            _ => (() => game.ChangeState(MineCar.Instance), () =>
            {
                // The cart is ended before the state goes back to running; changing the state is a
                // step of its own.
                MineCar.Instance.EndMineCar(true);
                game.ChangeState(Running.Instance);
            }
            ),
        };
        ride.Start();
        run.World.Run(1.3f);
        Assert.StartsWith(clip, Playing);

        ride.End?.Invoke();
        // The result is not looked at, because the comparison that follows names the clip he got
        // stuck in, which a bare false would not.
        run.World.RunUntil(() => Playing == "run");
        Assert.Equal("run", Playing);
        // A clip left over from the ride would show here: first the stumble and then the fast run
        // must take the lead on layer 0.
        run.Runner.NotifyOnStumble(
            Character.StumbleType.Bush, Character.StumbleHorizontalHit.Center, Character.StumbleVerticalHit.Lower, "bush");
        run.World.Run(.1f);
        Assert.Equal("stumbleMix", Playing);
        game.StartSpeedUp();
        run.World.Run(.3f);
        Assert.Equal("superRun", Playing);
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData(true, "cart")]
    [InlineData(false, "run")]
    public void WhoGoesOnAfterACrashMovesAsBefore(bool rides, string clip)
    {
        if (rides)
            run.Game.ChangeState(MineCar.Instance);
        // The hit comes when the run or the ride is well under way, so that the revival has a
        // clear movement to return to.
        run.World.Run(1.3f);
        run.Runner.NotifyOnCriticalHit(Character.CriticalHitType.Barrier);
        run.World.Run(.3f);
        Assert.True(run.Game.isDead);

        // A revival needs a dead runner, hence the check before it. The six seconds leave time for
        // getting up and blending back.
        Revive.Instance.SendRevive();
        run.World.Run(6);
        Assert.Equal(clip, Playing);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>What else happens waits for the end of a roll: who is under a bar must not stand up. Then he goes on as it wants.</summary>
    [Theory]
    [InlineData("nothing", "run")]
    [InlineData("level", "run")]
    [InlineData("chest", "run")]
    [InlineData("shoes end", "run")]
    [InlineData("board begins", "ride")]
    [InlineData("board bursts", "run")]
    [InlineData("board ends", "run")]
    public void OnlyHisMovesEndARoll(string what, string then)
    {
        // A board can burst or end only if he already rides one, so it is put on before the roll.
        // For "board begins" he starts on foot.
        if (what.StartsWith("board ", StringComparison.Ordinal) && what != "board begins")
            run.Game.Attachment.Add(Helmet.Instance);
        if (what == "shoes end")
            run.Game.Attachment.Add(SuperShoes.Instance);
        run.World.Run(1);
        if (what == "chest")
            GameStats.Instance.chestPickups = 1; // he is glad half a second later
        // Together with the quarter second after the swipe this makes .55 seconds, so the joy over
        // the chest falls due during the roll.
        run.World.Run(.3f);

        run.Swipe(SwipeDir.Down);
        run.World.Run(.25f);
        // The name is kept because both the length of the wait and the comparison after it depend
        // on the roll that was played, which may differ on a board.
        var roll = Playing;
        // Two ways to lose a board are told apart: a burst sets its stop flag, an end lets its
        // time run out. Single requires that the board is the only active powerup then.
        Action happen = what switch
        {
            "level" => CharacterRendering.Instance.OnLevelup,
            "shoes end" => () => SuperShoes.Instance.Stop = StopFlag.STOP,
            "board begins" => () => run.Game.Attachment.Add(Helmet.Instance),
            "board bursts" => () => Helmet.Instance.Stop = StopFlag.STOP,
            "board ends" => () => GameStats.Instance.GetActivePowerups().Single().timeLeft = 0,
            _ => static () => { },
        };
        happen();
        // A quarter second of the roll is already gone, so this stops .05 before its end, and the
        // .1 below goes .05 past it. For a clip of .8 the checks come at .75 and .85.
        run.World.Run(Clips[roll].Length - .3f);
        Assert.Equal((roll, true), (Playing, run.Runner.IsRolling));
        run.World.Run(.1f);
        Assert.False(run.Runner.IsRolling);
        run.World.Run(.3f);
        Assert.StartsWith(then, Playing);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>Shoes or a board may end on a raft: he stands on it, and its pennant flaps, until he hops off.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARaftCarriesHimToTheBank(bool hasBoard)
    {
        // Either kind of gear is handled through the common interface. It is put on before the
        // raft, so that it can end while the raft carries him.
        ICharacterAttachment gear = hasBoard ? Helmet.Instance : SuperShoes.Instance;
        run.Game.Attachment.Add(gear);
        run.World.Run(1);
        run.Game.Attachment.Add(Raft.Instance);
        run.World.Run(1);
        gear.Stop = StopFlag.STOP;
        // Long enough for the end of the gear to have pulled him out of the raft clip, if it
        // could.
        run.World.Run(.6f);
        Assert.Equal("raft", Playing);
        run.Swipe(SwipeDir.Up);
        run.World.Run(.2f);
        // The raft has a clip player of its own, apart from the runner's.
        Assert.True(run.Runner.characterModel.currentRaft!.Get<ClipPlayer>()!.IsPlaying("leap"));
        Raft.Instance.Stop = StopFlag.STOP;
        run.World.RunUntil(() => Playing == "run");
        Assert.Equal("run", Playing);
    }

    /// <summary>Whom the guard catches has fallen back from what he hit, and does not stick out of his coat.</summary>
    [Theory]
    [InlineData("death_mid")]
    [InlineData("death_upper")]
    public void TheGuardStopsBehindWhomHeCatches(string crash)
    {
        // He stumbles a second before the crash, then the crash clip is started by hand so that
        // each row tests a known fall.
        run.Runner.StartStumble();
        run.World.Run(1);
        Clips.Play(crash);
        run.Game.WillDie();
        var head = run.Runner.characterModel.headJoint;
        for (var i = 0; i < 90; i++)
        {
            run.World.Step();
            // Only the distance on the ground counts, so X and Z are taken and the height is left
            // out. It is measured after each of the 90 steps, since the guard could come too near
            // on the way and not only at the end.
            var away = head.Position - Boss.Instance.enemies[0].Position;
            Assert.True(new Vector2(away.X, away.Z).Length() > 2.5f, $"{away} after {i} steps");
        }
    }

    [Fact]
    public void HeIsGladOfAChest()
    {
        GameStats.Instance.chestPickups = 1;
        // The joy begins about half a second after the pickup, so .8 seconds lands inside its
        // clip.
        run.World.Run(.8f);
        Assert.Equal("pickChest", Playing);
        run.World.RunUntil(() => Playing == "run");
        Assert.Equal("run", Playing);
    }

    /// <summary>The cart reaches 7 ahead of him, and its floor is 3 high.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void WhoCrashesKeepsHisHeadOutOfWhatHeHits(bool hasStumbled, bool isInCart)
    {
        if (isInCart)
            run.Game.ChangeState(MineCar.Instance);
        run.World.Run(1.3f);
        if (hasStumbled)
            run.Runner.StartStumble();
        // The stumble and the deadly hit follow each other without a step between them, so both
        // act on the same moment.
        run.Runner.NotifyOnStumble(
            Character.StumbleType.Normal, Character.StumbleHorizontalHit.Center, Character.StumbleVerticalHit.Middle, "wall");
        run.Runner.NotifyOnCriticalHit(Character.CriticalHitType.Barrier);
        Assert.True(run.Game.isDead);

        var head = Clips.Node.Find(Art.Skeleton.PathTo(Art.Bone.Head))!;
        for (var i = 0; i < 60; i++)
        {
            run.World.Step();
            // The forward limit is measured from the runner and not from the start of the track: 3
            // on foot, 7 in the cart.
            Assert.InRange(head.Position.Z - run.Runner.z, -12, isInCart ? 7 : 3);
            // In the cart the head must stay at 5 or more, which is 2 above its floor; on foot 1
            // above the ground is enough.
            Assert.InRange(head.Position.Y, isInCart ? 5 : 1, 20);
        }
    }

    public void Dispose() => run.Dispose();
}
