namespace Laneway;

static class Beats
{
    /// <summary>Something counts more now: it grows and is back at once, also while the game stands still.</summary>
    /// <param name="more">The share by which it grows.</param>
    public static Steps Beat(this Node thing, float more = .2f, float seconds = .3f) =>
        myTween.RealtimeTo(seconds, 0, 1, share => thing.LocalScale = new(1 + more * MathF.Sin(MathF.PI * Ease.Out(share))));
}
