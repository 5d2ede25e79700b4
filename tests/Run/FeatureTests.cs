namespace Tests;

/// <summary>Pieces of track on which the runner does not just run.</summary>
public sealed class FeatureTests
{
    const float Start = 600;

    /// <summary>They follow the first stretch of a plain street.</summary>
    static TestRun On(string look, float speed, int gear, int number = 0)
    {
        var place = new Stretch(look, []);
        var pieces = Enumerable.Range(0, 4).Select(_ => FeaturePieces.Of(place, 0, Gear.Street[gear]).ElementAt(number)).ToArray();
        foreach (var piece in pieces)
            (piece.Get<TrackPiece>()!.zMinimum, piece.Get<TrackPiece>()!.zMaximumActive) = (1, false);
        return new(speed: speed, pieces: pieces);
    }

    [Theory]
    [InlineData(110, 0)]
    [InlineData(220, 2)]
    public void ARaftCarriesHimOverTheWater(float speed, int gear)
    {
        using var run = On("Bangkok/Quay", speed, gear);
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
        Assert.True(run.World.RunUntil(() => run.Game.CharacterState is Running, 20));
        run.World.Run(.5f);
        Assert.False(run.Game.Attachment.IsActive(Raft.Instance));
        Assert.False(run.Runner.characterModel.raftRoot.AllBelow<Renderer>().Count > 0);
        Assert.Empty(run.World.Log.Errors);
    }

    [Theory]
    [InlineData(110, 0)]
    [InlineData(220, 2)]
    public void FloatsCarryHimSideBySide(float speed, int gear)
    {
        using var run = On("Bangkok", speed, gear);
        var stretch = Gear.Street[gear].Stretch;
        foreach (var (z, move) in new[]
        {
            (130, SwipeDir.Left), (190, SwipeDir.Right), (230, SwipeDir.Up),
            (300, SwipeDir.Right), (420, SwipeDir.Left), (480, SwipeDir.Up),
        })
        {
            Assert.True(run.World.RunUntil(() => run.Place.Z > Start + z * stretch, 10));
            Assert.InRange(run.Place.Y, -1, 20);
            run.Swipe(move);
        }
        Assert.True(run.World.RunUntil(() => run.Place.Z > Start + 630 * stretch, 4));
        Assert.False(run.Runner.IsStumbling || run.Game.isDead);
        Assert.Equal(0, run.Place.Y, .1f);
        Assert.Empty(run.World.Log.Errors);
    }
}
