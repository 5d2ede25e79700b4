namespace Laneway;

/// <summary>The root of every screen and popup: it comes in, gives the pointer away to what covers it, and leaves.</summary>
public abstract class UIBaseScreen : Component
{
    /// <summary>Brings the screen in, and out again the other way round; without one it is there at once.</summary>
    public Tweener? tween;

    /// <summary>Uses the same tween, and lets the rows of the screen follow one after another.</summary>
    public UIAnimatorController? animatorCtrl;

    /// <summary>There only while nothing covers the screen.</summary>
    public Node[] FocusShowCloseObjs = [];

    /// <summary>Called once, when the screen has left.</summary>
    public Action? Closed;

    /// <summary>Nothing covers the screen.</summary>
    public bool onFocus { get; private set; } = true;

    /// <summary>From <see cref="Show"/> to the end of its way out.</summary>
    public bool isActive { get; private set; }

    /// <summary>On its way out; it hears no more taps until it is shown again.</summary>
    public bool isLeaving { get; private set; }

    /// <summary>A banner has made room for this popup.</summary>
    bool hadBanner;

    /// <summary>The picture is taller than 16:9.</summary>
    public static bool IsOutOfProportion => Device.Screen.Y / Device.Screen.X > 16f / 9;

    /// <summary>What the title of a popup stands on; pages have none.</summary>
    public Sprite? Ribbon { get; private set; }

    /// <summary>Once, after the screen was built and hung in.</summary>
    public virtual void Init() { }

    public virtual void Show() => Appear();

    /// <summary>All that a screen needs to be seen and left again.</summary>
    public void Appear()
    {
        // shown again on its way out, it stays, and what was to follow it does not come
        Closed = null;
        isLeaving = false;
        Node.Active = true;
        if (tween is PopupTweener)
            Ribbon ??= Node.AllBelow<Sprite>().FirstOrDefault(static sprite => sprite.Name == "ribbon/orange");
        onFocus = true;
        isActive = true;
        SetFocus(true);
        TakeBannerAway();
        if (animatorCtrl is not null)
            animatorCtrl.OnEnter(AfterShow, PrepareHide, Leave);
        else if (tween is not null)
            tween.Forward(AfterShow);
        else
            AfterShow();
    }

    /// <summary>The screen has come in.</summary>
    public virtual void AfterShow() { }

    /// <summary>Lets the screen leave; <see cref="Hide"/> is the end of it.</summary>
    public virtual void TryHide()
    {
        if (!isActive)
        {
            Leave();
            return;
        }
        isLeaving = true;
        Collider(false);
        if (animatorCtrl is not null)
        {
            animatorCtrl.OnExit();
            return;
        }
        ((Action)PrepareHide).Raise();
        if (tween is not null)
            tween.Reverse(Leave);
        else
            Leave();
    }

    /// <summary>What follows comes when the screen has put everything away, and a fault in that does not keep it here.</summary>
    void Leave()
    {
        ((Action)Hide).Raise();
        if (isLeaving)
            Vanish();
        var closed = Closed;
        Closed = null;
        closed?.Invoke();
    }

    /// <summary>The screen begins to leave.</summary>
    public virtual void PrepareHide() { }

    public virtual void Hide() => Vanish();

    void Vanish()
    {
        Node.Active = false;
        onFocus = false;
        isActive = false;
        isLeaving = false;
        if (hadBanner)
            AdManager.Instance.ShowBanner();
        hadBanner = false;
    }

    /// <summary>What darkens the whole picture leaves no place for one; it comes back afterwards.</summary>
    void TakeBannerAway()
    {
        if (tween is not PopupTweener || !AdManager.Instance.isShowingBanner)
            return;
        hadBanner = true;
        AdManager.Instance.CloseBanner();
    }

    /// <summary>Who is leaving gets nothing back.</summary>
    public void GainFocus()
    {
        if (onFocus || isLeaving)
            return;
        onFocus = true;
        OnGainFocus();
    }

    /// <summary>Below the bubble of the player's level everything goes on.</summary>
    public void LooseFocus()
    {
        if (!onFocus)
            return;
        onFocus = false;
        if (UIScreenController.Instance.GetCurrentPopupName() != "PlayerLevelPopup")
            OnLooseFocus();
    }

    public virtual void OnGainFocus() => SetFocus(true);

    public virtual void OnLooseFocus() => SetFocus(false);

    /// <summary>Whether the buttons hear the pointer; they cover what lies beneath all the same.</summary>
    public void Collider(bool active) => Node.Get<Panel>()!.Deaf = !active || isLeaving;

    void SetFocus(bool focus)
    {
        foreach (var thing in FocusShowCloseObjs)
            thing.Active = focus;
        if (tween is PopupTweener popup)
            popup.IsCovered = !focus;
        Collider(focus);
    }
}
