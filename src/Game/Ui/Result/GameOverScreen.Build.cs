/*
 * Builds the screen for the end of a run and lays it out for narrow and wide pictures. Build makes
 * the parts first, hands them to a new GameOverScreen, and then connects the clicks and rewards
 * that need that instance. Arrange stores the chosen layout in isWide and ends with MakeRoom,
 * which sets the heights from isWide and IsCovered. ShowWord calls MakeRoom again after switching
 * the word tip, because the heights depend on whether it is active.
 */
namespace Laneway;

/// <summary>How the end of a run looks.</summary>
public sealed partial class GameOverScreen
{
    /// <summary>In a wide picture the runner is seen beside the result.</summary>
    const float Right = 560;

    /// <summary>Score and friends, coins and buttons.</summary>
    public required Node upper;
    /// <summary>
    /// Holds the coin panel, the strips and the foot. MakeRoom sets its height, and the word tip
    /// and the event's ending take theirs from it.
    /// </summary>
    public required Node lower;
    public required ResultExtras extras;

    /// <summary>As long as the word of the day is not complete.</summary>
    public required GameOverDailyWordTip wordTip;

    /// <summary>
    /// The layout chosen last, kept for MakeRoom and PlaceHonours, which get no argument.
    /// Canvas.Instance.IsWide is a separate question, so the two can differ.
    /// </summary>
    bool isWide;

    /// <summary>The word of the day or the end of an event lies below the runner.</summary>
    bool IsCovered => wordTip.Node.Active || eventBtn.Ending.Active;

    void Arrange(bool isWide)
    {
        // Stored before anything else, since MakeRoom at the end reads the field and not the
        // parameter.
        this.isWide = isWide;
        upper.LocalPosition = isWide ? new(0, -90, 0) : default;
        // Build puts upper under one edge with the runner's anchor, the word tip, the event's
        // ending and lower, so this shifts the whole column and not the score alone.
        upper.GetAbove<Anchor>()!.Aside = isWide ? Right : 0;
        // Three cases: 0 in a narrow layout, -650 in a wide one, and -770 when the canvas counts
        // as wide too.
        extras.Node.GetAbove<Anchor>()!.Aside = !isWide ? 0 : Canvas.Instance.IsWide ? -FarLeft : -Left;
        extras.Arrange(isWide);
        CharacterCamera.Found?.StepBack(!Canvas.Instance.IsWide);
        MakeRoom();
    }

    /// <summary>The coins stand lower when something lies between them and the runner; in a narrow picture something always does.</summary>
    void MakeRoom()
    {
        PlaceHonours();
        // In a wide layout this gives 60 when covered and 170 when free, which puts the word tip
        // at 72 or 182. A narrow layout gives -48 and -36, whatever IsCovered says.
        lower.LocalPosition = new(0, isWide ? IsCovered ? 60 : 170 : -48, 0);
        wordTip.Node.LocalPosition = lower.LocalPosition + new Vector3(0, 12, 0);
        // Unlike the word tip, the ending needs the canvas point added; it is the same point that
        // Build gives to the tip, so change both together.
        eventBtn.Ending.LocalPosition = wordTip.Node.LocalPosition + Canvas.At(360, 707);
    }

    /// <summary>The template "Prefabs/screens/GameoverUI".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(out var title, Canvas.At(360, 164), new(500, 92));
        var score = Kit.Text(out var scoreLabel, Canvas.At(360, 282), 124, TextStyle.Gold, room: 680);
        score.Add(new HitBox { Size = new(600, 110), Click = static _ => DailyChallengePopup.Open(), Lead = -1 });
        var best = Kit.Pill(out var bestLabel, Canvas.At(360, 376), 320, 24);
        var missions = new Node("Missions") { new HitBox { Size = new(108), Lead = -1 } }
            .Leads(UIButtonChangeScreen.ScreenChangeType.PushPopup, TaskPopup.Name);
        var burst = Kit.Icon("burst", Canvas.At(604, 396), 108).With([Kit.Text(out var multiplier, new(0, 2, 0), 34), missions]);
        var friendsScore = Kit.Text(out var scoreBonus, Canvas.At(360, 424), 24, TextStyle.Gold);

