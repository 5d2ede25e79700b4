/*
 * StartScrolling runs one routine that shows the label, moves and fades it in real time, and hides
 * it again. A call during a scroll is dropped, and a duration of 0 or less only logs an error.
 * Turning off clears _isScrolling, so a later call can start afresh.
 */
namespace Laneway;

/// <summary>Words that move from one place to another and fade at the end of their way.</summary>
public sealed class ScrollingTextLabel : Component
{
    public required Label label;
    Vector4 _labelBaseColor;
    bool _isScrolling;
    bool _destroyOnDisable;

    protected override void Wake() => _labelBaseColor = label.Color;

    protected override void TurnedOn()
    {
        label.Enabled = false;
        // Still set when a scroll that should destroy the node was cut off before its end.
        if (_destroyOnDisable)
            Node.Destroy();
    }

    protected override void TurnedOff() => _isScrolling = false;

    /// <param name="start">Where the label begins, in its parent's units.</param>
    /// <param name="fadeOutDuration">The last seconds of all.</param>
    public void StartScrolling(string text, Vector3 start, Vector3 end, float duration, float fadeOutDuration, bool destroyWhenDone = false)
    {
        if (duration <= 0)
            World.Log.Error($"{Node}: Duration must be > 0");
        else if (!_isScrolling)
            StartRoutine(Scroll());

        Steps Scroll()
        {
            _isScrolling = true;
            _destroyOnDisable = destroyWhenDone;
            label.Enabled = true;
            label.Text = text;
            var fade = Math.Clamp(fadeOutDuration / duration, 0, 1);
            yield return Wait.For(myTween.RealtimeTo(duration, 0, 1, share =>
            {
                label.Node.LocalPosition = Vector3.Lerp(start, end, share);
                // With a duration of 2 and a fade of .5 seconds, fade is .25: up to share .75 the
                // label is full, at .9 it has .4 left.
                var left = fade > 0 ? Math.Min(1, (1 - share) / fade) : 1;
                label.Color = _labelBaseColor with { W = _labelBaseColor.W * left };
            }));
            label.Enabled = false;
            _isScrolling = false;
            if (destroyWhenDone)
                Node.Destroy();
        }
    }
}
