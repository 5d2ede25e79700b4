/*
 * Shows a new best score on a banner, with the overtaken rival on a plate below the number. Show
 * fills in the texts and starts two routines side by side: ComeIn drops the banner into place
 * while Count runs the number up with ticking sounds. Both run in real time and do not follow the
 * popup's pace. Build nests the plate in the banner, so it swings along.
 */
namespace Laneway;

/// <summary>The banner of a new best score: it swings in from above, then the number runs up.</summary>
public sealed class NewHighScoreHandler : Component
{
    const float CountSeconds = .8f;

    public required Label _Title;
    public required Label _highScoreLbl;
    public required Node banner;
    public required ScoreCounterSoundPlayer ticks;

    /// <summary>The best of those whom the run has overtaken.</summary>
    public required Node TopRank;
    public required Sprite face;
    public required Label rival;
    public required Label rivalScore;

    public void Show(int score)
    {
        Node.Active = true;
        var beaten = HighestScoreSystem.Instance.lastBeatenTopRun;
        // With nobody overtaken the plate is hidden, and its old contents stay untouched.
        TopRank.Active = beaten is not null;
        if (beaten is not null)
        {
            face.Name = NameTools.GetHeadSprite(beaten.headId);
            rival.Text = beaten.playerName;
            rivalScore.Text = beaten.highestScore.Grouped();
        }
        _Title.Text = Strings.Get(LanguageKey.BRAG_CELEBRATION_NEW_HIGHSCORE);
        _highScoreLbl.Text = score.Grouped();
        StartRoutine(ComeIn());
        StartRoutine(Count(score));
    }

    /// <summary>
    /// Starts 420 above its place and dips slightly below it before it rests. The tilt swings and
    /// dies away: about -2.4 halfway, 0 at the end.
    /// </summary>
    Steps ComeIn() =>
        myTween.RealtimeTo(.5f, 0, 1, share =>
        {
            banner.LocalPosition = new(0, 420 * (1 - Ease.BackOut(share)), 0);
            banner.LocalRotation = Angles.ToQuaternion(new(0, 0, 5 * MathF.Sin(share * 9) * (1 - share)));
        });

    /// <summary>
    /// The number climbs fast at first and slowly towards the end. Only when the count is over does
    /// the sound stop and the number beat once.
    /// </summary>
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
        var plate = Kit.Box(out var back, "pill", new(0, -222, 0), new(330, 66));
        back.Color = Tint.Of(0x14295A, .88f);
        plate.With([
            Kit.Box("square/sky", new(-136, 0, 0), new(60)),
            Kit.Box(out var face, "", new(-136, 3, 0), new(52)),
            Kit.Text(out var rival, new(-96, 14, 0), 24, room: 200, align: 0),
            Kit.Text(out var rivalScore, new(-96, -14, 0), 24, TextStyle.Gold, 200, align: 0),
            Kit.Icon("tick", new(136, 0, 0), 50),
        ]);
        // A player's name is free text, so characters that look like markup are shown as they are.
        rival.Markup = false;
        var banner = new Node("Banner")
        {
            Kit.Ribbon(out var title, default, new(560, 96), 48),
            Kit.Text(out var score, new(0, -116, 0), 112, TextStyle.Gold, 660),
            plate,
        };
        handler = new()
        {
            _Title = title, _highScoreLbl = score, banner = banner, ticks = ticks,
            TopRank = plate, face = face, rival = rival, rivalScore = rivalScore,
        };
        // The handler sits on the outer node, which keeps the place on the canvas, while ComeIn
        // moves the banner relative to it.
        return new("Record", at) { handler, banner };
    }
}
