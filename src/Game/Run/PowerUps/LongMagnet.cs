namespace Laneway;

/// <summary>Takes what lies ahead, in all lanes, for a runner in super shoes.</summary>
public sealed class LongMagnet : IService
{
    static Character Runner => Character.Instance;

    public bool Pulls
    {
        get;
        set
        {
            field = value;
            Runner.coinMagnetLongCollider.OnEnter = CoinHit;
            Runner.coinMagnetLongCollider.Node.Get<Collider>()!.Enabled = value;
        }
    }

    void CoinHit(Collider thing)
    {
        if (Game.Instance is { IsInFlypackMode: true } or { isDead: true } || thing.Node.GetBelow<IPickup>() is not { } pickup)
            return;
        if (pickup is Coin coin)
            coin.PullTo(Runner.Node);
        else if (!IsWay(pickup))
            Runner.NotifyPickup(pickup);
    }

    /// <summary>It leads somewhere: who wants to go there runs into it himself.</summary>
    static bool IsWay(IPickup pickup) =>
        pickup is BoundJumpPickup or SpringJumpPickup or MineBoundJumpPickUp or MineCarPickUP or RaftPickup or TransltionPickup;
}
