namespace Laneway;

/// <summary>A button of the menu: it gives way a little, then acts once.</summary>
public sealed class MyAniButton : UIButtonChangeScreen
{
    const float Seconds = .15f;
    const float Depth = .15f;
    const float GreySeconds = .2f;
    static readonly Vector4 grey = new(.5f, .5f, .5f, 1);
    bool isPending;
    Routine? greying;

    /// <summary>Grows dark while it is held.</summary>
    public bool TouchToGray = true;

    /// <summary>Called before the change of screens.</summary>
    public Action? onClick;

    /// <summary>Called after the change of screens.</summary>
    public Action? onClickAfter;

    /// <summary>Of its face, or of the first thing on it.</summary>
    public Vector4 color
    {
        get => Face?.Color ?? new(0, 0, 0, 1);
        set => Face?.Color = value;
    }

    Widget? Face => field ??= Node.GetBelow<Widget>(hidden: true);

    protected override void TurnedOn() => Renew();

    protected override void TurnedOff() => Renew();

    protected override void Pressed(bool down)
    {
        base.Pressed(down);
        if (!TouchToGray)
            return;
        greying?.Stop();
        greying = StartRoutine(PressGary(down));
    }

    Steps PressGary(bool isPressed)
    {
        for (var share = 0f; share < 1;)
        {
            share = Math.Min(share + Clock.RealDelta / GreySeconds, 1);
            color = Vector4.Lerp(color, isPressed ? grey : Vector4.One, share);
            yield return Wait.Frame;
        }
    }

    protected override void Clicked()
    {
        if (isPending)
            return;
        isPending = true;
        StartRoutine(GiveWay());
    }

    Steps GiveWay()
    {
        for (var share = 0f; share < 1; share += Clock.RealDelta / Seconds)
        {
            Node.LocalScale = new(1 - Depth * Math.Min(share, 1 - share));
            yield return Wait.Frame;
        }
        Rest();
        // another button was quicker
        if (Node.GetAbove<UIBaseScreen>()?.Node.Get<Panel>() is { Deaf: true })
            yield break;
        onClick?.Invoke();
        Send();
        onClickAfter?.Invoke();
    }

    void Renew()
    {
        Rest();
        color = Vector4.One;
    }

    void Rest()
    {
        isPending = false;
        Node.LocalScale = Vector3.One;
    }
}
