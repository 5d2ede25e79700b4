/*
 * Checks the jump: its height and length, wishes made in the air, edges of roofs, and the dust of
 * the landing. Each test puts the runner on a street with at most one box, places him by hand
 * where the start would be too far off, swipes, and runs the world until a place or a state is
 * reached. Swipe itself lets a frame pass, so its effect can be read right after it. Boxes are
 * given by centre and size, so their ends lie half a size to either side.
 */
namespace Tests;

public sealed class JumpTests
{
    /// <summary>
    /// The time in the air does not depend on the speed: 98 / 110 and 197 / 220 are both about .89
    /// seconds. Shoes double the height and make the time longer by the root of two, about 1.26
    /// seconds, hence 139 and 278.
    /// </summary>
    [Theory]
    [InlineData(110, false, 20, 98)]
    [InlineData(220, false, 20, 197)]
    [InlineData(110, true, 40, 139)]
    [InlineData(220, true, 40, 278)]
    public void AJumpIsAsHighAtEverySpeed(float speed, bool withShoes, float height, float length)
    {
        using var run = new TestRun(speed: speed);
        run.Runner.IsJumpingHigher = withShoes;
        var from = run.Place.Z;
        run.Swipe(SwipeDir.Up);
        Assert.True(run.Place.Y > 1, "he is still on the ground at the end of the frame");

        var top = 0f;
        // The condition is asked again as the world runs, so it also keeps the highest place. He
        // has left the ground by now, or it would end at once.
        Assert.True(run.World.RunUntil(() =>
        {
            top = Math.Max(top, run.Place.Y);
            return run.OnGround;
        }));

        Assert.Equal(height, top, 1f);
        Assert.Equal(length, run.Place.Z - from, .05f * length);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <param name="after">Seconds from the first jump to the second wish.</param>
    [Theory]
    [InlineData(.2f, "Up", 1)] // on the way up it is forgotten
    [InlineData(.7f, "Up", 2)] // on the way down it waits for the ground
    [InlineData(.2f, "Down", 1)]
    public void AWishInTheAir(float after, string wish, int jumps)
    {
        using var run = new TestRun();
        var count = 0;
        var rolls = 0;
        run.Runner.OnJump += () => count++;
        run.Runner.OnRoll += () => rolls++;
        run.Swipe(SwipeDir.Up);
        // A plain jump lasts about .89 seconds with its top near .45, so .2 is on the way up and
        // .7 on the way down.
        run.World.Run(after);
        run.Swipe(Enum.Parse<SwipeDir>(wish));
        // The sound of the roll comes with the swipe, while he is still in the air.
        Assert.Equal(wish == "Down", AudioPlayer.Instance.IsPlaying("pavno_Hr_run_roll"));
        // That makes .5 seconds since the jump, when without the roll he would still be flying.
        run.World.Run(.3f);
        if (wish == "Down")
            Assert.True(run.OnGround && run.Runner.IsRolling, "a roll pulls him down");
        // Long enough for a waiting jump to be made and ended, so that a third would be counted
        // too.
        run.World.Run(2);
        Assert.Equal((jumps, wish == "Down" ? 1 : 0), (count, rolls));
        Assert.True(run.OnGround && !run.Runner.IsRolling && run.Runner.characterCollider.Height == 10);
    }

    /// <summary>A high bar meets his feet on their way up.</summary>
    /// <param name="before">Where he jumps; a little earlier he clears it, a little later he runs into it.</param>
    [Theory]
    [InlineData(52.5f)]
    [InlineData(53)]
    [InlineData(53.5f)]
    public void InSuperShoesHeHangsOnNoBar(float before)
    {
        const float Bar = 200;
        using var run = new TestRun([TestRun.Box("bar", "HitBarrier", new(0, 16, Bar), new(17, 18, 2))], 220);
        // The runner keeps a z of his own beside the node's place, so both are set; then one frame
        // runs before the swipe.
        run.Runner.Node.Position = new(0, 0, Bar - before);
        run.Runner.z = Bar - before;
        run.Runner.IsJumpingHigher = true;
        run.World.Step();
        run.Swipe(SwipeDir.Up);
        // Passing and crashing are both allowed. Hanging is neither, so the 2 seconds run out and
        // the message tells where he hung.
        Assert.True(run.World.RunUntil(() => run.Game.isDead || run.Place.Z > Bar + 60, 2), $"{run.Place}");
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(25, false)]
    public void WhoHasJustLeftARoofMayStillJump(float behind, bool jumps)
    {
        const float Start = 6;
        const float End = 300;
        using var run = new TestRun([TestRun.Box("roof", "HitTrain", new(0, 13, (Start + End) / 2), new(17, 26, End - Start))]);
        // The roof is 26 high and reaches from 6 to 300, so he starts just above it and away from
        // its ends.
        run.Runner.Node.Position = new(0, 27, 50);
        run.World.RunUntil(() => run.Place.Z > End + behind);
        // At 5 behind the edge the jump is still granted, at 25 it is too late.
        run.Swipe(SwipeDir.Up);
        Assert.Equal(jumps, run.Runner.IsJumping);
    }

    /// <summary>Missions count a jump over a car only from the street.</summary>
    [Fact]
    public void WhoRollsOffARoofIsBackOnTheStreet()
    {
        using var run = new TestRun([TestRun.Box("roof", "HitCar", new(0, 6, 150), new(17, 12, 280))]);
        run.Runner.Node.Position = new(0, 13, 50);
        // The car ends at 290, so he begins the roll on the roof, 10 before the edge, and is past
        // it within the second.
        run.World.RunUntil(() => run.Place.Z > 280);
        Assert.Equal(Running.RunPositions.car, Running.Instance.currentRunPosition);
        run.Swipe(SwipeDir.Down);
        run.World.Run(1);
        Assert.True(run.Runner.IsRunningOnGround());
    }

    [Theory]
    [InlineData(110)]
    [InlineData(220)]
    public void TheDustOfALandingGoesAlong(float speed)
    {
        using var run = new TestRun(speed: speed);
        var dust = run.Runner.Node.GetBelow<CharacterRenderingEffects>()!.jumpRoolPs;
        run.Swipe(SwipeDir.Up);
        Assert.True(run.World.RunUntil(() => dust.Flying.Length > 0));
        run.World.Run(.15f);
        // In .15 seconds he runs 16.5 units at speed 110 and 33 at 220, so dust left lying where
        // he landed would be more than 10 behind.
        Assert.Contains(dust.Flying.ToArray(), one => MathF.Abs(one.Position.Z - run.Place.Z) < 10);
    }
}
