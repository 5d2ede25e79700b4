namespace Laneway;

public sealed partial class RankScreen
{
    const float Width = 652;

    /// <summary>The template "Prefabs/screens/RankScreen".</summary>
    public static Node Build()
    {
        var stand = WinnersStand.Build(out var winners);
        var timer = Countdown.Build(out var time, new(240, 232, 0), 190);
        var panel = Kit.Box(out var ground, "panel", default, default);
        var plate = Kit.Box(out var inner, "panel/plate", default, default);
        var window = new Panel { Depth = 1 };
        var list = new ScrollViewRecyclel { _itemSizes = [RankRewardCell.Height, TopRunCell.Height] };
        var offline = Kit.Pill(out var news, default, 330, 26);
        news.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_TOP_TIP_NET_ERROR) });
        var board = new GlobalScrollView
        {
            scrollView = list, winners = winners, offline = new("Offline", active: false) { new Panel { Depth = 3 }, offline }, topRunCellCachedCount = 13,
            width = Width - 24,
        };
        var scroll = new Node("Scroll") { window, list };
        var own = MyRankCell.Build(out var me, 672);
        var header = Kit.Header(out var back, LanguageKey.UI_SCREEN_RANK_HIGHSCORE_TITLE);
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        return Kit.Screen(
                "RankScreen",
                new RankScreen { highScore = board, myRankCell = me, timeLeft = time },
                stand.With(timer),
                panel,
                plate,
                new Node("Board") { board },
                scroll,
                board.offline,
                own,
                header)
            .With(new Arranged(isWide =>
            {
                stand.LocalPosition = isWide ? new(-Kit.Column / 2, -290, 0) : Canvas.At(360, 364);
                stand.LocalScale = new(isWide ? 2.2f : 1);
                var (x, top, height) = isWide ? (Kit.Column, 500f, 980f) : (0, 120f, 600f);
                panel.LocalPosition = plate.LocalPosition = new(x, top - height / 2, 0);
                (ground.Size, inner.Size) = (new(688, height), new(Width, height - 46));
                scroll.LocalPosition = new(x, top - 36, 0);
                window.Clip = new(new(0, -(height - 66) / 2), new(Width, height - 66));
                list.InitOriginPos(scroll.LocalPosition);
                board.offline.LocalPosition = new(x, top - 4, 0);
                own.LocalPosition = new(x, isWide ? -560 : -556, 0);
            }));
    }
}
