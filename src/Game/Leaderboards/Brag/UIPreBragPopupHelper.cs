/*
 * Shows the player's score and offers to go on to the card for sharing. Show takes the number from
 * BragPopup.Score; a tap on the button queues BragPopup and closes this popup, while the close
 * button leads to no card.
 */
namespace Laneway;

/// <summary>Asks whether friends shall hear how far the player came.</summary>
public sealed class UIPreBragPopupHelper : UIBaseScreen
{
    public const string Name = "PreBragPopup";
    public required Label description;

    static UIScreenController Screens => UIScreenController.Instance;

    public override void Show()
    {
        base.Show();
        description.Text = BragPopup.Score.Grouped();
    }

    static void OnBragClick()
    {
        // Queued while this popup is still the active one, since the new place is counted from it;
        // closing first would tie the card to whatever is active then.
        Screens.QueuePopupRightAfterCurrentActivePopup("BragPopup");
        Screens.ClosePopupplus(Name);
    }

    /// <summary>The template "Prefabs/popups/PreBragPopup".</summary>
    public static Node Build()
    {
        var brag = Kit.Button(
            out var box, LanguageKey.UI_POPUP_HIGHSCORE_CONTENT_SHARE, "Brag", "sun", Canvas.At(360, 780), new(320, 100), 40);
        box.Click = static _ => OnBragClick();
        return Kit.Popup(
            Name,
            new UIPreBragPopupHelper { description = Description(out var text) },
            Kit.Panel(Canvas.At(360, 650), new(560, 440)),
            Kit.Ribbon(LanguageKey.UI_SCREEN_RANK_HIGHSCORE_TITLE, Canvas.At(360, 440), new(440, 84), 40),
            Kit.Icon("trophy", Canvas.At(360, 570), 130),
            text,
            brag.Shines(),
            Kit.Close(out _, Canvas.At(632, 446)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }

    /// <summary>
    /// Returns the label for the required field and the node through out, so one call within the
    /// initializer serves both.
    /// </summary>
    static Label Description(out Node node)
    {
        node = Kit.Text(out var label, Canvas.At(360, 680), 32, TextStyle.Dark, 490, 2);
        return label;
    }
}
