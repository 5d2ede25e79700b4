namespace Laneway;

/// <summary>Pulls in all coins around the runner. Some boards do it, too.</summary>
public sealed class CoinMagnet : ICharacterAttachment, IService
{
    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => false;
    public StopFlag Stop { get; set; }

    public bool IsActive { get; private set; }

    static Character Runner => Character.Instance;

    /// <summary>Where coins fly to.</summary>
    static Node Place => MineCar.Instance.isActive ? Runner.characterModel.meshMineCoinMagnet : Runner.characterModel.meshCoinMagnet;

    public Steps Begain()
    {
        Paused = false;
        Stop = StopFlag.DONT_STOP;
        IsActive = true;
        GameStats.Instance.pickedUpPowerups++;
        var powerup = GameStats.Instance.RegisterPowerup(PropType.coinmagnet);
        if (Runner.IsStumbling)
            Runner.StopStumble();
        AudioPlayer.Instance.PlaySound("bmx_magnet_on");
        Refresh();
        while (powerup.timeLeft > 0 && Stop == StopFlag.DONT_STOP)
            yield return Wait.Frame;
        IsActive = false;
        Refresh();
        if (powerup.timeLeft <= 0 && !Helmet.Instance.UseMagent)
            AudioPlayer.Instance.PlaySound("bmx_magnet_off");
    }

    public void Pause() => Paused = true;

    public void Reset() => Paused = false;

    public void Resume() => Paused = false;

    /// <summary>Out of the cart he takes it in his hand again.</summary>
    public void CheckMagentMineCarEnd(bool isInGame)
    {
        if (isInGame)
            Refresh();
    }

    /// <summary>He holds it as long as the power-up or his board needs it.</summary>
    public void Refresh()
    {
        var holds = IsActive || Helmet.Instance.UseMagent;
        var rides = MineCar.Instance.isActive;
        var model = Runner.characterModel;
        Runner.coinMagnetCollider.OnEnter = CoinTriggerHit;
        Runner.coinMagnetCollider.Node.Get<Collider>()!.Enabled = holds;
        model.meshMineCoinMagnet.Active = holds && rides;
        model.coinMagnetPs.Active = holds && !rides;
        model.meshCoinMagnet.Active = model.coinMagnetPs.Active;
        var arm = model.characterAnimation["hold_magnet"];
        arm.Weight = .9f;
        arm.Enabled = holds && !rides;
        AudioPlayer.Instance.PlayLoop("magnet_loop", holds);
        // coins sparkle where they arrive
        var sparkle = Runner.CharacterPickupParticleSystem.CoinEFX;
        sparkle.Get<UIFollow>()!.target = holds ? Place : null;
        if (!holds)
            sparkle.LocalPosition = PickupParticles.coinEfxOffset;
    }

    static void CoinTriggerHit(Collider thing)
    {
        if (!Game.Instance.isDead && thing.Node.Get<Coin>() is { } coin && Storey(coin.Node) == Storey(Runner.Node))
            coin.PullTo(Place, static () => GameStats.Instance.coinsCoinMagnet++);
    }

    /// <summary>Who runs on the ground gets no coins from high above or from below it.</summary>
    static int Storey(Node node) =>
        node.Position.Y switch
        {
            >= 70 => 1,
            >= 0 => 0,
            _ => -1,
        };
}
