namespace Laneway;

/// <summary>All coins of the game: shapes on the track borrow them.</summary>
public sealed class CoinPool : Component
{
    // a pickup that lies farther behind the runner need not turn
    const float Behind = 50;

    // of the runner
    const float Height = 9;
    static readonly Vector3 spawnPoint = new(0, TrackPiece.ParkedY, 0);
    static readonly Vector3 spawnSpacing = new(-20, 0, 0);

    readonly List<PickupRotate> activeRotatePickups = [];

    /// <summary>The free ones; the first is the next to go.</summary>
    readonly List<TrackObject> coins = [];

    /// <summary>Of which new ones are copies.</summary>
    public required Node coinPrefab;
    public int numDeletedPerCleanup = 4;
    public float cleanupIntervalInSeconds = 5;

    public int numberOfActiveCoins { get; private set; }
    public int numberOfActiveCoins_high { get; private set; }
    public int NumberOfFreeCoins => coins.Count;

    protected override void Wake() => coins.AddRange(Node.Children.Select(static child => child.Get<TrackObject>()).OfType<TrackObject>());

    protected override void TurnedOn() => StartRoutine(coins.CleanUp(this, numDeletedPerCleanup, cleanupIntervalInSeconds));

    protected override void Step()
    {
        var z = Character.Instance.z;
        var head = Character.Instance.Node.Position.Y + Height;
        foreach (var pickup in activeRotatePickups)
            if (!pickup.Exists() || !pickup.Enabled)
                continue;
            else if (pickup.Z + Behind < z)
                pickup.Enabled = false;
            else
                pickup.PhasedRotate(z, head);
    }

    /// <summary>Whoever takes a coin places it, wakes it and puts it back.</summary>
    public TrackObject GetCoin()
    {
        var coin = coins.Count > 0 ? coins[0] : MakeNewCoin(0);
        coins.RemoveAt(0);
        coin.Node.Active = true;
        numberOfActiveCoins_high = Math.Max(++numberOfActiveCoins, numberOfActiveCoins_high);
        return coin;
    }

    public void Put(TrackObject coin)
    {
        coin.Node.SetParent(Node);
        coin.Node.Position = coin.Node.Position with { Y = TrackPiece.ParkedY };
        coins.Add(coin);
        numberOfActiveCoins--;
    }

    public void Put(List<TrackObject> coins)
    {
        foreach (var coin in coins)
            Put(coin);
    }

    public TrackObject MakeNewCoin(int coinIndex)
    {
        var coin = coinPrefab.Copy(Node);
        coin.Position = spawnPoint + spawnSpacing * coinIndex;
        coins.Add(coin.Get<TrackObject>()!);
        return coins[^1];
    }

    public void AddActiveRotatePickups(PickupRotate rotate)
    {
        if (!activeRotatePickups.Contains(rotate))
            activeRotatePickups.Add(rotate);
    }

    public void RemoveActiveRotatePickups(PickupRotate rotate) => activeRotatePickups.Remove(rotate);
}
