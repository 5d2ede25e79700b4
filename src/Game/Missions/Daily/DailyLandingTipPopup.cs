/*
 * Shows a runner the player can earn by coming back, with the number of gifts still before him.
 * Ask stores the request and pushes the popup; Show reads it, writes the title and puts the model
 * on its anchor, and Hide takes the model away again. The request outlives the popup, so a later
 * showing without Ask presents the same runner.
 */
namespace Laneway;

/// <summary>Presents the runner for whom it is worth coming back.</summary>
public sealed class DailyLandingTipPopup : UIBaseScreen
{
    /// <summary>
    /// The starting value serves a showing that comes before any Ask.
    /// </summary>
    static readonly PerWorld<(int Days, Characters.CharacterType Who, int Theme)> request = new(
        static () => (6, Characters.CharacterType.clown, 0));

    public required Label titleLbl;

    /// <summary>Whom the next showing presents, and how many gifts come before him.</summary>
    public static void Ask(int remainDays, Characters.CharacterType characterType, int characterThemeId)
    {
        // Must be set before the push, since Show reads it and may run within that call.
        request.Value = (remainDays, characterType, characterThemeId);
        UIScreenController.Instance.PushPopup("DailyLandingTipPopup");
    }

    public override void Show()
    {
        base.Show();
        var (days, who, theme) = request.Value;
        // The outfit's title if it has one, else the runner's own name.
        var name = Strings.Get(CharacterThemes.GetThemeForCharacter(who, theme)?.title ?? Characters.characterData[who].name);
        // The brackets are colour markup in the label: they tint the part with the name and end
        // after it.
        titleLbl.Text = Phrases.Join(
            Strings.Fill(LanguageKey.UI_POPUP_GET_FREE_ROLE_TITLE1, days),
            $"[cc6600]{Strings.Fill(LanguageKey.UI_POPUP_GET_FREE_ROLE_TITLE2, name)}[-]");
        UIModelController.Instance.ActivateDailyRoleModel(who, theme);
    }

    public override void Hide()
    {
        // The model is switched on through the shared controller, not by this popup's own fields,
        // so it must be cleared here or it could outlast the popup.
        UIModelController.Instance.ClearTutorialPopup();
        base.Hide();
    }

    public void OnKnowClick() => UIScreenController.Instance.ClosePopup();

    /// <summary>The template "Prefabs/popups/DailyLandingTipPopup".</summary>
    public static Node Build()
    {
        var know = Kit.Button(out var close, LanguageKey.UI_POPUP_GET_FREE_ROLE_BUTTON, "Close", "sun", Canvas.At(360, 764), new(340, 96))
            .ForEnter();
        var text = Kit.Text(out var title, Canvas.At(360, 640), 32, TextStyle.Dark, room: 470, lines: 2);
        var popup = new DailyLandingTipPopup { titleLbl = title };
        close.Click = _ => popup.OnKnowClick();
        var light = Kit.Box(out var rays, "rays", Canvas.At(360, 350), new(760, 760));
        rays.Color = Tint.Of(0xFFE98A, .5f);
        return Kit.Popup(
            "DailyLandingTipPopup",
            popup,
            light,
            Kit.Panel(Canvas.At(360, 690), new(580, 360)),
            text,
            CharacterScaler.Build(CharacterScaler.ScaleAnchorType.TutorialPupupAnchor, Canvas.At(360, 500), 1.3f),
            know
        );
    }
}
