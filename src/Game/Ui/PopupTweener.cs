namespace Laneway;

/// <summary>A popup grows and fades in, a little too far, and leaves quickly.</summary>
public sealed class PopupTweener : Tweener
{
    readonly Node window;

    public PopupTweener(Node window)
        : base(.2f) => (this.window, SecondsBack, Curve) = (window, .12f, Ease.BackOut);

    protected override void Show(float share)
    {
        Node.Get<Panel>()!.Alpha = Math.Clamp(share, 0, 1);
        window.LocalScale = new(float.Lerp(.8f, 1, share));
    }
}