        var wordTip = GameOverDailyWordTip.Build(out var wordOfTheDay, Canvas.At(360, 707));
        var anchor = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.GameOverAnchor, Canvas.At(360, 726), room: 330);

        // Added to the coin row itself, so moving this spring moves icon and amount together.
        // TakeCoins also reads its node's position as the start of the flight to the purse.
        var settle = new Spring(realTime: true);
        var coins = new Node("Coins")
        {
            settle,
            Kit.Icon(out var coin, "coin", default, 84),
            Kit.Text(out var coinLabel, default, 60, room: 140),
        };
        coins.Add(new Row(coin, coinLabel, 14));
        var friendsCoins = Kit.Text(out var coinBonus, new(276, 56, 0), 24, TextStyle.Dark, 130, align: 1);
        var claim = Kit.Button(out var take, LanguageKey.UI_SCREEN_GAME_OVER_NO_THANKS, "Claim", "leaf", new(-157, -48, 0), new(250, 96))
            .ForEnter();
        var claimed = Kit.Icon("tick", new(-157, -44, 0), 84);
        var twice = Kit.Button(out _, out var doubleLabel, "Double", "sun", new(135, -48, 0), new(294, 96), 38, "cheer");
        var panel = Kit.Panel(Canvas.At(360, 900), new(640, 274), 30).With([coins, friendsCoins, claim, claimed, twice]);

        var home = Kit.Square(out var leave, "Home", "sky", "home", Canvas.At(110, 1170), 104);
        var homeTip = Kit.Badge(out var homeCount, new(46, 46, 0));
        var upgrades = Kit.Square(out _, "Upgrades", "sky", "shop", Canvas.At(242, 1170), 104)
            .Leads(UIButtonChangeScreen.ScreenChangeType.PushScreen, "UpgradesUI_shop");
        var upgradeTip = Kit.Box("badge", new(46, 46, 0), new(26));
        var raiseTip = Kit.Icon("score-booster", new(-42, 42, 0), 58);
        var again = Kit.Button(out _, LanguageKey.TAP_TO_PLAY, "Again", "sun", Canvas.At(502, 1170), new(360, 104), 50, "retry")
            .With(new UIGameOverScreenButton());
        // Lifts the foot, which GameOverNewUI.Show puts 420 below its place, when showFoot sends
        // the spring to zero.
        var rise = new Spring(realTime: true);
        var finger = Kit.Finger(default);
        var foot = new Node("Foot")
        {
            rise, home.With(homeTip), upgrades.With(upgradeTip).With(raiseTip), again, finger,
        };

        // Rewarded is set further down, because it calls a method of the screen, which does not
        // exist yet.
        var keysVideo = new CheckRewardVideo("20", "gamegems")
        {
            Asked = static () => VantuApp.Instance.Statistics2("click_video_diamond", 0, null),
        };
        var keysFace = new Node("Content", new(0, 8, 0)) { Kit.Icon("key", new(18, 0, 0), 56), Kit.Icon("cheer", new(-20, 0, 0), 58) };
        var keys = Kit.Pressable(out _, "DailyKeys", "square", "grape", default, new(104), keysFace)
            .With(Kit.Caption(LanguageKey.UI_SCREEN_SHOP_FREE_GEMS))
            .With(keysVideo);

        var wheel = LotteryHelper.Button(out var spin, default)
            .With(Kit.Caption(LanguageKey.UI_SCREEN_GAME_OVER_BUTTON_LOTTERY)).NotForEnter();

        var chest = BoxHelper.Build();
        var plate = Kit.Box(out var ground, "tray", Canvas.At(360, 1087), new(624, 166));
        ground.Color = Tint.Of(0x14295A, .88f);
        var extras = new ResultExtras(wheel, keys, chest, ground);

        // Both strips get the same point. Show switches the node of battlePassbtn off for a run in
        // an event.
        var season = BattlePassBtn.BuildStrip(out var battlePassbtn, Canvas.At(360, 1073));
        var events = EventBtn.Build(out var eventBtn, Canvas.At(360, 1073));
        var choice = new GameOverNewUI
        {
            claimGo = claim,
            claimedGo = claimed,
            doubleViewGo = twice,
            doubleLbl = doubleLabel,
            foot_anim = foot,
            chest = chest,
            hints = [battlePassbtn.Hint, eventBtn.Hint],
            spring = rise,
            coinRow = settle,
            home = home,
            finger = finger,
        };
        var ticks = new ScoreCounterSoundPlayer();
        var corner = CoinBoxSizer.Build(out var purse);
        var fade = new AlphaTweener(.2f);
        // Upper and lower are separate nodes because they are moved by different amounts. The word
        // tip and the ending are siblings of lower, not children, so MakeRoom has to repeat its
        // offset for them.
        var upper = new Node("Upper") { ribbon, score, best, burst, friendsScore };
        var lower = new Node("Lower") { panel, season, events, foot };
        var face = new Node("Face") { new Panel(), fade }
            .With([corner, Kit.Edge(Side.Center, upper, anchor, wordTip, eventBtn.Ending, lower)]);
        var screen = new GameOverScreen
        {
            fade = fade,
            scoreTitleLabel = title,
            scoreLabel = scoreLabel,
            bestLabel = bestLabel,
            multipleNumber = multiplier,
            collectedCoinLabel = coinLabel,
            CoinAddLab = coinBonus,
            ScoreAddLab = scoreBonus,
            selectUI = choice,
            upper = upper,
            lower = lower,
            scoreCounterSoundPlayer = ticks,
            purse = purse,
            UpgradeRedPointTip = upgradeTip,
            hightScoreTip = raiseTip,
            HomeTip = homeTip,
            HomeTipNum = homeCount,
            dailyKeys = keys,
            wheel = wheel,
            extras = extras,
            battlePassbtn = battlePassbtn,
            eventBtn = eventBtn,
            wordTip = wordOfTheDay,
        };
        take.Click = _ => screen.OnClaimClick();
        leave.Click = _ => screen.Menu();
        spin.Click = _ => screen.OnLotteryClick();
        keysVideo.Rewarded = screen.GiveDailyKeys;
        // The video must sit on this very button, since GameOverDoubleConfirmPopup.Watch looks for
        // it on doubleViewGo. Explains is worked out when called, as coins changes with each run.
        // For 100 coins a bonus of 100 lets the popup open, but a bonus of 150 ends the test
        // before Open is called. The order matters, because Open pushes the popup as it answers.
        twice.Add(new CheckRewardVideo("4", "coinsdouble")
        {
            tip = LanguageKey.UI_SCREEN_GAME_OVER_AD_MORE_TIP,
            // its words are not true after a short run, which wins more than double
            Explains = () => Player.GetGameoverDoubleCoin(screen.coins) == screen.coins && GameOverDoubleConfirmPopup.Open(),
            Asked = static () => TutorialController.Report(TutorialStep.EndTutorial, "doublecoins", run: 2),
            Rewarded = screen.DoubleCoins,
        });
        var more = new Node("Extras") { extras, plate, wheel, keys, chest };
        // The rank table is filled in here and is not a required field, so this has to happen
        // before Arrange first runs: PlaceHonours uses it without a null check.
        face.Add(Kit.Edge(Side.Center, GameoverHornorRank.Build(out screen.gameoverHornorRank), more));
        // The name has to match the one that GameOverDoubleConfirmPopup.Watch looks up. The first
        // Arranged hands its own verdict to Arrange; the second ignores its argument and repeats
        // the stored layout, which renews what depends on Canvas.Instance.IsWide, such as the
        // camera's step back.
        return Kit.Screen("GameoverUI", screen, face).With(choice).With(ticks)
            .With(new Arranged(screen.Arrange, columns: 2.2f)).With(new Arranged(_ => screen.Arrange(screen.isWide)));
    }
}
