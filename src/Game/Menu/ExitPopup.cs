/*
 * Asks before the game is left, and warns when saving is in trouble. Build makes the label and the
 * two buttons and ties them to Quit and Cancel; Show chooses the text each time the popup opens.
 */
namespace Laneway;

/// <summary>Asks whether the player really wants to leave.</summary>
public sealed class ExitPopup : UIBaseScreen
{
    public required Label infoLabel;

    public override void Show()
    {
        base.Show();
        // Chosen anew at each opening, since trouble may have come or gone. With trouble its text
        // is joined with the SAVE_FAIL_EXIT phrase; when SaveTrouble.Text is null the usual
        // question stands alone.
        infoLabel.Text = SaveTrouble.Text is { } trouble
            ? Phrases.Join(trouble, Strings.Get(LanguageKey.SAVE_FAIL_EXIT))
            : Strings.Get(LanguageKey.UI_POPUP_EXIT_GAME_INFO);
    }

    public void Quit() => World.Quit();

    /// <summary>
    /// Only closes the popup; nothing has been changed that would need undoing.
    /// </summary>
    public void Cancel() => UIScreenController.Instance.ClosePopup();

    /// <summary>The template "Prefabs/popups/ExitPopup".</summary>
    public static Node Build()
    {
        var text = Kit.Text(out var info, Canvas.At(360, 608), 28, TextStyle.Dark, room: 490, lines: 4);
        info.Markup = false;
        // Made before the buttons' clicks are set, because both call methods of this very popup.
        var popup = new ExitPopup { infoLabel = info };
        var quit = Kit.Button(out var leave, LanguageKey.UI_POPUP_EXIT_GAME_BTN_QUIT, "Quit", "sky", Canvas.At(220, 740), new(200, 96));
        var cancel = Kit.Button(out var stay, LanguageKey.UI_POPUP_EXIT_GAME_BTN_STAY, "Cancel", "sun", Canvas.At(474, 740), new(268, 96));
        leave.Click = _ => popup.Quit();
        stay.Click = _ => popup.Cancel();
        return Kit.Popup(
            "ExitPopup",
            popup,
            Kit.Panel(Canvas.At(360, 650), new(592, 370)),
            Kit.Ribbon(LanguageKey.UI_POPUP_EXIT_GAME_TITLE, Canvas.At(360, 468), new(460, 92), 44),
            text,
            quit,
            cancel
        );
    }
}
