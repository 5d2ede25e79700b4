namespace Laneway;

/// <summary>The coins along a spring jump.</summary>
public sealed class JumpCoinsManager : IService
{
    readonly List<TrackObject> coins = [];

    /// <summary>One coin in each lane.</summary>
    public void placeRow(float z, float height)
    {
        var trackController = TrackController.Instance;
        for (var lane = 0; lane < trackController.NumberOfTracks; lane++)
            MoveCoin(trackController.GetPosition(trackController.GetTrackX(lane), z) + new Vector3(0, height, 0));
    }

    public void MoveCoin(Vector3 position)
    {
        var coin = CoinPool.Instance.GetCoin();
        coin.Place(position);
        coins.Add(coin);
    }

    public void ReleaseCoins() => coins.Release(CoinPool.Instance);
}
