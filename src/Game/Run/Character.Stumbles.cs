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
        IsStumbling = NewIsInStumbling = true;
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
