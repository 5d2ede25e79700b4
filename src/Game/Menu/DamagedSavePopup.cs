/*
 * Shows the folder of the user's data in a popup with one button that closes it. Build makes the
 * nodes and hands the label to the screen; Show fills in the path each time it opens.
 */
namespace Laneway;

/// <summary>Tells who begins anew against his will where his old files are.</summary>
public sealed class DamagedSavePopup : UIBaseScreen
{
    public required Label infoLabel;

    public override void Show()
    {
        base.Show();
        infoLabel.Text = Strings.Fill(LanguageKey.SAVE_DAMAGED_INFO, Globals.GetUserDataPath());
        // Cleared as soon as the popup shows, without waiting for the button, so whoever asks for
        // the mark later finds it unset.
        PlayerInfo.Instance.HasLostProfile = false;
    }

    /// <summary>The template "Prefabs/popups/DamagedSavePopup".</summary>
    public static Node Build()
    {
        var text = Kit.Text(out var info, Canvas.At(360, 610), 28, TextStyle.Dark, room: 490, lines: 5);
        // A path may hold signs that markup would swallow or change, and the player must be able
        // to read it exactly.
        info.Markup = false;
        var ok = Kit.Button(out var close, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Close", "sun", Canvas.At(360, 780), new(268, 96))
            .ForEnter();
        close.Click = static _ => UIScreenController.Instance.ClosePopup();
        return Kit.Popup(
            "DamagedSavePopup",
            new DamagedSavePopup { infoLabel = info },
            Kit.Panel(Canvas.At(360, 650), new(592, 450)),
            Kit.Ribbon(LanguageKey.SAVE_DAMAGED_TITLE, Canvas.At(360, 428), new(460, 92), 44),
            text,
            ok
        );
    }
}
