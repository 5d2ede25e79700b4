namespace Laneway;

/// <summary>A banner that drops in from the top, stays two seconds and springs back, also while the game is paused.</summary>
public class UISlideIn : Component
{
    const float Strength = 10;
    public Vector3 posOff = new(0, 250, 0);
    readonly Spring spring = new(realTime: true);

    /// <summary>Not yet on its way back.</summary>
    bool isIn;

    /// <summary>Where it stands; it may change meanwhile.</summary>
    public Vector3 posOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (isIn)
                spring.To(value, Strength);
        }
    }

    protected override void Wake() => Node.Add(spring);

    /// <param name="shown">Called when the banner stands.</param>
    public void SlideIn(Action? shown = null)
    {
        Node.Active = true;
        Node.LocalPosition = posOff;
        StopRoutines();
        StartRoutine(Slide(shown));
    }

    Steps Slide(Action? shown)
    {
        isIn = true;
        spring.To(posOn, Strength);
        yield return Wait.RealSeconds(.5f);
        shown?.Invoke();
        yield return Wait.RealSeconds(2);
        isIn = false;
        spring.To(posOff, Strength);
        yield return Wait.RealSeconds(.5f);
        Node.Active = false;
        UISliderInController.Instance.ReadyForNextSlide();
    }
}
