/*
 * Builds the node tree of the chest popup and ties it to a new OpenBoxPopup. The parts come first,
 * then the popup that holds them, and the clicks last, since their handlers need the popup. The
 * root puts the purse and the level bar beside the popup's own layers.
 */
namespace Laneway;

public sealed partial class OpenBoxPopup
{
    /// <summary>The template "Prefabs/popups/Box_Open".</summary>
    public static Node Build()
    {
        var rays = Kit.Box(out var beams, "rays", Canvas.At(360, 760), new(900, 900));
        beams.Color = Tint.Of(0xFFE98A, .7f);
        var stage = new Node("Stage", Canvas.At(360, 910)) { LocalRotation = Angles.ToQuaternion(new(-14, 22, 0)), LocalScale = new(28) };
        var count = Kit.Badge(out var number, Canvas.At(548, 690), 64);
        var hint = Kit.Text(out var tap, Canvas.At(360, 1030), 40, room: 600)
            .With(new LocalisedText { lanKey = nameof(LanguageKey.CELEBRATION_POPUP_OPEN) });
        // Twice as wide and high as the canvas, so it reaches past the edges on every side.
        var touch = new HitBox { Size = 2 * new Vector2(Canvas.Width, Canvas.Height), Lead = 1 };
        var skip = Kit.Button(out var leave, LanguageKey.BOX_OPEN_SKIP, "Skip", "sky", Canvas.At(360, 1160), new(200, 84), 32);
        var card = UIChestReward.Build(out var reward);
        var finish = UIFinishPanel.Build(out var panel, static () => UIScreenController.Instance.ClosePopup());
        var bar = LevelBar.Build(out var levels, Canvas.At(150, 52, Side.TopLeft), 256);
        var corner = CoinBoxSizer.Build(out var purse);
        var confetti = Confetti.Build(out var paper, Canvas.At(360, 800));
        var popup = new OpenBoxPopup
        {
            boxParent = stage,
            light = rays,
            counter = count,
            numberLbl = number,
            tapToCollectLabel = tap,
            skipButton = skip,
            uiChestReward = reward,
            finishPanel = panel,
            openPs = paper,
            levels = levels,
            purse = purse,
        };
        touch.Click = _ => popup.OnPressed();
        leave.Click = _ => popup.Skip();
        // The panel passes the prizes it paid. CountDouble first sets the counters as if none of
        // the chest had been counted, then counts up again.
        panel.Doubled = popup.CountDouble;
        return Kit.Popup("Box_Open", popup, rays, stage, count, card, hint, new("Touch") { touch }, skip, finish, confetti)
            .With(corner)
            .With(Kit.Edge(Side.TopLeft, bar));
    }
}
