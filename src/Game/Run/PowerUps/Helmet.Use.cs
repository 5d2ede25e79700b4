/*
 * Carries out one use of the board, from its cost to its end. Begain calls Start, waits while time
 * is left and no stop is asked for, then calls End, followed by Crash on STOP or by DontStopUntil
 * when the time ran out. The model arrives through Mount, and IsActive and the abilities begin
 * there, not in Start.
 */
namespace Laneway;

partial class Helmet
{
    void Start()
    {
        if (!Pickup)
            SpendOne();
        UISliderInController.Found?.HideTeachingHoverboard();
        Prefs.Set("ShowTeachingHoverboard", 1);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Helmet, 1);
        // Read before RegisterPowerup, as powerup is set anew there. With 20 seconds left and
        // overr set, a trial of 15 seconds is raised to 20 below; without overr, left is 0.
        var left = overr ? powerup?.timeLeft ?? 0 : 0;
        powerup = GameStats.Instance.RegisterPowerup(PropType.helmet);
        if (Pickup && HelmetManager.Instance.Wedn)
            powerup.timeLeft = TrialTime;
        powerup.timeLeft = Math.Max(powerup.timeLeft, left);
        overr = false;
        Pickup = false;
        Paused = false;
        // Mount ends the use at once unless Stop is DONT_STOP, so this comes before the model is
        // asked for.
        Stop = StopFlag.DONT_STOP;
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
        IsActive = false;
        // Begain refuses a new use until HardReset clears this.
        isInCooldown = true;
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
        // Forgotten here, so that a second call does not unload the same model again.
        helm = null;
    }

    /// <summary>Its time is over.</summary>
    void DontStopUntil()
    {
        TasksManager.Instance.PlayerDidThis(TaskTarget.HelmetExpire, 1);
        AudioPlayer.Instance.PlaySound("pavno_Hr_powerDown");
        if (!Runner.IsFalling && !Runner.IsJumping)
            OnRun.Raise();
    }

    /// <summary>It bursts, and the way ahead is free.</summary>
    Steps Crash()
    {
        IfExplose();
        for (var delay = WaitForParticlesDelay; delay > 0; delay -= World.Current.Clock.Delta)
            yield return Wait.Frame;
        TrackController.Instance.LayEmptyPieces(Runner.z, RemoveObstaclesDistance * Game.NormalizedGameSpeed);
        // At a normalized speed of 1.2 the 90 units become 108; each frame takes off level speed
        // times frame time.
        for (var way = slowMotionDistance * Game.NormalizedGameSpeed; way > 0; way -= Game.currentLevelSpeed * World.Current.Clock.Delta)
            yield return Wait.Frame;
    }

    void IfExplose()
    {
        Runner.helmetCrashParticleSystem.Play();
        AudioPlayer.Instance.StopSound("pavno_Hr_death");
        AudioPlayer.Instance.PlaySound("pavno_Hr_H_crash");
        if (Game.HitType == Character.CriticalHitType.FallIntoWater)
            OnJumpFromWater.Raise();
        OnRun.Raise();
        Game.setTrackFadeShow();
    }
}
