namespace Laneway;

/// <summary>Asks whether something shall wait for the network.</summary>
public sealed class NoNetworkGetPopup : UIBaseScreen
{
    static readonly PerWorld<bool> refused = new();

    /// <summary>The player's last answer.</summary>
    public static bool ToConnect
    {
        get => !refused.Value;
        set => refused.Value = !value;
    }

    static UIScreenController Screens => UIScreenController.Instance;

    static bool IsAfterRun => Screens.GetTopScreenName() == "GameoverUI";

    public override void Show()
    {
        base.Show();
        if (IsAfterRun)
            ToConnect = true;
    }

    public void OK()
    {
        ToConnect = true;
        Screens.ClosePopup();
    }

    /// <summary>Counts only where a reward waits for the answer.</summary>
    public void Cancel()
    {
        if (IsAfterRun || Screens.PopupContains("DailyRewardsPopup"))
            ToConnect = false;
        Screens.ClosePopup();
    }

    /// <summary>The template "Prefabs/popups/NoNetworkGetPopup".</summary>
    public static Node Build()
    {
        var popup = new NoNetworkGetPopup();
        var cancel = Kit.Button(
            out var leave, LanguageKey.UI_POPUP_NO_NETWORK_GET_CANCAL, "Cancel", "sky", Canvas.At(226, 728), new(220, 96), 32);
        var ok = Kit.Button(out var again, LanguageKey.UI_POPUP_NO_NETWORK_GET_OK, "OK", "sun", Canvas.At(480, 728), new(260, 96));
        leave.Click = _ => popup.Cancel();
        again.Click = _ => popup.OK();
        return Kit.Popup(
            "NoNetworkGetPopup",
            popup,
            Kit.Panel(Canvas.At(360, 650), new(592, 350)),
            Kit.Ribbon(LanguageKey.UI_POPUP_NO_NETWORK_TIP_TITLE, Canvas.At(360, 478), new(460, 92), 44),
            Kit.Text(LanguageKey.UI_POPUP_NO_NETWORK_GET_INFO, Canvas.At(360, 606), 32, TextStyle.Dark, 490, 3),
            cancel,
            ok);
    }
}
