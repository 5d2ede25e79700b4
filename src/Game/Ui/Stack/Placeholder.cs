/*
 * Popup and Screen build their node trees around the same Window and differ in how the player
 * leaves: by closing the named popup or through the footer handler. Show puts the runner's model
 * up, and Step puts it up anew when the player's character or theme changes. Hide asks for the
 * model to be cleared before the node is turned off.
 */
namespace Laneway;

/// <summary>Stands where a screen or popup is still to come, says what it will be, and lets the player go on.</summary>
public sealed class Placeholder : UIBaseScreen
{
    (int, int) shown;

    public override void Show()
    {
        base.Show();
        // Needed on every showing: the remembered pair outlives Hide, so Step alone would see no
        // change.
        ShowRunner();
    }

    public override void Hide()
    {
        UIModelController.Instance.ClearTutorialPopup();
        base.Hide();
    }

    // his first outfit is sold on one of these screens
    protected override void Step()
    {
        if (shown != (PlayerInfo.Instance.currentCharacter, PlayerInfo.Instance.currentThemeIndex))
            ShowRunner();
    }

    /// <summary>He keeps the player company.</summary>
    void ShowRunner()
    {
        // Fills the field and both locals at once; going from (0, 0) to (0, 1) makes Step call
        // this once, then rest.
        var (who, theme) = shown = (PlayerInfo.Instance.currentCharacter, PlayerInfo.Instance.currentThemeIndex);
        UIModelController.Instance.ActivateTrialRoleModel((Characters.CharacterType)who, theme);
    }

    public static Node Popup(string name, string promise)
    {
        var window = Window(promise);
        // GoBack looks for "Close", as it does for "Back" on a screen.
        var ok = Kit.Button(out _, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Close", "sun", Canvas.At(360, 750), new(300, 96));
        return Kit.Popup(name, new Placeholder(), window, ok.With(new NamedClose { popup = name }));
    }

    public static Node Screen(string name, string promise)
    {
        var window = Window(promise);
        var back = Kit.Square(out var box, "Back", "sky", "back", Canvas.At(360, 750), 96);
        box.Click = static _ => UIFooterHandler.OnClickLeave();
        var screen = Kit.Screen(name, new Placeholder(), window, back);
        // Any other name gives null, and the screen goes without a footer.
        var footer = name switch
        {
            "OffersUI_shop" => UIFooterHandler.Build(3),
            _ => null,
        };
        screen.Add(CoinBoxSizer.Build());
        return footer is null ? screen : screen.With(footer);
    }

    /// <summary>
    /// Leaves (360, 750) to the caller's button.
    /// </summary>
    static Node Window(string promise)
    {
        var ribbon = Kit.Ribbon(out var title, Canvas.At(360, 480), new(430, 84), 40);
        title.Text = "Coming soon";
        var text = Kit.Text(out var label, Canvas.At(360, 618), 28, TextStyle.Dark, room: 470, lines: 3);
        label.Text = promise;
        var light = Kit.Box(out var rays, "rays", Canvas.At(360, 320), new(760, 760));
        rays.Color = Tint.Of(0xFFE98A, .5f);
        var runner = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.TutorialPupupAnchor, Canvas.At(360, 444), 1.1f);
        return new("Promise") { light, Kit.Panel(Canvas.At(360, 660), new(580, 380)), ribbon, text, runner };
    }

    sealed class NamedClose : Component
    {
        /// <summary>
        /// Must match the name the popup was built with.
        /// </summary>
        public required string popup;

        protected override void Clicked() => UIScreenController.Instance.ClosePopupplus(popup);
    }
}
