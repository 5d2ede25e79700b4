namespace Laneway;

/// <summary>A power-up that rides on the runner for a while.</summary>
public interface ICharacterAttachment
{
    /// <summary>The routine that is running now; the collection steps it.</summary>
    Steps? Current { get; set; }

    /// <summary>While set, the routine is not stepped.</summary>
    bool Paused { get; set; }

    /// <summary>Whether it is paused while the runner flies, bounces or runs on a wall.</summary>
    bool ShouldPauseInFlypack { get; }

    /// <summary>Asks the routine to end at its next step.</summary>
    StopFlag Stop { get; set; }

    /// <summary>A fresh routine for one use.</summary>
    Steps Begain();

    void Pause();

    void Reset();

    void Resume();
}
