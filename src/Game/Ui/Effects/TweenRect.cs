namespace Laneway;

/// <summary>Moves over the picture beside it, from one part of it to another.</summary>
public sealed class TweenRect(float seconds) : Tweener(seconds)
{
    public Area from;
    public Area to;
    Picture mTe => field ??= Node.Get<Picture>()!;

    public Area value { get => mTe.Uv; set => mTe.Uv = value; }

    /// <summary>Goes from the part that a picture shows now to another.</summary>
    public static TweenRect Begin(Node go, float duration, Area rect)
    {
        var tween = go.Get<TweenRect>();
        if (tween is null)
            go.Add(tween = new(duration));
        tween.Seconds = duration;
        tween.from = tween.value;
        tween.to = rect;
        tween.Reset();
        tween.Forward();
        return tween;
    }

    protected override void Show(float share) =>
        value = new(Vector2.Lerp(from.Center, to.Center, share), Vector2.Lerp(from.Size, to.Size, share));
}
