namespace Laneway;

/// <summary>A button of the menu: it gives way a little, then acts once.</summary>
public sealed class MyAniButton : UIButtonChangeScreen
{
    const float Seconds = .15f;
    const float Depth = .15f;
    bool isPending;

    /// <summary>Called before the change of screens.</summary>
    public Action? onClick;

    /// <summary>Called after it.</summary>
    public Action? onClickAfter;

    protected override void TurnedOn() => Rest();

    protected override void TurnedOff() => Rest();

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

    void Rest() => (isPending, Node.LocalScale) = (false, Vector3.One);
}
