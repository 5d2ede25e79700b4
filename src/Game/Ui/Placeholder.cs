/*
 * Builds popups and screens that show just a promise under a "Coming soon" ribbon and a button to
 * leave. Popup and Screen share Window for the text and differ in the way out: a popup closes by
 * its name, a screen leaves through UIFooterHandler.
 */
namespace Laneway;

/// <summary>Stands where a screen or popup is still to come, says what it will be, and lets the player go on.</summary>
public sealed class Placeholder : UIBaseScreen
{
    public static Node Popup(string name, string promise)
    {
        var ok = Kit.Button(out _, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Close", "sun", Canvas.At(360, 750), new(300, 96));
        return Kit.Popup(name, new Placeholder(), Window(promise), ok.With(new NamedClose { popup = name }));
    }

    public static Node Screen(string name, string promise)
    {
        var back = Kit.Square(out var box, "Back", "sky", "back", Canvas.At(360, 750), 96);
        box.Click = static _ => UIFooterHandler.OnClickLeave();
        var screen = Kit.Screen(name, new Placeholder(), Window(promise), back);
        // Only these names get a footer, built with a number of their own; for others it is null
        // and the screen is returned without one.
        var footer = name switch
        {
            "UpgradesUI_shop" => UIFooterHandler.Build(1),
            "CoinsUI_shop" => UIFooterHandler.Build(2),
            "OffersUI_shop" => UIFooterHandler.Build(3),
            "CharacterScreen" => UICharacterHandler.Build(1),
            "HelmScreen" => UICharacterHandler.Build(2),
            _ => null,
        };
        if (name == "CharacterScreen")
            screen.Add(OutfitOffer.Build());
        return footer is null ? screen : screen.With(footer);
    }

    static Node Window(string promise)
    {
        var ribbon = Kit.Ribbon(out var title, Canvas.At(360, 480), new(430, 84), 40);
        title.Text = "Coming soon";
        var text = Kit.Text(out var label, Canvas.At(360, 618), 28, TextStyle.Dark, room: 470, lines: 3);
        label.Text = promise;
        return new("Promise") { Kit.Panel(Canvas.At(360, 660), new(580, 380)), ribbon, text };
    }

    sealed class NamedClose : Component
    {
        /// <summary>
        /// Must be the name given to Kit.Popup, since ClosePopupplus is told by it which popup to
        /// close.
        /// </summary>
        public required string popup;

        protected override void Clicked() => UIScreenController.Instance.ClosePopupplus(popup);
    }
}
