namespace Laneway;

/// <summary>The board: takes one crash, and does what the equipped one can do besides.</summary>
public sealed partial class Helmet : ICharacterAttachment, IService
{
    const float TrialTime = 15;

    /// <summary>How far the crash is played out, and how far ahead obstacles go, at the speed of the start.</summary>
    public float slowMotionDistance = 90;
    public float RemoveObstaclesDistance = 250;

    /// <summary>Seconds from a crash until the obstacles go.</summary>
    public float WaitForParticlesDelay;

    /// <summary>The next use is a board from the track, which costs none of the player's own.</summary>
    public bool Pickup;

    /// <summary>The next use lasts at least as long as this one would have.</summary>
    public bool overr;

    ActiveProp? powerup;
    Node? helm;

    public event Action? OnStartHelmet;
    public event Action? OnEndHelmet;
    public event Action? OnPauseHelmet;
    public event Action? OnResumeHelmet;
    public event Action? OnHardReset;
    public event Action<Node?>? OnSwitchToHelmet;

    /// <summary>The runner is on his feet again.</summary>
    public event Action? OnRun;

    /// <summary>The board has saved the runner from drowning.</summary>
    public event Action? OnJumpFromWater;

    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => true;
    public StopFlag Stop { get; set; }

    /// <summary>The board is up. It takes a crash from the tap on, also while it is still on its way.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Whether the player may start it: not while he learns.</summary>
    public bool isAllowed { get; set; } = true;

    /// <summary>It has ended and cannot start anew yet.</summary>
    public bool isInCooldown { get; private set; }

    static Character Runner => Character.Instance;
    static Game Game => Game.Instance;

    public Steps Begain()
    {
        if (!isAllowed || isInCooldown)
            yield break;
        Start();
        while (powerup!.timeLeft > 0 && Stop == StopFlag.DONT_STOP)
        {
            if (UseMagent)
                CoinMagnet.Instance.MoveSparkle();
            yield return Wait.Frame;
        }
        End();
        if (Stop == StopFlag.STOP)
        {
            for (var crash = Crash(); crash.MoveNext();)
                yield return Wait.Frame;
            yield break;
        }
        if (Stop == StopFlag.DONT_STOP)
            Expire();
        isAllowed = true;
        OnHardReset.Raise();
    }

    public void Pause()
    {
        Paused = true;
        Apply();
        OnPauseHelmet.Raise();
    }

    public void Resume()
    {
        Paused = false;
        Apply();
        OnResumeHelmet.Raise();
    }

    public void Reset()
    {
        Runner.helmetCrashParticleSystem.Stop();
        Apply();
    }

    /// <summary>It is as if there had been no board: the next may start at once.</summary>
    public void HardReset()
    {
        Paused = IsActive = isInCooldown = false;
        isAllowed = true;
        LoseAbility();
        OnHardReset.Raise();
    }

    void Start()
    {
        if (!Pickup)
            SpendOne();
        UISliderInController.Found?.HideTeachingHoverboard();
        Prefs.Set("ShowTeachingHoverboard", 1);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Helmet, 1);
        var left = overr ? powerup?.timeLeft ?? 0 : 0;
        powerup = GameStats.Instance.RegisterPowerup(PropType.helmet);
        if (Pickup && HelmetManager.Instance.Wedn)
            powerup.timeLeft = TrialTime;
        powerup.timeLeft = Math.Max(powerup.timeLeft, left);
        (overr, Pickup, Paused, Stop) = (false, false, false, StopFlag.DONT_STOP);
        if (Runner.IsStumbling)
            Runner.StopStumble();
        Runner.characterModel.AddHelmetModel(Mount);
        Runner.CharacterPickupParticleSystem.PickedupPowerUp();
    }

    static void SpendOne()
    {
        PlayerInfo.Instance.UseUpgrade(PropType.helmet);
        GameStats.Instance.helmets++;
        var board = HelmetManager.Instance.CurrentlyEquippedHelmet;
        VantuApp.Instance.Statistics3(StatisticsEventOne.board_use, Helmets.helmData.GetValueOrDefault(board).description.ToString());
    }

    /// <summary>The model is there, or cannot be had: the board works without it, too.</summary>
    void Mount(Node? model)
    {
        if (model != helm)
            TakeAway();
        helm = model;
        if (powerup!.timeLeft <= 0 || Stop != StopFlag.DONT_STOP)
        {
            // too late: the use has ended
            TakeAway();
            return;
        }
        IsActive = true;
        OnSwitchToHelmet.Raise(model);
        OnStartHelmet.Raise();
        AudioPlayer.Instance.PlaySound("board_start");
        SetupAbility();
    }

    void End()
    {
        (IsActive, isInCooldown) = (false, true);
        // its rest begins now, however much time it had left
        powerup!.timeLeft = Math.Min(powerup.timeLeft, 0);
        LoseAbility();
        OnEndHelmet.Raise();
        TakeAway();
    }

    void TakeAway()
    {
        if (helm.OrNone() is { } model)
            HelmetModelPreviewFactory.Instance.UnLoadTemplate(model);
        helm = null;
    }

    void Expire()
    {
        TasksManager.Instance.PlayerDidThis(TaskTarget.HelmetExpire, 1);
        AudioPlayer.Instance.PlaySound("pavno_Hr_powerDown");
        if (!Runner.IsFalling && !Runner.IsJumping)
            OnRun.Raise();
    }

    /// <summary>It bursts, and the way ahead is free.</summary>
    Steps Crash()
    {
        Runner.helmetCrashParticleSystem.Play();
        AudioPlayer.Instance.PlaySound("pavno_Hr_H_crash");
        if (Game.HitType == Character.CriticalHitType.FallIntoWater)
            OnJumpFromWater.Raise();
        OnRun.Raise();
        Game.setTrackFadeShow();
        for (var delay = WaitForParticlesDelay; delay > 0; delay -= World.Current.Clock.Delta)
            yield return Wait.Frame;
        TrackController.Instance.LayEmptyPieces(Runner.z, RemoveObstaclesDistance * Game.NormalizedGameSpeed);
        for (var way = slowMotionDistance * Game.NormalizedGameSpeed; way > 0; way -= Game.currentLevelSpeed * World.Current.Clock.Delta)
            yield return Wait.Frame;
    }
}
