/*
 * Sends the runner across water by raft, floats and bridge and checks that he reaches the other
 * bank alive and at street height. On builds a run with four equal feature pieces; each test waits
 * with RunUntil for a place behind Start, swipes there and looks at his state. Places and swipes
 * follow the layout of the pieces, so they must change along with it.
 */
namespace Tests;

/// <summary>Pieces of track on which the runner does not just run.</summary>
public sealed class FeatureTests
{
    const float Start = 600;

    /// <summary>They follow the first stretch of a plain street.</summary>
    static TestRun On(string look, float speed, int gear, int number = 0)
    {
        var place = new Stretch(look, []);
        // Of is called anew for each of the four, so they are separate nodes. ToArray is needed:
        // the lazy query would build one set for the loop below and another for the run.
        var pieces = Enumerable.Range(0, 4).Select(_ => FeaturePieces.Of(place, 0, Gear.Street[gear]).ElementAt(number)).ToArray();
        foreach (var piece in pieces)
        {
            piece.Get<TrackPiece>()!.zMinimum = 1;
            piece.Get<TrackPiece>()!.zMaximumActive = false;
        }
        return new(speed: speed, pieces: pieces);
    }

    [Theory]
    [InlineData(110, 0)]
    [InlineData(220, 2)]
    public void ARaftCarriesHimOverTheWater(float speed, int gear)
    {
        using var run = On("Bangkok/Quay", speed, gear);
        // A faster gear draws the pieces out, so the places are multiplied by this to meet the
        // same obstacles.
        var stretch = Gear.Street[gear].Stretch;
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 200 * stretch, 10));
        Assert.True(Raft.Instance.IsActive && run.OnGround && run.Place.Y < -4);

        // past a crocodile in the middle, then between two
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 270 * stretch));
        run.Swipe(SwipeDir.Right);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 360 * stretch));
        run.Swipe(SwipeDir.Left);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 600 * stretch, 4));
        Assert.False(Raft.Instance.IsActive || run.Runner.IsStumbling || run.Game.isDead);
        Assert.Equal(0, run.Place.Y, .1f);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>After a crash on the water, say. Up there he misses the landing.</summary>
    [Fact]
    public void WhoFliesFromTheWaterLeavesHisRaftThere()
    {
        using var run = On("Bangkok/Quay", 110, 0);
        Assert.True(run.World.RunUntil(() => Raft.Instance.IsActive, 10));
        run.Game.StartFlypack();
        run.World.Run(.1f);
        Assert.False(run.Game.Attachment.IsActive(Raft.Instance));
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 20));
        run.World.Run(.5f);
        // The raft must also be gone from his model, not just from the list of attachments.
        Assert.False(run.Runner.characterModel.raftRoot.AllBelow<Renderer>().Count > 0);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>Where no float is: -1 left, 1 right.</summary>
    static int Gap =>
        -Math.Sign(World.Current.Root.AllBelow<WaterBoard>().Where(static ride => ride.Enabled).Sum(static ride => ride.target.Position.X));

    /// <summary>
    /// Zero goes to the right.
    /// </summary>
    static SwipeDir Side(int side) => side < 0 ? SwipeDir.Left : SwipeDir.Right;

    [Theory]
    [InlineData(110, 0)]
    [InlineData(220, 2)]
    public void TwoFloatsCarryHimSideBySide(float speed, int gear)
    {
        using var run = On("Bangkok", speed, gear);
        var stretch = Gear.Street[gear].Stretch;
        // on the other bank a crocodile lies in the middle
        foreach (var z in new[] { 130, 190, 230, 300 })
        {
            Assert.True(run.World.RunUntil(() => run.Place.Z > Start + z * stretch, 10));
            Assert.InRange(run.Place.Y, -1, 20);
            // He changes between the two floats. If they lie at -20 and 0, Gap is 1: from the
            // middle he goes left, away from it, and from the left he goes right, back to the
            // middle. At 230 he jumps instead and keeps his lane.
            run.Swipe(z == 230 ? SwipeDir.Up : Side(MathF.Abs(run.Place.X) < 1 ? -Gap : Gap));
        }
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 630 * stretch, 4));
        Assert.False(run.Runner.IsStumbling || run.Game.isDead);
        Assert.Equal(0, run.Place.Y, .1f);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>With a board he does not even drown.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoWasDrawnOutOfTheWaterFindsABridge(bool hasBoard)
    {
        using var run = On("Bangkok", 110, 0);
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 120, 10));
        // Without a board he must be stumbling already when he falls in; the checks below expect
        // the guard to have him then.
        if (hasBoard)
            run.Game.Attachment.Add(Helmet.Instance);
        else
            run.Runner.StartStumble();
        run.World.Run(.8f);
        // Straight into the lane without a float, so that he falls in.
        run.Swipe(Side(Gap));
        run.World.Run(1);
        Assert.Equal((1, !hasBoard), (GameStats.Instance.fallIntoWater, run.Game.isDead));
        if (!hasBoard)
        {
            Assert.Equal(
                (true, 1),
                (run.Game.CharacterRendering.characterAnimation.IsPlaying("intoWater"), GameStats.Instance.guardFallWater));
            UIScreenController.Instance.CloseAllPopups();
            Revive.Instance.SendRevive();
            run.World.Run(3);
        }

        // From the middle lane these lead left, back, right and back, so that the bridge is tried
        // in all three lanes.
        foreach (var side in (int[])[-1, 1, 1, -1])
        {
            run.Swipe(Side(side));
            run.World.Run(.4f);
        }
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 450, 4));
        Assert.False(run.Game.isDead);
        Assert.Equal(0, run.Place.Y, .1f);
        Assert.Empty(run.World.Log.Errors);
    }
}
