namespace Laneway;

/// <summary>Every few seconds light passes over the sprite beside it.</summary>
public sealed class EffectFlowLightForTex : Component
{
    public float mUvStart;

    /// <summary>How far the light comes in a frame.</summary>
    public float mUvSpeed = .02f;

    /// <summary>Where it has passed.</summary>
    public float mUvXMax = .9f;

    /// <summary>Seconds from one pass to the next.</summary>
    public float mTimeInterval = 3;

    float mUvAdd;
    bool mIsPlaying;
    double next;
    Sprite sprite = null!;

    protected override void Wake()
    {
        sprite = Node.Get<Sprite>()!;
        PlayOnceAgain();
    }

    protected override void TurnedOff() => sprite.Gleam = 0;

    public void PlayOnceAgain() => (mUvAdd, mIsPlaying) = (0, true);

    protected override void Step()
    {
        if (!mIsPlaying)
        {
            if (Clock.Now >= next)
                PlayOnceAgain();
            return;
        }
        mUvAdd += mUvSpeed;
        sprite.Gleam = (mUvAdd + mUvStart) / mUvXMax;
        if (mUvAdd < mUvXMax)
            return;
        (mIsPlaying, sprite.Gleam, next) = (false, 0, Clock.Now + mTimeInterval);
    }
}
