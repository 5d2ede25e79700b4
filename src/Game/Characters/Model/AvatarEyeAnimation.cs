using Art;

namespace Laneway;

/// <summary>Blinks now and then.</summary>
public sealed class AvatarEyeAnimation : Component
{
    const float blinkTime = .1f;
    const float blinkWaitTimeMax = 5.7f;
    const float blinkWaitTimeMin = .6f;

    // what is only seen must not change what the game draws by lot
    readonly Random lot = new();

    /// <summary>In real time; one in the past is over.</summary>
    double waitForBlinkEndTime;
    bool isShut;

    public bool IsAnimating { get; private set; } = true;

    public void StartAnimatingEyes()
    {
        IsAnimating = true;
        waitForBlinkEndTime = Clock.RealNow + lot.Range(blinkWaitTimeMin, blinkWaitTimeMax);
    }

    /// <summary>He keeps his eyes open.</summary>
    public void StopAnimatingEyes()
    {
        IsAnimating = false;
        Shut(false);
    }

    public void ForceBlink() => waitForBlinkEndTime = Clock.RealNow;

    protected override void TurnedOn() => Shut(false);

    protected override void Step()
    {
        if (!IsAnimating)
            return;
        if (Clock.RealNow >= waitForBlinkEndTime + blinkTime)
            StartAnimatingEyes();
        Shut(Clock.RealNow >= waitForBlinkEndTime);
    }

    void Shut(bool shut)
    {
        if (isShut == shut)
            return;
        isShut = shut;
        Skeleton.Blink(Node, shut);
    }
}
