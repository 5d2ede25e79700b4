namespace Laneway;

/// <summary>Explains in two sentences how the points of a day are rewarded; a tap closes it.</summary>
public sealed class DailyChallengeTip(ScaleTweener tween) : Component
{
    protected override void TurnedOn() => tween.Forward();

    public void Close() => tween.Reverse(() => Node.Active = false);

    public static Node Build(out DailyChallengeTip tip, Vector3 at)
    {
        var tween = new ScaleTweener(.2f, .4f);
        tip = new(tween);
        var self = tip;
        return new Node("How", at, active: false) { new Panel { Depth = 3 }, tween, tip }
            .With(Kit.Box("bubble", default, new(560, 190)).With([
                Kit.Text(LanguageKey.DAILY_CHALLENGE_MAIN, new(0, 58, 0), 32, TextStyle.Dark, 520),
                Kit.Text(LanguageKey.DAILY_CHALLENGE_TIPTEXT, new(0, 8, 0), 26, TextStyle.Dark, 520),
                Kit.Text(LanguageKey.DAILY_CHALLENGE_TIPTEXT_1, new(0, -36, 0), 26, TextStyle.Dark, 520),
            ]).With(new HitBox { Click = _ => self.Close() }));
    }
}
