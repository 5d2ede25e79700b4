/*
 * Builds the three pages of the popup, of which each starts hidden, and hands them to the
 * RatingPopup that switches between them. Its Show picks the first page from the saved answer, and
 * the answer buttons lead on to the next or close. The buttons get their actions only after the
 * popup exists, because they call its methods.
 */
using static Engine.Canvas;

namespace Laneway;

public sealed partial class RatingPopup
{
    /// <summary>The template "Prefabs/popups/RatingPopup".</summary>
    public static Node Build()
    {
        var question = Page(
            "Question",
            LanguageKey.UI_POPUP_RATE_TITLE,
            460,
            Kit.Icon("star", At(360, 570), 116),
            Kit.Text(LanguageKey.UI_POPUP_RATE_CONTENT, At(360, 676), 30, TextStyle.Dark, 500, 2),
            Kit.Button(out var bad, LanguageKey.UI_POPUP_RATE_BUTTON_BAD, "Bad", "sky", At(222, 796), new(236, 96), 32),
            Kit.Button(out var good, LanguageKey.UI_POPUP_RATE_BUTTON_GOOD, "Good", "sun", At(490, 796), new(268, 96)));
        var like = Page(
            "Like",
            LanguageKey.UI_POPUP_RATE_TITLE_TWO,
            460,
            Stars(At(360, 570)),
            Kit.Text(LanguageKey.UI_POPUP_RATE_CONTENT_TWO, At(360, 676), 30, TextStyle.Dark, 500, 3),
            Kit.Button(out var rate, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Rate", "sun", At(360, 796), new(320, 100), 42));
        // The numbers 80 and 400 limit the length of the two texts. The notice between field and
        // button stays empty until a letter could not be delivered.
        var suggestion = Page(
            "Suggestion",
            LanguageKey.UI_POPUP_RATE_SUGGESTION_TITLE,
            532,
            Kit.Text(LanguageKey.UI_POPUP_RATE_SUGGESTION_EMAIL, At(112, 538), 26, TextStyle.Dark, 480, align: 0),
            Kit.Field(out var email, "Email", At(360, 592), 500, 80),
            Kit.Text(LanguageKey.UI_POPUP_RATE_SUGGESTION_CONTENT, At(112, 660), 26, TextStyle.Dark, 480, align: 0),
            Kit.Field(out var idea, "Idea", At(360, 714), 500, 400),
            Kit.Text(out var notice, At(360, 776), 24, TextStyle.Soft, 500),
            Kit.Button(out var submit, LanguageKey.SUGGESTION_SEND, "Submit", "sun", At(360, 844), new(300, 96)));
        var popup = new RatingPopup
        {
            rateGoodorBad = question,
            rateLikego = like,
            rateSuggestion = suggestion,
            Email_Field = email,
            Suggestion_Field = idea,
            noticeLbl = notice,
        };
        good.Click = _ => popup.OnClickGOOD();
        bad.Click = _ => popup.OnClickBAD();
        rate.Click = _ => popup.OkClicked();
        submit.Click = _ => popup.SubmitSuggestion();
        return Kit.Popup("RatingPopup", popup, question, like, suggestion);
    }

    /// <summary>
    /// The panel hangs from its upper edge at 436, so a greater height only lengthens it downward
    /// and the ribbon and cross keep their places on every page.
    /// </summary>
    static Node Page(string name, LanguageKey title, float height, params ReadOnlySpan<Node> parts)
    {
        var close = Kit.Close(out var box, At(644, 452));
        // The cross saves no answer, so the next Show chooses its page from the same state as
        // before.
        box.Click = static _ => Close();
        return new Node(name, active: false)
        {
            Kit.Panel(Kit.In(64, 436, 592, height), new(592, height)), Kit.Ribbon(title, At(360, 440), new(470, 92), 40),
        }
            .With(parts)
            .With(close);
    }

    static Node Stars(Vector3 at)
    {
        var stars = new Node("Stars", at);
        // Five stars in an arch: for i from -2 to 2 they stand at x -172, -86, 0, 86 and 172, drop
        // by 16, 8, 0, 8 and 16, and measure 76, 84, 92, 84 and 76.
        for (var i = -2; i <= 2; i++)
            stars.Add(Kit.Icon("star", new(i * 86, -8 * Math.Abs(i), 0), 92 - 8 * Math.Abs(i)));
        return stars;
    }
}
