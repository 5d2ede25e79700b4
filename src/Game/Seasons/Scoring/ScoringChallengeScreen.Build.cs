/*
 * Builds the node tree of the challenge popup and hands its parts to the screen through the
 * required fields. Labels, sprites and the table are made first and caught in out variables, then
 * the screen is created from them, and last its clicks and the end of the countdown are tied to
 * it. Texts, prizes and the runner are left for Show and FillTable to put in.
 */
namespace Laneway;

public sealed partial class ScoringChallengeScreen
{
    public const string Name = "ScoringChallengeScreen";
    static readonly Vector2 heroSize = new(672, 320);

    /// <summary>The template "Prefabs/popups/ScoringChallengeScreen".</summary>
    public static Node Build()
    {
        var stand = new Node("Runner", new(-190, -110, 0));
        var hero = new Node("Challenge")
        {
            Kit.Box("view/dawn", default, heroSize),
            Kit.Box("podium/sun", new(-190, -116, 0), new(240, 76)),
            stand,
            Kit.Text(out var place, new(126, 110, 0), 56, room: 360),
            Kit.Text(out var score, new(126, 56, 0), 44, TextStyle.Gold, 360),
            Countdown.Build(out var time, new(126, 4, 0), 200),
        };
        var icons = new Sprite[3];
        var amounts = new Label[3];
        // The pairs all start at the same spot: ShowPrizes moves those that have a prize and
        // disables the rest, so the length of these arrays caps the prizes shown.
        for (var i = 0; i < icons.Length; i++)
            hero.With([Kit.Icon(out icons[i], "coin", default, 48), Kit.Text(out amounts[i], default, 26, room: 76, align: 0)]);
        hero.Add(Kit.Text(out var rule, new(126, -112, 0), 26, room: 370, lines: 2));
        var list = HonourTable.Build(out var table, 660, explains: true, isScoring: true);
        var play = Kit.Button(out var start, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, new(440, 112), 50, "play").ForEnter();
        // Declared before it is made, since the offline tip needs a way back to the screen and the
        // screen needs the tip; the lambda reads the variable only when it runs.
        ScoringChallengeScreen? screen = null;
        var offline = Kit.Offline(() => screen!.StartRoutine(screen.Pull()));
        var foot = new Node("Foot") { play };
        var header = Kit.Header(out _, LanguageKey.CHALLENGE_TITLE);
        screen = new()
        {
            table = table,
            NonetTip = offline,
            page = new(hero, heroSize.Y, Fit, foot, bar: 122),
            stand = stand,
            timeLbl = time,
            placeLabel = place,
            scoreLabel = score,
            ruleLabel = rule,
            prizeIcons = icons,
            prizeAmounts = amounts,
            play = play,
        };
        header.Find("TopLeft/Back")!.Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        start.Click = _ => screen.onClickPlay();
        time.Over = () => screen.StartRoutine(AskForTime());
        return Kit.Page(Name, screen, hero, list, offline, foot, header, UIBattlePassHandler.Build(2)).With(screen.page);

        // The tip hangs 40 units below the top of the table: a top at y 100 puts it at 60.
        void Fit(Vector3 top, float height)
        {
            table.Fit(top, height);
            offline.LocalPosition = top - new Vector3(0, 40, 0);
        }
    }
}
