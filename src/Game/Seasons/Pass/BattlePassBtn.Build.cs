/*
 * Builds the season button in two forms, a bar on a menu square and a strip for the end of a run.
 * Parts makes the pieces they share and the component that holds them, and each caller hangs it
 * into its node. Only the strip sets gain, and the rest of the class tells the forms apart by
 * whether that is null.
 */
namespace Laneway;

public sealed partial class BattlePassBtn
{
    static readonly TextStyle thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };

    /// <summary>On the menu's button: a bar at its foot.</summary>
    public static void AddTo(Node square)
    {
        square.With(Parts(out var button, new(0, -54, 0), new(122, 36), 22, twice: new(-38, 40, 0), badge: new(44, 42, 0))).With(button);
        var press = square.Get<MyAniButton>()!;
        // The square changes no screen by itself; the press goes to Open, which checks the state
        // first.
        press.screenChangeType = UIButtonChangeScreen.ScreenChangeType.None;
        press.onClick = button.Open;
    }

    /// <summary>A strip for the end of a run.</summary>
    public static Node BuildStrip(out BattlePassBtn button, Vector3 at)
    {
        // A lambda cannot capture an out parameter, so the click uses the local made.
        var parts = Parts(out var made, new(28, 0, 0), new(560, 46), 30, twice: new(-196, 0, 0), badge: new(304, 20, 0));
        button = made;
        return new Node("Season", at) { made, new HitBox { Size = new(640, 54), Click = _ => made.Open(), Lead = -1 } }
            .With(parts)
            .With([
                Kit.Icon("crown", new(-270, 6, 0), 84),
                Kit.Text(out made.gain, new(240, 1, 0), 32, TextStyle.Gold, 110),
                made.Hint.With(made.tutorial = Kit.Finger(new(250, -40, 0), 90)),
            ]);
    }

    /// <summary>What both have: how full the tier is, whether tokens count twice, and what waits.</summary>
    static Node[] Parts(out BattlePassBtn button, Vector3 at, Vector2 size, int fontSize, Vector3 twice, Vector3 badge)
    {
        // The text stays within the bar and 330 at most: a width of 122 gives 110, and 560 gives
        // 330.
        var bar = Kit.Bar(out var slider, "grape", at, size)
            .With(Kit.Text(out var text, new(0, 1, 0), fontSize, thin, Math.Min(330, size.X - 12)));
        var doubled = Kit.Text(out var factor, twice, 30, TextStyle.Gold);
        factor.Text = "×2";
        var dot = Kit.Badge(out var count, badge);
        button = new() { CollectNum = text, CollectNumSlider = slider, doubleicon = doubled, tipGo = dot, lablenum = count };
        return [bar, doubled, dot];
    }
}
