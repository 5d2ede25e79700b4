namespace Laneway;

/// <summary>A place for one coin.</summary>
public sealed class CoinPlaceholder : BaseO
{
    CoinPool coinPool = null!;
    TrackObject? coin;

    protected override void Wake()
    {
        coinPool = CoinPool.Instance;
        base.Wake();
    }

    public override void OnActivate()
    {
        OnDeactivate();
        coin = coinPool.GetCoin();
        coin.PlaceBelow(Node, Node.Position);
    }

    public override void OnDeactivate()
    {
        if (coin is null)
            return;
        coin.Deactivate();
        coinPool.Put(coin);
        coin = null;
    }
}
