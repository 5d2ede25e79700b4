namespace Laneway;

/// <summary>Every few seconds light passes over the sprite beside it.</summary>
public class EffectFlowLightForTex : Component
{
    public float mUvStart;

    /// <summary>How far the light comes in a frame.</summary>
    public float mUvSpeed = .02f;

    /// <summary>Where it has passed.</summary>
    public float mUvXMax = .9f;

    /// <summary>Seconds from one pass to the next.</summary>
    public float mTimeInteval = 3;

    float mUvAdd;
    bool mIsPlaying;
    double next;

    Sprite Sprite => field ??= Node.Get<Sprite>()!;

    protected override void Wake() => PlayOnceAgain();

    protected override void TurnedOff() => Show(0);

    /// <param name="share">Of the way over it; at 0 and 1 there is no light.</param>
    protected virtual void Show(float share) => Sprite.Gleam = share;

    public void PlayOnceAgain()
    {
        mUvAdd = 0;
        mIsPlaying = true;
    }

    protected override void Step()
    {
        if (!mIsPlaying)
        {
            if (Clock.Now >= next)
                PlayOnceAgain();
            return;
        }
        mUvAdd += mUvSpeed;
        Show((mUvAdd + mUvStart) / mUvXMax);
        if (mUvAdd < mUvXMax)
            return;
        mIsPlaying = false;
        next = Clock.Now + mTimeInteval;
        Show(0);
    }
}
