namespace Laneway;

public sealed partial class RankScreen
{
    const float Width = 652;

    /// <summary>The template "Prefabs/screens/RankScreen".</summary>
    public static Node Build() => Build("RankScreen", RankPopupType.HighScore);

    /// <summary>The template "Prefabs/screens/FriendsUI": the same with the other tab first.</summary>
    public static Node BuildFriends() => Build("FriendsUI", RankPopupType.Friends);

    static Node Build(string name, RankPopupType first)
    {
        RankScreen screen = null!;
        var stand = WinnersStand.Build(out var winners);
        var timer = Countdown.Build(out var time, new(240, 232, 0), 190);
        var panel = Kit.Box(out var ground, "panel", default, default);
        var plate = Kit.Box(out var inner, "panel/plate", default, default);
        var tabs = TabRow.Build(
            out var toggles,
            default,
            640,
            tab => screen.ChangeState((RankPopupType)tab),
            LanguageKey.UI_SCREEN_RANK_GLOBAL_TITLE,
            LanguageKey.UI_SCREEN_RANK_VIP_TITLE,
            LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE);
        var window = new Panel { Depth = 1 };
        var list = new ScrollViewRecyclel { _itemSizes = [RankRewardCell.Height, TopRunCell.Height] };
        var news = Kit.Pill(out var text, default, 330, 26);
        text.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_TOP_TIP_NET_ERROR) });
        var offline = new Node("Offline", active: false) { new Panel { Depth = 3 }, news };
        var table = new RankTable { scrollView = list, winners = winners, width = Width - 24 };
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
            toggles = toggles,
            myRankCell = me,
            timeLeft = time,
        };
        var lists = new Node("Lists") { screen.highScore, screen.vip, screen.friends };
        var root = Kit.Screen(name, screen, stand.With(timer), panel, plate, tabs, lists, scroll, offline, own, header).InTurn(screen);
        table.turns = screen.animatorCtrl;
        return root.With(new Arranged(isWide =>
        {
            stand.LocalPosition = isWide ? new(-Kit.Column / 2, -290, 0) : Canvas.At(360, 364);
            stand.LocalScale = new(isWide ? 2.2f : 1);
            var (x, top, height) = isWide ? (Kit.Column, 500f, 980f) : (0, 120f, 600f);
            panel.LocalPosition = plate.LocalPosition = new(x, top - height / 2, 0);
            (ground.Size, inner.Size) = (new(688, height), new(Width, height - 46));
            tabs.LocalPosition = new(x, top - 62, 0);
            scroll.LocalPosition = new(x, top - 100, 0);
            window.Clip = new(new(0, -(height - 130) / 2), new(Width, height - 130));
            list.InitOriginPos(scroll.LocalPosition);
            offline.LocalPosition = new(x, top - 4, 0);
            own.LocalPosition = new(x, isWide ? -560 : -556, 0);
        }));
    }
}
