namespace Laneway;

/// <summary>Reminds the player that a video doubles the coins of his run.</summary>
public sealed class GameOverDoubleConfirmPopup : UIBaseScreen
{
    const string Name = "GameOverDoubleConfirmPopup";
    public required Toggle toggle;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>False when he knows it already.</summary>
    public static bool Open()
    {
        if (!Player.firstGameOverNoRemind)
            return false;
        UIScreenController.Instance.PushPopup(Name);
        return true;
    }

    public override void Show()
    {
        base.Show();
        // unless he wants to hear of it again, this was the last time
        toggle.On = true;
        Player.firstGameOverNoRemind = false;
    }

    /// <summary>The end of the run knows what it is worth, and pays it.</summary>
    static void Watch()
    {
        var screens = UIScreenController.Instance;
        screens.ClosePopup();
        (screens.GetScreenFromCache("GameoverUI") as GameOverScreen)?.selectUI.doubleViewGo.Get<CheckRewardVideo>()?.ShowVideo();
    }

    /// <summary>The template "Prefabs/popups/GameOverDoubleConfirmPopup".</summary>
    public static Node Build()
    {
        var watch = Kit.Button(
            out var confirmGo, LanguageKey.UI_POPUP_CONFIRM_BUTTON_WATCH, "Watch", "sun", Canvas.At(360, 800), new(360, 112), 46, "cheer");
        confirmGo.Click = static _ => Watch();
        var reminder = Kit.Switch(out var toggle, "Reminder", Canvas.At(520, 910));
        toggle.Changed += static value => Player.firstGameOverNoRemind = !value;
        return Kit.Popup(
            Name,
            new GameOverDoubleConfirmPopup { toggle = toggle },
            Kit.Panel(Kit.In(64, 340, 592, 640), new(592, 640), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_CONFIRM_TITLE, Canvas.At(360, 344), new(500, 90), 38),
            Kit.Icon("coin", Canvas.At(360, 496), 150),
            Kit.Text(LanguageKey.UI_POPUP_CONFIRM_CONTENT, Canvas.At(360, 650), 32, TextStyle.Dark, 480, 3),
            watch,
            Kit.Text(LanguageKey.UI_POPUP_CONFIRM_NO_REMINDER, Canvas.At(440, 910), 26, TextStyle.Soft, 300, align: 1),
            reminder,
            Kit.Close(out _, Canvas.At(644, 356)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
