namespace Laneway;

static class Beats
{
    /// <summary>Something counts more now: it grows and is back at once, also while the game stands still.</summary>
    /// <param name="more">The share by which it grows.</param>
    public static Steps Beat(this Node thing, float more = .2f, float seconds = .3f)
    {
        if (thing.Get<OwnSize>() is null)
            thing.Add(new OwnSize());
        return myTween.RealtimeTo(seconds, 0, 1, share => thing.LocalScale = new(1 + more * MathF.Sin(MathF.PI * Ease.Out(share))));
    }

    /// <summary>What is hidden while it grows has its size again when it shows.</summary>
    sealed class OwnSize : Component
    {
        protected override void TurnedOff() => Node.LocalScale = Vector3.One;
    }
}
