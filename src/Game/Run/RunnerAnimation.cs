namespace Laneway;

/// <summary>Lets the events of a clip fit its speed to that of the run.</summary>
public sealed class RunnerAnimation : Component
{
    static readonly PerWorld<bool> addedListeners = new();

    public float AnimationSpeedUpFactor = .5f;

    /// <summary>Only the first call counts.</summary>
    public void SetAnimationSpeedEvent(ClipState clip)
    {
        if (addedListeners.Value)
            return;
        addedListeners.Value = true;
        clip.Speed = (Game.Instance.NormalizedGameSpeed - 1) * AnimationSpeedUpFactor + 1;
    }
}
