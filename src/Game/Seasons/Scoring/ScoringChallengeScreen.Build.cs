namespace Laneway;

public sealed partial class ScoringChallengeScreen
{
    public const string Name = "ScoringChallengeScreen";
    const float Width = 660;
    static readonly Vector2 heroSize = new(672, 320);

    /// <summary>In a wide window the list has a column of its own; the button keeps its room only while there is one.</summary>
    void Arrange(bool isWide)
    {
        this.isWide = isWide;
        hero.LocalScale = new(isWide ? 2 : 1);
        hero.LocalPosition = isWide ? new(-Kit.Column / 2, play.Active ? 80 : 10, 0) : Canvas.At(360, 280);
        play.LocalPosition = isWide ? new(-Kit.Column / 2, -350, 0) : Canvas.At(360, 1070);
        var top = isWide ? new Vector3(Kit.Column, 510, 0) : Canvas.At(360, 456);
        table.Node.LocalPosition = top;
        table.Height = isWide ? 1000 : play.Active ? 546 : 690;
        NonetTip.LocalPosition = top - new Vector3(0, 40, 0);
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
        return Kit.Page(Name, screen, hero, list, screen.NonetTip, play, info, header, UIBattlePassHandler.Build(2)).With(new Arranged(screen.Arrange));
    }
}
