namespace Laneway;

/// <summary>The banner of a new best score: it swings in from above, then the number runs up.</summary>
public sealed class NewHighScoreHandler : Component
{
    const float CountSeconds = .8f;

    public required Label _Title;
    public required Label _highScoreLbl;
    public required Node banner;
    public required ScoreCounterSoundPlayer ticks;

    public void Show(int score)
    {
        Node.Active = true;
        _Title.Text = Strings.Get(LanguageKey.BRAG_CELEBRATION_NEW_HIGHSCORE);
        _highScoreLbl.Text = score.Grouped();
        StartRoutine(ComeIn());
        StartRoutine(Count(score));
    }

    Steps ComeIn() =>
        myTween.RealtimeTo(.5f, 0, 1, share =>
        {
            banner.LocalPosition = new(0, 420 * (1 - Ease.BackOut(share)), 0);
            banner.LocalRotation = Angles.ToQuaternion(new(0, 0, 5 * MathF.Sin(share * 9) * (1 - share)));
        });

    Steps Count(int score)
    {
        yield return Wait.For(myTween.RealtimeTo(CountSeconds, 0, 1, share =>
        {
            _highScoreLbl.Text = ((int)(score * Ease.Out(share))).Grouped();
            ticks.PlayCoinSound(share);
        }));
        ticks.StopScoreSound();
        yield return Wait.For(_highScoreLbl.Node.Beat());
    }

    /// <param name="at">The middle of the ribbon.</param>
    public static Node Build(out NewHighScoreHandler handler, Vector3 at, ScoreCounterSoundPlayer ticks)
    {
        var banner = new Node("Banner")
        {
            Kit.Ribbon(out var title, default, new(560, 96), 48),
            Kit.Text(out var score, new(0, -116, 0), 112, TextStyle.Gold, 660),
        };
        handler = new() { _Title = title, _highScoreLbl = score, banner = banner, ticks = ticks };
        return new("Record", at) { handler, banner };
    }
}
