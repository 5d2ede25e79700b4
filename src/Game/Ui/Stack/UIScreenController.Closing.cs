namespace Laneway;

public sealed partial class UIScreenController
{
    /// <summary>Closes the popup that shows; three of them only go when their name is called.</summary>
    public void ClosePopup()
    {
        if (GetCurrentPopupName() is not ("" or "GetFreeRewardPopup" or "NotEnoughCurencyPopup" or "OffersPropPopup") and var head)
            _RemovePopup(head);
    }

    /// <summary>Closes a popup wherever it stands in the list.</summary>
    public void ClosePopupplus(string screenName)
    {
        if (_popupQueue.Count > 0)
            _RemovePopup(screenName);
    }

    /// <summary>Closes what shows, from the top down to the popup of this name.</summary>
    public void CloseActivePopups(string popupToStopAt)
    {
        var last = _popupQueue.IndexOf(popupToStopAt);
        foreach (var name in _popupQueue.Take(last + 1).Where(name => GetScreenFromCache(name) is { isActive: true }).ToArray())
            _RemovePopup(name);
    }

    public void CloseAllPopups() => CloseAllPopupsEX("");

    /// <summary>Closes all but the popups of this name.</summary>
    public void CloseAllPopupsEX(string exname)
    {
        foreach (var name in _popupQueue.Where(name => name != exname).Reverse().ToArray())
            _RemovePopup(name);
    }

    /// <summary>Nobody can close what the player has earned before he has seen it: it waits on.</summary>
    void _RemovePopup(string screenName)
    {
        if (IsUnseen(screenName))
            return;
        _popupQueue.Remove(screenName);
        World.Log.Info("_RemovePopup " + screenName);
        if (GetScreenFromCache(screenName) is { } popup)
        {
            popup.Closed = () => PopupClosed(screenName);
            popup.TryHide();
            AudioPlayer.Found?.PlaySound("ui_popup_close", restart: true);
        }
        if (GetTopScreenName() == "HelmScreen" && _popupQueue.Count == 0)
            HelmScreen.resetHelmAnimation = true;
        GoOnAfter(screenName);
        UIButtonChangeScreen.SetClosePlayerLevelPopTime(screenName);
    }

    void PopupClosed(string screenName)
    {
        OnPopupClosed.Raise(screenName);
        _popupActive = false;
        _ActivateNextPopup();
        if (_popupQueue.Count == 0)
            TopScreen?.GainFocus();
        if (doSaveAndDelayRemainingPopups)
            SaveAndDelayPopups();
        if (_popupQueue.Count > 0 || OnLastPopupClosed is null)
            return;
        if (ignoreLastPopupClosed)
            ignoreLastPopupClosed = false;
        else
            OnLastPopupClosed.Raise();
    }
}
