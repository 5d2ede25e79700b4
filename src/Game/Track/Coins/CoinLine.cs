namespace Laneway;

/// <summary>Coins in a row. High up they show only to those who can reach them.</summary>
public sealed class CoinLine : BaseO
{
    const float topLevelHight = 70;
    readonly List<TrackObject> activeCoins = [];
    CoinLineManager coinLineManager = null!;
    CoinPool coinPool = null!;

    public float length = 100;
    public float coinSpacing = 15;

    protected override void Wake()
    {
        coinPool = CoinPool.Instance;
        coinLineManager = CoinLineManager.Instance;
        base.Wake();
    }

    public override void OnActivate()
    {
        RemoveCoins();
        for (var distance = 0f; distance < length; distance += coinSpacing)
        {
            var coin = coinPool.GetCoin();
            coin.PlaceBelow(Node, Node.Position + Node.Forward * distance);
            activeCoins.Add(coin);
        }
        if (Node.Position.Y <= topLevelHight)
            return;
        coinLineManager.AddLine(this);
        ToggleCoinVisibility(Character.Instance.Node.Position.Y > topLevelHight && !Game.Instance.IsInFlypackMode);
    }

    public override void OnDeactivate()
    {
        RemoveCoins();
        coinLineManager.RemoveLine(this);
    }

    public void ToggleCoinVisibility(bool active)
    {
        foreach (var coin in activeCoins)
            coin.Node.Get<Coin>()?.SetVisible(active);
    }

    public void RemoveCoins() => activeCoins.Release(coinPool);
}
