namespace Laneway;

/// <summary>Something that comes, waits, is chosen and leaves: a clip for each. What does not loop is played to its end.</summary>
public sealed class AnimationCtrl : Component
{
    public enum AniState
    {
        none,
        enter,
        idle,
        selected,
        quit,
    }

    /// <summary>Names of clips; states without one are passed over.</summary>
    public Dictionary<AniState, string> state2clip = [];

    ClipPlayer _animation = null!;

    public bool IsInAnimation { get; private set; }

    /// <summary>Goes on in a paused game.</summary>
    public bool RealTime { set => _animation.RealTime = value; }

    protected override void Wake() => _animation = Node.Get<ClipPlayer>()!;

    protected override void TurnedOn()
    {
        IsInAnimation = false;
        SetState(AniState.enter);
        SetState(AniState.idle);
    }

    public void SetState(AniState state)
    {
        if (IsInAnimation || !Node.ActiveInTree || !state2clip.TryGetValue(state, out var clip))
            return;
        _animation.Fade(clip);
        if (_animation[clip].Wrap != Wrap.Loop)
            StartRoutine(PlayOut(_animation[clip].Length));
    }

    /// <summary>Plays a movement to its end; then he waits again.</summary>
    Steps PlayOut(float length)
    {
        IsInAnimation = true;
        yield return _animation.RealTime ? Wait.RealSeconds(length) : Wait.Seconds(length);
        IsInAnimation = false;
        SetState(AniState.idle);
    }
}
