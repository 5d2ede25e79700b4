using static Laneway.UIButtonChangeScreen.ScreenChangeType;

namespace Laneway;

/// <summary>How the menu looks.</summary>
public sealed partial class MainScreen
{
    /// <summary>In a wide picture the runner stands to the left, what starts the run to the right.</summary>
    const float Right = 430;

    /// <summary>The template "Prefabs/screens/FrontUI".</summary>
    public static Node Build()
    {
        var avatar = Avatar(out var avatarInfoHelper);
        var burst = Kit.Icon("burst", Canvas.At(560, 904), 104).With(Kit.Text(out var multiplier, new(0, 2, 0), 34));
        var topUI = new MainScreenTopUI { numberSprite = multiplier };
        var top = new Node("Top")
        {
            topUI, Kit.Edge(Side.TopLeft, avatar), CoinBoxSizer.Build(out var purse, funds: true),
            Kit.Edge(Side.Center, burst).Aside(Right),
        };

        var side = Kit.Edge(Side.TopLeft, SideMenu(out var mailDot));
        var wheel = LotteryHelper.Build(Canvas.At(68, 676, Side.TopLeft));
        var gear = Kit.Square(out _, "Settings", "sky", "settings", default, 72).With(To(PushPopup, "SettingsPopup"));
        var letters = LettersBtnHelper.Build(Canvas.At(190, 676, Side.TopLeft));
        var column = Events();
        var events = Kit.Edge(Side.TopRight, column);
        var offers = Kit.Edge(Side.TopLeft, SeasonOffers());
        var games = Kit.Edge(Side.TopLeft, PomotionInfoHelper.Build(Canvas.At(190, 176, Side.TopLeft)));

        var play = Kit.Button(
            out var start, LanguageKey.TAP_TO_PLAY, "PlayBtn", "sun", Canvas.At(360, 1064, Side.Bottom), new(400, 128), 66, "play", 92)
            .Beckons()
            .Shines();
        var boards = Kit.Square(out _, "Boards", "sky", "hoverboard", Canvas.At(84, 1070, Side.Bottom), 92)
            .With(Kit.Pill(out var boardLabel, new(0, -48, 0), 54, 22))
            .With(To(PushScreen, "HelmScreen"));
        var boosters = Kit.Square(out _, "Boosters", "sky", "score-booster", Canvas.At(636, 1070, Side.Bottom), 92)
            .With(Kit.Pill(out var boosterLabel, new(0, -48, 0), 54, 22))
            .With(To(PushScreen, "UpgradesUI_shop"));
        var best = RankHelper.Build(out var rankHelper, Canvas.At(360, 966, Side.Bottom));
        var sale = Kit.Pill(out var saleLabel, Canvas.At(352, 918, Side.Bottom), 310, 24)
            .With(Countdown.Build(out var saleTime, new(76, 0, 0), 156));
        saleLabel.Node.LocalPosition = new(-76, 0, 0);
        saleLabel.Size = new(136, 0);
        sale.Active = false;

        var runners = Cell(0, "Runners", "character", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS, PushScreen, "CharacterScreen");
        var glow = Glow(0, out var yellow);
        runners.Node.Add(new characterBtn { tip = Dot(runners), bg = yellow });
        var chests = Cell(1, "Chests", "shop", LanguageKey.UI_BOTTOM_SHOP_FOOTER_STORE, PushScreen, "CoinsUI_shop");
        chests.Node.Add(new BoxHelper { tipGo = Dot(chests).Node });
        var tasks = Cell(2, "Missions", "missions", LanguageKey.TASK_POPUP_MAIN_TITLE, PushPopup, "Task_popup");
        var claim = Glow(2, out var shine);
        tasks.Node.Add(new TaskHelper { bg = shine });
        var weekly = Cell(3, "Events", "ticket", LanguageKey.WEEKLY_ACTIVITY, PushScreen, "EventScreen");
        var ranks = Cell(4, "Ranks", "trophy", LanguageKey.UI_SCREEN_RANK_HIGHSCORE_TITLE, PushScreen, "RankScreen");
        var foot = Kit.Edge(Side.Bottom, Kit.Box("footer", Canvas.At(360, 1219, Side.Bottom), new(Canvas.Widest, 122)));
        weekly.Node.Add(EventHelp.Build(out var eventHelp));
        foot.With([glow, claim, runners.Node, chests.Node, tasks.Node, weekly.Node, ranks.Node]);

        var title = Kit.Edge(Side.Top, Kit.Text(out var name, Canvas.At(330, 156, Side.Top), 124, TextStyle.Gold)).Aside(Right);
        name.Text = "Laneway";
        var tip = Kit.Icon(out var videoTip, "cheer", default, 60);
        videoTip.Enabled = false; // in the first lessons there is no box to point at

        var screen = new MainScreen
        {
            topUI = topUI,
            avatarInfoHelper = avatarInfoHelper,
            characterSpecialsHelper = new() { label = saleLabel, time_label = saleTime, child = sale },
            helmetNumLabel = boardLabel,
            boosterNumLabel = boosterLabel,
            rankHelper = rankHelper,
            videoShopTip = videoTip,
            objectsToTween = [side, wheel, letters, events, offers, games, boards, boosters, best],
            goBtn = play,
            charBtn = runners,
            chestBtn = chests,
            taskBtn = tasks,
            eventBtn = weekly,
            purse = purse,
            eventHelp = eventHelp,
            battlePassBtn = column.Find("Season")!,
            rankBtn = ranks,
            foot = foot,
            gear = gear,
            title = title,
        };
        sale.Add(new HitBox { Size = new(330, 60), Click = screen.characterSpecialsHelper.OnClickGo });
        start.Click = _ => screen.TapStartOnClick();
        side.Find("Side/medal")!.Add(Kit.Box(out var honourDot, "badge", new(32, 32, 0), new(26)));
        var dots = new Notification
        {
            dots = [Dot(runners), Dot(tasks), Dot(ranks), mailDot, honourDot],
            ids =
            [
                1 << (int)NotificationType.CharacterCanUnlock,
                1 << (int)NotificationType.AchiementFinished,
                1 << (int)NotificationType.TopRunUp,
                1 << (int)NotificationType.DialyLandingReward,
                1 << (int)NotificationType.HonourReward,
            ],
        };
        var bottom = Kit.Edge(Side.Bottom, play, boards, boosters, best, sale).Aside(Right);
        var trouble = Kit.Edge(Side.Top, SaveWarning.Build(Canvas.At(354, 286, Side.Top))).Aside(Right);
        var corner = Kit.Edge(Side.TopLeft, gear, wheel, letters);
        return Kit.Screen("FrontUI", screen, title, top, side, corner, events, offers, bottom, foot, games, trouble, tip)
            .With(dots)
            .With(screen.characterSpecialsHelper);
    }

    /// <summary>Lies below a cell that calls the player.</summary>
    static Node Glow(int place, out Sprite sprite) =>
        Kit.Box(out sprite, "square/sun", Canvas.At(72 + place * 144, 1221, Side.Bottom), new(136, 112));

    static Sprite Dot(MenuCell cell)
    {
        cell.Node.Add(Kit.Box(out var dot, "badge", new(42, 41, 0), new(26)));
        return dot;
    }

    static MyAniButton To(UIButtonChangeScreen.ScreenChangeType way, string name) =>
        new() { screenChangeType = way, ScreenNameToOpen = name };

    static MenuCell Cell(
        int place, string name, string icon, LanguageKey text, UIButtonChangeScreen.ScreenChangeType way, string leadsTo) =>
        MenuCell.Build(Canvas.At(72 + place * 144, 1219, Side.Bottom), name, icon, text, To(way, leadsTo));
}
