namespace Laneway;

/// <summary>Brings a screen in and out, and what stands on it one after another.</summary>
public sealed class UIAnimatorController : Component
{
    /// <summary>The way of the screen itself.</summary>
    public required Tweener self;

    /// <summary>So much of the screen's own way is done when the things on it begin.</summary>
    public float normalizedTime = .6f;

    /// <summary>Each plays its only clip.</summary>
    public List<ClipPlayer> animators = [];

    /// <summary>Only so many take turns; the others are there with the last of them.</summary>
    public bool limit;
    public int limitCount = 5;

    /// <summary>All begin together.</summary>
    public bool immediately;

    /// <summary>The part of its clip that each is ahead of the next.</summary>
    public float interval = .5f;

    /// <summary>What the screen still has to hear about its way in.</summary>
    Action? shown;
    Action? leaving;
    Action? left;

    int Turns => limit ? Math.Min(limitCount, animators.Count) : animators.Count;

    /// <param name="enterOnEnter">Called when the screen is as good as there.</param>
    /// <param name="enterOnExit">Called when it begins to leave.</param>
    /// <param name="exitOnExit">Called when it has left.</param>
    public void OnEnter(Action enterOnEnter, Action enterOnExit, Action exitOnExit)
    {
        shown = enterOnEnter;
        leaving = enterOnExit;
        left = exitOnExit;
        WaitForCancel();
        self.Forward();
        if (!Node.ActiveInTree)
            Enter();
    }

    public void OnExit()
    {
        shown = null;
        leaving.Raise();
        self.Reverse(left);
    }

    protected override void Step()
    {
        if (shown is not null && self.Progress >= normalizedTime)
            Enter();
    }

    void Enter()
    {
        var then = shown;
        shown = null;
        then?.Invoke();
        PlayAnimators();
    }

    /// <summary>The rows of this list take turns from now on; they come at once when the screen is there.</summary>
    public void Follow(Node list)
    {
        animators.Clear();
        list.AllBelow<ClipPlayer>().FindAll(static row => row.Has(Kit.Rise)).ForEach(AddAnimator);
        WaitForCancel();
        if (shown is null)
            PlayAnimators();
    }

    public void AddAnimator(ClipPlayer anim)
    {
        if (!animators.Contains(anim))
            animators.Add(anim);
    }

    /// <summary>Swaps places, from the first on, wherever an order names another one.</summary>
    public void OrderAnimators(int[] orders)
    {
        for (var i = 0; i < Math.Min(orders.Length, animators.Count); i++)
            (animators[i], animators[orders[i]]) = (animators[orders[i]], animators[i]);
    }

    /// <summary>All stand at their beginning until they are played.</summary>
    public void WaitForCancel()
    {
        StopRoutines();
        for (var i = 0; i < animators.Count; i++)
            Place(animators[i], isThere: immediately && i >= Turns);
    }

    public void PlayAnimators()
    {
        if (!Node.ActiveInTree)
            Finish();
        else if (immediately)
            PlayAnimatorsImmediately();
        else
            StartRoutine(PlayAnimatorsInterval());
    }

    void PlayAnimatorsImmediately()
    {
        for (var i = 0; i < Turns; i++)
            animators[i].Play();
    }

    Steps PlayAnimatorsInterval()
    {
        for (var i = 0; i < Turns; i++)
        {
            animators[i].Play();
            yield return Wait.RealSeconds(animators[i][animators[i].Default!].Length * interval);
        }
        for (var i = Turns; i < animators.Count; i++)
            animators[i].Play();
    }

    /// <summary>Who comes back finds everything in its place.</summary>
    protected override void TurnedOff() => Finish();

    void Finish()
    {
        foreach (var anim in animators)
            Place(anim, isThere: true);
    }

    static void Place(ClipPlayer anim, bool isThere)
    {
        var clip = anim[anim.Default!];
        clip.Enabled = true;
        clip.Phase = isThere ? 1 : 0;
        anim.Sample();
        anim.Stop();
    }
}
