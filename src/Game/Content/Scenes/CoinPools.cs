namespace Laneway;

/// <summary>The coins that shapes on the track borrow, the finds among those of a flight, and what a season and weekends add.</summary>
static class CoinPools
{
    const float Above = 5;

    /// <summary>Enough for what is laid, so that a run makes none.</summary>
    const int Coins = 200;

    public static Node Build() =>
        new("Coins")
        {
            new CoinPool { coinPrefab = Coin(), cleanupIntervalInSeconds = 600 },
            new CoinLineManager(),
            new BoundJumpCoinManager(),
            new InAirCoinsManager { collectPrefab = new("Find") { PickupNodes.CollectSlot(default) } },
            Enumerable.Range(0, Coins).Select(_ => Coin()),
            PickupNodes.SeasonPool(),
        };

    static Node Coin()
    {
        var model = new Renderer("Models/Coin");
        var touch = new BoxCollider { Size = new(9, 10, 6), Center = new(0, Above, 0), Trigger = true };
        var streak = new Node("Streak", active: false) { new Renderer("Models/Coin streak") };
        var pivot = new Node("Pivot", at: new(0, Above, 0)) { model, streak };
        return new("Coin", at: new(0, TrackPiece.ParkedY, 0), layer: Layers.Obstacle)
        {
            touch,
            new TrackObject(),
            new Coin { pickupCollider = touch, meshRenderer = model, streak = streak },
            new PickupRotate { target = pivot },
            pivot,
        };
    }
}
