namespace Laneway;

/// <summary>A banner that drops in from the top, stays two seconds and springs back, also while the game is paused.</summary>
public class UISlideIn : Component
{
    const float Strength = 10;
    public Vector3 posOff = new(0, 250, 0);
    public Vector3 posOn;
    readonly Spring spring = new(realTime: true);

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
        spring.To(posOn, Strength);
        yield return Wait.RealSeconds(.5f);
        shown?.Invoke();
        yield return Wait.RealSeconds(2);
        spring.To(posOff, Strength);
        yield return Wait.RealSeconds(.5f);
        Node.Active = false;
        UISliderInController.Instance.ReadyForNextSlide();
    }
}
