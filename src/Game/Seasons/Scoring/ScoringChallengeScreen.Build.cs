namespace Laneway;

public sealed partial class ScoringChallengeScreen
{
    public const string Name = "ScoringChallengeScreen";
    const float Width = 660;
    const float Header = 109;
    const float Foot = 122;
    const float Columns = 2.6f;
    static readonly Vector2 heroSize = new(672, 320);
    Canvas canvas = null!;

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>()!;
        canvas.Resized += Arrange;
        Arrange();
    }

    protected override void TurnedOff() => canvas.Resized -= Arrange;

    /// <summary>In a wide window the list has a column of its own; the button keeps its room only while there is one.</summary>
    void Arrange()
    {
        var isWide = canvas.ActiveWidth > Columns * Canvas.Width;
        var (top, bottom) = (canvas.ActiveHeight / 2 - Header, Foot - canvas.ActiveHeight / 2);
        hero.LocalScale = new(isWide ? 2 : 1);
        hero.LocalPosition = isWide ? new(-Kit.Column / 2, play.Active ? 80 : 10, 0) : new(0, top - 11 - heroSize.Y / 2, 0);
        play.LocalPosition = isWide ? new(-Kit.Column / 2, -350, 0) : new(0, bottom + 88, 0);
        var upper = isWide ? new Vector3(Kit.Column, top - 21, 0) : new(0, top - 27 - heroSize.Y, 0);
        table.Node.LocalPosition = upper;
        table.Height = upper.Y - bottom - (isWide ? 28 : play.Active ? 156 : 12);
        NonetTip.LocalPosition = upper - new Vector3(0, 40, 0);
    }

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
        var (icons, amounts) = (new Sprite[3], new Label[3]);
        for (var i = 0; i < icons.Length; i++)
            hero.With([Kit.Icon(out icons[i], "coin", default, 48), Kit.Text(out amounts[i], default, 26, room: 76, align: 0)]);
        hero.Add(Kit.Text(out var rule, new(126, -112, 0), 26, room: 370, lines: 2));
        var info = InfoBubble.Build(out var bubble);
        var list = HonourTable.Build(out var table, default, new(Width, 560), bubble, isScoring: true);
        var pill = Kit.Pill(out var text, default, 330, 26);
        text.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_TOP_TIP_NET_ERROR) });
        var play = Kit.Button(out var start, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, new(400, 104), 50, "play").ForEnter();
        var header = Kit.Header(out _, LanguageKey.CHALLENGE_TITLE);
        var screen = new ScoringChallengeScreen
        {
            table = table,
            NonetTip = new("Offline") { new Panel { Depth = 3 }, pill },
            hero = hero,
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
        return Kit.Page(Name, screen, hero, list, screen.NonetTip, play, info, header, UIBattlePassHandler.Build(2));
    }
}
