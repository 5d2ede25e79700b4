namespace Laneway;

/// <summary>Coins on the way of a bound from a trampoline.</summary>
public sealed class BoundJumpCoins : BaseO
{
    const string NoPool = "The PoolManager has not a Coin spawnPool!!!";
    readonly List<TrackObject> activeobjs = [];
    BoundJumpCoinManager boundJumpCoinManager = null!;
    CoinPool pool = null!;

    /// <summary>How far the way swings aside.</summary>
    public float deltaX;

    /// <summary>How the way swings aside, from its start to its end.</summary>
    public KeyCurve coinX = new();

    /// <summary>The way has so many steps.</summary>
    public int rows = 18;

    /// <summary>The first step with a coin.</summary>
    public int startRowPosition = 3;

    /// <summary>The last step with a coin.</summary>
    public int endRowPosition = 10;

    /// <summary>The step between them that has none.</summary>
    public int randomPickupPosition;

    public float jumpHeight = 70;
    public float jumpDistance = 400;

    protected override void Wake()
    {
        if (CoinPool.Found is not { } found)
        {
            World.Log.Warn(NoPool);
            return;
        }
        pool = found;
        boundJumpCoinManager = BoundJumpCoinManager.Instance;
        base.Wake();
    }

    public override void OnActivate()
    {
        RemoveCoins();
        for (var i = startRowPosition; i <= endRowPosition; i++)
            if (i != randomPickupPosition)
                activeobjs.Add(PlaceCoin((float)i / rows));
        boundJumpCoinManager.Add(this);
    }

    public override void OnDeactivate()
    {
        boundJumpCoinManager.Remove(this);
        RemoveCoins();
    }

    public void ToggleCoinVisibility(bool active)
    {
        foreach (var coin in activeobjs)
            if (active)
                coin.Activate();
            else
                coin.Deactivate();
    }

    public void RemoveCoins() => activeobjs.Release(pool);

    TrackObject PlaceCoin(float share)
    {
        var height = ObliqueMotion.CalcHeight(share) * jumpHeight + Node.LocalPosition.Y;
        var coin = pool.GetCoin();
        coin.PlaceBelow(Node, Node.ToWorld(new(coinX.At(share) * deltaX, height, share * jumpDistance)));
        return coin;
    }
}
