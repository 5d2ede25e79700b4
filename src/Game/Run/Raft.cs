/*
 * Keeps the state of a raft ride; Begain yields nothing, so its routine ends at the first step,
 * and Pause, Resume and Reset just set Paused.
 */
namespace Laneway;

/// <summary>A raft that carries the runner over water.</summary>
public sealed class Raft : ICharacterAttachment, IService
{
    public Steps? Current { get; set; }
    public bool Paused { get; set; }
    public bool ShouldPauseInFlypack => true;
    public StopFlag Stop { get; set; }

    public bool IsActive { get; set; }

    public Steps Begain()
    {
        yield break;
    }

    public void Pause() => Paused = true;

    public void Reset() => Paused = false;

    public void Resume() => Paused = false;
}
