namespace Laneway;

/// <summary>The coins that shapes on the track borrow, and the finds among those of a flight.</summary>
static class CoinPools
{
    const float Above = 5;

    public static Node Build() =>
        new("Coins")
        {
            new CoinPool { coinPrefab = Coin() },
            new CoinLineManager(),
            new InAirCoinsManager { collectPrefab = new("Find") { new CollectUpgrade() } },
        };

    static Node Coin()
    {
        var model = new Renderer("Models/Coin");
        var touch = new BoxCollider { Size = new(9, 10, 6), Center = new(0, Above, 0), Trigger = true };
        var pivot = new Node("Pivot", at: new(0, Above, 0)) { model };
        return new("Coin", layer: Layers.Obstacle)
        {
            touch,
            new TrackObject(),
            new Coin { pickupCollider = touch, meshRenderer = model },
            new PickupRotate { target = pivot },
            pivot,
        };
    }
}
