namespace Laneway;

/// <summary>What all shapes of coins do with those that they borrow.</summary>
static class CoinPlaces
{
    extension(TrackObject coin)
    {
        public void PlaceBelow(Node parent, Vector3 position)
        {
            parent.Add(coin.Node);
            coin.Place(position);
        }

        public void Place(Vector3 position)
        {
            coin.Node.Position = position;
            coin.Node.LocalScale = Vector3.One;
            coin.Activate();
        }
    }

    /// <summary>Puts all of them to sleep and back into the pool.</summary>
    public static void Release(this List<TrackObject> coins, CoinPool pool)
    {
        foreach (var coin in coins)
            coin.Deactivate();
        pool.Put(coins);
        coins.Clear();
    }
}
