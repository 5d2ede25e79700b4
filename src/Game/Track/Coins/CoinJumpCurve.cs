namespace Laneway;

/// <summary>Coins on the way of a jump, as long as the runner's own at the speed of the moment.</summary>
public sealed class CoinJumpCurve : BaseO
{
    readonly List<TrackObject> coins = [];
    Character character = null!;
    CoinPool coinPool = null!;
    Game game = null!;

    /// <summary>Shifts the arc back, as a share of the jump.</summary>
    public float curveOffset;
    public float coinSpacing = 15;

    /// <summary>The shares of the jump between which coins hang.</summary>
    public float beginRatio;
    public float endRatio = 1;
    public bool superSneakers;

    float JumpHeight => superSneakers ? character.jumpHeightSuperShoes : character.jumpHeightNormal;

    protected override void Wake()
    {
        character = Character.Instance;
        coinPool = CoinPool.Instance;
        game = Game.Instance;
        base.Wake();
    }

    public Vector3 CalcJumpCurve(float ratio) => CalcJumpCurve(ratio, game.currentLevelSpeed);

    public Vector3 CalcJumpCurve(float ratio, float speed) =>
        Node.Position
        + Node.Forward * (character.JumpLength(speed, JumpHeight) * (ratio - curveOffset))
        + Node.Up * (ObliqueMotion.CalcHeight(ratio) * JumpHeight);

    public override void OnActivate()
    {
        if (coins.Count > 0)
        {
            World.Log.Info("CoinJumpCurve has been activate twice. " + Utils.GetLongName(Node));
            OnDeactivate();
        }
        var length = character.JumpLength(game.currentLevelSpeed, JumpHeight);
        for (var distance = length * beginRatio; distance < length * endRatio; distance += coinSpacing)
        {
            var coin = coinPool.GetCoin();
            coin.PlaceBelow(Node, CalcJumpCurve(distance / length));
            coins.Add(coin);
        }
    }

    public override void OnDeactivate() => coins.Release(coinPool);
}
