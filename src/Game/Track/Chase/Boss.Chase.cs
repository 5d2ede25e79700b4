namespace Laneway;

public sealed partial class Boss
{
    /// <summary>How far behind the runner he is when close.</summary>
    public float distanceToCharacterMin = 10;

    /// <summary>How far behind the runner he is when he has fallen back.</summary>
    public float distanceToCharacterMax = 50;

    /// <summary>Seconds in which he closes in.</summary>
    public float catchUpDuration = .7f;

    /// <summary>Seconds in which he falls back.</summary>
    public float resetCatchUpDuration = 1.5f;

    bool closeToCharacter;
    float distanceToCharacter;

    /// <summary>He waits until his own way out of the menu's stage has ended.</summary>
    public void PlayIntro()
    {
        ResetModelRootPosition();
        TopMenuAnimations.Found?.AddEnemyOnStopEvent(Run);
    }

    void Run()
    {
        TopMenuAnimations.Found?.RemoveEnemyOnStopEvent(Run);
        // he may come too late: then he is falling back already
        if (!character.IsStumbling)
            return;
        closeToCharacter = false;
        CatchUp();
    }

    /// <summary>He closes in.</summary>
    public void CatchUp()
    {
        if (closeToCharacter)
            return;
        ShowEnemies(true);
        StopRoutines();
        guardAnimation.Play(ReturnRandomAnimations(defaultAnimations.catchupGuard));
        ThenRun(.3f);
        StartProximityLoop();
        var start = distanceToCharacter;
        StartRoutine(
            myTween.To(catchUpDuration, t => distanceToCharacter = float.Lerp(start, distanceToCharacterMin, Ease.InOut(t)))
        );
        closeToCharacter = true;
    }

    /// <summary>He falls back, and is gone.</summary>
    public void ResetCatchUp()
    {
        if (closeToCharacter)
            StartRoutine(FallBack());
    }

    Steps FallBack()
    {
        closeToCharacter = false;
        var start = distanceToCharacter;
        StartRoutine(
            myTween.To(resetCatchUpDuration, t => distanceToCharacter = float.Lerp(start, distanceToCharacterMax, Ease.InOut(t)))
        );
        yield return Wait.For(FadeProximityLoop(2 * resetCatchUpDuration, 0));
        MuteProximityLoop();
        if (!game.isDead)
            ShowEnemies(false);
    }
}
