using static Engine.Canvas;
using static Laneway.Characters;

namespace Laneway;

/// <summary>Comes once with the menu after a run that was ended with a borrowed runner, and leads to where he is to be had.</summary>
public sealed class TryCharacterPopup : UIBaseScreen
{
    public const string Name = "TryCharacterPopup";
    Label titleLbl = null!;
    Label descripeLbl = null!;
    Node stage = null!;
    CharacterType who;

    static TryCharacterSystem Trial => TryCharacterSystem.Instance;

    public static bool IsDue => Trial.Tried is { } who && !PlayerInfo.Instance.IsCollectionComplete(who);

    public override void Show()
    {
        base.Show();
        who = Trial.Tried ?? who;
        Trial.Tried = null;
        titleLbl.Text = Strings.Get(characterData[who].name);
        descripeLbl.Text = Strings.Get(LanguageKey.UI_POPUP_TRY_ROLE_BUY_TITLE);
        stage.Present(who, "proud");
    }

    /// <summary>The template "Prefabs/popups/TryCharacterPopup".</summary>
    public static Node Build()
    {
        var popup = new TryCharacterPopup();
        var look = Kit.Button(out var press, LanguageKey.UI_ROLE_VIEW, "Look", "sun", At(360, 860), new(400, 108), 48);
        press.Click = _ => CharacterScreen.Open(popup.who);
        return RunnerNote.Build(
            Name, popup, "day", out popup.titleLbl, out popup.stage,
            Kit.Text(out popup.descripeLbl, At(360, 694), 44, TextStyle.Dark, 560, 2), look);
    }
}
