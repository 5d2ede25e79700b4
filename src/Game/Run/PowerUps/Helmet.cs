namespace Laneway;

/// <summary>The board: takes one crash, and does what the equipped one can do besides.</summary>
public sealed partial class Helmet : ICharacterAttachment, IService
{
    const float TrialTime = 15;

    /// <summary>How far a crash is played out, at the speed of the start.</summary>
    public float slowMotionDistance = 90;

    /// <summary>How far ahead obstacles go after a crash, at the speed of the start.</summary>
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
            yield return Wait.Frame;
        End();
        if (Stop == StopFlag.STOP)
        {
            for (var crash = Crash(); crash.MoveNext();)
                yield return Wait.Frame;
            yield break;
        }
        if (Stop == StopFlag.DONT_STOP)
            DontStopUntil();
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
        Paused = false;
        Runner.helmetCrashParticleSystem.Stop();
        Apply();
    }

    /// <summary>It is as if there had been no board: the next may start at once.</summary>
    public void HardReset()
    {
        Paused = false;
        IsActive = false;
        isInCooldown = false;
        isAllowed = true;
        LoseAbility();
        OnHardReset.Raise();
    }
}
