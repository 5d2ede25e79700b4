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
        var top = new Node("Top") { topUI, Kit.Edge(Side.TopLeft, avatar), CoinBoxSizer.Build(out var purse, funds: true), Kit.Edge(Side.Center, burst).Aside(Right) };

        var side = Kit.Edge(Side.TopLeft, SideMenu(out var mailDot));
        var wheel = LotteryHelper.Build(Canvas.At(68, 676, Side.TopLeft));
        var gear = Kit.Square(out _, "Settings", "sky", "settings", default, 72).With(To(PushPopup, "SettingsPopup"));
        var letters = LettersBtnHelper.Build(Canvas.At(190, 676, Side.TopLeft));
        var column = Events();
        var events = Kit.Edge(Side.TopRight, column);
        var offers = Kit.Edge(Side.TopLeft, SeasonOffers());

        var play = Kit.Button(out var start, LanguageKey.TAP_TO_PLAY, "PlayBtn", "sun", Canvas.At(360, 1064, Side.Bottom), new(400, 128), 66, "play", 92)
            .Beckons()
            .Shines();
        var boards = Kit.Square(out _, "Boards", "sky", "hoverboard", Canvas.At(84, 1070, Side.Bottom), 92)
            .With(Kit.Pill(out var boardLabel, new(0, -48, 0), 54, 22))
            .With(To(PushScreen, "HelmScreen"));
        var boosters = Kit.Square(out _, "Boosters", "sky", "score-booster", Canvas.At(636, 1070, Side.Bottom), 92)
            .With(Kit.Pill(out var boosterLabel, new(0, -48, 0), 54, 22))
            .With(To(PushScreen, "UpgradesUI_shop"));
        var best = RankHelper.Build(out var rankHelper, Canvas.At(360, 966, Side.Bottom));
        var sale = Kit.Pill(out var saleLabel, Canvas.At(360, 920, Side.Bottom), 330, 24);
        sale.Active = false;

        var runners = Cell(0, "Runners", "character", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS, PushScreen, "CharacterScreen");
        var glow = Kit.Box(out var yellow, "square/sun", Canvas.At(72, 1221, Side.Bottom), new(136, 112));
        runners.Node.Add(new characterBtn { tip = Dot(runners), bg = yellow });
        var chests = Cell(1, "Chests", "shop", LanguageKey.UI_BOTTOM_SHOP_FOOTER_STORE, PushScreen, "CoinsUI_shop");
        chests.Node.Add(new BoxHelper { tipGo = Dot(chests).Node });
        var tasks = Cell(2, "Missions", "missions", LanguageKey.TASK_POPUP_MAIN_TITLE, PushPopup, "Task_popup");
        var weekly = Cell(3, "Events", "ticket", LanguageKey.WEEKLY_ACTIVITY, PushScreen, "EventScreen");
        var ranks = Cell(4, "Ranks", "trophy", LanguageKey.UI_SCREEN_RANK_HIGHSCORE_TITLE, PushScreen, "RankScreen");
        var foot = Kit.Edge(Side.Bottom, Kit.Box("footer", Canvas.At(360, 1219, Side.Bottom), new(Canvas.Widest, 122)));
        weekly.Node.Add(EventHelp.Build(out var eventHelp));
        foot.With([glow, runners.Node, chests.Node, tasks.Node, weekly.Node, ranks.Node]);

        var title = Kit.Edge(Side.Top, Kit.Text(out var name, Canvas.At(360, 166, Side.Top), 124, TextStyle.Gold)).Aside(Right);
        name.Text = "Laneway";
        var tip = Kit.Icon(out var videoTip, "cheer", new(0, -1000, 0), 60);

        var screen = new MainScreen
        {
            topUI = topUI,
            avatarInfoHelper = avatarInfoHelper,
            characterSpecialsHelper = new() { label = saleLabel, child = sale },
            helmetNumLabel = boardLabel,
            boosterNumLabel = boosterLabel,
            rankHelper = rankHelper,
            videoShopTip = videoTip,
            objectsToTween = [side, wheel, letters, events, offers, boards, boosters, best],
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
        tasks.Node.Get<MyAniButton>()!.onClick = static () =>
            TaskAndAchievementPopup.IsTask = Player.tutorialStep == 4 || !Player.GetAllAchievementAward();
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
        var games = Kit.Edge(Side.Bottom, PomotionInfoHelper.Build(Canvas.At(84, 940, Side.Bottom)));
        var trouble = Kit.Edge(Side.Top, SaveWarning.Build(Canvas.At(354, 286, Side.Top))).Aside(Right);
        return Kit.Screen("FrontUI", screen, title, trouble, top, side, Kit.Edge(Side.TopLeft, gear, wheel, letters), events, offers, bottom, foot, games, tip).With(dots).With(screen.characterSpecialsHelper);
    }

    static Sprite Dot(MenuCell cell)
    {
        cell.Node.Add(Kit.Box(out var dot, "badge", new(42, 41, 0), new(26)));
        return dot;
    }

    static MyAniButton To(UIButtonChangeScreen.ScreenChangeType way, string name) => new() { screenChangeType = way, ScreenNameToOpen = name };

    static MenuCell Cell(int place, string name, string icon, LanguageKey text, UIButtonChangeScreen.ScreenChangeType way, string leadsTo) =>
        MenuCell.Build(Canvas.At(72 + place * 144, 1219, Side.Bottom), name, icon, text, To(way, leadsTo));

    /// <summary>The player's face, name and level.</summary>
    static Node Avatar(out AvatarInfoHelper info)
    {
        var avatar = new Node("Avatar", at: Canvas.At(158, 62, Side.TopLeft))
        {
            Kit.Box("tray/deep", new(9, 0, 0), new(254, 72)),
            Kit.Box("square/orange", new(-92, 0, 0), new(88)),
            Kit.Box(out var head, "", new(-92, 4, 0), new(76)),
            Kit.Text(out var name, new(-34, 15, 0), 25, room: 160, align: 0),
            Kit.Bar(out var bar, "leaf", new(46, -16, 0), new(152, 16)),
            Kit.Icon("star", new(-54, -36, 0), 50),
            Kit.Text(out var level, new(-54, -38, 0), 20),
            new HitBox { Size = new(272, 96) },
            To(PushPopup, "PlayerLevelPopup"),
        };
        // his face leads to his card, the rest explains the level
        avatar.Add(new Node("Card", new(-92, 0, 0)) { new HitBox { Size = new(92, 92) }, To(PushPopup, "PlayerInfo") });
        name.Markup = false;
        avatar.Add(info = new() { headbg = head, titleLbl = name, expSlider = bar, levelAmountLabel = level });
        return avatar;
    }

    static Node SideMenu(out Sprite dot)
    {
        (string Icon, string Popup)[] items =
        [
            ("calendar", "DailyRewardsPopup"),
            ("medal", "HornorRankPopup"),
            ("settings", "SettingsPopup"),
            ("mail", "EmailPopup"),
        ];
        var tray = Kit.Box(out var background, "tray", new(0, 26, 0), new(92, 430));
        background.Pivot = new(.5f, 1);
        var menu = new Node("Side", at: Canvas.At(68, 168, Side.TopLeft)) { tray };
        var tweens = items.Select((item, i) => Item(item.Icon, item.Popup, i)).ToArray();
        menu.With(tweens);
        tweens[0].Add(Kit.Box(out dot, "badge", new(32, 32, 0), new(26)));
        var news = Kit.Box("badge", new(32, 32, 0), new(26));
        var mail = new EmailButton { tip = news, InShow = false };
        tweens[^1].With(news).Add(mail);
        var arrow = Kit.Icon("arrow-up", default, 40);
        var slider = new MenuSlider
        {
            menuBg = background,
            menuArrow = arrow,
            tweens = tweens,
            last = mail,
            menuTip = new("badge") { Size = new(26) },
            _menuMask = new() { Size = new(92, 430), Enabled = false },
        };
        return menu.With([
            new("Arrow") { arrow, new HitBox { Size = new(92, 72), Click = _ => slider.Show() } },
            new("Tip", at: new(40, 20, 0)) { slider.menuTip },
            new("Mask", at: new(0, -189, 0)) { slider._menuMask },
        ]).With(slider);

        static Node Item(string icon, string popup, int place)
        {
            var picture = Kit.Icon(icon, default, 66);
            return new(icon, at: new(0, -74 - place * 94, 0))
            {
                picture,
                new HitBox { Size = new(92, 90) },
                new Lift(picture),
                To(PushPopup, popup),
            };
        }
    }

    /// <summary>What helps along the season.</summary>
    static Node SeasonOffers()
    {
        SeasonOfferButton[] buttons =
        [
            SeasonOfferButton.Build(
                "HolidayADPopup", "coral", "gift", "", Place(0), static () => ChristmasPackSystem.IsOpen,
                static () => BattlePassManager.ToUtc(Season.HolidayAdendPackTime)),
            SeasonOfferButton.Build(
                "BattlePassTokensPopup", "grape", "crown", "+" + TokenPack.Tokens, Place(1), static () => TokenPack.Instance.IsThere,
                static () => TokenPack.Instance.End),
            SeasonOfferButton.Build(BattlePassDouble.Name, "sun", "crown", "×2", Place(2), static () => BattlePassDouble.IsWanted),
        ];
        return new("Offers") { new FrontUiPositonController { frontUiButtons = [.. buttons] }, buttons.Select(static button => button.Node) };

        static Vector3 Place(int i) => i < 2 ? Canvas.At(68, 792 + i * 116, Side.TopLeft) : Canvas.At(190, 792, Side.TopLeft);
    }

    /// <summary>What is on now.</summary>
    static Node Events()
    {
        const int Rows = 5;
        var time = new OnlineButton { tip = new("badge") { Size = new(30) } };
        (string Name, string Tone, string Icon, string Popup, IFrontUiPosContoller Part)[] buttons =
        [
            ("Season", "grape", "crown", BattlePassPopup.Name, new()),
            ("Slots", "coral", "ticket", "SlotsPopup", new SlotBtnHelper()),
            ("Gifts", "orange", "gift", "VideoShopPopup", new()),
            ("Time", "leaf", "clock", "OnlineRewardsPopup", time),
            ("Update", "sky", "arrow-up", "NewUpdatePopup", new Version()),
        ];
        IFrontUiPosContoller[] packs =
        [
            ScoringChallengeButton.Build(Place(buttons.Length)), CollectRoleHelper.Build(Place(buttons.Length + 1)),
            PackHelper.Build(0, Place(buttons.Length + 2)), PackHelper.Build(1, Place(buttons.Length + 3)), DailyLimitHelper.Build(Place(buttons.Length + 4)),
        ];
        var column = new Node("Events")
        {
            new FrontUiPositonController { frontUiButtons = [.. buttons.Select(static button => button.Part), .. packs] },
            packs.Select(static pack => pack.Node),
        };
        foreach (var (i, (name, tone, icon, popup, part)) in buttons.Index())
            column.Add(Kit.Square(out _, name, tone, icon, Canvas.At(646, 196 + i * 146, Side.TopRight), 104).With(part).With(To(PushPopup, popup)));
        time.Node.Add(new Node("Tip", new(44, 42, 0)) { time.tip });
        BattlePassBtn.AddTo(column.Find("Season")!);
        return column;

        // a second column beside the first, where it would reach the buttons below
        static Vector3 Place(int i) => Canvas.At(646 - i / Rows * 126, 196 + i % Rows * 146, Side.TopRight);
    }
}
