/*
 * Builds the node tree of the chest popup and joins its parts. Build makes the parts first, since
 * many of them come back through out parameters, then hands those that the popup drives to a new
 * OpenBoxPopup. Clicks, presses and the doubling callback are tied to it last, as they need the
 * finished popup.
 */
namespace Laneway;

public sealed partial class OpenBoxPopup
{
    /// <summary>Flies up where the chest lands.</summary>
    static readonly Emitter landing = new()
    {
        Burst = 30,
        Duration = .1f,
        Life = (.3f, .7f),
        Speed = (160, 620),
        Towards = Vector3.UnitY,
        Spread = 88,
        Room = new(150, 6, 0),
        Drag = 4,
        Size = (26, 70),
        Sizes = [.4f, 1, 1.3f],
        Colors = [new(1, 1, 1, .5f), new(1, 1, 1, 0)],
    };

    /// <summary>The template "Prefabs/popups/Box_Open".</summary>
    public static Node Build()
    {
        var rays = CelebrationBackground.Build(out var light, Canvas.At(360, 760), 900);
        var stage = new Node("Stage", Canvas.At(360, 910)) { LocalRotation = Angles.ToQuaternion(new(-14, 22, 0)), LocalScale = new(28) };
        var count = Kit.Badge(out var number, Canvas.At(548, 690), 64);
        var hint = Kit.Text(out var tap, Canvas.At(360, 1030), 40, room: 600)
            .With(new LocalisedText { lanKey = nameof(LanguageKey.CELEBRATION_POPUP_OPEN) });
        // Twice the canvas in width and height, so that a tap need not hit the chest itself.
        var touch = new HitBox { Size = 2 * new Vector2(Canvas.Width, Canvas.Height), Lead = 1 };
        var flight = Flights.Experience(out var fly);
        var skip = Kit.Button(out var leave, LanguageKey.BOX_OPEN_SKIP, "Skip", "sky", Canvas.At(360, 1160), new(200, 84), 32);
        var card = UIChestReward.Build(out var reward);
        var finish = UIFinishPanel.Build(out var panel, static () => UIScreenController.Instance.ClosePopup());
        var bar = LevelBar.Build(out var levels, Canvas.At(150, 52, Side.TopLeft), 256);
        var corner = CoinBoxSizer.Build(out var purse);
        // Does not start by itself; Open plays it when the chest lands.
        var dust = new Particles(landing) { Auto = false };
        var stars = Confetti.Stars(out var fountain, Canvas.At(360, 750));
        var sparks = Flights.End(out var arrival);
        // The card's flight ends at CardPlace, so the burst that follows it must sit there too.
        sparks.LocalPosition = CardPlace;
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 800));
        // The burst hangs on the same badge that the experience flies to, so both meet wherever
        // the level bar stands.
        levels.Badge.Add(Flights.End(out var end));
        fly.target = levels.Badge;
        fly.end = end;
        var popup = new OpenBoxPopup
        {
            boxParent = stage,
            light = light,
            numberAnim = count,
            numberLbl = number,
            tapToCollectLabel = tap,
            skipButton = skip,
            uiChestReward = reward,
            finishPanel = panel,
            appearPs = dust,
            openPs = arrival!,
            endPs = fountain,
            paper = paper,
            fly = fly,
            levels = levels,
            purse = purse,
        };
        // PressArea on the same node hears the finger too. If both report one tap, the second
        // finds isFingerPressed set, and still only one prize is opened.
        touch.Click = _ => popup.OnTap();
        leave.Click = _ => popup.Skip();
        panel.Doubled = popup.CountDouble;
        Node[] parts =
        [
            rays, new("Dust", Canvas.At(360, 900)) { dust }, stage, stars, count, sparks, card, hint,
            new("Touch") { touch, new PressArea(popup.OnPress) }, skip, finish, confetti,
        ];
        return Kit.Popup("Box_Open", popup, parts).With(corner).With(Kit.Edge(Side.TopLeft, bar)).With(flight);
    }
}
