namespace Laneway;

/// <summary>Says once what can be done without a network, and what has to wait.</summary>
public sealed class NoNetworkTipPopup : UIBaseScreen
{
    /// <summary>The template "Prefabs/popups/NoNetworkTipPopup".</summary>
    public static Node Build() =>
        Kit.Popup(
            "NoNetworkTipPopup",
            new NoNetworkTipPopup(),
            Kit.Panel(Canvas.At(360, 650), new(592, 370)),
            Kit.Ribbon(LanguageKey.UI_POPUP_NO_NETWORK_TIP_TITLE, Canvas.At(360, 468), new(460, 92), 44),
            Kit.Text(LanguageKey.UI_POPUP_NO_NETWORK_TIP_INFO, Canvas.At(360, 606), 30, TextStyle.Dark, 490, 4),
            Kit.Button(out _, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Close", "sun", Canvas.At(360, 738), new(300, 96))
                .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
}
