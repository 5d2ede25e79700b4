namespace Laneway;

/// <summary>Brings a screen in and out with the clips "enter" and "exit", and its rows in one after another.</summary>
/// <param name="self">Without clips of its own the screen only comes in when somebody else shows it.</param>
public sealed class UIAnimatorController(ClipPlayer? self = null) : Component
{
    /// <summary>The part of the way in after which the screen counts as there.</summary>
    public float normalizedTime = .6f;

    /// <summary>Each plays its first clip once, in this order.</summary>
    public List<ClipPlayer> animators = [];

    /// <summary>Only the first <see cref="limitCount"/> come one after another, the rest stand there already.</summary>
    public bool limit;
    public int limitCount = 5;

    /// <summary>All start together.</summary>
    public bool immediately;

    /// <summary>The part of a clip after which the next one starts.</summary>
    public float interval = .5f;
    Action? exitBegins;
    Action? exitEnds;

    int Staggered => limit ? Math.Min(limitCount, animators.Count) : animators.Count;

    public void AddAnimator(ClipPlayer? animator)
    {
        if (animator is not null && !animators.Contains(animator))
            animators.Add(animator);
    }

    public void OnEnter(Action entered, Action exitBegins, Action exitEnds)
    {
        (this.exitBegins, this.exitEnds) = (exitBegins, exitEnds);
        StopRoutines();
        HoldAll();
        if (self is not null)
            StartRoutine(Enter(self, entered));
    }

    /// <summary>False when there are no clips: the screen can go at once.</summary>
    public bool OnExit()
    {
        if (self is null)
            return false;
        StopRoutines();
        StartRoutine(Exit(self));
        return true;
    }

    Steps Enter(ClipPlayer self, Action entered)
    {
        self.Play("enter");
        yield return Wait.Until(() => !self.IsPlaying("enter") || self["enter"].Phase >= normalizedTime);
        entered();
        for (var i = 0; i < animators.Count; i++)
        {
            Start(animators[i], i < Staggered ? 0 : 1);
            if (!immediately && i < Staggered)
                yield return Wait.RealSeconds(First(animators[i]).Length * interval);
        }
    }

    Steps Exit(ClipPlayer self)
    {
        exitBegins?.Invoke();
        self.Play("exit");
        yield return Wait.Until(() => !self.IsPlaying("exit"));
        exitEnds?.Invoke();
    }

    void HoldAll()
    {
        for (var i = 0; i < animators.Count; i++)
        {
            Start(animators[i], i < Staggered ? 0 : 1);
            animators[i].Sample();
            animators[i].Stop();
        }
    }

    static void Start(ClipPlayer animator, float time)
    {
        animator.Play();
        First(animator).Time = time;
    }

    static ClipState First(ClipPlayer animator) => animator[animator.Default!];
}
