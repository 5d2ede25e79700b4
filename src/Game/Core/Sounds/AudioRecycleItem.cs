namespace Laneway;

/// <summary>A copy of a sound; free again when it has ended.</summary>
public sealed class AudioRecycleItem(Speaker audio) : AbsRecycleItem
{
    public Speaker audio { get; } = audio;

    public override bool IsUsing => audio.IsPlaying;

    public override void Retain() => audio.Play();

    public override void Release() => audio.Stop();
}
