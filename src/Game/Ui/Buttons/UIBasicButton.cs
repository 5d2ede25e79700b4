/*
 * Turns click, press and hover events into one call of Send, made when the event is the one chosen
 * in trigger. Derived buttons say in Send what happens.
 */
namespace Laneway;

/// <summary>Does something when its object is clicked, pressed or hovered.</summary>
public abstract class UIBasicButton : Component, IHovered
{
    /// <summary>
    /// Unset it is OnClick, the first value.
    /// </summary>
    public Trigger trigger;

    public enum Trigger
    {
        OnClick,
        OnMouseOver,
        OnMouseOut,
        OnPress,
        OnRelease,
    }

    protected abstract void Send();

    protected override void Clicked() => SendOn(Trigger.OnClick);

    protected override void Pressed(bool down) => SendOn(down ? Trigger.OnPress : Trigger.OnRelease);

    public void Hovered(bool over) => SendOn(over ? Trigger.OnMouseOver : Trigger.OnMouseOut);

    void SendOn(Trigger now)
    {
        if (trigger == now)
            Send();
    }
}
