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

    protected override void TurnedOn() => StartRoutine(Blink());

    Steps Blink()
    {
        while (true)
        {
            Skeleton.Blink(Node, false);
            yield return Wait.RealSeconds(lot.Range(blinkWaitTimeMin, blinkWaitTimeMax));
            Skeleton.Blink(Node, true);
            yield return Wait.RealSeconds(blinkTime);
        }
    }
}
