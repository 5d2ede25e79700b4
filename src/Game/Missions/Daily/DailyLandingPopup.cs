/*
 * Shows seven days of gifts and lets the player take today's. Refresh reads the days in a row from
 * the player, works out which cell is today and switches between the get button and the text about
 * tomorrow. OnReceiceClick checks the date and the state again before it pays; the payout's
 * callback then starts CloseSoon, which redraws the calendar and closes it.
 */
namespace Laneway;

/// <summary>The calendar of gifts: one a day, and the last is the best.</summary>
public sealed class DailyLandingPopup : UIBaseScreen
{
    const int Days = 7;
    /// <summary>
    /// The cell for a day sits at day - 1; the seventh alone is great.
    /// </summary>
    readonly DailyLandingHelp[] helps = [.. Enumerable.Range(1, Days).Select(static day => new DailyLandingHelp(isGreat: day == Days))];

    public required Label tomorrowLbl;
    public required Node getGo;
    public required Node closeGo;
    int shown;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        Refresh();
    }

    /// <summary>Who does not want to wait for the date can take his gift later.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        // The flag found lowered means the player gave up on connecting. It is raised again for
        // the next time, and this popup closes.
        if (NoNetworkGetPopup.ToConnect)
            return;
        NoNetworkGetPopup.ToConnect = true;
        // the list of popups is just being gone through
        World.Post(static () => UIScreenController.Instance.ClosePopupplus("DailyRewardsPopup"));
    }

    void Refresh()
    {
        shown = Player.GetDailyLandingDaysInRow(out var isTaken);
        // A taken day is the count itself, wrapped into 1 to 7: 7 stays 7, 8 becomes 1. While the
        // gift waits, today is the one after the count, so 2 gives day 3.
        var today = isTaken ? (shown + Days - 1) % Days + 1 : shown + 1;
        for (var day = 1; day <= Days; day++)
            helps[day - 1].Show(DailyLandingAwards.GetDailyLandingAwardByID(day, Player.isFirst7DaysQuest), day, today, isTaken);
        getGo.Active = !isTaken;
        tomorrowLbl.Enabled = isTaken;
        closeGo.Active = isTaken;
    }

    public void OnReceiceClick()
    {
        // the date has been lost since
        if (ServeTimeUpdate.Instance.Today is null)
        {
            // Without a date nothing is paid: the time is asked for again and the player is told.
            ServeTimeUpdate.Instance.RequestServerTime();
            UIScreenController.Instance.PushPopup("NoNetworkGetPopup");
            return;
        }
        // Asked again, because the state may have changed since the calendar was drawn; a gift
        // already taken just leads to a redraw.
        Player.GetDailyLandingDaysInRow(out var isTaken);
        if (isTaken)
        {
            Refresh();
            return;
        }
        // Hidden before the payout, so a second click cannot pay twice while the callback is
        // pending.
        getGo.Active = false;
        Player.ReceiveDailyLandingPayout(1, () => StartRoutine(CloseSoon()), shown);
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.DialyLandingReward);
        TutorialController.Report(TutorialStep.FirstTaskComplete, "clickdaily");
    }

    /// <summary>The day gets its tick before the eyes of the player; then there is nothing left to do here.</summary>
    Steps CloseSoon()
    {
        Refresh();
        // Another popup may lie on top after the payout. The second starts only when this one has
        // the focus, so the player gets to see the tick.
        yield return Wait.Until(() => onFocus);
        yield return Wait.RealSeconds(1);
        UIScreenController.Instance.ClosePopupplus("DailyRewardsPopup");
    }

    /// <summary>The template "Prefabs/popups/DailyRewardsPopup".</summary>
    public static Node Build()
    {
        var get = Kit.Button(
            out var take, LanguageKey.BOX_OPEN_SHOW_ALL_REWARD_BTN, "Get", "leaf", Canvas.At(360, 1000), new(360, 108), 44).ForEnter();
        var close = Kit.Close(out var leave, Canvas.At(664, 236));
        var tomorrow = Kit.Text(out var label, Canvas.At(360, 1000), 28, TextStyle.Dark, 540, 2)
            .With(new LocalisedText { lanKey = nameof(LanguageKey.UI_POPUP_DAILY_KEEP_CONTINUE) });
        var popup = new DailyLandingPopup { tomorrowLbl = label, getGo = get, closeGo = close };
        take.Click = _ => popup.OnReceiceClick();
        leave.Click = static _ => UIScreenController.Instance.ClosePopup();
        var calendar = new Node("Days");
        // Six cells in rows of three, 186 apart and 208 down: the fifth stands at 360, 610. The
        // seventh fills the third row alone, at 544 wide.
        for (var i = 0; i < Days; i++)
            calendar.Add(popup.helps[i].Build(
                i < Days - 1 ? Canvas.At(174 + i % 3 * 186, 402 + i / 3 * 208) : Canvas.At(360, 818),
                new(i < Days - 1 ? 172 : 544, 194)).Rises());
        return Kit.Popup(
            "DailyRewardsPopup",
            popup,
            Kit.Panel(Kit.In(44, 216, 632, 880), new(632, 880)),
            Kit.Ribbon(LanguageKey.UI_POPUP_DAILY_TITLE, Canvas.At(360, 218), new(430, 92)),
            calendar,
            tomorrow,
            get,
            close).InTurn(popup, calendar);
    }
}
