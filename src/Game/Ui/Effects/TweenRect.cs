namespace Laneway;

/// <summary>Moves over the picture beside it, from one part of it to another.</summary>
public sealed class TweenRect(float seconds) : Tweener(seconds)
{
    public Area from;
    public Area to = new(new(.5f, .5f), Vector2.One);
    Picture mTe => field ??= Node.Get<Picture>()!;

    public Area value { get => mTe.Uv; set => mTe.Uv = value; }

    protected override void Show(float share) =>
        value = new(Vector2.Lerp(from.Center, to.Center, share), Vector2.Lerp(from.Size, to.Size, share));
}
