/*
 * Builds the ranking screen once for both templates, which differ in their name and the tab that
 * opens first. The three boards share one table, and with it one list and one winners' stand, so
 * only one board may fill it at a time; ChangeState hides the last board before it shows the next.
 * The closure at the end places everything for a wide or a tall window.
 */
namespace Laneway;

public sealed partial class RankScreen
{
    /// <summary>The template "Prefabs/screens/RankScreen".</summary>
    public static Node Build() => Build("RankScreen", RankPopupType.HighScore);

    /// <summary>The template "Prefabs/screens/FriendsUI": the same with the other tab first.</summary>
    public static Node BuildFriends() => Build("FriendsUI", RankPopupType.Friends);

    static Node Build(string name, RankPopupType first)
    {
        // The callbacks below capture this variable before it is set, so none of them may run
        // until the screen is assigned further down.
        RankScreen screen = null!;
        var stand = WinnersStand.Build(out var winners);
        var timer = Countdown.Build(out var time, new(240, 232, 0), 190);
        // Tabs report their index, which is cast to RankPopupType: the titles must keep the order
        // of the enum, 0 for HighScore, 1 for VIP, 2 for Friends.
        var lists = TabPanel.Build(
            out var panel,
            tab => screen.ChangeState((RankPopupType)tab),
            LanguageKey.UI_SCREEN_RANK_GLOBAL_TITLE,
            LanguageKey.UI_SCREEN_RANK_VIP_TITLE,
            LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE);
        var window = new Panel { Depth = 1, Clip = new(default, new(TabPanel.Width, 0)) };
        // One size for each kind of item, by index: 0 for headers, 1 for rows.
        var list = new ScrollViewRecyclel { _itemSizes = [RankCell.Height, RankCell.Height], RestEvery = RankCell.Height };
        // Belongs to the two boards that ask the server; friends are built without it.
        var offline = Kit.Offline(() => screen.AskAgain());
        offline.Active = false;
        var table = new RankTable { scrollView = list, winners = winners, width = TabPanel.Width - 24 };
        var scroll = new Node("Scroll") { window, list, table };
        var own = MyRankCell.Build(out var me, 672);
        var header = Kit.Header(out var back, LanguageKey.UI_SCREEN_RANK_HIGHSCORE_TITLE);
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        screen = new()
        {
            first = first,
            highScore = new() { table = table, offline = offline },
            vip = new() { table = table, offline = offline },
            friends = new() { table = table },
            toggles = panel.Tabs,
            myRankCell = me,
            timeLeft = time,
        };
        var boards = new Node("Lists") { screen.highScore, screen.vip, screen.friends };
        var root = Kit.Screen(name, screen, stand.With(timer), lists, boards, scroll, offline, own, header).InTurn(screen);
        table.turns = screen.animatorCtrl;
        return root.With(new Arranged(isWide =>
        {
            stand.LocalPosition = isWide ? new(-Kit.Column / 2, -290, 0) : Canvas.At(360, 364);
            stand.LocalScale = new(isWide ? 2.2f : 1);
            var top = isWide ? new Vector3(Kit.Column, 514, 0) : new(0, 88, 0);
            // The panel works out what is left for the list, which takes its start and height from
            // there: out of 1008 when wide, 582 when tall.
            panel.Fit(top, isWide ? 1008 : 582, (start, height) =>
            {
                list.InitOriginPos(start);
                list.Fit(start, height);
            });
            offline.LocalPosition = top - new Vector3(0, 18, 0);
            own.LocalPosition = top with { Y = isWide ? -560 : -556 };
        }));
    }
}
