namespace Laneway;

public sealed partial class UIScreenController
{
    /// <summary>Names of popups; the first one shows, the others wait or lie beneath it.</summary>
    readonly List<string> _popupQueue = [];
    readonly List<string> _delayedPopups = [];
    bool _popupActive;

    /// <summary>When the next popup has closed, those that wait are set aside.</summary>
    public bool doSaveAndDelayRemainingPopups;

    /// <summary>Nobody hears of the next time that the last popup closes.</summary>
    public bool ignoreLastPopupClosed;

    public event Action<string>? OnPopupShown;
    public event Action<string>? OnPopupClosed;
    public event Action? OnLastPopupClosed;

    public bool isShowingPopup => _popupQueue.Count > 0;

    /// <summary>Empty when there is none.</summary>
    public string GetCurrentPopupName() => _popupQueue is [var head, ..] ? head : "";

    public bool PopupContains(string name) => _popupQueue.Contains(name);

    /// <summary>Shows a popup at once, over the one that shows.</summary>
    public void PushPopup(string name)
    {
        Keep(name);
        var covered = GetScreenFromCache(GetCurrentPopupName());
        _popupQueue.Insert(0, name);
        _ActivateNextPopup();
        if (covered is not null && GetScreenFromCache(name) is { } popup && popup != covered)
            Raise(popup, covered);
        World.Log.Info("PushPopup " + name);
    }

    /// <summary>Shows a popup when those before it have closed.</summary>
    public void QueuePopup(string popupName)
    {
        Keep(popupName);
        _QueuePopup(popupName);
    }

    void _QueuePopup(string popupName)
    {
        _popupQueue.Add(popupName);
        if (!_popupActive)
            _ActivateNextPopup();
        World.Log.Info("QueuePopup " + popupName);
    }

    public void QueuePopupRightAfterCurrentActivePopup(string popupName)
    {
        Keep(popupName);
        if (_popupQueue.Count == 0)
            _QueuePopup(popupName);
        else
            _popupQueue.Insert(1, popupName);
    }

    /// <summary>Which chest a popup shall open is settled when it is asked for: until it shows, others may follow.</summary>
    static void Keep(string popup)
    {
        if (popup == "Box_Open")
            ShopManager.Instance.KeepChest();
    }

    /// <summary>Holds what the player has earned, and shows none of it yet.</summary>
    bool IsUnseen(string popup) =>
        GetScreenFromCache(popup) is not { isActive: true, isLeaving: false }
        && popup switch
        {
            "Box_Open" => ShopManager.Instance.WaitingChests > 0,
            "GetFreeRewardPopup" => FreeRewardManager.WaitingRewards > 0,
            _ => false,
        };

    /// <summary>Sets the popups aside that wait.</summary>
    public void SaveAndDelayPopups()
    {
        doSaveAndDelayRemainingPopups = false;
        _delayedPopups.AddRange(_popupQueue);
        _popupQueue.Clear();
    }

    public void RequeueDelayedPopups()
    {
        string[] delayed = [.. _delayedPopups];
        _delayedPopups.Clear();
        foreach (var popup in delayed)
            _QueuePopup(popup);
    }

    void _ActivateNextPopup()
    {
        HideHints();
        // a name without a popup would keep all others from showing
        while (_popupQueue is [var name, ..] && !Exists(name, true))
            _popupQueue.RemoveAt(0);
        if (_popupQueue is not [var head, ..])
        {
            ActivateAnchors(true);
            return;
        }
        if (head is not ("PlayerLevelPopup" or "TeamWorkPreparePopup"))
            ActivateAnchors(false);
        ShareFocus(head);
        var popup = GetScreenFromCache(head) ?? _LoadScreenToCache(head, true)!;
        if (head == "CelebrationPopup" && GetTopScreenName() == "GameoverUI")
            RewardManager.canShowMultipleQueuedCelebrations = true;
        if (_popupQueue.Count == 1)
            TopScreen?.LooseFocus();
        // one that closes itself at once has the last word
        _popupActive = true;
        if (!popup.isActive || popup.isLeaving)
            Open(popup, head);
        OnPopupShown.Raise(head);
    }

    /// <summary>One that cannot show what it should closes, and the others go on.</summary>
    void Open(UIBaseScreen popup, string name)
    {
        AudioPlayer.Found?.PlaySoundAlone("ui_popup_open");
        try
        {
            popup.Show();
        }
        catch (Exception e)
        {
            World.Log.Error($"{popup.Node}: {e}");
            _RemovePopup(name);
        }
    }

    /// <summary>The figure of a screen steps aside while a popup covers it.</summary>
    static void ActivateAnchors(bool active) => UIModelController.Found?.CharacterAnchor?.Active = active;

    void ShareFocus(string head)
    {
        foreach (var name in _popupQueue)
            if (GetScreenFromCache(name) is not { isActive: true } popup)
                continue;
            else if (name == head)
                popup.GainFocus();
            else
                popup.LooseFocus();
    }

    /// <summary>Lifts all of a popup over all of another one.</summary>
    static void Raise(UIBaseScreen popup, UIBaseScreen covered)
    {
        var panels = popup.Node.AllBelow<Panel>(hidden: true);
        var highest = covered.Node.AllBelow<Panel>(hidden: true).Max(static panel => panel.Depth);
        var more = highest + 1 - panels.Min(static panel => panel.Depth);
        if (more > 0)
            foreach (var panel in panels)
                panel.Depth += more;
    }
}
