namespace Laneway;

/// <summary>A short word in the middle: it stands for two seconds and is squashed away.</summary>
public sealed class UIMessageHelper : Component
{
    const int Small = 40;
    const int Big = 50;
    Label label = null!;
    bool _wasPermanentlyHidden;

    protected override void Wake()
    {
        label = Node.Get<Label>()!;
        Node.Active = false;
    }

    public void ShowMessage(string message, bool big)
    {
        _wasPermanentlyHidden = false;
        label.Enabled = true;
        Node.Active = true;
        Node.LocalScale = Vector3.One;
        label.Text = message;
        label.FontSize = big ? Big : Small;
        StopRoutines();
        StartRoutine(Vanish(after: 2));
    }

    /// <summary>The word makes room at once.</summary>
    public void Leave()
    {
        if (!Node.Active)
            return;
        StopRoutines();
        StartRoutine(Vanish(after: 0));
    }

    /// <summary>The word is not seen any more, but keeps its time.</summary>
    public void DisableShowLabel()
    {
        _wasPermanentlyHidden = true;
        label?.Enabled = false;
    }

    public void SetTemporaryHidden(bool hidden) => label?.Enabled = !hidden && !_wasPermanentlyHidden;

    Steps Vanish(float after)
    {
        yield return Wait.Seconds(after);
        for (var t = 0f; t < 1; t = Math.Min(t + Clock.Delta / .2f, 1))
        {
            Node.LocalScale = new(1, 1 - t, 1 - t);
            yield return Wait.Frame;
        }
        Node.LocalScale = new(1, 0, 0);
        yield return Wait.Seconds(.5f);
        label.Text = "";
        Node.LocalScale = Vector3.One;
        Node.Active = false;
        UISliderInController.Instance.ReadyForNextMessage();
    }
}
