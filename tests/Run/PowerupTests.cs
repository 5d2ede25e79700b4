namespace Tests.Run;

/// <summary>Pickups that a runner takes on his way, and what he has of them.</summary>
public sealed class PowerupTests
{
    [Fact]
    public void AMagnetPulledCoinCountsOnce()
    {
        using var run = new TestRun([Pickup("magnetBooster", 0, 60), Coin(20, 200), Coin(-20, 230)]);
        run.World.Run(4);
        Assert.Empty(run.World.Log.Errors);
        Assert.Equal((2, 2), (GameStats.Instance.coins, GameStats.Instance.coinsCoinMagnet));
    }

    /// <summary>One thing of a slot, lying there from the start.</summary>
    static Node Pickup(string name, float x, float z) => Awake(PickupNodes.Slot(default).Find(name)!, x, z);

    static Node Coin(float x, float z) => Awake(new("Coin") { new TrackObject(), new CoinPlaceholder() }, x, z);

    static Node Awake(Node thing, float x, float z)
    {
        thing.LocalPosition = new(x, 0, z);
        thing.Add(new Starter());
        return thing;
    }

    /// <summary>Does what a piece of track does when it is laid.</summary>
    sealed class Starter : Component
    {
        protected override void FirstStep() => Node.Get<TrackObject>()!.Activate();
    }
}
