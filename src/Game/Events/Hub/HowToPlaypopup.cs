/*
 * Shows a short how-to for one of the event pages in a popup whose rows are built once and
 * refilled at each Show. Open stores the page and then pushes the popup; Show reads the page to
 * pick icons and texts, and Hide reads it again to clear that event's first-time flag. The page is
 * therefore shared state that has to stay unchanged while the popup is up. Teach is the delayed
 * way in, meant to be run as a sequence of steps by the screen's side.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Says in three or four steps how an event goes.</summary>
public sealed class HowToPlaypopup : UIBaseScreen
{
    const string Name = "HowToPlaypopup";
    const float RowHeight = 110;
    static readonly PerWorld<Page> state = new(static () => Page.Day);

    /// <summary>
    /// Each page needs an entry, or the lookup in Show throws. Show fills no more rows than steps
    /// has, so a fifth line would be dropped silently.
    /// </summary>
    static readonly Dictionary<Page, (string Icon, LanguageKey Text)[]> pages = new()
    {
        [Page.Day] =
        [
            ("play", LanguageKey.DAILY_TASK_HELP_DES01), ("gift", LanguageKey.DAILY_TASK_HELP_DES02),
            ("trophy", LanguageKey.DAILY_TASK_HELP_DES03),
        ],
        [Page.Race] =
        [
            ("play", LanguageKey.DAILY_TASK_HELP_DES04), ("gift", LanguageKey.DAILY_TASK_HELP_DES05),
            ("trophy", LanguageKey.DAILY_TASK_HELP_DES06),
        ],
        [Page.Team] =
        [
            ("character", LanguageKey.DAILY_TASK_HELP_DES07), ("play", LanguageKey.DAILY_TASK_HELP_DES08),
            ("gift", LanguageKey.DAILY_TASK_HELP_DES09), ("clock", LanguageKey.DAILY_TASK_HELP_DES10),
        ],
        [Page.Marathon] =
        [
            ("character", LanguageKey.MARAHON_HELP_DES01), ("play", LanguageKey.DAILY_TASK_HELP_DES08),
            ("trophy", LanguageKey.MARAHON_HELP_DES03),
        ],
    };

    readonly Line[] steps = new Line[4];

    sealed record Line(Node Row, Sprite Icon, Label Text);

    public enum Page
    {
        Day = 1,
        Race,
        Team,
        Marathon,
    }

    /// <summary>Which event it explains.</summary>
    public static Page HowToPlayState
    {
        get => state.Value;
        private set => state.Value = value;
    }

    public static void Open(Page page)
    {
        // Set before the push, since Show picks its texts by it.
        HowToPlayState = page;
        UIScreenController.Instance.PushPopup(Name);
    }

    /// <summary>For who sees a page for the first time, unless he has left it by then or looks at something else.</summary>
    public static Steps Teach(UIBaseScreen seen, Page page)
    {
        // The screen is checked only after this wait, so a player who left or opened something
        // else within the half second is not interrupted.
        yield return Wait.RealSeconds(.5f);
        if (seen is { isLeaving: false, onFocus: true })
            Open(page);
    }

    public override void Show()
    {
        base.Show();
        var texts = pages[HowToPlayState];
        for (var i = 0; i < steps.Length; i++)
        {
            // Rows are reused from page to page, so a fourth one left over from the team page has
            // to be switched off for the others.
            steps[i].Row.Active = i < texts.Length;
            if (i < texts.Length)
            {
                steps[i].Icon.Name = "icon/" + texts[i].Icon;
                steps[i].Text.Text = Strings.Get(texts[i].Text);
                // three have the room of four
                steps[i].Row.LocalPosition = At(360, 680 + (i - (texts.Length - 1) / 2f) * (texts.Length < steps.Length ? 142 : 120));
            }
        }
    }

    /// <summary>Whoever has read it does not see it by itself again.</summary>
    public override void Hide()
    {
        // Clears the flag of the page shown last, however the popup was opened; Day falls to the
        // default branch.
        switch (HowToPlayState)
        {
            case Page.Race:
                CrazyRunner.firstShowHowToPlay = false;
                break;
            case Page.Team:
                TeamWorkData.firstShowHowToPlay = false;
                break;
            case Page.Marathon:
                MarathonChallengeDatas.firstShowHowToPlay = false;
                break;
            default:
                Prefs.Set("dailyFirstShowHowToPlay", 0);
                break;
        }
        base.Hide();
    }

    /// <summary>The template "Prefabs/popups/HowToPlaypopup".</summary>
    public static Node Build()
    {
        var popup = new HowToPlaypopup();
        var rows = new Node("Steps");
        for (var i = 0; i < popup.steps.Length; i++)
        {
            var row = Kit.Box("cell", default, new(576, RowHeight))
                .With([
                    Kit.Box("well", new(-230, 3, 0), new(88)),
                    Kit.Icon(out var icon, "play", new(-230, 3, 0), 66),
                    Kit.Text(out var text, new(-170, 3, 0), 27, TextStyle.Dark, 430, 3, 0),
                ]);
            rows.Add(row);
            // Keeps the parts that Show changes; the row's place is left to Show as well.
            popup.steps[i] = new(row, icon, text);
        }
        return Kit.Popup(
            Name,
            popup,
            Kit.Panel(Kit.In(48, 364, 624, 720), new(624, 720), 56),
            Kit.Ribbon(LanguageKey.DAILY_TASK_HELP_TITLE, At(360, 368), new(470, 90), 44),
            rows,
            Kit.Button(out _, LanguageKey.UI_POPUP_SETTING_INPUT_REDEEM_OK, "Close", "sun", At(360, 990), new(300, 92), 42)
                .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
