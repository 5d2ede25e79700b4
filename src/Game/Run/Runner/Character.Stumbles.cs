namespace Laneway;

public sealed partial class Character
{
    /// <summary>So many seconds the guard stays close.</summary>
    public float stumbleDecayTime = 5;

    /// <summary>He has stumbled, and the guard is close: once more, and the run is over.</summary>
    public bool IsStumbling { get; set; }

    /// <summary>For half a second after a stumble.</summary>
    public bool NewIsInStumbling { get; set; }

    public void HandleStumble(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName)
    {
        if (TellStumble(type, across, height, colliderName))
            StartStumble();
    }

    public void StartStumble()
    {
        IsStumbling = true;
        NewIsInStumbling = true;
        // he rises no further
        superShoesJump = null;
        DelayInvoke.delayDo(() => NewIsInStumbling = false, .5f);
        if (!trackController.IsRunningOnTutorialTrack && !mineCar.isActive)
            boss.CatchUp();
        // the guard counts, whatever becomes of the runner's own routines
        boss.StartRoutine(StumbleDecay());
    }

    public void StopStumble()
    {
        boss.ResetCatchUp();
        IsStumbling = false;
        characterModel.SetStumbleActive(false);
    }

    /// <summary>One wrong step may touch two things, or one of them twice: he has stumbled once.</summary>
    void Bump(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName)
    {
        if (!NewIsInStumbling)
            HandleStumble(type, across, height, colliderName);
    }

    /// <summary>False high in the air, where nobody stumbles.</summary>
    bool TellStumble(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName)
    {
        if (game.IsInFlypackMode || game.IsInSpringJumpMode || game.IsInBoundJumpMode)
            return false;
        NotifyOnStumble(type, across, height, colliderName);
        return true;
    }

    Steps StumbleDecay()
    {
        yield return Wait.Seconds(stumbleDecayTime);
        StopStumble();
    }
}
