namespace Laneway;

/// <summary>The board: takes one crash.</summary>
public sealed class Helmet : ICharacterAttachment, IService
{
    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => true;
    public StopFlag Stop { get; set; }

    /// <summary>The board is up.</summary>
    public bool IsActive { get; set; }

    /// <summary>Whether the player may start it: not while he learns.</summary>
    public bool isAllowed { get; set; }
    public bool useSpeed { get; set; }

    /// <summary>Seconds from a crash to its end.</summary>
    public float WaitForParticlesDelay;

    /// <summary>The board has saved the runner from drowning.</summary>
    public event Action? OnJumpFromWater;

    public void NotifyOnJumpFromWater() => OnJumpFromWater.Raise();

    public Steps Begain()
    {
        yield break;
    }

    public void Pause() => Paused = true;

    public void Reset() => Paused = false;

    public void Resume() => Paused = false;

    public void HardReset() { }
}
