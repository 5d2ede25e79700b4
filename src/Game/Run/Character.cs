/*
 * Holds the runner's mover, model, place and flags for other code to read and set, and tells
 * listeners of his critical hits and stumbles through two events.
 */
namespace Laneway;

/// <summary>The runner: his lane, his way along the track and what he touches.</summary>
public sealed partial class Character : Component
{
    /// <summary>
    /// Starts as null despite its type, so it must be set before anything uses it.
    /// </summary>
    public Mover characterController = null!;
    public CharacterModel characterModel = null!;
    public float x;
    public float z;

    /// <summary>Whether this city has water effects.</summary>
    public bool allowWater;

    public event Action<CriticalHitType>? OnCriticalHit;
    public event Action<StumbleType, StumbleHorizontalHit, StumbleVerticalHit, string>? OnStumble;

    public bool IsStumbling { get; set; }
    public bool IsJumpingHigher { get; set; }

    public void Initialize() { }

    public void Restart() { }

    public void StopStumble() { }

    public void ResetWalls() { }

    public void SetBackToCheckPoint(float zoomTime) { }

    public void SetFrontToCheckPoint() { }

    /// <summary>
    /// Only the class itself can raise its event, so other code reports a hit through here.
    /// </summary>
    public void NotifyOnCriticalHit(CriticalHitType type) => OnCriticalHit.Raise(type);

    /// <summary>
    /// Packs the four values into one tuple, which lets the static lambda unpack them for a handler
    /// without capturing anything. Their order must match that of OnStumble.
    /// </summary>
    public void NotifyOnStumble(StumbleType type, StumbleHorizontalHit across, StumbleVerticalHit height, string colliderName) =>
        OnStumble.Raise((type, across, height, colliderName), static (handler, hit) => handler(hit.type, hit.across, hit.height, hit.colliderName));
}
