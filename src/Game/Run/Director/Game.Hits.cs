/*
 * Turns what strikes the runner into its outcome. OnCriticalHit and OnStumble record the contact
 * and pass a fatal one to CharacterState.HandleCriticalHit. WillDie is a separate entry point that
 * chooses between losing the board, going back to a checkpoint and ending the run. HitType carries
 * the cause between these steps, since LeavePlaceOfCrash reads it to decide where the runner is
 * put. strikeFrame ties the two handlers together, so a stumble told in the same frame as a
 * critical hit does not count again.
 */
namespace Laneway;

public sealed partial class Game
{
    const float BottomOfWater = -45;

    /// <summary>The frame in which something last struck the runner: what one contact tells twice counts once.</summary>
    long strikeFrame;

    /// <summary>What struck the runner last; <see cref="Character.CriticalHitType.None"/> when he just stumbled once too often.</summary>
    public Character.CriticalHitType HitType { get; private set; } = Character.CriticalHitType.None;

    void OnCriticalHit(Character.CriticalHitType type)
    {
        // Without a movement state nothing is recorded: HitType and strikeFrame keep their earlier
        // values.
        if (CharacterState is null)
            return;
        var isWater = type == Character.CriticalHitType.FallIntoWater;
        HitType = type;
        strikeFrame = Clock.Frame;
        // The splash needs all four conditions; a fall into water with a board, in the cart or
        // where water is not allowed sounds like an ordinary crash, but still does not shake.
        if (isWater && !Helmet.Instance.IsActive && !MineCar.isActive && Character.allowWater)
            DelayInvoke.delayDo(static () => AudioPlayer.Instance.PlaySound("fall_into_water"), .5f);
        else
        {
            AudioPlayer.Instance.StopSound("pavno_Hr_stumble");
            AudioPlayer.Instance.PlaySound("pavno_Hr_death");
        }
        CharacterState.HandleCriticalHit(isShake: !isWater);
    }

    /// <summary>The runner stumbles. Who stumbles again before he has recovered is caught.</summary>
    void OnStumble(
        Character.StumbleType type,
        Character.StumbleHorizontalHit across,
        Character.StumbleVerticalHit height,
        string colliderName
    )
    {
        // Must be read before strikeFrame is overwritten. After a critical hit in frame 100, a
        // stumble in frame 100 is not new and ends here; one in frame 101, while he still
        // stumbles, is fatal.
        var isNew = strikeFrame != Clock.Frame;
        strikeFrame = Clock.Frame;
        if (isNew && !isDead && Character.IsStumbling && CharacterState is not null)
            StumbleDeathSequence(CharacterState);
    }

    void StumbleDeathSequence(CharacterState state)
    {
        // Comes before the check, so the speed drops even in the flying and jumping modes, where
        // the stumble does not kill.
        _currentSpeed = speed.min;
        if (!IsInGame.Value || IsInFlypackMode || IsInSpringJumpMode || IsInBoundJumpMode)
            return;
        // Clears an older water or wall hit, which LeavePlaceOfCrash would otherwise act on.
        HitType = Character.CriticalHitType.None;
        CharacterRendering.characterAnimation.Fade(MineCar.isActive ? "cart_crash" : "death_bounce", .2f);
        state.HandleCriticalHit(isShake: true);
    }

    /// <summary>The runner would die: his board takes it, he goes back to a checkpoint, or he does die.</summary>
    public void WillDie()
    {
        // The board is tested first, so it is spent on the tutorial track too. There, without a
        // board, further calls do nothing while the way back is under way.
        if (Attachment.IsActive(Helmet.Instance))
            LoseBoard();
        else if (!trackController.IsRunningOnTutorialTrack)
            Die();
        else if (!GoingBackToCheckpoint)
            StartRoutine(BackToCheckPointSequence());
    }

    void LoseBoard()
    {
        boss.Restart(closeToCharacter: true);
        Helmet.Instance.Stop = StopFlag.STOP;
        boss.MuteProximityLoop();
        boss.ResetCatchUp();
        if (Character.IsStumbling)
            Character.StopStumble();
        Character.forceToOneway = false;
        stats.RemoveHoverHelmPowerup();
        LeavePlaceOfCrash();
    }

    void Die()
    {
        stats.pausePowerups = true;
        MovingO.ActivateAutoPilot();
        boss.Enabled = false;
        if (boss.isShowing)
            LetGuardEnd(CharacterRendering.characterAnimation);
        isDead = true;
        // Set before the event is raised, so its listeners find the final duration.
        stats.duration = GetDuration();
        OnGameEnded.Raise();
        StopRoutines();
        ChangeState(Laneway.Die.Instance);
    }

    /// <summary>
    /// The clip that is still playing tells how he died, so Die calls this before it changes the
    /// state.
    /// </summary>
    void LetGuardEnd(ClipPlayer runner)
    {
        if (runner.IsPlaying("death_moving"))
            boss.ShowEnemies(false);
        else if (runner.IsPlaying("intoWater"))
            boss.FallIntoWater();
        else
            boss.CatchPlayer(runner);
    }

    /// <summary>Out of the water, out of the pit, or in front of the wall.</summary>
    void LeavePlaceOfCrash()
    {
        var at = Character.Node.Position;
        // In water, a Y of -60 becomes -168 and a Y of -10 becomes 2. After any other hit, only a
        // Y below -190 is raised: -200 becomes -120.
        if (HitType == Character.CriticalHitType.FallIntoWater)
            Character.Node.Position = at with { Y = at.Y < BottomOfWater ? -168 : 2 };
        else if (at.Y < -190)
            Character.Node.Position = at with { Y = at.Y + 80 };
        if (HitType == Character.CriticalHitType.HitB1Wall)
            Character.SetFrontToCheckPoint();
    }

    /// <summary>While the player learns, a crash takes him back.</summary>
    Steps BackToCheckPointSequence()
    {
        // The flag stays set for the whole 1.7 seconds, which keeps WillDie from starting a second
        // sequence. Prepare stops this routine by name and resets the flag and Running.Pause
        // itself, because a stopped routine does not reach its last lines.
        const float backToCheckpointDelayTime = .7f;
        const float backToCheckpointZoomTime = 1;
        GoingBackToCheckpoint = true;
        Running.Pause = true;
        yield return Wait.Seconds(backToCheckpointDelayTime);
        Running.Pause = false;
        if (IsInGame.Value)
        {
            Character.SetBackToCheckPoint(backToCheckpointZoomTime);
            yield return Wait.Seconds(backToCheckpointZoomTime);
        }
        GoingBackToCheckpoint = false;
    }
}
