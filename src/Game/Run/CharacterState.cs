namespace Laneway;

/// <summary>A way to move. The director steps the routine of the current one once a frame.</summary>
public abstract class CharacterState : Component
{
    /// <summary>Whether power-ups stand still meanwhile.</summary>
    public virtual bool PauseActiveModifiers => false;

    /// <summary>A fresh routine, stepped by hand: it may only wait for the next frame.</summary>
    public virtual Steps Begin()
    {
        yield return Wait.Frame;
    }

    public virtual void HandleCriticalHit(bool isShake) { }

    public virtual void HandleDoubleTap() { }

    public virtual void HandleSwipe(SwipeDir swipeDir) { }
}
