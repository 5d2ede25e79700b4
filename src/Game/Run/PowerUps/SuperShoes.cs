namespace Laneway;

/// <summary>Shoes for higher jumps, which also pull in what lies ahead. Some boards give them, too.</summary>
public sealed class SuperShoes : ICharacterAttachment, IService
{
    /// <summary>So many seconds before their end they flicker.</summary>
    const float Warning = 3;

    bool isEnding;

    public event Action? OnSwitchToSuperShoes;
    public event Action? SuperShoesOnStop;

    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => true;
    public StopFlag Stop { get; set; }

    public bool IsActive { get; private set; }

    static Character Runner => Character.Instance;
    static double Now => World.Current.Clock.Now;

    public Steps Begain()
    {
        Paused = false;
        Stop = StopFlag.DONT_STOP;
        IsActive = true;
        isEnding = false;
        GameStats.Instance.superSneakerTime = Now;
        GameStats.Instance.pickedUpPowerups++;
        var powerup = GameStats.Instance.RegisterPowerup(PropType.supershoes);
        if (Runner.IsStumbling)
            Runner.StopStumble();
        Refresh();
        OnSwitchToSuperShoes.Raise();
        while (powerup.timeLeft > 0 && Stop == StopFlag.DONT_STOP)
        {
            if (!isEnding && powerup.timeLeft <= Warning)
            {
                isEnding = true;
                Refresh();
            }
            yield return Wait.Frame;
        }
        StopUse();
        if (powerup.timeLeft <= 0)
            AudioPlayer.Instance.PlaySound("pavno_Hr_powerDown");
        ReportTime();
        SuperShoesOnStop.Raise();
    }

    /// <summary>He keeps them on in the air, but missions do not count that time.</summary>
    public void Pause()
    {
        if (!Paused)
            ReportTime();
        Paused = true;
    }

    /// <summary>New ones go on where these end.</summary>
    public void Reset()
    {
        if (!Paused)
            ReportTime();
        Paused = false;
    }

    public void Resume()
    {
        if (Paused)
            GameStats.Instance.superSneakerTime = Now;
        Paused = false;
    }

    public void StopUse()
    {
        IsActive = false;
        isEnding = false;
        Refresh();
    }

    /// <summary>He wears them as long as the power-up or his board wants it.</summary>
    public void Refresh()
    {
        var wears = IsActive || Helmet.Instance.UseSuperShoes;
        Runner.IsJumpingHigher = wears;
        LongMagnet.Instance.Pulls = wears;
        Runner.characterModel.showSuperShoes(wears);
        if (isEnding && !Helmet.Instance.UseSuperShoes)
            Runner.characterModel.showSuperShoesShanGuang();
    }

    void ReportTime() =>
        TasksManager.Instance.PlayerDidThis(TaskTarget.RunWithSuperSneakers, (int)(Now - GameStats.Instance.superSneakerTime));
}
