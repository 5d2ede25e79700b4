namespace Laneway;

/// <summary>Begins with one clip, at a speed of its own.</summary>
public sealed class AnimationPlaySpeedController : Component
{
    public ClipPlayer? curAni;
    public required ClipsAndSpeed clipsAndSpeed;

    protected override void Wake()
    {
        curAni ??= Node.Get<ClipPlayer>()!;
        curAni[clipsAndSpeed.animationClip].Speed = clipsAndSpeed.aniSpeed;
        curAni.Fade(clipsAndSpeed.animationClip);
    }
}
