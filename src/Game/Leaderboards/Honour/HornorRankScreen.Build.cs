namespace Laneway;

public sealed partial class HornorRankScreen
{
    static readonly Vector2 tab = new(298, 66);
    static readonly Vector2 list = new(612, 652);

    /// <summary>The template "Prefabs/popups/HornorRankPopup".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(out var season, Canvas.At(360, 154), new(470, 90), 42);
        var timer = Countdown.Build(out var time, new(196, 54, 0), 186);
        var progress = Kit.Bar(out var bar, "orange", new(66, -6, 0), new(444, 42))
            .With(Kit.Text(out var barText, default, 28, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 420));
        var rules = HornorRuleTip.Build(out var ruleTip, Canvas.At(360, 640));
        var hero = Kit.Box("hero/sky", Canvas.At(360, 312), new(612, 200))
            .With([
                Kit.Box(out var disc, "disc/sky", new(-230, 6, 0), new(126)).With(Kit.Icon(out var icon, "super-shoes", new(0, 2, 0), 100)),
                Kit.Text(out var level, new(-152, 56, 0), 42, room: 250, align: 0),
                timer,
                progress,
                Kit.Text(out var place, new(-152, -58, 0), 26, TextStyle.Gold, 120, align: 0),
                Kit.Text(out var next, new(286, -58, 0), 24, room: 310, align: 1),
            ])
            .With(new HitBox { Click = _ => ruleTip.Fill(), Lead = -1 });
        var groupTab = Kit.Button(out var first, LanguageKey.UI_LAB_RANK_CAPITAL, "GroupTab", "sun", Canvas.At(206, 454), tab, 30).NotForEnter();
        var friendsTab = Kit.Button(out var second, LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE, "FriendsTab", "sky", Canvas.At(514, 454), tab, 30)
            .NotForEnter();
        var info = InfoBubble.Build(out var bubble);
        var group = new HornorScrollView
        {
            table = null!, NonetTip = Offline(Canvas.At(360, 1110)),
        };
        var groupList = HonourTable.Build(out group.table, Canvas.At(360, 496), list, bubble);
        var ladder = HonourTable.Build(out var others, Canvas.At(360, 496), list, null);
        var friends = new HornorFriendsScrollView { table = others, No_oline = Offline(Canvas.At(360, 800)) };
        var popup = new HornorRankScreen
        {
            hornorView = group,
            friends = friends,
            groupTab = groupTab.Get<ButtonFace>()!,
            friendsTab = friendsTab.Get<ButtonFace>()!,
            rules = ruleTip,
            season_lab = season,
            hornorTimeLeft = time,
            disc = disc,
            icon = icon,
            levelLabel = level,
            placeLabel = place,
            bar = bar,
            barLabel = barText,
            nextLabel = next,
        };
        first.Click = _ => popup.ToggleGlobalScrollView();
        second.Click = _ => popup.ToggleFriendScrollView();
        group.FillTableCompeleted += popup.FreshReward;
        return Kit.Popup(
            "HornorRankPopup",
            popup,
            Kit.Panel(Kit.In(24, 150, 672, 1036), new(672, 1036), 56),
            ribbon,
            hero,
            groupTab,
            friendsTab,
            new Node("Group") { group, groupList, group.NonetTip },
            new Node("Friends") { friends, ladder, friends.No_oline },
            info,
            rules,
            Kit.Close(out _, Canvas.At(676, 166)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }

    /// <summary>What shows may be old.</summary>
    static Node Offline(Vector3 at)
    {
        var pill = Kit.Pill(out var text, at, 330, 26);
        text.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_TOP_TIP_NET_ERROR) });
        return new("Offline") { new Panel { Depth = 3 }, pill };
    }
}
