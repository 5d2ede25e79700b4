namespace Laneway;

/// <summary>A bag of coins, which burst out around the runner and fly to him.</summary>
public sealed class CoinBag : IPickup
{
    const float Size = .7f;
    const float SmallSize = .1f;

    // degrees a second, each coin about an axis of its own
    const float Spin = 600;

    public int bagCoinValue = 10;

    /// <summary>So many fly.</summary>
    public int coinsNum = 10;

    /// <summary>How often a second the coins could burst out.</summary>
    public float openCoinTimeSpeed = 2;

    /// <summary>How often a second the coins could fly to him.</summary>
    public float closeCoinTimeSpeed = 4;

    /// <summary>How the coins burst out, from 0 to 1.</summary>
    public Func<float, float> OpenCoinCurve = Ease.Out;

    /// <summary>How the coins fly to him, from 0 to 1.</summary>
    public Func<float, float> CloseCoinCurve = Ease.In;

    /// <summary>It glitters while it waits.</summary>
    public Particles? particleSystem;

    readonly List<TrackObject> coinObjs = [];
    Character character = null!;

    protected override void Wake()
    {
        character = Character.Instance;
        base.Wake();
    }

    protected override void TurnedOff() => ClearConbagCoins();

    public override void SetVisible(bool visible)
    {
        base.SetVisible(visible);
        if (visible)
            particleSystem?.Play();
        else
            particleSystem?.Stop();
    }

    public override void OnDeactivate()
    {
        ClearConbagCoins();
        base.OnDeactivate();
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        AudioPlayer.Instance.PlaySound("coin_bag");
        GameStats.Instance.coins += bagCoinValue;
        GameStats.Instance.AddScoreForPickup(GameStats.Instance.CoinToScoreConversion(bagCoinValue));
        base.NotifyPickup(pickupParticles);
        StartRoutine(PickEffect());
    }

    /// <summary>Puts the coins of the show back.</summary>
    void ClearConbagCoins()
    {
        StopRoutines();
        if (coinObjs.Count > 0)
            coinObjs.Release(CoinPool.Instance);
    }

    Steps PickEffect()
    {
        for (var i = 0; i < coinsNum; i++)
        {
            var coin = CoinPool.Instance.GetCoin();
            coin.Place(character.bagCoinParent.Position);
            coin.Node.Get<Coin>()!.pickupCollider!.Enabled = false;
            coin.Node.Get<PickupRotate>()!.Enabled = false;
            coinObjs.Add(coin);
        }
        for (var share = Clock.Delta * openCoinTimeSpeed; share < 1; share += Clock.Delta * openCoinTimeSpeed)
        {
            Spread(character.bagCoinParent.Position, OpenCoinCurve(share), Size);
            yield return Wait.Frame;
        }
        for (var share = 0f; share < 1; share += Clock.Delta * closeCoinTimeSpeed)
        {
            Spread(character.Node.Position + new Vector3(0, 3, 0), 1 - CloseCoinCurve(share), float.Lerp(Size, SmallSize, share));
            yield return Wait.Frame;
        }
        coinObjs.Release(CoinPool.Instance);
    }

    /// <param name="share">From the middle, 0, to their places around the runner, 1.</param>
    void Spread(Vector3 middle, float share, float size)
    {
        var turn = (float)(Clock.Now * Spin % 360) * MathF.PI / 180;
        for (var i = 0; i < coinObjs.Count; i++)
        {
            var coin = coinObjs[i].Node;
            var (sin, cos) = MathF.SinCos(i);
            coin.Get<Coin>()!.PivotTransform.LocalRotation = Quaternion.CreateFromAxisAngle(new(sin, cos, 0), turn);
            coin.Position = Vector3.Lerp(middle, character.bagCoinMovePos[i % character.bagCoinMovePos.Length].Position, share);
            coin.LocalScale = new(size);
        }
    }
}
