namespace Laneway;

public sealed partial class IngameScreen
{
    static readonly Vector4 shade = Tint.Of(0x14295A, .6f);

    /// <summary>The template "Prefabs/screens/IngameUI".</summary>
    public static Node Build()
    {
        var appear = new AlphaTweener(.25f) { Curve = Ease.Out };
        var pause = Kit.Square(out _, "Pause", "sky", "pause", Canvas.At(60, 60, Side.TopLeft), 80)
            .Leads(UIButtonChangeScreen.ScreenChangeType.PushScreen, "PauseUI");
        var score = Shade(Canvas.At(556, 53, Side.TopRight), new(288, 66))
            .With(Kit.Text(out var scoreLabel, new(128, 0, 0), 48, room: 200, align: 1));
        var multiplier = Kit.Box("button/grape", Canvas.At(424, 53, Side.TopRight), new(100, 74))
            .With(Kit.Text(out var multiplierLabel, new(0, 4, 0), 36, room: 88));
        var coins = Shade(Canvas.At(618, 124, Side.TopRight), new(164, 48))
            .With(Kit.Text(out var coinLabel, new(68, 0, 0), 32, align: 1))
            .With(Kit.Icon("coin", new(-58, 0, 0), 56));
        var twice = Kit.Text(out var factor, new(-60, 0, 0), 26, TextStyle.Gold);
        factor.Text = "×2";
        var buff = Shade(Canvas.At(238, 92, Side.TopLeft), new(174, 36))
            .With([twice, Kit.Text(out var buffTime, new(22, 0, 0), 22, room: 116)]);
        var offers = SlideinPowerupHelper.Build(out var slideins);
        var board = HelmetButtonHelp.Build(out var boardButton);
        var chest = IngameChestPickedHelper.Build(out var chestPicked);
        var found = CampaignFindHelper.Build(out var finds);
        var collected = CollectFlyHelper.Build(out var collect, finds);
        var weekly = WeeklyCollectFlyHelper.Build(out var weeklyCollect);
        var count = new Node("CountDown", new(0, 60, 0))
        {
            Kit.Text(out var eventName, new(0, 230, 0), 32, room: 600),
            Kit.Text(out var getReady, new(0, 150, 0), 50, room: 640),
            Kit.Text(out var digit, default, 160, TextStyle.Gold),
        };
        var numbers = Kit.Near(Side.TopRight, score, multiplier, coins);
        return new("IngameUI")
        {
            new Panel(),
            appear,
            new IngameScreen
            {
                appear = appear,
                scoreLabel = scoreLabel,
                multiplierLabel = multiplierLabel,
                coinLabel = coinLabel,
                _multiplier = multiplier,
                pauseButton = pause,
                battlepassX2Buff = buff,
                battlepassX2BuffTime = buffTime,
                chestPickedHelper = chestPicked,
                collectFlyHelper = collect,
                weeklycollectFlyHelper = weeklyCollect,
                helmetBtnHelp = boardButton,
                slideinPowerupHelper = slideins,
                dailyNameLable = eventName,
                countdownStartingLabel = getReady,
                countdownLabel = digit,
                FocusShowCloseObjs = [numbers],
            },
            Kit.Near(Side.TopLeft, pause, collected, buff),
            numbers,
            Kit.Near(Side.TopRight, chest, found, weekly),
            Kit.Near(Side.TopRight, HighestScoreHelper.Build()),
            Kit.Near(Side.TopLeft, HighestScoreHelper_Daily.Build()),
            new Node("CoinsOfTheDay") { new CoinChallengeHelper() },
            Kit.Edge(Side.Left, offers),
            Kit.Edge(Side.Right, board),
            Kit.Edge(Side.Bottom, KeyHint.Build()).Aside(190),
            new Node("Powerups") { new UIPowerupHandler() },
            count,
        };
    }

    static Node Shade(Vector3 at, Vector2 size)
    {
        var pill = Kit.Box(out var back, "pill", at, size);
        back.Color = shade;
        return pill;
    }
}
