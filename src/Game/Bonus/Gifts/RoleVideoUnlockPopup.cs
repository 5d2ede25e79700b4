/*
 * Shows one runner with the number of tokens collected and the number needed. Open notes the
 * runner in a static and pushes the popup by name; Show then reads the static and fills the
 * labels, the bar and the stage that Build laid out.
 */
using static Engine.Canvas;
using static Laneway.Characters;

namespace Laneway;

/// <summary>Tells whom the tokens of a gift win, and how many the player has.</summary>
public sealed class RoleVideoUnlockPopup : UIBaseScreen
{
    public const string Name = "RoleVideoUnlockPopup";
    /// <summary>
    /// Carries the choice from Open to Show, since PushPopup is given only a name.
    /// </summary>
    static readonly PerWorld<CharacterType> runner = new();
    Label titleLbl = null!;
    Label tipLbl = null!;
    Label count = null!;
    Bar bar = null!;
    Sprite icon = null!;
    Node stage = null!;

    /// <param name="who">Nothing opens without one.</param>
    public static void Open(CharacterType? who)
    {
        if (who is null)
            return;
        // Must be set before the push, because Show reads it.
        runner.Value = who.Value;
        UIScreenController.Instance.PushPopup(Name);
    }

    public override void Show()
    {
        base.Show();
        titleLbl.Text = Strings.Get(LanguageKey.UI_POPUP_ROLE_VIDEO_UNLOCK_TITLE);
        tipLbl.Text = Strings.Get(LanguageKey.UI_POPUP_ROLE_VIDEO_UNLOCK_INFO);
        var tokens = (int)PlayerInfo.Instance.GetCollectedSymbols(runner.Value);
        var price = characterData[runner.Value].Price;
        // The cast keeps the fraction: 30 tokens of 120 fill the bar to .25.
        bar.Value = (float)tokens / price;
        count.Text = $"{tokens.Grouped()} / {price.Grouped()}";
        icon.Name = "icon/token-" + runner.Value;
        stage.Present(runner.Value, "hello");
    }

    /// <summary>The template "Prefabs/popups/RoleVideoUnlockPopup".</summary>
    public static Node Build()
    {
        var popup = new RoleVideoUnlockPopup();
        // RunnerNote supplies the frame, title and stage; the nodes passed after them are what
        // this popup adds.
        return RunnerNote.Build(
            Name, popup, "day", out popup.titleLbl, out popup.stage,
            Kit.Bar(out popup.bar, "sun", At(372, 640), new(360, 46)).With(Kit.Text(out popup.count, new(0, 1, 0), 32, room: 300)),
            Kit.Icon(out popup.icon, "", At(186, 640), 76),
            Kit.Text(out popup.tipLbl, At(360, 732), 32, TextStyle.Dark, 560, 2),
            Kit.Button(out _, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Fine", "sun", At(360, 880), new(320, 108), 48)
                .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
