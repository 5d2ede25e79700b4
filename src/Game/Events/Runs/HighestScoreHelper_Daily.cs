namespace Laneway;

/// <summary>Says in a run how many points the next step of its event takes; each that is passed is celebrated.</summary>
public sealed class HighestScoreHelper_Daily : Component
{
    const float _duration = .6f;
    const float Pause = .9f;

    /// <summary>Whatever is nearer than this has as good as been passed.</summary>
    const int Nearest = 50;
    static readonly Vector3 _inPosition = default;
    static readonly Vector3 _outPosition = new(0, -80, 0);
    static readonly Vector3 _resetPosition = new(-320, 0, 0);
    readonly Queue<int> targets = [];
    Panel panel = null!;
    Label points = null!;
    Label name = null!;
    Sprite headsprite = null!;
    int shown = -1;

    /// <summary>Points that are missing to the next step; none when there is no step left.</summary>
    public int? Gap => targets.TryPeek(out var target) ? target - GameStats.Instance.score : null;

    /// <summary>The same for the first step that this run has not passed, also while another one is celebrated.</summary>
    public int? Missing
    {
        get
        {
            foreach (var target in targets)
                if (target > GameStats.Instance.score)
                    return target - GameStats.Instance.score;
            return null;
        }
    }

    /// <summary>Of the event whose steps these are.</summary>
    public string Title => name.Text;

    protected override void TurnedOn()
    {
        Game.Instance.OnGameStarted += NewGame;
        // the pause has hidden it and ended its climb
        if (Game.Instance.isPaused && panel.Alpha > 0)
            StartRoutine(Climb());
    }

    protected override void TurnedOff() => Game.Found?.OnGameStarted -= NewGame;

    /// <summary>A run begins.</summary>
    void NewGame()
    {
        StopRoutines();
        panel.Alpha = 0;
        targets.Clear();
        if (EventMode.OfRun is { } mode)
            Aim(mode.Targets(), mode.Title, "face/" + mode.Face());
        else if (DailyChallengeDatas.Instance.canUnLockDailyTask())
            Aim(DailyChallengeDatas.Instance.Targets, LanguageKey.DAILY_TASK_TITLE01, "icon/calendar");
        StartRoutine(Climb());
    }

    void Aim(IEnumerable<float> points, LanguageKey title, string sprite)
    {
        foreach (var target in points.Where(static target => target > 0).Distinct().Order())
            targets.Enqueue((int)target);
        (name.Text, headsprite.Name) = (Strings.Get(title), sprite);
    }

    Steps Climb()
    {
        while (targets.Count > 0)
        {
            ShowGap();
            panel.Alpha = 1;
            yield return Wait.For(Move(_resetPosition, _inPosition, static _ => { }));
            while (Gap > 0)
            {
                ShowGap();
                yield return Wait.Frame;
            }
            Celebrate();
            yield return Wait.Seconds(Pause);
            yield return Wait.For(Move(_inPosition, _outPosition, share => panel.Alpha = 1 - share));
            do
                targets.Dequeue();
            while (Gap < Nearest);
        }
    }

    void Celebrate()
    {
        points.Text = "0";
        UISliderInController.Found?.OnDailyChallengeCompleted(name.Text);
        AudioPlayer.Found?.PlaySound("UI_misson_top_complete");
        Game.Instance.CharacterRendering.ActivateCelebratePs();
    }

    Steps Move(Vector3 from, Vector3 to, Action<float> show)
    {
        for (var share = 0f; share < 1; share += Clock.Delta / _duration)
        {
            Node.LocalPosition = Vector3.Lerp(from, to, Ease.Out(share));
            show(share);
            yield return Wait.Frame;
        }
        Node.LocalPosition = to;
        show(1);
    }

    void ShowGap()
    {
        if (shown == Gap)
            return;
        shown = Gap ?? 0;
        points.Text = shown.Grouped();
    }

    /// <summary>Hangs below the pause button, at the left edge.</summary>
    public static Node Build()
    {
        var pill = Kit.Box(out var back, "pill", default, new(250, 62));
        back.Color = Tint.Of(0x14295A, .6f);
        var helper = new HighestScoreHelper_Daily { panel = new() { Alpha = 0 } };
        return new("Targets", Canvas.At(150, 154, Side.TopLeft))
        {
            new Node("Target", _resetPosition)
            {
                helper.panel,
                pill,
                Kit.Box("square/grape", new(-98, 0, 0), new(56)),
                Kit.Box(out helper.headsprite, "", new(-98, 3, 0), new(48)),
                Kit.Text(out helper.name, new(-62, 13, 0), 22, room: 176, align: 0),
                Kit.Text(out helper.points, new(-62, -13, 0), 24, TextStyle.Gold, 176, align: 0),
                helper,
            },
        };
    }
}
