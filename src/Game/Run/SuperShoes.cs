/*
 * Keeps the paused and active flags for whoever drives the attachment; Begain ends without
 * yielding a single step, so no work is spread over frames here.
 */
namespace Laneway;

/// <summary>Shoes for higher jumps.</summary>
public sealed class SuperShoes : ICharacterAttachment, IService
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

    public void StopUse() => IsActive = false;
}
