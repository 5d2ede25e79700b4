/*
 * Builds the node tree of the season screen and ties its parts together. The hero shows the
 * player's level, place, bar and countdown; the tab panel holds the table of the group and that of
 * the friends. A tab leads to ChangeState, which shows one view and hides the other. When the
 * group view raises FillTableCompeleted, FreshReward fills the hero. The parts are made before the
 * screen that owns them, so their callbacks reach it through a captured variable.
 */
namespace Laneway;

public sealed partial class HornorRankScreen
{
    const string Name = "HornorRankPopup";
    static readonly Vector2 heroSize = new(672, 320);

    /// <summary>The template "Prefabs/popups/HornorRankPopup".</summary>
    public static Node Build()
    {
        // The callbacks below capture this variable, not its present value, so they work once it
        // is assigned. None of them may run before that, or it would still be null.
        HornorRankScreen? popup = null;
        var hero = new Node("Honour")
        {
            Kit.Box("view/day", default, heroSize),
            Kit.Box(out var podium, "podium/sky", new(-190, -116, 0), new(240, 76)),
            Kit.Box(out var disc, "disc/sky", new(44, 82, 0), new(126)).With(Kit.Icon(out var icon, "super-shoes", new(0, 2, 0), 100)),
            Kit.Text(out var place, new(122, 106, 0), 50, room: 200, align: 0),
            Kit.Text(out var level, new(122, 54, 0), 38, TextStyle.Gold, 200, align: 0),
            Kit.Bar(out var bar, "orange", new(146, -18, 0), new(340, 46))
                .With(Kit.Text(out var barText, default, 28, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 316)),
            Kit.Text(out var next, new(146, -68, 0), 26, room: 350),
            Countdown.Build(out var time, new(146, -118, 0), 200),
        };
        var stand = new Node("Runner", new(-190, -110, 0));
        var help = Kit.Square(out var explain, "Help", "sky", "info", new(-292, 116, 0), 60).NotForEnter();
        hero.With([stand, help, HornorRuleTip.Build(out var rules, new(0, -20, 0))]);
        // Fill opens the rules only when enough levels are known; until then a tap shows nothing.
        explain.Click = _ => rules.Fill();

        // Tab 0 is the group and tab 1 the friends. The titles here and the call to tabs.Choose in
        // ChangeState rely on the same order.
        var lists = TabPanel.Build(
            out var panel, tab => popup!.ChangeState(tab == 0 ? RankPopupType.Hornor : RankPopupType.Friends),
            LanguageKey.UI_LAB_RANK_CAPITAL,
            LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE);
        var groupList = HonourTable.Build(out var group, TabPanel.Width - 24, explains: true);
        var friendsList = HonourTable.Build(out var friends, TabPanel.Width - 24);
        var header = Kit.Header(out var back, LanguageKey.RANK_SEASON);
        back.Click = static _ => UIScreenController.Instance.ClosePopup();
        popup = new()
        {
            hornorView = new() { table = group, NonetTip = Kit.Offline(() => popup!.hornorView.Show()) },
            friends = new() { table = friends, No_oline = Kit.Offline(() => popup!.friends.AskAgain()) },
            tabs = panel.Tabs,
            rules = rules,
            season_lab = header.Find("TopLeft/Text")!.Get<LocalisedText>()!,
            hornorTimeLeft = time,
            stand = stand,
            podium = podium,
            disc = disc,
            icon = icon,
            levelLabel = level,
            placeLabel = place,
            bar = bar,
            barLabel = barText,
            nextLabel = next,
        };
        // Subscribed before the page is handed out, so that the first filled table already sets
        // season, clock and progress and looks for a due reward.
        popup.hornorView.FillTableCompeleted += popup.FreshReward;
        // Each view sits on the same node as its table and its sign. Switching off the node of the
        // friends' view therefore hides all three at once, whichever of table and sign was
        // showing.
        return Kit.Page(
                Name, popup, hero, lists, new Node("Group") { popup.hornorView, groupList, popup.hornorView.NonetTip },
                new Node("Friends") { popup.friends, friendsList, popup.friends.No_oline }, header)
            .With(new LadderPage(hero, heroSize.Y, (top, height) => panel.Fit(top, height, Fit)));

        // Both tables get the same area, so a change of tab moves nothing. The two signs share one
        // place, 94 above the top of the tables: a top at 200 puts them at 294.
        void Fit(Vector3 top, float height)
        {
            group.Fit(top, height);
            friends.Fit(top, height);
            // on the panel's upper edge, or it would hide a name
            popup.friends.No_oline.LocalPosition = top + new Vector3(0, 94, 0);
            popup.hornorView.NonetTip.LocalPosition = popup.friends.No_oline.LocalPosition;
        }
    }
}
