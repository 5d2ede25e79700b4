namespace Laneway;

/// <summary>A popup grows and fades in, a little too far, and leaves quickly. Below another one it steps aside.</summary>
public sealed class PopupTweener : Tweener
{
    const float SecondsAside = .12f;

    readonly Node window;
    float seen = 1;

    public PopupTweener(Node window)
        : base(.2f)
    {
        this.window = window;
        SecondsBack = SecondsAside;
        Curve = Ease.BackOut;
    }

    /// <summary>Another popup lies over it.</summary>
    public bool IsCovered { get; set; }

    protected override void Show(float share)
    {
        window.LocalScale = new(float.Lerp(.8f, 1, share));
        Fade();
    }

    protected override void Step()
    {
        var end = IsCovered ? 0 : 1;
        if (seen == end)
            return;
        seen = Math.Clamp(seen + (IsCovered ? -1 : 1) * Clock.RealDelta / SecondsAside, 0, 1);
        Fade();
    }

    void Fade() => Node.Get<Panel>()!.Alpha = Math.Clamp(Curve(Progress), 0, 1) * seen;
}
